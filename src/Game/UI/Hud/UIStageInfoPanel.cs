/*
 * Gathers the labels and tooltips for the act, the watch, the coins and the HP.
 */
namespace Game;

/// <summary>The upper edge of the screen: act, watch, coins and HP.</summary>
public sealed class UIStageInfoPanel : Component
{
    public required Label stageTxt { get; init; }
    public required Label difficultyTxt { get; init; }
    public required Label goldTxt { get; init; }
    /// <summary>
    /// Optional, unlike the other labels: a panel can be made without HP, so check for null here
    /// and on hpDescObj.
    /// </summary>
    public Label? hpTxt { get; init; }
    public required DescriptionObject stageDescObj { get; init; }
    public required DescriptionObject abyssDescObj { get; init; }
    public required DescriptionObject goldDescObj { get; init; }
    public DescriptionObject? hpDescObj { get; init; }

    public void RefreshUI() => throw new NotImplementedException();
}
