namespace Game;

/// <summary>Goes through its target and strikes whoever stands behind.</summary>
public sealed class PiercingAttackEffect : AttackEffect
{
    private int remainCount;
    private bool hasShotEnded;

    /// <summary>How many more enemies the projectile may strike.</summary>
    public int passThroughCount { get; init; } = 1;

    public override string? DeckDescKey => "Deck_Piercing_Attack";
    public override string description => Describe(value, passThroughCount);
    public override bool AllowPierceBuff => false;

    protected override void Initialise(WardUse use)
    {
        base.Initialise(use);
        SetPassThroughStrategy(new FixedCountPassThrough(use.User, passThroughCount));
        remainCount = PassThroughStrategy.PassThroughCount;
        hasShotEnded = false;
    }

    /// <summary>The use waits for every enemy that the projectile may strike, or for those it did strike before it was gone.</summary>
    protected override void ExcutedAction()
    {
        remainCount--;
        if (remainCount < 0 || hasShotEnded && !HitPattern.IsHitting) IsExcutedAction = true;
    }

    public override void EndShot(bool hasHit)
    {
        hasShotEnded = true;
        if (!HitPattern.IsHitting) IsExcutedAction = true;
    }
}
