namespace Game;

/// <summary>Finds what keys and pad reach next, by where things stand on the screen.</summary>
internal static class FocusSearch
{
    /// <summary>How much a step aside counts, beside the way itself.</summary>
    private const float SideCost = 0.2f;

    private const float ScrollTime = 0.3f;

    /// <summary>Whether a target can have the focus. Its panel may still be about to open.</summary>
    public static bool IsShown(IFocusable target) => target.GetRectTransform() is { Object.Active: true };

    public static bool IsSideways(Vector2 direction) => MathF.Abs(direction.X) > MathF.Abs(direction.Y);

    /// <summary>The middle of a target, in units of the world.</summary>
    public static Vector2 PlaceOf(IFocusable target) => Screen.ToWorld(target.GetRectTransform()!.PixelBounds.Center);

    /// <summary>The first choice among targets, or simply the first.</summary>
    public static IFocusable? Default(List<IFocusable> targets)
    {
        targets.RemoveAll(static target => !target.Exists);
        return targets.Find(static target => target.IsDefaultFocus && IsShown(target)) ?? targets.Find(IsShown);
    }

    /// <summary>The nearest target in a direction; what lies straight ahead seems nearer than what lies aside.</summary>
    /// <param name="narrowness">The cosine of the largest angle to the direction.</param>
    /// <param name="fits">Whether a target at this distance may be reached at all.</param>
    public static IFocusable? Next(List<IFocusable> targets, IFocusable? current, Vector2 direction, float narrowness, Func<Vector2, bool>? fits = null)
    {
        targets.RemoveAll(static target => !target.Exists);
        var from = current.Exists ? PlaceOf(current) : Vector2.Zero;
        var (best, bestScore) = (default(IFocusable), float.MinValue);
        foreach (var target in targets)
        {
            if (target == current || !IsShown(target)) continue;
            var way = PlaceOf(target) - from;
            var distance = way.Length();
            var straightness = distance > 1e-5f ? Vector2.Dot(direction, way) / distance : 0;
            if (straightness < narrowness || fits?.Invoke(way) == false) continue;
            var aside = MathF.Abs(IsSideways(direction) ? way.Y : way.X);
            var score = straightness - distance - SideCost * aside;
            if (score > bestScore) (best, bestScore) = (target, score);
        }
        return best;
    }

    /// <summary>From the end of a row or column of a list to its other end.</summary>
    public static IFocusable? Wrap(List<IFocusable> targets, IFocusable current, Vector2 direction)
    {
        var from = PlaceOf(current);
        var line = targets.FindAll(target => IsShown(target) && IsInLine(PlaceOf(target) - from, direction));
        return direction.X > 0 || direction.Y < 0 ? line.FirstOrDefault() : line.LastOrDefault();
    }

    /// <summary>Whether something at this distance stands in the same row, or for a way up or down in the same column.</summary>
    public static bool IsInLine(Vector2 way, Vector2 direction) => MathF.Abs(IsSideways(direction) ? way.Y : way.X) < 0.01f;

    /// <summary>Lets a list glide until an entry can be seen. It jumps over what lies further away than the next row: the mark would be out of sight for as long.</summary>
    /// <param name="greet">Called with the entry where it will come to rest: what opens beside it shall lie there.</param>
    public static void ScrollTo(UIRect? content, IFocusable entry, Action greet)
    {
        if (content?.Object.GetInParents<ScrollView>() is not { } view || entry.GetRectTransform() is not { } rect)
        {
            greet();
            return;
        }
        Session.Current.Tweens.KillAllOf(content.Object);
        var before = content.AnchoredPosition;
        view.Reveal(rect);
        var after = content.AnchoredPosition;
        greet();
        if (after == before) return;
        content.AnchoredPosition = after + Vector2.Clamp(before - after, -rect.Size, rect.Size);
        content.MoveTo(after, ScrollTime).OnRealTime();
    }
}
