namespace Game;

/// <summary>Punishes the player who leaves the ward lying until the end of the turn. Then it has had its say, and goes.</summary>
public abstract class SpiteDeckDebuff(ScrollDebuff kind) : DeckDebuff
{
    protected abstract void Punish(Player player);

    protected override void OnLay() => BattleSystem.instance!.OnMyTurnEnded += Strike;
    protected override void OnLeave() => BattleSystem.instance?.OnMyTurnEnded -= Strike;

    private void Strike()
    {
        var player = BattleSystem.instance!.Player;
        if (!player.CanAct) return; // another one was enough
        LightStroke.Show(LightStroke.Ink, Ward.Object.Position, player.Middle);
        Punish(player);
        Ward.OffDebuff(kind);
    }
}

/// <summary>Tells everybody what it knows about the player.</summary>
public sealed class PrankDeckDebuff() : SpiteDeckDebuff(ScrollDebuff.Prank)
{
    public const int Suppression = 1, Break = 2;

    protected override void Punish(Player player)
    {
        player.StatusMgr.AddBuff(eDebuffType.Suppression, Suppression);
        player.StatusMgr.AddBuff(eDebuffType.Break, Break);
    }
}

/// <summary>Feels insulted, and bursts.</summary>
public sealed class SulkinessDeckDebuff() : SpiteDeckDebuff(ScrollDebuff.Sulkiness)
{
    public const int Damage = 15;

    protected override void Punish(Player player)
    {
        player.PlayEffect(Blows.Slap, 1);
        player.DebuffTakeDamage(Damage);
    }
}
