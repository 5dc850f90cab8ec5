namespace Game;

/// <summary>The player's coins.</summary>
public sealed class UIGoldPanel : Component
{
    public required Label goldTxt { get; init; }
}
