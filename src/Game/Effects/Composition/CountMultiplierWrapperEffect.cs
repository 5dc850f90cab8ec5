namespace Game;

/// <summary>Runs other effects once for every counted thing.</summary>
public sealed class CountMultiplierWrapperEffect : WrapperEffect
{
    public eMultiplierSource source { get; init; }

    public override string? DeckDescKey => $"Deck_Multiplier_{source}";
    public override string description => Describe(NestedDescription);

    /// <summary>The player's things count for an enemy as well.</summary>
    protected override int TimesFor(WardUse use) => use.User.BattleSystem is not { } battle ? 0 : source switch
    {
        eMultiplierSource.WispCount => battle.Player.DeckEffectManager?.ActiveSummons.Count(static summon => summon.IsOwnerPlayer) ?? 0,
        eMultiplierSource.TurnBounceCount => battle.Player.TurnBounceCount,
        _ => battle.DestroyedObjectCountThisTurn,
    };

    public enum eMultiplierSource { ObjectDestroyedThisTurn, WispCount, TurnBounceCount }
}
