/*
 * Creates a blast from its template and starts it with this radius and a damage chosen here; the
 * growth and the hits are the work of the blast's Explosion component.
 */
namespace Game;

/// <summary>A growing circle that takes the wards it covers.</summary>
public sealed class CircleExplosion : ExplosionFactory
{
    public Template? circleExplosion { get; init; }

    /// <summary>The reach. An indicator's own radius is one unit.</summary>
    public float radius { get; init; }

    public override void Explode(DragProjSnapshot snapshot, Vector2 position, float rotation, Action<SceneObject>? onCreated)
    {
        // Runs even when the template is missing, so the indicator is hidden and the explosion
        // counted anyway.
        base.Explode(snapshot, position, rotation, onCreated);
        if (circleExplosion is null)
        {
            Log.Error("CircleExplosion: cricleExplosion 프리팹이 할당되지 않았습니다!");
            return;
        }
        var circle = Scenes.Add(circleExplosion(), position);
        onCreated?.Invoke(circle);
        // 0 makes Explosion pass over enemies; with canAttackEnemy, an override of 5 gives 5,
        // while the default -1 takes the weapon's damage.
        var damage = !canAttackEnemy ? 0 : damageOverride > 0 ? damageOverride : snapshot.WeaponData.damage;
        circle.Get<Explosion>()!.Explode(radius, snapshot, damage);
    }

    public override void ToggleIndicator(bool isOn)
    {
        base.ToggleIndicator(isOn);
        if (!isOn || !hasIndicator) return;
        foreach (var sprite in indicatorSprites) sprite.Object.LocalScale = new(radius);
    }

    public override bool TryGetIndicatorRadius(out float radius)
    {
        radius = this.radius;
        return radius > 0;
    }
}
