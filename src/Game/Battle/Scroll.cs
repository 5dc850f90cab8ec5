namespace Game;

/// <summary>A ward on the field, waiting to be collected by a shot.</summary>
public class Scroll : SpawnableItem
{
    public Sprite? BgSpriteRenderer { get; init; }
    public Sprite? LineSpriteRenderer { get; init; }
    public Sprite SpawnSpriteRenderer => spawnSpriteRenderer;

    public ScrollVisualSO? VisualSO { get; private set; }
    public bool IsCollected { get; protected set; }

    /// <summary>What the water takes from damage and shield.</summary>
    public int weakensDamage { get; private set; }
    public int weakensShield { get; private set; }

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
}
