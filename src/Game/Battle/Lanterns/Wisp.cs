/*
 * Runs one lantern from its setup to its end. SummonTurn in the base class counts a turn down and
 * calls SummonAction, which lowers the bar and strikes through ForceAttackOnce; CheckRemainTurn
 * later calls OnLeave, where the embers land. Bonuses from wards gather in one dictionary, which
 * the attack, the end, the icons and the tooltip all read. For an enemy's lantern, ownerPlayer is
 * the target and ownerEnemy the owner.
 */
namespace Game;

/// <summary>A lantern that strikes once a turn: the player's the enemy in front, an enemy's the player.</summary>
public sealed class Wisp : SummonedEntity
{
    /// <summary>What wards have given to this lantern, in the order in which it first got each.</summary>
    private readonly OrderedDictionary<eBuffType, int> bonuses = [];

    public HealthBar? turnHealthBar { get; init; }
    public UIEntityStatPanel? statPanel { get; init; }
    public WispBuffPanel? wispBuffPanel { get; init; }
    public Template? hitEffect { get; init; }
    public AudioClip? hitSound { get; init; }
    public Template? embersEffect { get; init; }
    public AudioClip? embersSound { get; init; }

    /// <summary>
    /// The full length with the relic's turns included; it stays as it is while RemainingTurns
    /// counts down.
    /// </summary>
    public int InitialTurns { get; private set; }

    public override void Setup(Entity owner, int duration, int damage)
    {
        // The relic must add its turns before the base class stores the duration, so that
        // RemainingTurns, InitialTurns and the bar agree: 3 turns and a relic of 2 make 5 in all
        // three. An enemy's lantern gets nothing from it.
        if (owner is Player player && player.RelicMgr.GetRelic<ExtendWispDurationEffect>() is { } relic)
        {
            duration += relic.value;
            relic.PlayRelicIconEffect();
        }
        base.Setup(owner, duration, damage);
        InitialTurns = duration;
        turnHealthBar?.Setup(duration, duration, neverDie: false, overMax: false);
        statPanel?.ShowPower(damage);
    }

    /// <summary>Strikes now, without using a turn up.</summary>
    public void ForceAttackOnce()
    {
        Entity? target = IsOwnerPlayer ? ownerPlayer.BattleSystem?.GetFrontmostAliveEnemy() : ownerPlayer;
        // With nobody to strike there is no shield and no report to the owner either, yet a turn
        // that led here stays used up.
        if (!target.Exists) return;
        Entity owner = IsOwnerPlayer ? ownerPlayer : ownerEnemy!;
        animator?.SetTrigger("Attack");
        LightStroke.Show(LightStroke.Gold, Object.Position, target.Middle);
        target.TakeDamage(damage, attacker: null);
        // Read after the damage, since it is this blow that may have been dodged.
        if (hitEffect is not null && !target.HasDodged)
        {
            target.PlayEffect(hitEffect, 0.5f);
            AudioController.PlaySound(hitSound, 0.6f);
        }
        // Outside the check for a dodge, so the owner gets the shield even for a blow that missed.
        if (bonuses.TryGetValue(eBuffType.ShieldOnWispAttack, out var shield)) owner.AddShield(shield);
        owner.SummonerAttackExecuted();
    }

    public void IncreaseDamage(int amount)
    {
        damage += amount;
        damage_Txt?.Text = damage.ToString();
        statPanel?.BuffPower(damage);
        Kindle();
        // Reached from 10 damage on, and only by a raise, not by a lantern set up with that much.
        if (damage > 9 && IsOwnerPlayer) AchievementManager.Unlock(eAchievement.Battle_Wisps_13);
    }

    /// <summary>Damage to the other side when the lantern goes out.</summary>
    public void AddEmbersEffect(int additionalDamage) => AddBonus(eBuffType.Embers, additionalDamage);

    /// <summary>Shield for the owner after each attack.</summary>
    public void AddShieldOnAttackEffect(int amount) => AddBonus(eBuffType.ShieldOnWispAttack, amount);

    protected override void SummonAction()
    {
        // RemainingTurns has already been lowered by SummonTurn, and this keeps the bar level with
        // it. ForceAttackOnce touches neither, which is why an extra strike costs no turn.
        turnHealthBar?.TakeDamage(1);
        ForceAttackOnce();
    }

    /// <summary>The embers land.</summary>
    protected override void OnLeave()
    {
        if (!bonuses.TryGetValue(eBuffType.Embers, out var embers)) return;
        AudioController.PlaySound(embersSound);
        if (IsOwnerPlayer)
        {
            RandomEnemyDamage.DealDamageToAllEnemies(ownerPlayer, embers, embersEffect);
            return;
        }
        ownerPlayer.TakeDamage(embers, ownerEnemy);
        if (embersEffect is not null && !ownerPlayer.HasDodged) ownerPlayer.PlayEffect(embersEffect, 1);
    }

    protected override void SetDescItemList()
    {
        // The list is kept between openings, so it is emptied first and then filled with the
        // turns, damage and bonuses of this moment.
        descList.Clear();
        descList.Add(new(Texts["PatternNameDesc/Keyword_Lantern"], Texts.Format("InfoDesc/PatternTitle_ActionDesc", RemainingTurns, damage)));
        foreach (var (type, value) in bonuses) descList.Add(Description.Of(Describe(type, value)));
        base.SetDescItemList();
    }

    /// <summary>Flares up, because it has been given something.</summary>
    private void Kindle()
    {
        Pools.Show(Lanterns.Flame, Object.Position, 1);
        animator?.Object.PunchScale(new(0.3f), 0.3f, vibrato: 3);
    }

    /// <summary>
    /// Amounts of the same kind add up: 2 embers and then 3 make one entry of 5, which keeps its
    /// place. The icons are then all rebuilt, because each holds the value it was made with.
    /// </summary>
    private void AddBonus(eBuffType bonus, int amount)
    {
        bonuses[bonus] = bonuses.GetValueOrDefault(bonus) + amount;
        Kindle();
        wispBuffPanel?.ClearBuffIcons();
        foreach (var (type, value) in bonuses) wispBuffPanel?.AddBuffIcon(type, value, () => Describe(type, value));
    }

    /// <summary>
    /// The name of the enum value is part of both text keys, so a new kind of bonus needs a
    /// Keyword_ and a Buff_ text to match.
    /// </summary>
    private static DescInfo Describe(eBuffType type, int value) =>
        new(Texts[$"PatternNameDesc/Keyword_{type}"], Texts.Format($"PatternInfoDesc/Buff_{type}", value), type);
}
