/*
 * Adds one configured status to the player through the once-per-battle hook of its base class.
 */
namespace Game;

/// <summary>A status at the start of a battle.</summary>
public sealed class GrantBuffOnBattleStartEffect : LendableStartEffect, IChecked
{
    public eBuffType buffTypeToGrant { get; init; }
    public int buffAmount { get; init; }

    /// <summary>
    /// Has the configured type checked against the catalogue for the player's side.
    /// </summary>
    IEnumerable<string> IChecked.FaultsAmong(Catalogue catalogue) => IChecked.WrongStatus(catalogue, eEntityControlType.Player, buffTypeToGrant);

    public override void ApplyEffect() => player!.StatusMgr.AddBuff(buffTypeToGrant, buffAmount, player);
}
