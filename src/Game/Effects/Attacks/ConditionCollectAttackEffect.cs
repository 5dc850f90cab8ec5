namespace Game;

/// <summary>Brings what is attached to it only with enough wards in the tray.</summary>
public sealed class ConditionCollectAttackEffect : AttackEffect
{
    public int requiredCount { get; init; } = 5;

    public override string? DeckDescKey => "Deck_AttackConditionCollect";
    public override string Description => Describe(value, requiredCount, WardText.Join(buffs.Select(static buff => buff.Description)));

    public override void GiveBuffs(WardUse use, Entity target)
    {
        if (use.Taken.Count >= requiredCount && !target.IsDead) base.GiveBuffs(use, target);
    }
}
