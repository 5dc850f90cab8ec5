/*
 * Builds the objects in which UIResultDeckListPanel plays its results, with the root switched off
 * until Play and the leave button faded out until LetLeave.
 */
namespace Game;

/// <summary>The template of the panel that shows what has become of the satchel.</summary>
public static class SatchelResult
{
    public static UIResultDeckListPanel Make()
    {
        var row = ResultRow.Make(UIRect.Fill(0, 160, 0, 170));
        var group = new CanvasGroup { Alpha = 0, IsInteractable = false };
        var leave = WordButton.Red("CommonUI/Btn_Leave", UIRect.Box(800, 900, 320, 104, Anchors.Bottom));
        // LetLeave registers the button's IFocusable when the button appears, so it has to be
        // there by then.
        leave.Object.Add(new FocusableButton());
        var press = PressAnywhere.Make();
        var root = new SceneObject("Panel")
        {
            Active = false,
            Rect = UIRect.Fill(),
            Children =
            [
                new("Dark") { Rect = UIRect.Fill(0, InfoStrip.Height, 0, 0), Components = [new Image { Color = TextStyles.Night.WithAlpha(0.62f) }, new Catcher()] },
                row,
                new("Choice") { Rect = UIRect.Fill(), Components = [group], Children = [leave.Object] },
                press.Object,
            ],
        };
        var panel = new UIResultDeckListPanel { panelRoot = root, container = row.Get<ResultRow>()!, leaveBtn = leave, resultCanvasGroup = group, Press = press };
        // The panel stands on the parent of the root, so switching the root off in Hide leaves the
        // panel's own object active.
        _ = new SceneObject("Result") { Rect = UIRect.Fill(), Components = [panel], Children = [root] };
        return panel;
    }
}
