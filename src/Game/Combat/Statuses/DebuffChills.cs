namespace Game;

/// <summary>Leaves a share of the bearer's outgoing damage.</summary>
public sealed class DebuffChills : StatusBase
{
    public float ratio { get; set; } = 0.8f;

    /// <param name="extraData">The combatant who gives it.</param>
    public override void OnInitApply(int value, Entity owner, object? extraData) => throw new NotImplementedException();
    public override int ModifyDamage(int damage, Entity? target) => throw new NotImplementedException();
    public float GetRatio() => ratio;
    public void SetReducedRatio(float value) => ratio = value;
}
