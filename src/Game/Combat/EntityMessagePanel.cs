namespace Game;

/// <summary>The speech bubble over a combatant.</summary>
public sealed class EntityMessagePanel : Component
{
    public SceneObject? messageObj { get; init; }
    public Label? messageTxt { get; init; }

    /// <summary>An arrow below the bubble blinks until it is hidden.</summary>
    public bool isShowArrow { get; init; }
    public Label? arrowTxt { get; init; }

    public void ShowMessage(string term) => throw new NotImplementedException();

    /// <summary>Shows the bubble for a moment.</summary>
    public Steps Cor_MassageActive(string term) => throw new NotImplementedException();
    public void HideMessage() => throw new NotImplementedException();
}
