namespace Game;

/// <summary>Strikes an enemy with a projectile; the base of all attacks of wards. An enemy that copies the ward strikes the player at once.</summary>
public class AttackEffect : BaseDeckEffect
{
    /// <summary>What whoever is hit gets beside the damage.</summary>
    public List<BuffEffect> buffs { get; init; } = [];
    public TargetSelectorType targetSelectorType { get; init; }
    public int hitCount { get; init; } = 1;
    public IShootPattern shootPattern { get; init; } = new SingleShootPattern();

    public HitPattern HitPattern { get; protected set; } = new SingleHit();
    public IPassThroughPattern PassThroughStrategy { get; private set; } = new NoPassThrough();

    /// <summary>The pictures and sounds of the use that goes on now; none where no ward attacks.</summary>
    public EffectSet? Strike { get; private set; }

    /// <summary>The damage of the use that goes on now.</summary>
    public int Damage { get; internal set; }
    public BlowKind Blow { get; private set; }

    /// <summary>Nothing more will come of this use.</summary>
    public bool IsExcutedAction { get; protected set; }

    /// <summary>Whether a status may send the projectile through its target.</summary>
    public virtual bool AllowPierceBuff => true;

    /// <summary>The hits for somebody whom the attack has reached.</summary>
    public virtual int HitsOn(WardUse use, Entity target) => hitCount;

    /// <summary>How often a use strikes: others besides its target, or once with each of so many projectiles.</summary>
    public virtual int StrikeCount => 1;

    public override string? DeckDescKey => targetSelectorType is TargetSelectorType.FirstAlive or TargetSelectorType.None ? "Deck_Attack" : $"Deck_Attack_{targetSelectorType}";
    public override string Description => description + BuffsDesc();

    public void SetPassThroughStrategy(IPassThroughPattern strategy) => PassThroughStrategy = strategy;

    /// <summary>The texts of what is attached, ready to follow a sentence.</summary>
    public string BuffsDesc() => string.Concat(buffs.Select(static buff => Texts["CommonUI/Separator_Parts"] + buff.Description));

    public override Steps Execute(WardUse use)
    {
        Damage = 0;
        if (CanStrike(use)) Initialise(use);
        if (Damage > 0) yield return use.User.Start(ExcuteAction(use));
        else ShowNothing(use);
        yield return Wait.Seconds(delay);
    }

    public virtual Entity? GetTarget(IReadOnlyList<Entity> rivals) => targetSelectorType switch
    {
        TargetSelectorType.Random => RandomSelector.SelectTarget(rivals),
        TargetSelectorType.LastAlive => LastAliveSelector.SelectTarget(rivals),
        TargetSelectorType.LowestHp => LowestHpSelector.SelectTarget(rivals),
        TargetSelectorType.None => null,
        _ => FirstAliveSelector.SelectTarget(rivals),
    };

    /// <summary>The attack has reached somebody.</summary>
    public virtual void OnHit(WardUse use, Entity target)
    {
        HitPattern.Hit(use, this, target);
        GiveBuffs(use, target);
    }

    /// <summary>Gives what is attached to whoever was hit. Nobody waits for it.</summary>
    public virtual void GiveBuffs(WardUse use, Entity target)
    {
        foreach (var buff in buffs) use.User.Act(buff.Execute(use with { Target = target }));
    }

    public void ResetAction() => IsExcutedAction = false;

    /// <summary>The projectile has gone. When it has hit nobody, nothing else would end this use.</summary>
    public virtual void EndShot(bool hasHit)
    {
        if (!hasHit) IsExcutedAction = true;
    }

    protected override void Gain(int damage, int shield) => value += damage;

    /// <summary>Prepares one use: the way of the projectile, the damage, the end.</summary>
    protected virtual void Initialise(WardUse use)
    {
        Strike = EffectsOf(use);
        PassThroughStrategy = new NoPassThrough();
        if (use.Ward is { } ward)
            foreach (var status in use.User.StatusMgr.ActiveStatus.OfType<IPreAttackModifier>().ToArray()) status.ModifyAttack(this, ward);
        Blow = BlowKind.Common;
        Damage = use.ShareOf(GetDamageAmount(use));
        HitPattern.OnCompleteHit = ExcutedAction;
    }

    /// <summary>Whether there is anything to strike with.</summary>
    protected virtual bool CanStrike(WardUse use) => true;

    protected virtual int GetDamageAmount(WardUse use) => RollCritical(use.User, value + use.GainedDamage);

    /// <summary>Some hits have come to their end.</summary>
    protected virtual void ExcutedAction() => IsExcutedAction = true;

    /// <summary>Doubles the damage when the attacker is lucky, or has made certain of it.</summary>
    protected int RollCritical(Entity user, int damage)
    {
        if (!user.ConsumeForceCritical() && user.CriticalChance <= Rng.Range(0, 100)) return damage;
        Blow = BlowKind.Critical;
        return damage * 2;
    }

    private Steps ExcuteAction(WardUse use) => use.User is Player player ? shootPattern.Execute(player, this) : StrikeAtOnce(use);

    private Steps StrikeAtOnce(WardUse use)
    {
        ResetAction();
        var target = GetTarget(use.Rivals);
        if (target.Exists) OnHit(use, target);
        EndShot(hasHit: target.Exists);
        while (!IsExcutedAction) yield return Wait.Frame;
    }

    public enum TargetSelectorType { FirstAlive, Random, LastAlive, LowestHp, None }
}
