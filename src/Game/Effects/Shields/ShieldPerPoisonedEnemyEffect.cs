namespace Game;

/// <summary>Shield for everyone who is poisoned, the player too.</summary>
public sealed class ShieldPerPoisonedEnemyEffect : CountingEffect
{
    public override string? DeckDescKey => "Deck_ShieldPerPoisonedEnemy";

    protected override int CountFor(WardUse use) => use.Everyone.Count(static one => one.StatusMgr.HasDebuffType(eDebuffType.Poison));
    protected override void Act(WardUse use, int poisoned) => use.User.AddShield(use.ShareOf(value * poisoned));
}
