namespace Game;

/// <summary>
/// A heavy ball: it shakes every wall it strikes and measures its way. After its last wall, or when the player lets go of it, it drops through
/// everything and strikes the ground.
/// </summary>
public sealed class ShotputProjectile : DragProjectile, ITouchableProjectile
{
    private static readonly Vector2 wallHitShakeStrength = Vector2.One;
    private const float fallingGravityScale = 4, fallingLateralSpeed = 0.5f, fallingDownwardSpeed = 0.5f, fallingAngularDamping = 2;

    /// <summary>How far from the last wall the fall begins.</summary>
    private const float DistanceFromWall = 0.5f;
    private const float SpinWhenFalling = 5;

    private ShotputDistanceUI? distanceUI;
    private float accumulatedDragDistance;
    private Vector2 previousTrackedPosition;

    public required Sprite startShotputSprite { get; init; }
    public required Spin spin { get; init; }

    /// <summary>Stands in for the ball while it falls.</summary>
    public required Particles shotputSpinEff { get; init; }
    public AudioClip? shotputSpinSnd { get; init; }

    /// <summary>Makes the label that goes along.</summary>
    public required Template distanceLabel { get; init; }

    /// <summary>The blow to a wall, and that to the ground.</summary>
    public required ExplosionFactory explosionFactory { get; init; }
    public required ExplosionFactory attackEnemyExplosionFactory { get; init; }

    public bool CanTouch { get; private set; } = true;

    /// <summary>A spent ball does not vanish, it falls.</summary>
    public override bool ShouldDestroy => shouldDestory || !IsFalling && CurrentCollisionCount >= MaxCollisions;

    public override void Initialise(Entity owner, float dragPower, BaseWeaponData weaponData)
    {
        base.Initialise(owner, dragPower, weaponData);
        CanTouch = !owner.StatusMgr.HasDebuffType(eDebuffType.Disarray);
        distanceUI = Scenes.Add(distanceLabel()).Get<ShotputDistanceUI>();
        distanceUI.Alive()?.BindTarget(Object, collisionCol);
    }

    public override void Shoot(float speed)
    {
        accumulatedDragDistance = 0;
        previousTrackedPosition = Object.Position;
        distanceUI.Alive()?.UpdateDistance(0);
        base.Shoot(speed);
    }

    public override void OnReflectionHitted(Contact collision)
    {
        var layer = collision.Other.Object.Layer;
        if (IsFalling)
        {
            if (PassesThrough(layer)) return; // struck in the same moment as the last wall
            Jolt();
            shouldDestory = true;
            return;
        }
        Flash(startShotputSprite, 0.9f, wallHitShakeStrength, 50);
        var isBlow = layer == Layers.ReflectiveWall && !IsBounceFree;
        if (isBlow)
        {
            explosionFactory.Explode(CloneSnapshot(), collision.Point, Object.Rotation, null);
            Log.Info("충격 폭발 실행");
        }
        base.OnReflectionHitted(collision);
        if (isBlow) CameraMoxa.Shake(0.25f, 0.14f, 20, onRealTime: true); // harder than any other shot
        if (CurrentCollisionCount >= MaxCollisions && !shouldDestory) StartFalling(collision); // the last wall, and no ward has ended the flight
    }

    public override void OnBlockHitted(Contact collision)
    {
        if (IsFalling && collision.Other.Object.Tag == Tags.Wall)
        {
            GameDataManager.instance.KeyManager.VibrationController();
            CameraMoxa.Shake();
            attackEnemyExplosionFactory.Explode(CloneSnapshot(), Object.Position, Object.Rotation, null);
        }
        base.OnBlockHitted(collision);
    }

    /// <summary>The ball flies on: its way is measured, and it still strikes the ground.</summary>
    public override void GoOut() { }

    public void OnTouchDown() { }
    public void OnTouchUp() => StartFalling(null);

    protected override void OnPhysicsStep()
    {
        base.OnPhysicsStep();
        if (IsFalling) return;
        Track();
        distanceUI.Alive()?.UpdateDistance(accumulatedDragDistance);
    }

    protected override void OnDisable() => distanceUI.Alive()?.Object.Destroy();

    private void Track()
    {
        accumulatedDragDistance += Vector2.Distance(previousTrackedPosition, Object.Position);
        previousTrackedPosition = Object.Position;
    }

    private void StartFalling(Contact? sourceCollision)
    {
        if (IsFalling) return;
        Log.Info("낙하 시작");
        IsFalling = true;
        CanTouch = false;
        Track();
        if (Owner is Player { WeaponBehavior: ShotputWeaponBehavior weapon }) weapon.TryUpdateRecord(accumulatedDragDistance);
        distanceUI.Alive()?.Object.Destroy();
        SetColliderExcludeLayer(Layers.ReflectiveFog, true);
        SetColliderExcludeLayer(Layers.ReflectiveWall, true);
        SetColliderExcludeLayer(Layers.Vine, true);
        TakeLoosened();

        var side = Object.Right.X < 0 ? -1 : 1;
        if (sourceCollision is { } contact)
        {
            side = contact.Point.X < contact.Other.Bounds.Center.X ? -1 : 1;
            Object.Position += contact.Normal * DistanceFromWall;
        }
        Object.Rotation = -90;
        spin.TurnsPerSecond = SpinWhenFalling;
        startShotputSprite.FadeTo(0, 0.5f);
        shotputSpinEff.Play();
        AudioController.PlaySound(shotputSpinSnd);

        movement = Object.Add(new MoveRigidbodyFall { gravityScale = fallingGravityScale, downwardSpeed = fallingDownwardSpeed, angularDamping = fallingAngularDamping });
        movement.Move(fallingLateralSpeed * side);
    }
}
