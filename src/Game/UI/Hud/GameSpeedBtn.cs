/*
 * Keeps the parts of the speed button together with the speeds it offers.
 */
namespace Game;

/// <summary>Lets the battle run faster.</summary>
public sealed class GameSpeedBtn : Component
{
    public required Button gameSpeedBtn { get; init; }
    public required CanvasGroup gameSpeedCG { get; init; }
    public required Label gameSpeedTxt { get; init; }
    public required Image gameSpeedArrow { get; init; }
    /// <summary>
    /// Empty unless set, as are the lines below, so check the length before indexing.
    /// </summary>
    public Picture[] gameSpeedArrowSprites { get; init; } = [];
    public Image[] gameSpeedLines { get; init; } = [];
    /// <summary>
    /// Factors of the normal pace: 1 leaves it, 1.5 is half as fast again.
    /// </summary>
    public float[] speedValues { get; init; } = [1, 1.5f];
}
