namespace Game;

/// <summary>A ward on the field, waiting to be collected by a shot.</summary>
public class Scroll : SpawnableItem
{
    public Sprite? BgSpriteRenderer { get; init; }
    public Sprite? LineSpriteRenderer { get; init; }
    public Sprite SpawnSpriteRenderer => spawnSpriteRenderer;

    /// <summary>The card that lies here.</summary>
    public SpawnObjectInfo ScrollInfo { get; private set; } = null!;
    public ScrollSO? ScrollSO { get; private set; }
    public ScrollVisualSO? VisualSO { get; private set; }
    public bool IsCollected { get; protected set; }

    /// <summary>What the water takes from damage and shield.</summary>
    public int weakensDamage { get; private set; }
    public int weakensShield { get; private set; }

    public virtual void Setup(SpawnObjectInfo scrollInfo, ScrollVisualSO? visualSO, Action? action) => throw new NotImplementedException();
    public void UpdateStatsAndVisuals(SpawnObjectInfo scrollInfo) => throw new NotImplementedException();

    /// <summary>A shot has reached the ward: it does what it does on the field, and dissolves.</summary>
    public virtual void HitEvent(DragProjSnapshot? snapshot, eCollectionSource source) => throw new NotImplementedException();
    protected virtual void MarkCollected() => IsCollected = true;
    public void Destory() => Object.Destroy();

    public int GetAmplifyBonus() => throw new NotImplementedException();
    public int GetAmplifyShield() => throw new NotImplementedException();
    public int GetWeakensDamage() => weakensDamage;
    public int GetWeakensShield() => weakensShield;
    public int GetExtraCount() => throw new NotImplementedException();

    public void AddAmplifyDamage(int value) => throw new NotImplementedException();
    public void RemoveAmplifyDamage(int value) => throw new NotImplementedException();

    /// <summary>The same source amplifies a ward only once.</summary>
    public void AddAmplifyDamageSource(object source, int value) => throw new NotImplementedException();
    public void RemoveAmplifyDamageSource(object source, int value) => throw new NotImplementedException();

    /// <summary>These two count for a collected ward as well.</summary>
    public void ForceAddAmplifyShield(int value) => throw new NotImplementedException();
    public void ForceAddExtraCount(int value) => throw new NotImplementedException();

    public void AddWeakens(int damage, int shield) => throw new NotImplementedException();
    public void RemoveWeakens(int damage, int shield) => throw new NotImplementedException();
    public void FallWater(int damage, int shield) => throw new NotImplementedException();
    public void RiseWater(int damage, int shield) => throw new NotImplementedException();

    /// <summary>A new list of the tooltip's rows, without those of overlays.</summary>
    public List<Description> GetDescItemList() => throw new NotImplementedException();
}
