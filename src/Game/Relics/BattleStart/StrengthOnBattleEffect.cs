/*
 * Adds Strength as a status in the first turn; nothing here takes it back.
 */
namespace Game;

/// <summary>Power for a whole battle.</summary>
public sealed class StrengthOnBattleEffect : LendableStartEffect
{
    public int addStrength { get; init; }

    public override void ApplyEffect() => player!.StatusMgr.AddBuff(eBuffType.Strength, addStrength);
}
