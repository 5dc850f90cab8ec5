namespace Game;

/// <summary>Strikes an enemy with a projectile; the base of all attacks of wards.</summary>
public class AttackEffect : BaseDeckEffect
{
    /// <summary>What whoever is hit gets beside the damage.</summary>
    public List<BuffEffect> buffs { get; init; } = [];
    public TargetSelectorType targetSelectorType { get; init; }
    public int hitCount { get; set; } = 1;
    public IShootPattern shootPattern { get; init; } = new SingleShootPattern();

    public HitPattern HitPattern { get; internal set; } = new SingleHit();
    public IPassThroughPattern PassThroughStrategy { get; private set; } = new NoPassThrough();

    /// <summary>The damage of the use that goes on now.</summary>
    public int Damage { get; internal set; }

    /// <summary>Nothing more will come of this use.</summary>
    public bool IsExcutedAction { get; protected set; }


    /// <summary>Whether a status may send the projectile through its target.</summary>
    public virtual bool AllowPierceBuff => true;

    public override string? DeckDescKey => "Deck_Attack";
    public override string Description => description + BuffsDesc();

    public void SetPassThroughStrategy(IPassThroughPattern strategy) => PassThroughStrategy = strategy;

    /// <summary>The texts of what is attached, ready to follow a sentence.</summary>
    public string BuffsDesc() => string.Concat(buffs.Select(static buff => Texts["CommonUI/Separator_Effects"] + buff.Description));

    /// <summary>What a ward has gained on the field counts like a part of its own number.</summary>
    public override string GetDynamicDescription(Scroll scroll)
    {
        var amplified = (AttackEffect)MemberwiseClone();
        amplified.value += scroll.GetAmplifyBonus();
        return amplified.GetUpdatedDescription(scroll.DeckData);
    }

    public override Steps Execute(Player user, ScrollSO? scrollSO)
    {
        Initialise(user, scrollSO);
        if (Damage > 0) yield return user.Start(ExcuteAction(user));
        else user.PlayPositiveAnim();
        yield return Wait.Seconds(delay);
    }

    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold)
    {
        Initialise(enemy, scrollSO);
        Damage = Fold(Damage, fold);
        if (Damage <= 0) yield break;
        yield return enemy.Start(ExcuteAction(enemy, fold));
        yield return Wait.Seconds(delay);
    }

    /// <summary>Prepares one use: the way of the projectile, the damage, the end.</summary>
    public virtual void Initialise(Entity entity, ScrollSO? scrollSO)
    {
        PassThroughStrategy = new NoPassThrough();
        if (scrollSO is not null)
            foreach (var status in entity.StatusMgr.ActiveStatus.OfType<IPreAttackModifier>().ToArray()) status.ModifyAttack(this, scrollSO);
        Damage = entity is Player player ? GetDamageAmount(player, scrollSO) : GetDamageAmount((Enemy)entity, scrollSO);
        HitPattern.OnCompleteHit = ExcutedAction;
    }

    public virtual Steps ExcuteAction(Player user) => shootPattern.Execute(user, this, 1);

    public virtual Steps ExcuteAction(Enemy enemy, float fold)
    {
        ResetAction();
        var player = enemy.BattleSystem?.Player;
        if (player is not null) OnHit(enemy, player, Damage, fold);
        EndShot(hasHit: player is not null);
        while (!IsExcutedAction) yield return Wait.Frame;
    }

    public virtual Entity? GetTarget(List<Enemy> aliveEnemies) => targetSelectorType switch
    {
        TargetSelectorType.Random => RandomSelector.SelectTarget(aliveEnemies),
        TargetSelectorType.LastAlive => LastAliveSelector.SelectTarget(aliveEnemies),
        TargetSelectorType.LowestHp => LowestHpSelector.SelectTarget(aliveEnemies),
        TargetSelectorType.None => null,
        _ => FirstAliveSelector.SelectTarget(aliveEnemies),
    };

    /// <summary>The projectile has reached an enemy.</summary>
    public virtual void OnHit(Player user, Entity target, int damage)
    {
        HitPattern.Hit(user, target, damage, hitCount);
        GiveBuffs(user, target);
    }

    public virtual void OnHit(Enemy enemy, Entity target, int damage, float fold)
    {
        HitPattern.Hit(enemy, target, damage, hitCount);
        GiveBuffs(enemy, target, fold);
    }

    public virtual int GetDamageAmount(Player user, ScrollSO? scrollSO) => RollCritical(user, ApplyCommonDamageBonuses(user, scrollSO, value));
    public virtual int GetDamageAmount(Enemy enemy, ScrollSO? scrollSO) => RollCritical(enemy, value);

    public virtual int ApplyCommonDamageBonuses(Player user, ScrollSO? scrollSO, int initialDamage) =>
        scrollSO is null ? initialDamage : initialDamage + user.GetBonusDamage(scrollSO);

    public virtual void ResetAction() => IsExcutedAction = false;

    /// <summary>Some hits have come to their end.</summary>
    public virtual void ExcutedAction() => IsExcutedAction = true;

    /// <summary>The projectile has gone. When it has hit nobody, nothing else would end this use.</summary>
    public virtual void EndShot(bool hasHit)
    {
        if (!hasHit) IsExcutedAction = true;
    }

    /// <summary>Doubles the damage when the attacker is lucky, or has made certain of it.</summary>
    protected static int RollCritical(Entity user, int damage)
    {
        user.isCriticalAttack = user.ConsumeForceCritical() || user.CriticalChance > Rng.Range(0, 100);
        return user.isCriticalAttack ? damage * 2 : damage;
    }

    protected void GiveBuffs(Entity user, Entity target, float fold = 1)
    {
        foreach (var buff in buffs) buff.Give(user, target, fold);
    }

    public enum TargetSelectorType { FirstAlive, Random, LastAlive, LowestHp, None }
}
