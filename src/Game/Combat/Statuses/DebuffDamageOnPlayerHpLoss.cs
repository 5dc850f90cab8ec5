namespace Game;

/// <summary>Hurts the bearer whenever the player loses HP.</summary>
public sealed class DebuffDamageOnPlayerHpLoss : StatusBase
{
    public int damageAmount { get; set; }

    public override void OnInitApply(int value, Entity owner, object? extraData) => throw new NotImplementedException();
    public override void OnRemove() => throw new NotImplementedException();
}
