namespace Game;

/// <summary>Does something to each lantern of its user.</summary>
public abstract class WispEffect : ActingEffect
{
    protected override void Act(WardUse use)
    {
        Wisp[] lanterns = [.. (use.Effects?.ActiveSummons ?? []).OfType<Wisp>().Where(lantern => IsMeant(use, lantern))];
        foreach (var lantern in lanterns) Change(use, lantern);
        if (lanterns.Length > 0) ShowGain(use);
    }

    protected virtual bool IsMeant(WardUse use, Wisp lantern) => lantern.IsOwnerPlayer == use.User.IsPlayer;

    protected abstract void Change(WardUse use, Wisp lantern);
}
