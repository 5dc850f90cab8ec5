namespace Game;

/// <summary>Raises the damage that the bearer takes.</summary>
public sealed class DebuffVulnerable : StatusBase
{
    public float defaultRatio { get; init; } = 1.3f;
    public float weakenedRatio { get; init; } = 1.15f;

    public override void OnInitApply(int value, Entity owner, object? extraData) => throw new NotImplementedException();
    public override int ModifyTakeDamage(int damage, Entity? attacker) => throw new NotImplementedException();
    public float GetRatio() => throw new NotImplementedException();
}
