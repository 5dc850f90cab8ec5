namespace Game;

/// <summary>Finds room for a tooltip: near its owner, and where it covers as little as possible of what the player may want to compare.</summary>
internal sealed class TooltipPlace
{
    /// <summary>In canvas units. Beside the mark that its owner wears there is room for nothing.</summary>
    private const float Gap = 18;

    /// <summary>The area of a card, in square units.</summary>
    private const float Card = 80_000;

    /// <summary>How bad it is to lie a unit farther from the owner, and from the usual place.</summary>
    private const float OwnerWay = 3, UsualWay = 0.15f;

    /// <summary>How bad it is to lie off the owner's corner, where it seems to belong to something else.</summary>
    private const float OffCorner = 600;

    /// <summary>How bad it is to cover the owner, and any other thing, however small that is.</summary>
    private const float OwnerCovered = 3000, OtherCovered = 1000;

    /// <summary>How bad it is to cover even the edge of a button, which somebody may want to press.</summary>
    private const float ButtonTouched = 1000;

    private readonly Bounds screen, own;
    private readonly List<Bounds> others, buttons;
    private readonly float scale;

    /// <param name="scale">Pixels of a canvas unit.</param>
    public TooltipPlace(SceneObject owner, float scale)
    {
        this.scale = scale;
        screen = new(Vector2.Zero, Screen.Size);
        own = owner.Rect is { } rect ? PlaceOf(rect) : Bounds.Around(Screen.ToPixels(owner.Position), Vector2.Zero);
        others = InSight(owner, Scenes.FindAll<FocusableBase>().Select(static thing => thing.GetRectTransform()).Concat(Scenes.FindAll<DescriptionHandler>().Select(static thing => thing.Object.Rect)));
        others.AddRange(from text in Scenes.FindAll<Legible>()
                        where text.Object.ActiveInTree
                        let place = text.Object.Rect!.PixelBounds
                        where Pointer.At(place.Center) is not { } met || met == text.Object // otherwise something lies over it
                        select place);
        buttons = InSight(owner, Scenes.FindAll<Button>().Select(static button => button.Object.Rect));
    }

    /// <summary>Finds the usual place when nothing lies there. Everything is in pixels.</summary>
    public Bounds Find(Bounds usual)
    {
        usual = Within(usual.Min, usual.Size);
        if (IsFree(usual)) return usual;

        var (size, gap) = (usual.Size, Gap * scale);
        List<float> lefts = [usual.Min.X, own.Center.X - size.X / 2], bottoms = [usual.Min.Y, own.Center.Y - size.Y / 2];
        foreach (var thing in (IEnumerable<Bounds>)[own, .. others, .. buttons])
        {
            lefts.AddRange(thing.Min.X - gap - size.X, thing.Max.X + gap);
            bottoms.AddRange(thing.Min.Y - gap - size.Y, thing.Max.Y + gap);
        }
        var (best, least) = (usual, Harm(usual, usual, float.MaxValue));
        foreach (var left in lefts.Distinct())
        {
            foreach (var bottom in bottoms.Distinct())
            {
                var place = Within(new(left, bottom), size);
                var harm = Harm(place, usual, least);
                if (harm < least) (best, least) = (place, harm);
            }
        }
        return best;
    }

    /// <summary>Nothing is covered there.</summary>
    public bool IsFree(Bounds place) => Overlap(place, own) == 0 && !others.Exists(other => Overlap(place, other) > 0) && !IsOnButton(place);

    /// <summary>How bad a place is. Whatever is worse than the limit need not be known better.</summary>
    private float Harm(Bounds place, Bounds usual, float limit)
    {
        var harm = (OwnerWay * Distance(place, own) + UsualWay * Vector2.Distance(place.Center, usual.Center)) / scale + OwnerCovered * Share(own, place);
        harm += OffCorner * (1 - Math.Max(Abreast(place.Min.X, place.Max.X, own.Min.X, own.Max.X), Abreast(place.Min.Y, place.Max.Y, own.Min.Y, own.Max.Y)));
        if (IsOnButton(place)) harm += ButtonTouched;
        for (var i = 0; i < others.Count && harm < limit; i++) harm += OtherCovered * Share(others[i], place);
        return harm;
    }

    /// <summary>How much of the shorter of two stretches lies beside the other one.</summary>
    private static float Abreast(float from, float to, float otherFrom, float otherTo) =>
        Math.Clamp((Math.Min(to, otherTo) - Math.Max(from, otherFrom)) / Math.Max(1, Math.Min(to - from, otherTo - otherFrom)), 0, 1);

    private Bounds Within(Vector2 corner, Vector2 size)
    {
        corner = Vector2.Clamp(corner, screen.Min, Vector2.Max(screen.Min, screen.Max - size));
        return new(corner, corner + size);
    }

    private bool IsOnButton(Bounds place) => buttons.Exists(button => Overlap(place, button) > 0);

    /// <summary>Where these things are, apart from the owner and its parts, as far as they are to be seen.</summary>
    private static List<Bounds> InSight(SceneObject owner, IEnumerable<UIRect?> things)
    {
        var panel = Arriving(owner);
        List<Bounds> found = [];
        foreach (var rect in things.Distinct())
        {
            if (rect is not { Object.ActiveInTree: true } || rect.Object.IsWithin(owner) || owner.IsWithin(rect.Object)) continue;
            var place = PlaceOf(rect);
            var isInSight = Pointer.At(place.Center) is { } met ? met.IsWithin(rect.Object) || rect.Object.IsWithin(met) : panel.Exists && rect.Object.IsWithin(panel);
            if (isInSight) found.Add(place);
        }
        return found;
    }

    /// <summary>A ward looks out over the edge of its card.</summary>
    private static Bounds PlaceOf(UIRect rect) =>
        rect.Object.Get<UIDeckItemSlot>() is { } card ? rect.PixelBounds.With(card.bgImg.Object.Rect!.PixelBounds) : rect.PixelBounds;

    /// <summary>The panel with which the owner is still coming in. Until it stands the pointer meets nothing there.</summary>
    private static SceneObject? Arriving(SceneObject owner)
    {
        for (var at = owner; at.Exists; at = at.Parent)
            if (at.Rect?.Group is { Entrance.IsActive: true }) return at;
        return null;
    }

    private static float Overlap(Bounds a, Bounds b)
    {
        var size = Vector2.Min(a.Max, b.Max) - Vector2.Max(a.Min, b.Min);
        return size.X > 0 && size.Y > 0 ? size.X * size.Y : 0;
    }

    /// <summary>How much of a thing is covered: 1 for a whole icon, and for as much of something large as a card has.</summary>
    private float Share(Bounds thing, Bounds cover) => Overlap(thing, cover) / Math.Clamp(thing.Size.X * thing.Size.Y, 1, Card * scale * scale);

    private static float Distance(Bounds a, Bounds b) => Vector2.Max(Vector2.Zero, Vector2.Max(a.Min - b.Max, b.Min - a.Max)).Length();
}
