namespace Game;

/// <summary>The banner that says whose turn it is.</summary>
public sealed class UIBattleTurnPanel : Component
{
    /// <summary>The banner of a turn has gone.</summary>
    public Action? onTurnSequenceComplete { get; set; }

    public required Image battleTurnBgImg { get; init; }
    public required Image battleTurnBox { get; init; }
    public Image[] battleTurnIconImg { get; init; } = [];
    public required Label BattleTurnTxt { get; init; }

    public void OpenTurnPanel(eTurnState turnState) => throw new NotImplementedException();

    /// <summary>Shows the banner with the text that it has.</summary>
    public void OpenTurnPanel(bool triggerGlobalEvent, Action? onComplete) => throw new NotImplementedException();
    public void OpenExtraShotPanel(Action? onComplete) => throw new NotImplementedException();
    public void SetBattleTurnText(string text) => BattleTurnTxt.Text = text;
}
