namespace Game;

/// <summary>Strikes once more for every so many wards in the tray.</summary>
public sealed class ConditionCollectRepeatAttackEffect : AttackEffect
{
    public int perCollectCount { get; init; } = 1;

    public override string? DeckDescKey => "Deck_ConditionCollectRepeatAttack";
    public override string description => Describe(value, perCollectCount);

    public override int HitsOn(WardUse use, Entity target) => hitCount + use.Taken.Count / perCollectCount;
}
