/*
 * Turns its condition into a count of 1 or 0, with which WrapperEffect.Execute runs the nested
 * effects once or shows that nothing came of it. The condition is read before the nested effects
 * start, so what they change cannot stop them halfway.
 */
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

    /// <summary>
    /// Only the first nested effect lends its number to this text; an empty list gives 0.
    /// </summary>
    private string CustomDescription => Texts.Format("DeckDesc/" + customDescKey, nestedEffects.FirstOrDefault()?.value ?? 0);

    protected override int TimesFor(WardUse use) => IsConditionMet(use) ? 1 : 0;

    /// <summary>
    /// Only CollectScrollCount and ShieldCount look at requiredCount, and reaching it exactly is
    /// enough.
    /// </summary>
    private bool IsConditionMet(WardUse use) => conditionType switch
    {
        eConditionType.CollectScrollCount => use.Taken.Count >= requiredCount,
        eConditionType.RecordUpdatedThisTurn => use.User is Player { WeaponBehavior: ShotputWeaponBehavior { IsRecordUpdatedThisTurn: true } },
        eConditionType.HasCounter => use.User.StatusMgr.HasBuffType(eBuffType.Counter),
        eConditionType.ShieldCount => use.User.ShieldPoint >= requiredCount,
        _ => false,
    };

    public enum eConditionType { CollectScrollCount, RecordUpdatedThisTurn, HasCounter, ShieldCount }
}
