namespace Game;

/// <summary>The shape of an explosion, held by whatever can explode in the name of a shot.</summary>
public abstract class ExplosionFactory
{
    private float? initialAlpha;

    /// <summary>The explosion also hurts enemies; only circles can.</summary>
    public bool canAttackEnemy { get; init; }

    /// <summary>The damage; 0 or less means that of the weapon.</summary>
    public int damageOverride { get; init; } = -1;
    public bool hasIndicator { get; init; }

    /// <summary>Pictures that show the shape before it happens.</summary>
    public Sprite[] indicatorSprites { get; init; } = [];

    /// <summary>Explodes in the name of a shot; <paramref name="onCreated"/> hears of every object that this makes.</summary>
    public virtual void Explode(DragProjSnapshot snapshot, Vector2 position, float rotation, Action<SceneObject>? onCreated)
    {
        ToggleIndicator(false);
        snapshot.Owner?.PlayerStateManager?.TryRegisterExplosionCount(snapshot.Owner);
    }

    public virtual void ToggleIndicator(bool isOn)
    {
        foreach (var sprite in indicatorSprites)
        {
            var alpha = initialAlpha ??= sprite.Color.A;
            Session.Current.Tweens.KillAllOf(sprite);
            sprite.Object.Active = isOn && hasIndicator;
            if (!sprite.Object.Active) continue;
            sprite.Color = sprite.Color.WithAlpha(0);
            sprite.FadeTo(alpha, 0.15f).OnRealTime();
        }
    }

    public virtual bool TryGetIndicatorRadius(out float radius)
    {
        radius = 0;
        return false;
    }

    /// <summary>Sends a small shot out of the explosion.</summary>
    protected static void Shoot(Template projectile, float speed, DragProjSnapshot snapshot, Vector2 position, float rotation, Action<SceneObject>? onCreated)
    {
        var child = Scenes.Add(projectile(), position, rotation);
        onCreated?.Invoke(child);
        var shot = child.Get<ChildProjectile>()!;
        shot.EffectSet = snapshot.EffectSet;
        shot.InitAndShoot(snapshot, speed);
    }
}
