/*
 * Counts the player's launched shots and adds a status each time targetShot is reached. The count
 * begins at 0 with each Join and is announced after every shot.
 */
namespace Game;

/// <summary>Every so many shots, a status.</summary>
public sealed class GrantBuffOnNthShotEffect : BaseRelicEffect, IChecked
{
    private int shotCounter;

    public required int targetShot { get; init; }
    public eBuffType buffTypeToGrant { get; init; }
    public int buffAmount { get; init; }

    public override int DisplayCount => shotCounter;

    IEnumerable<string> IChecked.FaultsAmong(Catalogue catalogue) => IChecked.WrongStatus(catalogue, eEntityControlType.Player, buffTypeToGrant);

    protected override void Join(Player player)
    {
        player.OnProjectileLaunched += HandlePlayerShot;
        shotCounter = 0;
        NotifyCountChanged();
    }

    protected override void Leave(Player player) => player.OnProjectileLaunched -= HandlePlayerShot;

    private void HandlePlayerShot()
    {
        // With a targetShot of 3 the announced counts are 1, 2, 0, since the third shot grants the
        // status and resets before the notice.
        if (++shotCounter >= targetShot)
        {
            player!.StatusMgr.AddBuff(buffTypeToGrant, buffAmount, player);
            PlayRelicIconEffect();
            shotCounter = 0;
        }
        NotifyCountChanged();
    }
}
