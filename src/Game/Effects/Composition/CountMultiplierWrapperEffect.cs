namespace Game;

/// <summary>Runs other effects once for every counted thing.</summary>
public sealed class CountMultiplierWrapperEffect : WrapperEffect
{
    public eMultiplierSource source { get; init; }

    public override string? DeckDescKey => $"Deck_Multiplier_{source}";
    public override string description => Describe(NestedDescription);

    public override Steps Execute(Player user, ScrollSO? scrollSO) => Run(user, scrollSO, CountFor(user.BattleSystem));

    /// <summary>The player's things count for an enemy as well.</summary>
    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold) => Run(enemy, scrollSO, fold, CountFor(enemy.BattleSystem));

    private int CountFor(BattleSystem? battle) => battle is null ? 0 : source switch
    {
        eMultiplierSource.WispCount => battle.Player.DeckEffectManager?.ActiveSummons.Count(static summon => summon.IsOwnerPlayer) ?? 0,
        eMultiplierSource.TurnBounceCount => battle.Player.TurnBounceCount,
        _ => battle.DestroyedObjectCountThisTurn,
    };

    public enum eMultiplierSource { ObjectDestroyedThisTurn, WispCount, TurnBounceCount }
}
