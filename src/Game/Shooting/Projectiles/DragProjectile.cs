namespace Game;

/// <summary>The projectile of an aimed shot: bounces, takes wards along, and ends on the first enemy it hurts.</summary>
public abstract class DragProjectile : BaseProjectile
{
    public Action<DragProjectile>? OnProjectileCreated { get; set; }

    public required Collider collisionCol { get; init; }
    public CollectTrigger? collectTrigger { get; init; }

    public CircleCollider? CollisionCol => collisionCol as CircleCollider;
    public EffectSet? EffectSet { get; set; }
    public Body? Rigidbody2d { get; private set; }
    public BaseWeaponData WeaponData { get; private set; } = null!;

    /// <summary>How strongly the shot was drawn, 0 to 1.</summary>
    public float DragPower { get; private set; }

    /// <summary>The projectile only drops now.</summary>
    public virtual bool IsFalling { get; set; }

    /// <summary>The next bounce costs nothing.</summary>
    public bool IsBounceFree { get; set; }

    public virtual void Initialise(Entity owner, float dragPower, BaseWeaponData weaponData) => throw new NotImplementedException();

    public override void SetMoveType() => throw new NotImplementedException();

    /// <summary>The shot as it is now, for what acts in its name after it has gone.</summary>
    public DragProjSnapshot CloneSnapshot() => throw new NotImplementedException();

    /// <summary>Makes this projectile a part of another shot.</summary>
    public void Clone(DragProjSnapshot target) => throw new NotImplementedException();

    public void Clone(DragProjSnapshot target, int maxCollision, int curCollision) => throw new NotImplementedException();

    /// <summary>Lets the projectile pass through a layer, or touch it again.</summary>
    public void SetColliderExcludeLayer(int layer, bool isExclude) => throw new NotImplementedException();

    /// <summary>Admits the projectile into the fog, whose walls now hold it.</summary>
    public void SetProjectileInsideFog() => throw new NotImplementedException();

    /// <summary>Lights a picture up and lets the light fade.</summary>
    public void FlashLerp(Sprite? renderer, float strength, float time) => throw new NotImplementedException();
}
