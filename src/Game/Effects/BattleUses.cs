namespace Game;

/// <summary>How often each card was used in the running battle, for effects that change with every use.</summary>
internal static class BattleUses
{
    private static DeckEffectManager? Record => BattleSystem.instance.Alive()?.Player.DeckEffectManager;

    public static int Of(DeckData? card) => Record?.GetScrollUseCount(card) ?? 0;
    public static void Count(DeckData? card) => Record?.IncrementScrollUseCount(card);
}
