namespace Game;

/// <summary>Heals the player at the start of a battle.</summary>
public sealed class StartHealEffect : LendableStartEffect
{
    public int healAmount { get; init; }

    public override void ApplyEffect() => player!.Heal(player, healAmount);
}
