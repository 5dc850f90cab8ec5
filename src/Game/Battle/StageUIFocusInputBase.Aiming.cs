namespace Game;

// How stick and keys aim. The pointer may take an aim over at any time, and they may take over from it.
public abstract partial class StageUIFocusInputBase
{
    private const float AngleStep = 1.5f, PowerStep = 0.05f, FirstAngle = 180;

    /// <summary>The length of a tap in seconds, and its share of the usual speed.</summary>
    private const float TapTime = 0.2f, Correction = 0.2f;

    /// <summary>How fast the aim turns after the stick.</summary>
    private const float StickSpeed = 5;

    private GlobalClickHandler clickHandler = null!;
    private Leader leader;
    private bool couldAim;
    private Vector2 lastLeftStickPos, smoothedLeftStickPos;
    private float keyboardAimingAngle, keyboardAimingPower = 1, correctsUntil;

    /// <summary>Who leads the aim that is going on.</summary>
    private enum Leader { Pointer, Stick, Keys }

    protected bool IsAiming => clickHandler.IsAiming;

    protected override void OnStart() => clickHandler = player.GlobalClickHandler!;

    protected override void OnUpdate()
    {
        Focus.IsBusy = IsAiming || !player.IsShootingActionFinished;
        ReadReleases();
        if (ReturnCheck() || !player.IsShootingActionFinished) return;
        if (Input.PointerDown) leader = Leader.Pointer;
        ReadDevices();
        if (player.CanAim && !couldAim && IsArrowHeld(GameDataManager.instance.KeyboardManager)) OnKeyboardAiming(); // pressed a moment too early
        couldAim = player.CanAim;
        if (!IsAiming) leader = Leader.Pointer;
        else if (leader == Leader.Keys) clickHandler.AimingKeyBoard(keyboardAimingAngle, keyboardAimingPower);
        else if (leader == Leader.Stick && GameDataManager.instance.KeyManager.OnMoveLeftStick() == Vector2.Zero) CancelAim();
    }

    protected override void OnLeftStickMove(Vector2 pos)
    {
        if (!IsPlaying || Focus.CurrentFocusType != eUIFocusType.Null) return;
        lastLeftStickPos = pos;
        if (!IsAiming)
        {
            clickHandler.StartAiming();
            smoothedLeftStickPos = pos;
        }
        else
        {
            smoothedLeftStickPos = Vector2.Lerp(smoothedLeftStickPos, pos, Math.Min(1, StickSpeed * Time.RealDelta));
            clickHandler.Aiming(smoothedLeftStickPos, pos.Length());
        }
        leader = Leader.Stick;
    }

    private static bool IsArrowHeld(KeyboardManager keys) => keys.OnPressedUpArrow() || keys.OnPressedDownArrow() || keys.OnPressedLeftArrow() || keys.OnPressedRightArrow();

    /// <summary>An arrow aims, or leads the focus when there is one.</summary>
    private void OnArrow(Vector2 direction)
    {
        correctsUntil = leader == Leader.Keys ? Time.RealNow + TapTime : 0;
        OnKeyboardAiming();
        Move(direction);
    }

    /// <summary>Lets go of whatever has the focus, and aims.</summary>
    private void LeaveFocus()
    {
        if (IsPlaying && !IsAiming) Focus.HideRegister();
        OnKeyboardAiming();
    }

    /// <summary>Begins to aim, or takes up the aim where it points.</summary>
    private void OnKeyboardAiming()
    {
        if (!IsPlaying || Focus.CurrentFocusType != eUIFocusType.Null || leader == Leader.Keys) return;
        if (IsAiming)
        {
            keyboardAimingAngle = (player.LaunchPoint!.Rotation % 360 + 360) % 360;
        }
        else
        {
            (keyboardAimingAngle, keyboardAimingPower) = (FirstAngle, 1);
            clickHandler.StartAiming();
        }
        leader = Leader.Keys;
    }

    /// <summary>Keys that stay down turn quickly. A tap during the aim only corrects it.</summary>
    private void Turn(float by)
    {
        if (Time.RealNow < correctsUntil) by *= Correction;
        keyboardAimingAngle += player.IsBackwardControll ? -by : by;
        if (keyboardAimingAngle >= 360) keyboardAimingAngle = 0;
        else if (keyboardAimingAngle < 0) keyboardAimingAngle = 360;
    }

    private void Draw(float by) => keyboardAimingPower = Math.Clamp(keyboardAimingPower + (player.IsBackwardControll ? -by : by), 0, 1);

    private void CancelAim()
    {
        clickHandler.Aiming(lastLeftStickPos, 0);
        clickHandler.CancelAiming();
        smoothedLeftStickPos = Vector2.Zero;
    }
}
