namespace Game;

/// <summary>Every hit on the enemy in front calls wards.</summary>
public sealed class SpawnDeckOnTakeDamageEffect : BuffEffect
{
    public int spawnDeckCount { get; init; }

    public override string? DeckDescKey => "Deck_SpawnDeckOnTakeDamage";
    public override string description => Describe(value, spawnDeckCount);

    protected override void Give(WardUse use) => use.Front?.StatusMgr.AddBuff(eDebuffType.ExposeWeakness, value, spawnDeckCount);
}
