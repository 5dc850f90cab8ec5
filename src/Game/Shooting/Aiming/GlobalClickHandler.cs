namespace Game;

/// <summary>Turns the player's press, drag and release into an aim, and lends keyboard and pad the same way in.</summary>
public sealed class GlobalClickHandler : Component
{
    private const float ZoomTime = 0.3f;
    private const float AimingZoom = 1.05f;

    private bool activeDrag, isViewWide;

    /// <summary>Where the held press began, unless it belongs to a canvas. One that came before the player may aim is kept until then.</summary>
    private Vector2? pressedAt;
    private Routine? autoAim;

    /// <summary>The place on the player's figure from which shots leave; a drag counts from here, wherever it began.</summary>
    public required SceneObject shootTrs { get; init; }
    public required Reticle reticle { get; init; }
    public required ExpectedPathLine expectedPathLine { get; init; }
    public DragAnimationTimer? dragAnimationTimer { get; init; }

    /// <summary>True from the press to the release.</summary>
    public bool IsAiming { get; private set; }

    /// <summary>True when a press belongs to a canvas. Tooltips of figures and wards let it through.</summary>
    public static bool IsPressOnUI => Pointer.IsOverUI && Pointer.Selected.Alive()?.Tag != Tags.Obj;

    /// <summary>Makes the reticle show the weapon of its owner.</summary>
    public void Init(Entity owner) => reticle.Setup(owner);

    /// <summary>Allows or forbids to aim. Forbidding ends an aim that is going on; the hint for idle players runs while it is allowed.</summary>
    public void SetActiveDrag(bool activeDrag, bool immediatelyActive)
    {
        if (!activeDrag) EndAim();
        this.activeDrag = activeDrag;
        dragAnimationTimer?.IsTurned = reticle.IsBackwardControll;
        if (activeDrag) dragAnimationTimer?.StartTimer(immediatelyActive);
        else dragAnimationTimer?.StopTimer();
    }

    public void StartAiming()
    {
        if (!activeDrag || IsAiming) return;
        IsAiming = true;
        reticle.StartSelected(shootTrs);
    }

    /// <summary>Aims in the direction of a stick.</summary>
    public void Aiming(Vector2 pos, float power)
    {
        if (!activeDrag || !IsAiming) return;
        reticle.Selected(pos, power);
        WidenView();
        GameDataManager.instance.KeyManager.VibrationController(0, power * 0.1f, 0.1f);
    }

    /// <summary>Aims at an angle in degrees.</summary>
    public void AimingKeyBoard(float angle, float power)
    {
        if (!activeDrag || !IsAiming) return;
        reticle.Selected(angle, power);
        WidenView();
    }

    public void CancelAiming()
    {
        if (!activeDrag || !IsAiming) return;
        LetGo();
        reticle.CancelDeselect();
    }

    /// <summary>Shoots, or cancels when the aim is too weak or the player has turned to another window.</summary>
    public void ReleaseAiming()
    {
        if (Input.IsCancelled) CancelAiming();
        if (!activeDrag || !IsAiming) return;
        activeDrag = false;
        LetGo();
        reticle.Deselect(expectedPathLine.GetShootAngle());
        GameDataManager.instance.KeyManager.VibrationController();
    }

    /// <summary>Lets a disarrayed player shoot somewhere between straight up and straight ahead.</summary>
    public void AutoAiming()
    {
        activeDrag = false;
        autoAim = Start(Steps());

        Steps Steps()
        {
            const int Far = 540;
            var left = Rng.Range(0, Far);
            var pull = new Vector2(left, Far - left) * (reticle.IsBackwardControll ? 1 : -1);
            MonkeyPatch.OverrideMousePosition(Screen.ToPixels(shootTrs.Position + pull));
            reticle.StartSelected(shootTrs);
            reticle.Selected(shootTrs);
            yield return Wait.Seconds(0.25f);
            autoAim = null;
            MonkeyPatch.ResetOverride();
            reticle.Deselect(expectedPathLine.GetShootAngle());
        }
    }

    protected override void OnUpdate()
    {
        if (GameDataManager.instance.Controls.InForce is eSelectInputType.Keyboard or eSelectInputType.Controller) return;
        if (Time.IsPaused)
        {
            if (pressedAt is not null) CancelAiming(); // the hand lets go for something else
            pressedAt = null;
            return;
        }
        if (Input.PointerDown && !IsPressOnUI) pressedAt = Input.Pointer;
        if (pressedAt is not { } start) return;
        if (activeDrag)
        {
            StartAiming(); // or takes over an aim of keys or pad
            MonkeyPatch.OverrideMousePosition(Screen.ToPixels(shootTrs.Position) + Input.Pointer - start);
            reticle.Selected(shootTrs); // the shot goes where the hand is when it lets go, and so does its line
            WidenView();
        }
        if (Input.PointerHeld) return;
        ReleaseAiming();
        pressedAt = null;
    }

    protected override void OnDisable() => MonkeyPatch.ResetOverride();

    /// <summary>Gives room to a pull that would shoot. Under a press that only asks, small icons must not slip away.</summary>
    private void WidenView()
    {
        if (isViewWide || reticle.CurrentPower <= reticle.ShootThreshold) return;
        isViewWide = true;
        CameraMoxa.DOOrthoSize(AimingZoom, ZoomTime);
    }

    private void LetGo()
    {
        IsAiming = isViewWide = false;
        pressedAt = null;
        MonkeyPatch.ResetOverride();
        CameraMoxa.DOOrthoSize(1, ZoomTime);
    }

    private void EndAim()
    {
        CancelAiming();
        if (autoAim is null) return;
        autoAim.Stop();
        autoAim = null;
        MonkeyPatch.ResetOverride();
        reticle.CancelDeselect();
    }
}
