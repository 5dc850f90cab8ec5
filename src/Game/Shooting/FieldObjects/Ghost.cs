namespace Game;

/// <summary>A ghost on the field: shots bounce off it, and it is gone after the first.</summary>
public sealed class Ghost : SpawnableItem
{
    private bool isHit;

    /// <summary>The body from which shots bounce.</summary>
    public required Collider reflectiveCollider { get; init; }

    /// <summary>One of them is shown, never the last.</summary>
    public required Picture[] ghostSprites { get; init; }
    public AudioClip? ghostDissolveSnd { get; init; }

    public override void Setup(DeckData deckData)
    {
        base.Setup(deckData);
        spawnSpriteRenderer.Picture = ghostSprites[Rng.Looks.Range(0, ghostSprites.Length - 1)];
        OnDissolved += DissolveAction;
    }

    public override void SetTransform(Vector2 position, float rotation, float scale)
    {
        base.SetTransform(position, rotation, scale);
        if (collider2d is BoxCollider item && reflectiveCollider is BoxCollider box) box.Size = item.Size;
        if (collider2d is CircleCollider round && reflectiveCollider is CircleCollider circle) circle.Radius = round.Radius;
        collider2d?.IsTrigger = false;
    }

    public override void SetDescItemList()
    {
        descList.Clear();
        descList.Add(DescriptionManager.GetFixedKeywords(eKeyword.PsySphere));
        base.SetDescItemList();
    }

    /// <summary>What a shot collects with is wider than its body: it must not scare the ghost away before the shot has bounced.</summary>
    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Object.Layer == Layers.Explosion) base.OnTriggerEnter(other);
    }

    protected override void HitAction()
    {
        if (isHit) return;
        isHit = true;
        Start(Vanish());

        Steps Vanish()
        {
            yield return Wait.PhysicsStep;
            collider2d?.Enabled = reflectiveCollider.Enabled = false;
            DissolveAnim();
        }
    }

    private void DissolveAction()
    {
        AudioController.PlaySound(ghostDissolveSnd);
        BattleSystem.NotifyObstacleDestroyed();
    }
}
