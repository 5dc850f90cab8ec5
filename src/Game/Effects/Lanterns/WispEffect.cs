/*
 * Selects lanterns through IsMeant and hands each to the subclass's Change, with a short wait
 * after every one.
 */
namespace Game;

/// <summary>Does something to each lantern of its user, one after another.</summary>
public abstract class WispEffect : BaseDeckEffect
{
    private const float Interval = 0.12f;

    public override Steps Execute(WardUse use)
    {
        // Copied into an array first, because the loop pauses between lanterns and the live
        // collection could change meanwhile. A missing effect manager counts as no lanterns.
        Wisp[] lanterns = [.. (use.Effects?.ActiveSummons ?? []).OfType<Wisp>().Where(lantern => IsMeant(use, lantern))];
        if (lanterns.Length > 0) ShowGain(use);
        else ShowNothing(use);
        foreach (var lantern in lanterns)
        {
            Change(use, lantern);
            yield return Wait.Seconds(Interval);
        }
        yield return Wait.Seconds(delay);
    }

    protected virtual bool IsMeant(WardUse use, Wisp lantern) => lantern.IsOwnerPlayer == use.User.IsPlayer;

    protected abstract void Change(WardUse use, Wisp lantern);
}
