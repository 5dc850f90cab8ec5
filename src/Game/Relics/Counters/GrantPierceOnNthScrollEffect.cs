namespace Game;

/// <summary>Every so many used wards, an attack that goes through its target.</summary>
public sealed class GrantPierceOnNthScrollEffect : WardsUsedEffect
{
    protected override void OnLastOfRound(ScrollUseContext context)
    {
        var effects = context.ScrollSO.GetEffectsByLevel(context.DeckData.UpgradeLevel);
        if (effects.OfType<AttackEffect>().FirstOrDefault() is { AllowPierceBuff: true })
        {
            player!.StatusMgr.AddBuff(eBuffType.Pierce, 1, player);
            PlayRelicIconEffect();
        }
        Show(0);
    }
}
