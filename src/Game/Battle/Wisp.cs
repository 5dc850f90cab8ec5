namespace Game;

/// <summary>A summon that attacks once a turn: the player's the enemy in front, an enemy's the player.</summary>
public sealed class Wisp : SummonedEntity
{
    public HealthBar? turnHealthBar { get; init; }
    public UIEntityStatPanel? statPanel { get; init; }
    public WispBuffPanel? wispBuffPanel { get; init; }
    public Template? hitEffect { get; init; }
    public AudioClip? hitSound { get; init; }
    public Template? embersEffect { get; set; }

    public int InitialTurns { get; private set; }

    /// <summary>Attacks now, without using a turn up.</summary>
    public void ForceAttackOnce() => throw new NotImplementedException();
    public void IncreaseDamage(int amount) => throw new NotImplementedException();

    /// <summary>Damage to the other side when the wisp leaves.</summary>
    public void AddEmbersEffect(int additionalDamage, Template? explosionVFX) => throw new NotImplementedException();

    /// <summary>Shield for the owner after each attack.</summary>
    public void AddShieldOnAttackEffect(int amount) => throw new NotImplementedException();
}
