namespace Game;

/// <summary>Blasts all enemies after the bearer has survived a number of hits.</summary>
public sealed class DebuffDelayedBlast : StatusBase
{
    public Template? blastEffectObj { get; init; }
    public AudioClip? blastEffectSound { get; init; }
    public int BlastDamage { get; set; } = 6;

    /// <param name="value">The number of hits.</param>
    /// <param name="extraData">The damage of the blast.</param>
    public override void OnInitApply(int value, Entity owner, object? extraData) => throw new NotImplementedException();
    public override void OnApply(int value, object? extraData) => throw new NotImplementedException();
    public override void OnRemove() => throw new NotImplementedException();
}
