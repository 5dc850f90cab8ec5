namespace Game;

/// <summary>Runs other effects only when a condition holds.</summary>
public class ConditionalWrapperEffect : BaseDeckEffect
{
    public eConditionType conditionType { get; init; }

    /// <summary>What the counting conditions ask for.</summary>
    public int requiredCount { get; init; } = 5;
    public List<BaseDeckEffect> nestedEffects { get; init; } = [];

    /// <summary>A text of its own for what happens.</summary>
    public string? customDescKey { get; init; }

    public override string? DeckDescKey => $"Deck_Condition_{conditionType}";
    public override string Description => throw new NotImplementedException();

    public bool IsConditionMet(Player? user) => throw new NotImplementedException();

    public override Steps Execute(Player user, ScrollSO? scrollSO) => throw new NotImplementedException();
    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold) => throw new NotImplementedException();

    public enum eConditionType { CollectScrollCount, GainedCounterThisTurn, RecordUpdatedThisTurn, HasCounter, ShieldCount }
}
