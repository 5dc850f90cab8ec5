/*
 * Lends power in the first turn and takes it back when the OnMyTurnEnded event comes.
 */
namespace Game;

/// <summary>Power for the first turn of a battle only.</summary>
public sealed class FirstTurnStrengthEffect : BaseStartBattleEffect
{
    private int lent;

    public int strengthAmount { get; init; }

    public override void ApplyEffect()
    {
        lent = player!.LendPower(strengthAmount);
        player.BattleSystem!.OnMyTurnEnded += RemoveFirstTurnStrength;
    }

    protected override void Leave(Player player) => player.BattleSystem?.OnMyTurnEnded -= RemoveFirstTurnStrength;

    private void RemoveFirstTurnStrength()
    {
        // Ends the subscription through Leave, so this runs once; the player stays set for the
        // next line.
        Cleanup();
        player!.ChangePower(-lent);
    }
}
