namespace Game;

/// <summary>Every so many wards in one shot, another bounce for the rest of the turn.</summary>
public sealed class CollectScroll : WardsInShotEffect
{
    /// <summary>The bounces that this turn's shots have earned for those after them.</summary>
    private int turnBonusCount;

    protected override void Join(Player player)
    {
        base.Join(player);
        player.OnProjectileLaunched += ApplyBonusToNewProjectile;
    }

    protected override void Leave(Player player)
    {
        base.Leave(player);
        player.OnProjectileLaunched -= ApplyBonusToNewProjectile;
        turnBonusCount = 0;
    }

    protected override bool TryReward()
    {
        if (player!.WeaponBehavior is not { AliveDragProjectiles: [var projectile, ..] }) return false;
        projectile.AddMaxCollisionCount(1);
        turnBonusCount++;
        return true;
    }

    protected override void OnTurnEnded()
    {
        turnBonusCount = 0;
        base.OnTurnEnded();
    }

    private void ApplyBonusToNewProjectile()
    {
        if (player!.IsRunning) player.Start(Apply());

        Steps Apply()
        {
            yield return Wait.Frame; // by then the weapon has shot
            if (turnBonusCount > 0 && player.WeaponBehavior is { AliveDragProjectiles: [var projectile, ..] }) projectile.AddMaxCollisionCount(turnBonusCount);
        }
    }
}
