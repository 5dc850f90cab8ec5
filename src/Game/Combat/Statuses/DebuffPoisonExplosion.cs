namespace Game;

/// <summary>Strikes another enemy with a share of the bearer's poison when the bearer dies.</summary>
public sealed class DebuffPoisonExplosion : StatusBase
{
    public Template? poisonExplosionEffectObj { get; init; }
    public AudioClip? poisonExplosionEffectSound { get; init; }

    /// <summary>The share in percent.</summary>
    public int StackValue { get; private set; }

    public override void OnInitApply(int value, Entity owner, object? extraData) => throw new NotImplementedException();
    public override void OnApply(int value, object? extraData) => throw new NotImplementedException();
    public override void OnRemove() => throw new NotImplementedException();
}
