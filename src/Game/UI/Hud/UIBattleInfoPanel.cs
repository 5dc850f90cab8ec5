namespace Game;

/// <summary>The panel with the player's things; it makes room while the player aims.</summary>
public sealed class UIBattleInfoPanel : Component
{
    public Image[] maskImages { get; init; } = [];
    public CanvasGroup[] canvasGroup { get; init; } = [];
    public RelicManager? relicManager { get; init; }
    public Label? relicCountTxt { get; init; }
    public float startDelayTime { get; init; } = 0.5f;

    public void AppearPanel() => throw new NotImplementedException();
    public void DisappearPanel() => throw new NotImplementedException();
}
