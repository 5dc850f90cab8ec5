namespace Game;

/// <summary>Strikes once more for every so many wards in the tray.</summary>
public sealed class ConditionCollectRepeatAttackEffect : AttackEffect
{
    public int perCollectCount { get; init; }

    public override string? DeckDescKey => "Deck_ConditionCollectRepeatAttack";
    public override string description => Describe(value, perCollectCount);

    public override int HitsOn(WardUse use, Entity target) => hitCount + (perCollectCount > 0 ? use.Taken.Count / perCollectCount : 0);
}
