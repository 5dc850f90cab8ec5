/*
 * Lets several effects act as one relic by passing setup, triggers, cleanup and the icon to its
 * parts in list order. The parts keep their own state and subscriptions, while this object joins
 * no player events itself. It listens to the parts' count changes from Setup to Cleanup and passes
 * them on as its own.
 */
namespace Game;

/// <summary>Several effects in one relic.</summary>
public sealed class CompoundRelicEffect : BaseRelicEffect, IPostTurnStartHandler, IChecked
{
    public List<BaseRelicEffect> subEffects { get; init; } = [];
    public override IReadOnlyList<BaseRelicEffect> Parts => subEffects;

    /// <summary>The count of the first part that shows one.</summary>
    public override int DisplayCount => subEffects.Find(static part => part.ShowCounterText)?.DisplayCount ?? 0;

    /// <summary>
    /// A part that may stay gives null, which OfType drops, so only messages are left.
    /// </summary>
    IEnumerable<string> IChecked.Faults => subEffects.Select(static part => part switch
    {
        MaxHpUpEffect => "MaxHpUpEffect cannot be a part: it would act in every battle.",
        IAttackModifier or IFlatDamageReducer or IFinalDamageReducer or SpecificDebuffImmunityEffect or GoldBonusEffect or EnhanceDebuffEffect or IncreaseSpawnCountEffect =>
            $"{part.GetType().Name} cannot be a part: RelicManager asks only whole effects for it.",
        _ => null,
    }).OfType<string>();

    public override void Setup(Player? player, Picture? sprite, UIRelicEffectVisualUtil? visualUtil)
    {
        // The base calls Cleanup first, which here drops the count handlers of all parts, so a
        // second Setup does not subscribe twice.
        base.Setup(player, sprite, visualUtil);
        foreach (var part in subEffects)
        {
            part.Setup(player, sprite, visualUtil);
            part.onDisplayCountChanged += OnSubEffectCountChanged;
        }
    }

    public override void Trigger(RelicEffectTrigger trigger, Enemy enemy, EnemySO enemySO)
    {
        foreach (var part in subEffects) part.Trigger(trigger, enemy, enemySO);
    }

    public override void Trigger(RelicEffectTrigger trigger, Entity? target)
    {
        foreach (var part in subEffects) part.Trigger(trigger, target);
    }

    public override void Cleanup()
    {
        foreach (var part in subEffects)
        {
            part.onDisplayCountChanged -= OnSubEffectCountChanged;
            part.Cleanup();
        }
    }

    public override void LinkUI(RelicItem relicItem)
    {
        base.LinkUI(relicItem);
        foreach (var part in subEffects) part.LinkUI(relicItem);
    }

    /// <summary>Done when all parts are. Until then each is asked in every turn.</summary>
    public bool OnPostTurnStart()
    {
        var isDone = true;
        // The &= operator does not short-circuit, so a part still gets its turn after an earlier
        // one has returned false. Parts without a handler do not hold up the result.
        foreach (var part in subEffects)
            if (part is IPostTurnStartHandler handler) isDone &= handler.OnPostTurnStart();
        return isDone;
    }

    /// <summary>
    /// The count passed in is ignored, because listeners get DisplayCount, which may belong to
    /// another part.
    /// </summary>
    private void OnSubEffectCountChanged(int count) => NotifyCountChanged();
}
