using System.Numerics;

namespace Engine;

public enum TextAlign { Left, Center, Right }
public enum TextStand { Top, Middle, Bottom }

/// <summary>
/// Writes a text in a rectangle. Tags: <c>&lt;b&gt;</c>, <c>&lt;color=#RRGGBB&gt;</c>, <c>&lt;link="id"&gt;</c> and <c>&lt;sprite name=X&gt;</c>.
/// What is too long is wrapped, then shrunk.
/// </summary>
public sealed class Label : Renderer
{
    public Label() { }
    public Label(string text) => Text = text;

    /// <summary>The text with its tags, as it was set.</summary>
    public string Text { get; set; } = "";

    /// <summary>Shows a localised text and follows the player's language. Setting <see cref="Text"/> ends that.</summary>
    public string? Term { get; set; }

    /// <summary>The text without its tags.</summary>
    public string PlainText => throw new NotImplementedException();

    /// <summary>The label takes the style's colour too, unless it has one of its own.</summary>
    public TextStyle Style { get; set; } = new();

    /// <summary>A size of its own in place of the style's.</summary>
    public float? Size { get; set; }

    public TextAlign Align { get; set; } = TextAlign.Center;
    public TextStand Stand { get; set; } = TextStand.Middle;

    /// <summary>False keeps the text in one line.</summary>
    public bool Wraps { get; set; } = true;

    /// <summary>The text is not shrunk below this size; the edge of the rectangle then does not stop it.</summary>
    public float MinSize { get; set; } = 18;

    /// <summary>Makes the rectangle as high as the text; one that does not wrap also as wide.</summary>
    public bool FitsText { get; set; }

    /// <summary>What the names of pictures in <c>&lt;sprite&gt;</c> begin with: "status-" finds "status-poison" for "Poison".</summary>
    public string Icons { get; set; } = "";

    /// <summary>The size of the text as it stands, in canvas units.</summary>
    public Vector2 TextSize => throw new NotImplementedException();

    /// <summary>The id of the link at a point of the window, or none.</summary>
    public string? LinkAt(Vector2 pixels) => throw new NotImplementedException();

    public override Bounds Bounds => throw new NotImplementedException();
    internal override void Draw(DrawList list) => throw new NotImplementedException();
}
