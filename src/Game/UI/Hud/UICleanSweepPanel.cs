namespace Game;

/// <summary>Shows the coins for a shot that left the field bare.</summary>
public sealed class UICleanSweepPanel : Component
{
    public required Image cspBgImg { get; init; }
    public required SceneObject cspBox { get; init; }
    public required Label cspGoldTxt { get; init; }
    public AudioClip? cspOpenSnd { get; init; }

    public void OpenCleanSweepGold(int gold) => throw new NotImplementedException();
}
