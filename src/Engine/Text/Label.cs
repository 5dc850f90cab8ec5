using System.Numerics;

namespace Engine;

public enum TextAlign { Left, Center, Right }
public enum TextStand { Top, Middle, Bottom }

/// <summary>
/// Writes a text in a rectangle; one without a size only says where the text stands. Tags: <c>&lt;b&gt;</c>,
/// <c>&lt;color=#RRGGBB&gt;</c>, <c>&lt;link="id"&gt;</c> and <c>&lt;sprite name=X&gt;</c>. What is too long is wrapped, then shrunk.
/// </summary>
public sealed class Label : Renderer, IRectContent
{
    /// <summary>How much larger than a carved capital the text font is set when it stands in for one.</summary>
    private const float StandIn = 1.2f;

    private readonly LabelPainter painter = new();
    private string text = "";
    private ShapedText? shaped;
    private TextLayout? layout;
    private Vector2 laidOutFor;

    public Label() { }
    public Label(string text) => this.text = text;

    /// <summary>The text with its tags, as it was set.</summary>
    public string Text
    {
        get => Term is null ? text : Running.Texts[Term];
        set
        {
            if (Term is null && text == value) return;
            Term = null;
            text = value;
            TextChanged();
        }
    }

    /// <summary>Shows a localised text and follows the player's language. Setting <see cref="Text"/> ends that.</summary>
    public string? Term
    {
        get;
        set
        {
            field = value;
            TextChanged();
        }
    }

    /// <summary>The text without its tags.</summary>
    public string PlainText => Markup.Plain(Text);

    /// <summary>The label takes the style's colour too, unless it has one of its own.</summary>
    public TextStyle Style
    {
        get;
        set
        {
            if (value == field) return;
            if (Color == field.Color) Color = value.Color;
            field = value;
            TextChanged();
        }
    } = new();

    /// <summary>A size of its own in place of the style's.</summary>
    public float? Size { get; set => Change(ref field, value); }

    public TextAlign Align { get; set => Change(ref field, value); } = TextAlign.Center;
    public TextStand Stand { get; set => Change(ref field, value); } = TextStand.Middle;

    /// <summary>False keeps the text in one line, which is then shrunk to the width. Carved letters always stay in one line.</summary>
    public bool Wraps { get; set => Change(ref field, value); } = true;

    /// <summary>The text is not shrunk below this size; it then reaches beyond its rectangle.</summary>
    public float MinSize { get; set => Change(ref field, value); } = 18;

    /// <summary>Makes the rectangle as high as the text; for one that does not wrap, also as wide.</summary>
    public bool FitsText { get; set => Change(ref field, value); }

    /// <summary>What the names of pictures in <c>&lt;sprite&gt;</c> begin with: "status-" finds "status-poison" for "Poison".</summary>
    public string Icons { get; set => Change(ref field, value); } = "";

    /// <summary>The size of the text as it stands, in canvas units.</summary>
    public Vector2 TextSize => Layout.Extent;

    public override Bounds Bounds => TextArea(Layout).Through(Object.World);

    private TextLayout Layout
    {
        get
        {
            var room = Object?.Rect?.KnownSize ?? Vector2.Zero;
            if (layout is not null && room == laidOutFor) return layout;
            laidOutFor = room;
            return layout = LayOut(room);
        }
    }

    internal override void Draw(DrawList list) => painter.Draw(list, this, Layout);

    internal void LanguageChanged() => TextChanged();

    /// <summary>Where a line begins and where its letters stand, in the coordinates of the object.</summary>
    internal Vector2 LineStart(TextLayout layout, int line)
    {
        var area = Object.Rect!.Area;
        var across = Align switch { TextAlign.Left => 0, TextAlign.Center => 0.5f, _ => 1 };
        var above = Stand switch { TextStand.Top => 0, TextStand.Middle => 0.5f, _ => 1 };
        return new Vector2(
            area.Min.X + (area.Size.X - layout.WidthOf(line)) * across,
            area.Max.Y - (area.Size.Y - layout.Extent.Y) * above - (line + 0.5f) * layout.Pitch - layout.Capital / 2);
    }

    internal Bounds AreaOf(TextLayout layout, PlacedRun stretch)
    {
        var foot = LineStart(layout, stretch.Line);
        var middle = foot.Y + layout.Capital / 2;
        return new Bounds(new Vector2(foot.X + stretch.From, middle - layout.Pitch / 2), new Vector2(foot.X + stretch.To, middle + layout.Pitch / 2));
    }

    void IRectContent.Settle()
    {
        if (!FitsText || Object.Rect is not { } rect) return;
        var now = Layout;
        var wanted = new Vector2(Wraps ? laidOutFor.X : now.Extent.X, now.Extent.Y);
        if (wanted == laidOutFor) return;
        rect.SettleSize(wanted);
        laidOutFor = wanted;
    }

    private Bounds TextArea(TextLayout layout)
    {
        var area = AreaOf(layout, new PlacedRun(0, layout.WidthOf(0), 0, 0));
        for (var i = 1; i < layout.LineCount; i++) area = area.With(AreaOf(layout, new PlacedRun(0, layout.WidthOf(i), i, 0)));
        return area;
    }

    private ShapedText Shape()
    {
        var runs = Markup.Read(Text);
        var session = Session.Current;
        if (Style.IsCarved && session.State<CarvedLetters>() is var carved && runs.TrueForAll(r => carved.CanWrite(r.Text))) return new ShapedText(runs, carved);
        return new ShapedText(runs, session.Texts.Language, Style.IsBold || Style.IsCarved, session.State<WordBreaks>());
    }

    private TextLayout LayOut(Vector2 room)
    {
        shaped ??= Shape();
        var size = (Size ?? Style.Size) * (Style.IsCarved && !shaped.IsCarved ? StandIn : 1);
        var least = Math.Min(size, shaped.IsCarved ? MinSize / StandIn : MinSize);
        var isOneLine = !Wraps || Style.IsCarved || room.X <= 0;
        var layout = new TextLayout(shaped, size, isOneLine ? float.PositiveInfinity : room.X);
        if (isOneLine)
        {
            var isTooLong = room.X > 0 && layout.Extent.X > room.X && !(FitsText && !Wraps);
            return isTooLong ? new TextLayout(shaped, Math.Max(least, size * room.X / layout.Extent.X), float.PositiveInfinity) : layout;
        }
        while (size > least && (layout.CutsWords || !FitsText && room.Y > 0 && layout.Extent.Y > room.Y))
        {
            size = Math.Max(least, size * 0.95f);
            layout = new TextLayout(shaped, size, room.X);
        }
        return layout;
    }

    private void TextChanged()
    {
        shaped = null;
        LayoutChanged();
    }

    private void LayoutChanged()
    {
        layout = null;
        if (FitsText) Object?.Rect?.SizeChanged();
    }

    private void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        LayoutChanged();
    }
}
