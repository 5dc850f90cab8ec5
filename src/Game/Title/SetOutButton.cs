/*
 * Makes the red word button, adds its animations and shortcut icon, and returns the
 * FocusableButton added last, so that the caller can hook up focus and clicks on it.
 */
namespace Game;

/// <summary>The red button with which a run begins.</summary>
public static class SetOutButton
{
    public static FocusableButton Make(UIRect place)
    {
        var button = WordButton.Red("Title/Btn_SetOut", place, letters: 42);
        button.Object.Add(new UIButtonAnimation { focusScale = 1.06f });
        button.Object.Add(new SlideInUI { direction = SlideDirection.BottomToTop, slideDistance = 40, duration = 0.3f, delay = 0.2f });
        button.Object.Add(ShortcutIcon.Make(eControllerKey.WestButton, eKeyboardKey.D, new(-262, 0)));
        return button.Object.Add(new FocusableButton());
    }
}
