/*
 * Builds one answer as a button with a text. Make returns the component while its scene object
 * still has no parent, so the caller attaches Object itself; Init supplies the text and the click.
 */
namespace Playtest;

/// <summary>An answer in the list of <see cref="UIMysteryEventPanel"/>.</summary>
internal sealed class UIMysteryEventChoice : Component
{
    private readonly Label eventTxt = new() { Style = TextStyles.OnLacquer with { Size = 28, IsBold = true }, Icons = "hud-", MinSize = 20 };
    private readonly Button choiceBtn = new();

    public static UIMysteryEventChoice Make()
    {
        var choice = new UIMysteryEventChoice();
        _ = new SceneObject("Answer")
        {
            Rect = new() { SizeBeyondAnchors = new(900, 110) },
            Components = [new Image("hud-tip"), choice.choiceBtn, choice, new HoverEffectButton { hoverScale = 1.04f }],
            Children = [new("Text") { Rect = UIRect.Fill(40, 10, 40, 10), Components = [choice.eventTxt] }],
        };
        return choice;
    }

    public void Init(string text, Action? onClick)
    {
        eventTxt.Text = text;
        // Assigned rather than added, so a second Init replaces the earlier handler.
        choiceBtn.Clicked = onClick;
    }
}
