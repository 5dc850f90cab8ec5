namespace Game;

/// <summary>Gives shield at each tick.</summary>
public sealed class BuffShieldOnTurnStart : SizedStatus
{
    /// <summary>The shield of each tick.</summary>
    public int ShieldAmount { get => Size; set => Size = value; }

    public override void StatusEffect()
    {
        Owner.AddShield(ShieldAmount);
        PlayEffect();
    }
}
