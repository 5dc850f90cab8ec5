namespace Game;

/// <summary>Keeps the orbs of a tray side by side. The tray grows with them; when there are too many, they get smaller.</summary>
public sealed class TrayRow : Component
{
    /// <summary>How many have room in their full size.</summary>
    public const int Most = 13;

    private const int Usual = 6;
    private const float Pitch = 87, Ends = 118, SlideTime = 0.06f;

    /// <summary>The hollows in which orbs lie, as many as the tray can have; none where orbs float.</summary>
    public required SceneObject[] hollows { get; init; }
    public required SceneObject entries { get; init; }

    private int Places => Math.Max(Math.Min(Usual, hollows.Length), entries.Children.Length);
    private float Width => Ends + Pitch * Math.Min(Places, Most);
    private float OrbSize => Math.Min(1, (float)Most / Places);

    /// <summary>Puts an entry at the end of the row.</summary>
    public UIPlayerDeckItem Add(Template template)
    {
        var added = Pools.Take(template, entries);
        added.Rect!.IgnoresLayout = false;
        added.LocalPosition = PlaceOf(added.SiblingIndex);
        return added.Get<UIPlayerDeckItem>()!;
    }

    /// <summary>Lets an entry jump to its new place.</summary>
    public void Jump(SceneObject entry)
    {
        entry.Rect!.IgnoresLayout = true;
        entry.JumpTo(entries.ToWorld(PlaceOf(entry.SiblingIndex)), 0.5f, 0.4f).OnComplete(() => entry.Rect.IgnoresLayout = false);
    }

    protected override void OnUpdate()
    {
        var share = 1 - MathF.Exp(-Time.Delta / SlideTime);
        for (var i = 0; i < entries.Children.Length; i++)
        {
            entries.Children[i].LocalScale = new(OrbSize);
            if (!entries.Children[i].Rect!.IgnoresLayout) Slide(entries.Children[i], PlaceOf(i), share);
        }
        for (var i = 0; i < hollows.Length; i++)
        {
            hollows[i].Active = i < Places;
            hollows[i].LocalPosition = PlaceOf(i);
            hollows[i].LocalScale = new(OrbSize);
        }
        var plate = Object.Rect!;
        if (plate.Size.X != Width) plate.Size = plate.Size with { X = Near(plate.Size.X, Width, share) };
    }

    private Vector2 PlaceOf(int index) => new((index - (Places - 1) / 2f) * Pitch * OrbSize, 0);

    private static void Slide(SceneObject entry, Vector2 place, float share)
    {
        var now = entry.LocalPosition;
        if (now != place) entry.LocalPosition = new(Near(now.X, place.X, share), place.Y);
    }

    private static float Near(float from, float to, float share) => Math.Abs(to - from) < 0.5f ? to : float.Lerp(from, to, share);
}
