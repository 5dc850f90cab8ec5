namespace Game;

/// <summary>A thing on the field: a ward, a potion, an obstacle.</summary>
public partial class SpawnableItem : Component
{
    /// <summary>The item begins to dissolve.</summary>
    public event Action? OnDissolved;

    public Sprite spawnSpriteRenderer { get; init; } = null!;
    public Collider? collider2d { get; init; }

    /// <summary>The item floats, and gives way when it is pushed.</summary>
    public bool useRigidbody { get; init; }
    public float minStrength { get; init; } = 0.1f;
    public float maxStrength { get; init; } = 0.3f;
    public float minSpeed { get; init; } = 0.5f;
    public float maxSpeed { get; init; } = 1;

    public Animator? animator { get; init; }
    public Template? spawnFX { get; init; }
    public Template? hitFX { get; init; }
    public DescriptionHandler? DescHandler { get; init; }

    public bool isScroll => this is Scroll;
    public DeckData DeckData { get; protected set; } = null!;
    public Body? Rigidbody2D { get; private set; }

    /// <summary>The object goes when the item has dissolved.</summary>
    public bool SelfDestroyAfterDissolve { get; private set; }

    protected List<Description> descList { get; } = [];

    public virtual void Setup(DeckData deckData, Action? action) => throw new NotImplementedException();
    public virtual void SetTransform(Vector2 position, float rotation, float scale) => throw new NotImplementedException();

    /// <summary>Lets the item pop in.</summary>
    public void ScaleMoxa(float targetScale) => throw new NotImplementedException();
    public void SetSortingGroup(int order) => throw new NotImplementedException();

    /// <summary>The place about which the item floats.</summary>
    public void SetInitPosition(Vector2 position) => throw new NotImplementedException();
    public void SetSelfDestroy(bool selfDestroy) => SelfDestroyAfterDissolve = selfDestroy;

    /// <summary>The room that the item needs: the size of a box, the radius of a circle, or neither.</summary>
    public (Vector2? Box, float? Radius) GetSpriteShapeInfo() => throw new NotImplementedException();

    /// <summary>The item goes. Whoever waits for that hears it now, at the start.</summary>
    public virtual void DissolveAnim()
    {
        if (animator is not null)
        {
            animator.Enabled = true;
            animator.SetTrigger("Dissolve");
        }
        OnDissolved?.Invoke();
    }

    public void OnEndDissolveAnim() => throw new NotImplementedException();

    /// <summary>Runs what the one who brought the item asked for.</summary>
    public void OnTriggerEvent() => throw new NotImplementedException();

    /// <summary>A shot or an explosion has reached the item.</summary>
    protected virtual void HitAction() { }
    public virtual void SetDescItemList() => throw new NotImplementedException();
}
