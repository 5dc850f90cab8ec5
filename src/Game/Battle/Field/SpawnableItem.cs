namespace Game;

/// <summary>A thing on the field: a ward, a potion, an obstacle. This file: how it comes, floats and goes.</summary>
public partial class SpawnableItem : Component
{
    private const float UnitsInPixel = 0.01f;

    /// <summary>Degrees by which an item sways while it floats.</summary>
    private const float Sway = 4;

    private Vector2 initialPosition;
    private float scale = 1, floatStrength, floatSpeed;

    /// <summary>The item begins to dissolve.</summary>
    public event Action? OnDissolved;

    /// <summary>The item's main picture.</summary>
    public required Sprite spawnSpriteRenderer { get; init; }

    /// <summary>Everything that is seen of the item. It pops in while the item itself takes its room at once.</summary>
    public required SceneObject picture { get; init; }
    public Collider? collider2d { get; init; }

    public float minStrength { get; init; } = 0.04f;
    public float maxStrength { get; init; } = 0.1f;
    public float minSpeed { get; init; } = 0.5f;
    public float maxSpeed { get; init; } = 1;

    /// <summary>The light in which the item appears.</summary>
    public Template spawnFX { get; init; } = Flares.Arrival;

    public Animator? animator { get; init; }
    public DescriptionHandler? DescHandler { get; init; }

    public DeckData DeckData { get; private set; } = null!;

    /// <summary>What lets the item float; without one it lies still.</summary>
    public Body? Rigidbody2D { get; private set; }

    /// <summary>The object goes when the item has dissolved.</summary>
    public bool SelfDestroyAfterDissolve { get; private set; }

    /// <summary>What the item covers at its usual size.</summary>
    public Vector2 Room => (Ground.Picture?.Area.Size ?? Vector2.Zero) * UnitsInPixel;

    /// <summary>The picture whose edge is that of the item.</summary>
    protected virtual Sprite Ground => spawnSpriteRenderer;

    protected List<Description> descList { get; } = [];

    public virtual void Setup(DeckData deckData)
    {
        DeckData = deckData;
        spawnSpriteRenderer.Picture = deckData.SO.SpawnSprite;
        spawnSpriteRenderer.Look = deckData.SO.OutlineMat;
        DescHandler?.SetDescAction(SetDescItemList);
    }

    public virtual void SetTransform(Vector2 position, float rotation, float scale)
    {
        this.scale = scale;
        var room = Room * scale;
        if (collider2d is BoxCollider box) box.Size = room;
        if (collider2d is CircleCollider circle) circle.Radius = Math.Max(room.X, room.Y) / 2;
        DescHandler?.SetSize(room / UnitsInPixel);
        picture.LocalScale = new(scale);
        Object.Position = position;
        Object.Rotation = rotation;
        SetInitPosition(position);
        floatStrength = Rng.Range(minStrength, maxStrength);
        floatSpeed = Rng.Range(minSpeed, maxSpeed);
    }

    /// <summary>Lets the item pop in.</summary>
    /// <param name="isSudden">Nobody expects it: a light shows where it comes.</param>
    public void ScaleMoxa(float targetScale, bool isSudden)
    {
        Object.LocalScale = new(targetScale);
        Object.Active = true;
        picture.LocalScale = Vector2.Zero;
        var delay = Rng.Looks.Range(0, 0.2f); // one after another, not all at once
        picture.ScaleTo(scale, 0.3f).Ease(Ease.OutBack).Delay(delay);
        if (isSudden) After(delay, () => Pools.Show(spawnFX, Object.Position, 1));
    }

    public void SetSortingGroup(int order)
    {
        var group = Object.GetInChildren<SortingGroup>(includeInactive: true) ?? Object.Add(new SortingGroup { SortingLayer = SortingLayers.Deck });
        group.Order = order;
    }

    /// <summary>The place about which the item floats.</summary>
    public void SetInitPosition(Vector2 position) => initialPosition = position;

    /// <summary>The item floats no more, from now on.</summary>
    protected void StandStill()
    {
        SetInitPosition(Object.Position);
        floatStrength = 0;
    }

    /// <summary>The body of a shot has struck the hard part of the item, and is about to bounce.</summary>
    public virtual void HitAction(BaseProjectile shot, Vector2 place) { }

    public void SetSelfDestroy(bool selfDestroy) => SelfDestroyAfterDissolve = selfDestroy;

    /// <summary>The item goes, from where it is, and all that lay on it. Whoever waits for that hears it now, at the start.</summary>
    public virtual void DissolveAnim()
    {
        Leave();
        if (animator.Exists)
        {
            animator.Enabled = true;
            animator.SetTrigger("Dissolve");
        }
        OnDissolved?.Invoke();
    }

    /// <summary>Something swallows the item: it flies there, and is gone.</summary>
    public void VanishInto(Vector2 mouth, float time)
    {
        Leave();
        animator?.Enabled = false;
        Object.RotateTo(Object.Rotation + 360, time, wholeAngle: true);
        Object.ScaleTo(0.25f, time).Ease(Ease.InCubic);
        Object.MoveTo(mouth, time).Ease(Ease.InBack).OnComplete(() => Object.Destroy());
        OnDissolved?.Invoke();
    }

    public void OnEndDissolveAnim()
    {
        if (SelfDestroyAfterDissolve) Object.Destroy();
    }

    /// <summary>Opens the tooltip. Who puts rows before those of the overlays has cleared the list first.</summary>
    public virtual void SetDescItemList()
    {
        if (debuffTurn.Keys.Select(overlay => debuffParentObj?[overlay].Mask).FirstOrDefault(mask => mask is not null) is { } mask)
        {
            descList.Clear();
            descList.Add(mask);
        }
        else
        {
            foreach (var (overlay, turns) in debuffTurn)
                if (Describe(overlay, turns) is { } row) descList.Add(row);
        }
        GameDataManager.instance.DescManager.OpenDescriptionPopup(DescHandler!, Object, descList);
    }

    private void Leave()
    {
        foreach (var debuff in debuffTurn.Keys.ToArray()) OffDebuff(debuff);
        collider2d?.Enabled = false;
        Session.Current.Tweens.KillAllOf(Object);
        StandStill();
    }

    protected override void OnCreate()
    {
        Rigidbody2D = Object.Get<Body>();
        animator?.On(nameof(OnEndDissolveAnim), OnEndDissolveAnim);
    }

    protected override void OnDestroy() => OnDissolved = null;

    protected override void OnPhysicsStep()
    {
        if (Rigidbody2D is not { IsRunning: true } || animator is { Enabled: false }) return;
        Rigidbody2D.MoveTo(initialPosition + new Vector2(0, floatStrength * MathF.Sin(Time.Now * floatSpeed)));
        if (debuffTurn.ContainsKey(ScrollDebuff.Line)) return; // its vine is hard, and would turn with the picture
        picture.LocalRotation = Sway * MathF.Sin(Time.Now * floatSpeed * 1.7f + initialPosition.X);
    }
}
