namespace Game;

/// <summary>Runs other effects only when a condition holds.</summary>
public sealed class ConditionalWrapperEffect : WrapperEffect
{
    public eConditionType conditionType { get; init; }

    /// <summary>What the counting conditions ask for.</summary>
    public int requiredCount { get; init; } = 5;

    /// <summary>A text of its own for what happens.</summary>
    public string? customDescKey { get; init; }

    public override string? DeckDescKey => $"Deck_Condition_{conditionType}";
    public override string description => Describe(requiredCount, customDescKey is null ? NestedDescription : CustomDescription);

    private string CustomDescription => Texts.Format("DeckDesc/" + customDescKey, nestedEffects.FirstOrDefault()?.value ?? 0);

    public override Steps Execute(Player user, ScrollSO? scrollSO) => Run(user, scrollSO, IsConditionMet(user) ? 1 : 0);
    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold) => Run(enemy, scrollSO, fold, IsConditionMet(enemy) ? 1 : 0);

    public bool IsConditionMet(Entity user) => conditionType switch
    {
        eConditionType.CollectScrollCount => user.ScrollCollector?.TotalCollectCount >= requiredCount,
        eConditionType.GainedCounterThisTurn => user.StatusMgr.WasBuffGainedThisTurn(eBuffType.Counter),
        eConditionType.RecordUpdatedThisTurn => user is Player { WeaponBehavior: ShotputWeaponBehavior { IsRecordUpdatedThisTurn: true } },
        eConditionType.HasCounter => user.StatusMgr.HasBuffType(eBuffType.Counter),
        eConditionType.ShieldCount => user.ShieldPoint >= requiredCount,
        _ => false,
    };

    public enum eConditionType { CollectScrollCount, GainedCounterThisTurn, RecordUpdatedThisTurn, HasCounter, ShieldCount }
}
