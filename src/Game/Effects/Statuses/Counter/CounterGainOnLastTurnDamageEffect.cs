namespace Game;

/// <summary>Strikes back with what others did to its user since its last turn. The first turn of a battle has none before it.</summary>
public sealed class CounterGainOnLastTurnDamageEffect : CountingEffect
{
    public override string? DeckDescKey => value > 0 ? "Deck_CounterGainOnLastTurnDamage_Upgrade" : "Deck_CounterGainOnLastTurnDamage";

    protected override int CountFor(WardUse use) => use.User.BattleSystem is { Player.PlayerTurnCount: > 1 } ? use.User.DamageTakenLastTurn : 0;
    protected override void Act(WardUse use, int damage) => use.User.StatusMgr.AddBuff(eBuffType.Counter, damage + use.ShareOf(value));
}
