namespace Game;

/// <summary>Lets keys and pad aim, shoot, and use the buttons of a battle.</summary>
public class BattleUIFocusInputHandler : UIFocusInputBase
{
    public Button? turnSkipBtn { get; init; }
    public Button? waitingDeckBtn { get; init; }
    public Button? optionBtn { get; init; }
    public Button? deckSkipBtn { get; init; }
    public Button? relicSkipBtn { get; init; }
    public Button? selectCharacterBtn { get; init; }
    public Button? reStartBtn { get; init; }
}
