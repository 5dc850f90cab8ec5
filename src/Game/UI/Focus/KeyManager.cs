namespace Game;

/// <summary>
/// What the player does with the game controller, as long as the control scheme allows one; also shakes it. "Click" is the frame in which
/// a control goes down, "pressed" every frame while it is down, "release" the frame in which it goes up.
/// </summary>
public sealed class KeyManager
{
    private static bool IsListening =>
        Input.Pad != PadKind.None && GameDataManager.instance.Controls.InForce is eSelectInputType.Controller or eSelectInputType.Auto;

    public bool OnClickUpArrow() => IsDown(PadButton.LeftStickUp) || IsDown(PadButton.Up);
    public bool OnPressedUpArrow() => IsHeld(PadButton.LeftStickUp) || IsHeld(PadButton.Up);
    public bool OnClickDownArrow() => IsDown(PadButton.LeftStickDown) || IsDown(PadButton.Down);
    public bool OnPressedDownArrow() => IsHeld(PadButton.LeftStickDown) || IsHeld(PadButton.Down);
    public bool OnClickLeftArrow() => IsDown(PadButton.LeftStickLeft) || IsDown(PadButton.Left);
    public bool OnPressedLeftArrow() => IsHeld(PadButton.LeftStickLeft) || IsHeld(PadButton.Left);
    public bool OnClickRightArrow() => IsDown(PadButton.LeftStickRight) || IsDown(PadButton.Right);
    public bool OnPressedRightArrow() => IsHeld(PadButton.LeftStickRight) || IsHeld(PadButton.Right);
    public bool OnClickSouthButton() => IsDown(PadButton.South);
    public bool OnPressedSouthButton() => IsHeld(PadButton.South);
    public bool OnReleaseSouthButton() => IsUp(PadButton.South);
    public bool OnClickEastButton() => IsDown(PadButton.East);
    public bool OnReleaseEastButton() => IsUp(PadButton.East);
    public bool OnClickWestButton() => IsDown(PadButton.West);
    public bool OnReleaseWestButton() => IsUp(PadButton.West);
    public bool OnClickNorthButton() => IsDown(PadButton.North);
    public bool OnClickLeftShoulderButton() => IsDown(PadButton.LeftShoulder);
    public bool OnClickRightShoulderButton() => IsDown(PadButton.RightShoulder);
    public bool OnClickLeftTrigger() => IsDown(PadButton.LeftTrigger);
    public bool OnReleaseLeftTrigger() => IsUp(PadButton.LeftTrigger);
    public bool OnClickRightTrigger() => IsDown(PadButton.RightTrigger);
    public bool OnReleaseRightTrigger() => IsUp(PadButton.RightTrigger);
    public bool OnClickLeftStickButton() => IsDown(PadButton.LeftStick);
    public bool OnClickRightStickButton() => IsDown(PadButton.RightStick);
    public bool OnClickOptionButton() => IsDown(PadButton.Start);
    public bool OnClickSelectButton() => IsDown(PadButton.Select);

    /// <summary>How far the trigger is drawn once it counts as pressed, up to 1.</summary>
    public float OnPressLeftTrigger() => IsHeld(PadButton.LeftTrigger) ? Input.LeftTrigger : 0;
    public float OnPressRightTrigger() => IsHeld(PadButton.RightTrigger) ? Input.RightTrigger : 0;

    public Vector2 OnMoveLeftStick() => IsListening ? Input.LeftStick : Vector2.Zero;
    public Vector2 OnMoveRightStick() => IsListening ? Input.RightStick : Vector2.Zero;

    /// <summary>Shakes the controller: the strengths of its two motors, and seconds.</summary>
    public void VibrationController(float lowFrequency = 0.5f, float highFrequency = 0.5f, float duration = 0.1f)
    {
        if (Input.Pad != PadKind.None && GameDataManager.instance.Controls.Device >= eInputDevice.PlayStationController)
            Input.Rumble(lowFrequency, highFrequency, duration);
    }

    private static bool IsDown(PadButton button) => Input.IsDown(button) && IsListening && FocusOrder.Current.IsSettled;
    private static bool IsHeld(PadButton button) => Input.IsHeld(button) && IsListening;
    private static bool IsUp(PadButton button) => Input.IsUp(button) && IsListening;
}
