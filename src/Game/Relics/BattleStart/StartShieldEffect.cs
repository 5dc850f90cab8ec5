namespace Game;

/// <summary>Shields the player at the start of a battle.</summary>
public sealed class StartShieldEffect : LendableStartEffect
{
    public int shieldAmount { get; init; }

    public override void ApplyEffect() => player!.AddShield(shieldAmount);
}
