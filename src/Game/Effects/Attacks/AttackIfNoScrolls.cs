namespace Game;

/// <summary>Strikes every enemy, but only when the field is bare.</summary>
public sealed class AttackIfNoScrolls : AttackEffect
{
    public AttackIfNoScrolls() => HitPattern = new MultiTargetHit();

    public override string? DeckDescKey => "Deck_AttackIfNoScroll";
    public override bool AllowPierceBuff => false;

    protected override bool CanStrike(WardUse use) => use.User.BattleSystem is { ScrollSpawner.SpawnedList.Count: 0 };
}
