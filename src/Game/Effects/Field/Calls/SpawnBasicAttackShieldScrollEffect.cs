namespace Game;

/// <summary>Makes basic wards. They lie there for the player, whoever made them.</summary>
public sealed class SpawnBasicAttackShieldScrollEffect : ActingEffect
{
    public override string? DeckDescKey => "Deck_Spawn_Basic_Attack_Shield";
    protected override Wait Pause => Wait.Frame;

    protected override void Act(WardUse use)
    {
        use.User.BattleSystem?.ScrollSpawner.SpawnRandomBasicScrolls(use.ShareOf(value));
        ShowGain(use);
    }
}
