namespace Game;

/// <summary>Passes a share of the bearer's poison to another enemy when the bearer dies.</summary>
public sealed class DebuffPoisonContagion : StatusBase
{
    public Template? poisonContagionEffectObj { get; init; }
    public AudioClip? poisonContagionEffectSound { get; init; }

    /// <summary>The share in percent.</summary>
    public int StackValue { get; private set; }

    public override void OnInitApply(int value, Entity owner, object? extraData) => throw new NotImplementedException();
    public override void OnApply(int value, object? extraData) => throw new NotImplementedException();
    public override void OnRemove() => throw new NotImplementedException();
}
