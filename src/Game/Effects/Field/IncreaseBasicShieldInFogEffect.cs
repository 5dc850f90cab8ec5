namespace Game;

/// <summary>More shield from the basic wards on the field.</summary>
public sealed class IncreaseBasicShieldInFogEffect : ActingEffect
{
    public override string? DeckDescKey => "Deck_IncreaseBasicShieldInFog";

    protected override void Act(WardUse use)
    {
        use.User.BattleSystem?.ScrollSpawner.AmplifyBasicShields(use.ShareOf(value));
        ShowGain(use);
    }
}
