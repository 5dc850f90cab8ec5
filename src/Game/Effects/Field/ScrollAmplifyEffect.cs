namespace Game;

/// <summary>As long as the ward lies on the field, the attack wards around it are as much stronger as its own attack is strong.</summary>
public sealed class ScrollAmplifyEffect : BaseDeckEffect
{
    public eUpgradeStatus currentStatus { get; init; }
    public float radius { get; init; }

    public override string DeckDescKey => currentStatus == eUpgradeStatus.Upgrade ? "Deck_Scroll_Amplify_Upgrade" : "Deck_Scroll_Amplify";
}
