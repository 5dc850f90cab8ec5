namespace Game;

/// <summary>Goes through its target and strikes whoever stands behind.</summary>
public sealed class PiercingAttackEffect : AttackEffect
{
    /// <summary>How many more enemies the projectile may strike.</summary>
    public int passThroughCount { get; init; } = 1;

    public override string? DeckDescKey => "Deck_Piercing_Attack";
    public override string description => Describe(value, passThroughCount);
    protected override bool allowPierceBuff => false;

    public override void Initialise(Entity entity, ScrollSO? scrollSO) => throw new NotImplementedException();
    public override void ExcutedAction() => throw new NotImplementedException();
}
