namespace Game;

/// <summary>A strange meeting on the road, with the answers that a pupil can give.</summary>
public sealed class MysteryEventSO : Definition
{
    public int uiID { get; init; }
    public string eventTitle { get; init; } = "";
}
