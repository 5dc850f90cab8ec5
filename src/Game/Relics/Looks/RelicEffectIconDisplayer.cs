namespace Game;

/// <summary>Lets relic icons rise over the player's head, one after another.</summary>
public sealed class RelicEffectIconDisplayer : Component
{
    /// <summary>Seconds from one icon to the next.</summary>
    private const float interval = 0.2f;

    /// <summary>Goes on when the last icon has gone, whatever has become of it.</summary>
    public Steps PlayRelicIconsInSequence(List<Picture> sprites, Vector2 basePosition, Action? onComplete)
    {
        Tween? last = null;
        foreach (var sprite in sprites)
        {
            last = Pools.Take(RelicIconView.Make, basePosition).Get<RelicIconView>()!.Rise(sprite);
            yield return Wait.Seconds(interval);
        }
        while (last is { IsActive: true }) yield return Wait.Frame;
        onComplete?.Invoke();
    }
}
