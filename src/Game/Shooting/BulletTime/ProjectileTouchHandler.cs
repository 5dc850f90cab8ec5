namespace Game;

/// <summary>Lets the player hold the projectile beside it, and let go: a press anywhere will do. Time runs slowly meanwhile.</summary>
public sealed class ProjectileTouchHandler : Component
{
    private ITouchableProjectile? touchable;
    private BulletTimeHandler? bulletTimeHandler;
    private bool isTouching;

    /// <summary>The player let go while the game stood still.</summary>
    private bool hasLetGo;

    public bool useBulletTime { get; init; } = true;

    private static bool ListensToPointer => GameDataManager.instance.Controls.InForce is eSelectInputType.Mouse or eSelectInputType.Auto;

    protected override void OnCreate()
    {
        touchable = Object.Get<ITouchableProjectile>();
        if (useBulletTime) bulletTimeHandler = Object.Add(new BulletTimeHandler());
    }

    protected override void OnUpdate()
    {
        if (touchable is null) return;
        if (Time.IsPaused) hasLetGo |= isTouching && IsReleased();
        else if (isTouching && (hasLetGo || !touchable.CanTouch)) OnGetTouchUp();
        else if (touchable.CanTouch && IsPressed()) OnGetTouchDown();
        else if (touchable.CanTouch && IsReleased()) OnGetTouchUp();
    }

    protected override void OnDisable() => Hold(false);

    private void OnGetTouchDown()
    {
        Hold(true);
        bulletTimeHandler.Alive()?.StartBulletTime();
        touchable!.OnTouchDown();
    }

    private void OnGetTouchUp()
    {
        if (!isTouching) return;
        Hold(false);
        bulletTimeHandler.Alive()?.StopBulletTime();
        touchable!.OnTouchUp();
    }

    /// <summary>The press may lie on a ward; its tooltip shall not open when the player lets go.</summary>
    private void Hold(bool isHeld)
    {
        if (isTouching == isHeld) return;
        isTouching = isHeld;
        hasLetGo = false;
        GameDataManager.instance.DescManager.SetHideDescription(isHeld);
    }

    private static bool IsPressed()
    {
        var (keyboard, pad) = (GameDataManager.instance.KeyboardManager, GameDataManager.instance.KeyManager);
        return ListensToPointer && Input.PointerDown && !GlobalClickHandler.IsPressOnUI
            || UIFocusManager.Instance is { IsListening: true } && (keyboard.OnClickSpace() || pad.OnClickSouthButton() || pad.OnClickRightTrigger());
    }

    private static bool IsReleased()
    {
        if (Input.IsCancelled) return false; // it stays held until the player is back
        var (keyboard, pad) = (GameDataManager.instance.KeyboardManager, GameDataManager.instance.KeyManager);
        return ListensToPointer && Input.PointerUp || keyboard.OnReleaseSpace() || pad.OnReleaseSouthButton() || pad.OnReleaseRightTrigger();
    }
}
