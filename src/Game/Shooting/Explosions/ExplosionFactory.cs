namespace Game;

/// <summary>The shape of an explosion, held by whatever can explode in the name of a shot.</summary>
public abstract class ExplosionFactory
{
    /// <summary>The explosion also hurts enemies; only circles can.</summary>
    public bool canAttackEnemy { get; init; }

    /// <summary>The damage; 0 or less means that of the weapon.</summary>
    public int damageOverride { get; init; } = -1;
    public bool hasIndicator { get; init; }

    /// <summary>Pictures that show the shape before it happens.</summary>
    public Sprite[] indicatorSprites { get; init; } = [];

    public virtual void Explode(DragProjSnapshot snapshot, Vector2 position, float rotation, Action<SceneObject>? onCreated) => throw new NotImplementedException();

    public virtual void ToggleIndicator(bool isOn) => throw new NotImplementedException();

    public virtual bool TryGetIndicatorRadius(out float radius)
    {
        radius = 0;
        return false;
    }
}
