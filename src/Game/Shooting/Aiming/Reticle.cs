namespace Game;

/// <summary>The gauge on the launch point that makes power and angle of a drag, a stick or keys, and tells who listens.</summary>
public sealed class Reticle : Component
{
    private const float powerThreshold = 0.9f;

    /// <summary>How fast the points turn after stick and keys.</summary>
    private const float lerpRotSpeed = 25;

    /// <summary>Seconds until the points are back in the middle after a release.</summary>
    private const float deselectAnimTime = 0.25f;

    public delegate void OnStartedReticle(float aimThreshold, float powerThreshold);
    public delegate void OnSelectedReticle(float power);
    public delegate void OnDeselectedReticle(float angleZ, float power);
    public delegate void OnCanceledReticle();

    /// <summary>How many angles an owner of the fixed-angle relic can choose from.</summary>
    public const int FixedAngles = 4;

    private static readonly float[] allPossibleFixedAngles = [180, 190, 200, 210, 230, 240, 250, 320, 335, 350];

    private float[] activeFixedAngles = [];
    private bool hasFixedAngleShotEffect;

    public event OnStartedReticle? onStartedReticle;
    public event OnSelectedReticle? onSelectedReticle;
    public event OnDeselectedReticle? onDeselectedReticle;
    public event OnCanceledReticle? onCanceledReticle;

    /// <summary>They turn with the aim. The shot leaves against the right side of the first.</summary>
    public required Point[] points { get; init; }

    /// <summary>They show which way the shots of fixed angles go.</summary>
    public required SceneObject[] marks { get; init; }

    /// <summary>The pictures that every weapon replaces by its own.</summary>
    public Dictionary<eReticlePointType, Sprite> changedSpritesByWeapon { get; init; } = [];

    /// <summary>The length of a drag, in units of the world, that gives full power.</summary>
    public float maxDragDistance { get; init; } = 5;

    /// <summary>Shows what shoots, and how else keys lead the aim.</summary>
    public required AimKeys keys { get; init; }

    public Player? Owner { get; private set; }

    /// <summary>0 to 1.</summary>
    public float CurrentPower { get; private set; }

    /// <summary>The aim goes against the hand.</summary>
    public bool IsBackwardControll { get; private set; }

    /// <summary>The power up to which a release only cancels.</summary>
    public float ShootThreshold { get; private set; }

    private static Vector2 PointerInWorld => Screen.ToWorld(MonkeyPatch.GetMousePosition());

    /// <summary>Takes the owner's weapon: its threshold and its pictures.</summary>
    public void Setup(Entity owner)
    {
        Owner = owner as Player;
        if (Owner?.WeaponBehavior is not { } weapon) return;
        ShootThreshold = weapon.WeaponData.ShootThreshold;
        keys.Suit(weapon.WeaponSO);
        foreach (var (type, picture) in weapon.WeaponSO.ReticleSprites)
            if (changedSpritesByWeapon.TryGetValue(type, out var sprite)) sprite.Picture = picture;
    }

    /// <summary>Turns pointer and stick around.</summary>
    public void SetBackwardControll(bool isOn) => IsBackwardControll = isOn;

    public void StartSelected(SceneObject selected)
    {
        StopRoutines();
        hasFixedAngleShotEffect = Owner?.RelicMgr.Alive()?.HasRelic<FixedAngleShotEffect>() ?? false;
        CurrentPower = 0;
        Object.Position = selected.Position;
        Object.Active = true;
        onStartedReticle?.Invoke(ShootThreshold, powerThreshold);
        var angle = GameDataManager.instance.Controls.Device == eInputDevice.Mouse ? Angle.Of(Object.Position - PointerInWorld) : 0;
        foreach (var point in points)
        {
            point.Turn(Turned(angle));
            point.HasPlace = false;
        }
        foreach (var (i, mark) in marks.Index())
        {
            mark.Active = hasFixedAngleShotEffect && i < activeFixedAngles.Length;
            if (mark.Active) mark.Rotation = activeFixedAngles[i] + 180;
        }
    }

    /// <summary>Follows the pointer.</summary>
    public void Selected(SceneObject selected)
    {
        Object.Position = selected.Position;
        var drag = PointerInWorld - Object.Position;
        Aim(Turned(Angle.Of(drag)), drag.Length() / maxDragDistance, drag.Length() / maxDragDistance, isSmooth: false);
    }

    /// <summary>Follows a stick.</summary>
    public void Selected(Vector2 pos, float power) => Aim(Turned(Angle.Of(pos)), power, maxDragDistance * power, true);

    /// <summary>Follows the keys; the angle is in degrees.</summary>
    public void Selected(float angle, float power) => Aim(angle, power, maxDragDistance * power, true);

    /// <summary>Lets go: a shot at this angle, or a cancel when the power is too weak.</summary>
    public void Deselect(float angle)
    {
        if (CurrentPower <= ShootThreshold)
        {
            CancelDeselect();
            return;
        }
        GameDataManager.instance.KeyManager.VibrationController();
        onDeselectedReticle?.Invoke(angle, CurrentPower);
        Start(DrawIn());
    }

    public void CancelDeselect()
    {
        Selected(0, 0);
        onCanceledReticle?.Invoke();
        Object.Active = false;
    }

    /// <summary>Draws the angles at which an owner of the fixed-angle relic can shoot this turn.</summary>
    public void SetRandomFixedAnglesForTurn() => activeFixedAngles = [.. Rng.InRandomOrder(allPossibleFixedAngles).Take(FixedAngles)];

    public float GetClosestFixedAngle(float currentAngle) =>
        activeFixedAngles.Length == 0 ? currentAngle : activeFixedAngles.MinBy(angle => Math.Abs(Angle.Between(currentAngle, angle)));

    private float Turned(float angle) => IsBackwardControll ? angle + 180 : angle;

    private void Aim(float angle, float power, float stretch, bool isSmooth)
    {
        CurrentPower = Math.Clamp(power, 0, 1);
        foreach (var point in points)
        {
            if (CurrentPower <= ShootThreshold)
            {
                point.HasPlace = false;
                continue;
            }
            var share = isSmooth && point.HasPlace ? Math.Clamp(Time.RealDelta * lerpRotSpeed, 0, 1) : 1;
            point.Turn(hasFixedAngleShotEffect ? GetClosestFixedAngle(angle) : point.lerpAngle + Angle.Between(point.lerpAngle, angle) * share);
            point.Stretch(stretch);
            point.HasPlace = true;
        }
        onSelectedReticle?.Invoke(CurrentPower);
    }

    private Steps DrawIn()
    {
        foreach (var point in points) point.sprite?.MoveLocalTo(Vector2.Zero, deselectAnimTime).Ease(Ease.InBack);
        yield return Wait.Seconds(deselectAnimTime);
        Object.Active = false;
    }
}

/// <summary>The parts of the reticle's picture.</summary>
public enum eReticlePointType { Point0, Head, Point1, Point2 }
