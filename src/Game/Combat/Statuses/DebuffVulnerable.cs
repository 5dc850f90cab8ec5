namespace Game;

/// <summary>Raises the damage that the bearer takes.</summary>
public sealed class DebuffVulnerable : StatusBase
{
    private float ratio;

    public float defaultRatio { get; init; } = 1.3f;

    /// <summary>For a player with a certain relic.</summary>
    public float weakenedRatio { get; init; } = 1.15f;

    protected override object[] Numbers => [GetDisplayValue(), Percent(ratio - 1)];

    public override void OnInitApply(int value, Entity owner, object? extraData)
    {
        base.OnInitApply(value, owner, extraData);
        ProtectionOf(owner)?.PlayRelicIconEffect();
        ratio = RatioFor(owner);
    }

    public override int ModifyTakeDamage(int damage, Entity? attacker) => Rounding.RoundAway(ratio * damage);
    public float GetRatio() => ratio;

    /// <summary>The ratio with which the status would come to somebody.</summary>
    public float RatioFor(Entity owner) => ProtectionOf(owner) is null ? defaultRatio : weakenedRatio;

    private static WeakenVulnerableEffect? ProtectionOf(Entity owner) => (owner as Player)?.RelicMgr.GetRelic<WeakenVulnerableEffect>();
}
