namespace Game;

/// <summary>Strikes back with what others did to its user since its last turn. The first turn of a battle has none before it.</summary>
public sealed class CounterGainOnLastTurnDamageEffect : ActingEffect
{
    public override string? DeckDescKey => value > 0 ? "Deck_CounterGainOnLastTurnDamage_Upgrade" : "Deck_CounterGainOnLastTurnDamage";

    protected override void Act(WardUse use)
    {
        var damage = use.User.BattleSystem is { Player.PlayerTurnCount: > 1 } ? use.User.DamageTakenLastTurn : 0;
        if (damage == 0) return;
        use.User.StatusMgr.AddBuff(eBuffType.Counter, damage + use.ShareOf(value));
        ShowGain(use);
    }
}
