namespace Game;

/// <summary>Shield for everyone who is poisoned, the player too.</summary>
public sealed class ShieldPerPoisonedEnemyEffect : ActingEffect
{
    public override string? DeckDescKey => "Deck_ShieldPerPoisonedEnemy";

    protected override void Act(WardUse use)
    {
        var poisoned = use.Everyone.Count(static one => one.StatusMgr.HasDebuffType(eDebuffType.Poison));
        if (poisoned == 0) return;
        use.User.AddShield(use.ShareOf(value * poisoned));
        ShowGain(use);
    }
}
