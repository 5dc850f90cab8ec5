namespace Game;

/// <summary>Strikes an enemy with a projectile; the base of all attacks of wards.</summary>
public class AttackEffect : BaseDeckEffect, IScrollContextDescription
{
    /// <summary>What whoever is hit gets beside the damage.</summary>
    public List<BuffEffect> buffs { get; init; } = [];
    public TargetSelectorType targetSelectorType { get; init; }
    public int hitCount { get; init; } = 1;
    public IShootPattern shootPattern { get; init; } = new SingleShootPattern();

    public HitPattern HitPattern { get; set; } = new SingleHit();
    public IPassThroughPattern PassThroughStrategy { get; private set; } = new NoPassThrough();

    /// <summary>The damage of the use that goes on now.</summary>
    public int Damage { get; set; }

    /// <summary>All hits of this use have landed.</summary>
    public bool IsExcutedAction { get; protected set; }

    public List<BuffEffect> Buffs => buffs;

    /// <summary>Whether a status may send the projectile through its target.</summary>
    public bool AllowPierceBuff => allowPierceBuff;
    protected virtual bool allowPierceBuff => true;

    public override string? DeckDescKey => "Deck_Attack";
    public override string Description => description + BuffsDesc();

    public void SetPassThroughStrategy(IPassThroughPattern strategy) => PassThroughStrategy = strategy;

    /// <summary>The texts of what is attached, ready to follow a sentence.</summary>
    public string BuffsDesc() => throw new NotImplementedException();

    public virtual string GetDynamicDescription(Scroll? scroll) => throw new NotImplementedException();

    /// <summary>Prepares one use: the damage, the way of the projectile, the end.</summary>
    public virtual void Initialise(Entity entity, ScrollSO? scrollSO) => throw new NotImplementedException();

    public override Steps Execute(Player user, ScrollSO? scrollSO) => throw new NotImplementedException();
    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold) => throw new NotImplementedException();

    public virtual Steps ExcuteAction(Player user) => throw new NotImplementedException();
    public virtual Steps ExcuteAction(Enemy enemy, float fold) => throw new NotImplementedException();

    public virtual Entity? GetTarget(List<Enemy> aliveEnemies) => throw new NotImplementedException();

    public virtual void OnHit(Player user, Entity target, int damage) => throw new NotImplementedException();
    public virtual void OnHit(Enemy enemy, Entity target, int damage, float fold) => throw new NotImplementedException();

    public virtual int GetDamageAmount(Player user, ScrollSO? scrollSO) => throw new NotImplementedException();
    public virtual int GetDamageAmount(Enemy enemy, ScrollSO? scrollSO) => throw new NotImplementedException();

    public virtual int ApplyCommonDamageBonuses(Player user, ScrollSO? scrollSO, int initialDamage) => throw new NotImplementedException();

    public virtual void ResetAction() => IsExcutedAction = false;
    public virtual void ExcutedAction() => IsExcutedAction = true;

    public enum TargetSelectorType { FirstAlive, Random, LastAlive, LowestHp, None }
}
