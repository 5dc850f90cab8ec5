namespace Game;

/// <summary>Makes the bearer's next attack wards critical.</summary>
public sealed class BuffGuaranteedCritical : StatusBase
{
    /// <summary>A relic of the player's keeps it from running out.</summary>
    public bool IsEffectivelyPermanent => throw new NotImplementedException();
    public override bool ShowIconOnly => throw new NotImplementedException();

    public override void OnInitApply(int value, Entity owner, object? extraData) => throw new NotImplementedException();
    public override bool TurnDown() => throw new NotImplementedException();
    public override int ModifyDamage(int damage, Entity? target) => throw new NotImplementedException();
}
