/*
 * Builds the label of a rising number and dresses it anew for each use. TextEventManager takes it
 * from a pool, calls SetItem, then moves and fades it, so the colour set here also undoes the last
 * fade.
 */
namespace Game;

/// <summary>One of the numbers that rise. The more it says, the larger it is.</summary>
public sealed class TextEventItem : Component
{
    private const float Small = 44, Large = 72, Much = 40;

    public required Label text { get; init; }

    public static SceneObject Make()
    {
        var number = new Label { Style = TextStyles.Figure, Wraps = false, Icons = "intent-" };
        return new("Number") { Rect = new() { SizeBeyondAnchors = Vector2.Zero }, Components = [number, new TextEventItem { text = number }] };
    }

    public void SetItem(int value, Color color, bool isCritical)
    {
        // Grows evenly up to a value of 40 and then stays at 72: 10 gives 51, or 66.3 when
        // critical.
        var size = float.Lerp(Small, Large, Math.Clamp(value / Much, 0, 1));
        (text.Size, text.Color) = (isCritical ? size * 1.3f : size, color);
        text.Text = isCritical ? $"<sprite name=Critical> {value}" : value.ToString();
        if (isCritical) AudioController.PlaySound(AudioController.Sounds.criticalHit);
    }
}
