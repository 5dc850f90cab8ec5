namespace Game;

/// <summary>Introduces a lord, and begins the battle after it.</summary>
public sealed class UIBossTurnPanel : Component
{
    public required Label btpNameTxt { get; init; }
    public required Label btpDescTxt { get; init; }
    public required Image btpBgImg { get; init; }
    public required CanvasGroup btpBox { get; init; }
    public AudioClip? btpSnd { get; init; }

    public void SetBossTurnInfo(int bossId) => throw new NotImplementedException();
}
