namespace Game;

// Every hit, tick, shield and heal of a battle passes through here: an attack from top to bottom, then what it is made of.
// The few things that only one side does before or after stand in Player.Damage.cs and Enemy.Damage.cs.
public abstract partial class Entity
{
    private const float GainTime = 1.6f;

    /// <summary>The combatant's last loss has led to its death.</summary>
    private bool hasFallen;
    private bool isLossBeingAnswered;

    /// <summary>Attacks with this damage, changed by all that changes the attacker's damage.</summary>
    public virtual DamageInfo Attack(Entity target, int damage, BlowKind blow = BlowKind.Common)
    {
        if (target.IsDead) return default;
        damage = ComputeAttackDamage(target, damage);
        if (StatusMgr.HasAnyStatus) StatusMgr.OnCauseDamage();
        return FixedAttack(target, damage, blow);
    }

    /// <summary>Outgoing damage after relics, statuses, power and Suppression, in this order.</summary>
    /// <param name="target">None when the damage is only shown somewhere.</param>
    public int ComputeAttackDamage(Entity? target, int damage)
    {
        damage = GetModifiedDamage(damage, target);
        if (StatusMgr.HasAnyStatus) damage = StatusMgr.ApplyDamageMods(damage, target);
        return Math.Max(0, Rounding.Saturate((long)damage + PowerPoint - StatusMgr.GetDebuffValue(eDebuffType.Suppression)));
    }

    /// <summary>Attacks with exactly this damage.</summary>
    public DamageInfo FixedAttack(Entity target, int damage, BlowKind blow = BlowKind.Common)
    {
        if (target.IsDead) return default;
        Blow = blow;
        var hpDamage = target.TakeDamage(damage, this);
        Blow = BlowKind.Common;
        if (hpDamage > 0)
        {
            OnHpAttackHandler?.Invoke(hpDamage);
            OnDealtHpDamageToTarget?.Invoke(target, hpDamage);
        }
        OnAttackEntityHandler?.Invoke();
        return new(damage - hpDamage, hpDamage);
    }

    /// <summary>An incoming hit, of at least 1; gives back the HP damage.</summary>
    public virtual int TakeDamage(int damage, Entity? attacker)
    {
        if (IsDead) return 0;
        LastAttacker = attacker;
        var isOwnTurn = IsOwnTurn;
        if (StatusMgr.HasAnyStatus) damage = StatusMgr.ApplyTakeDamageMods(damage);
        damage = Math.Max(1, ReduceIncomingDamage(damage));
        OnDamagedValueHandler?.Invoke(damage);

        HasDodged = false;
        if (StatusMgr.HasBuffType(eBuffType.Avoidance))
        {
            HasDodged = DamageShield(damage) >= 1;
            if (HasDodged) StatusMgr.OnEffectActive(eBuffType.Avoidance);
            return 0;
        }
        if (SurvivesLethalDamage(CalculateExpectedHpDamage(damage))) return 0;

        var hpDamage = DamageShield(damage);
        var blocked = damage - hpDamage;
        if (attacker.Exists && attacker != this) currentCycleDamageTaken += blocked;
        if (isOwnTurn) DamageTakenMyTurn += blocked;
        ConsumeHP(hpDamage, attacker);
        return hpDamage;
    }

    /// <summary>The HP damage that a hit of this strength would do now.</summary>
    public int CalculateExpectedHpDamage(int damage) => Math.Max(0, Soften(damage) - ShieldPoint);

    /// <summary>Damage by a status: straight to the HP, and nobody's deed.</summary>
    public int DebuffTakeDamage(int damage)
    {
        if (IsDead) return 0;
        damage = Math.Max(0, ReduceDamageFlatly(damage));
        ConsumeHP(damage, attacker: null);
        return damage;
    }

    /// <summary>Lets the shield take what it can; gives back the rest.</summary>
    public virtual int DamageShield(int damage)
    {
        var rest = Soften(damage);
        if (ShieldPoint < 1)
        {
            UiEntityStatPanel?.HideShield();
        }
        else
        {
            var absorbed = Math.Min(ShieldPoint, rest);
            ShieldPoint -= absorbed;
            rest -= absorbed;
            ShowNumber(absorbed, TextEventKind.ShieldDamage);
            PlayEffect(ShieldPoint >= 1 ? Gains.ShellHit : Gains.ShellBreak, GainTime);
            if (ShieldPoint >= 1) UiEntityStatPanel?.WeakenShield(ShieldPoint);
            else UiEntityStatPanel?.HideShield();
        }
        if (damage >= 1 && rest < damage && IsOwnTurn) HurtInOwnTurn();
        return rest;
    }

    /// <summary>Takes HP, and life with the last of it.</summary>
    public virtual void ConsumeHP(int damage, Entity? attacker)
    {
        if (damage <= 0 || IsDead) return;
        if (!SurvivesLethalDamage(damage)) LoseHp(damage, attacker);
        if (!IsOwnTurn) return;
        HasLostHpMyTurn = true;
        HurtInOwnTurn();
    }

    /// <summary>Pays with HP.</summary>
    public virtual void SelfConsumeHP(int damage) => ConsumeHP(damage, this);

    /// <summary>Lowers the HP without any sign of a hit, and without death.</summary>
    public void ReduceHp(int damage)
    {
        Stats.AddCurrentHp(-damage);
        UiEntityStatPanel?.StatHealthBar.TakeDamage(damage);
    }

    public virtual void AddShield(int shield)
    {
        var gain = CanAct ? ComputeShield(shield) : 0;
        if (gain == 0) return;
        EntityAnimator?.SetTrigger(positiveAnimTrigger);
        PlayEffect(Gains.Shell, GainTime);
        var isFirst = ShieldPoint == 0;
        ShieldPoint = Rounding.Saturate((long)ShieldPoint + gain);
        if (isFirst) UiEntityStatPanel?.ShowShield(ShieldPoint);
        else UiEntityStatPanel?.BuffShield(ShieldPoint);
        OnGetShieldHandler?.Invoke();
        Log.Info($"shield {gain} 추가 -> 현재 쉴드 {ShieldPoint}");
    }

    /// <summary>The shield that a gain of this size would give now.</summary>
    public int ComputeShield(int shield) =>
        StatusMgr.HasDebuffType(eDebuffType.ShieldBlock) ? 0 : Math.Max(0, StatusMgr.ApplyShieldMods(shield));

    public void DeleteShield()
    {
        ShieldPoint = 0;
        UiEntityStatPanel?.HideShield();
    }

    /// <summary>Takes all shield away, for everyone to see.</summary>
    public void BreakShield()
    {
        if (ShieldPoint > 0) PlayEffect(Gains.ShellBreak, GainTime);
        DeleteShield();
    }

    public virtual void AddPower(int power)
    {
        if (CanAct) ChangePower(StatusMgr.ApplyPowerGainedMods(power));
    }

    /// <summary>Gives power for a while. Exactly what came of it has to go again, whatever multiplies gains by then.</summary>
    /// <returns>What <see cref="ChangePower"/> has to take back.</returns>
    public int LendPower(int power)
    {
        var before = PowerPoint;
        AddPower(power);
        return PowerPoint - before;
    }

    public void ChangePower(int change)
    {
        var before = PowerPoint;
        PowerPoint = Math.Max(0, Rounding.Saturate((long)before + change));
        if (PowerPoint == 0) UiEntityStatPanel?.HidePower();
        else if (before == 0) UiEntityStatPanel?.ShowPower(PowerPoint);
        else if (PowerPoint > before) UiEntityStatPanel?.BuffPower(PowerPoint);
        else if (PowerPoint < before) UiEntityStatPanel?.WeakenPower(PowerPoint);
        BattleSystem?.ComputeEnemyState();
        StatusChanged();
    }

    public virtual void Heal(Entity target, int amount)
    {
        if (target.IsDead) return;
        Log.Info($"Heal {amount}");
        ShowNumber(amount, TextEventKind.Heal);
        target.Stats.AddCurrentHp(amount);
        target.PlayEffect(Gains.Heal, GainTime);
        EntityAnimator?.SetTrigger(positiveAnimTrigger);
        UiEntityStatPanel?.StatHealthBar.Heal(amount);
    }

    public void AddCriticalChance(float percent)
    {
        CriticalChance += percent;
        if (CriticalChance >= 100 && IsPlayer) AchievementManager.Unlock(eAchievement.Battle_Critical_18);
    }

    /// <summary>The next attack is announced as a critical one.</summary>
    public void ForceNextCritical() => Log.Info("다음 공격은 무조건 치명타 발동");

    /// <summary>Whether the next attack of a ward is critical for certain; the shot itself uses the charge.</summary>
    public bool ConsumeForceCritical() => StatusMgr.HasBuffType(eBuffType.GuaranteedCritical);

    public void ApplyPoisonDamage(int stackCount) => StatusMgr.AddBuff(eDebuffType.Poison, stackCount);
    public void ApplyBreakDebuff(int stackCount) => StatusMgr.AddBuff(eDebuffType.Break, stackCount);

    public void DoublePoisonDamage(Entity target)
    {
        if (target.StatusMgr.HasDebuffType(eDebuffType.Poison)) target.ApplyPoisonDamage(target.StatusMgr.GetDebuffValue(eDebuffType.Poison));
    }

    /// <summary>Gives Chills that leave no more than this share of the combatant's outgoing damage.</summary>
    public void ApplyDamageReduction(int stackCount, float ratio, Entity source)
    {
        if (StatusMgr.AddBuff(eDebuffType.Chills, stackCount, source) is not DebuffChills chills || chills.GetRatio() <= ratio) return;
        chills.SetReducedRatio(ratio);
        BattleSystem?.ComputeEnemyState();
    }

    /// <summary>Uses up one charge of what lasts for some shots.</summary>
    public void ConsumeShotRelatedBuffs()
    {
        if (StatusMgr.HasBuffType(eBuffType.Reflect)) StatusMgr.OnEffectActive(eBuffType.Reflect);
    }

    // What the sides have of their own

    /// <summary>Outgoing damage after the player's relics.</summary>
    public virtual int GetModifiedDamage(int baseDamage, Entity? target) => baseDamage;

    /// <summary>Incoming damage after the player's relics or the enemy's ability.</summary>
    protected virtual int ReduceIncomingDamage(int damage) => damage;

    /// <summary>What the player's relics take off any damage, before the shield.</summary>
    protected virtual int ReduceDamageFlatly(int damage) => damage;

    /// <summary>A relic may save the player, once, from damage that would kill.</summary>
    protected virtual bool SurvivesLethalDamage(int hpDamage) => false;

    protected void OnDamageEvent()
    {
        OnDamaged?.Invoke(LastAttacker);
        if (LastAttacker is { IsDead: false, isCounterAttack: false } attacker && attacker != this) OnBlowToAnswer?.Invoke(attacker);
    }

    /// <summary>Flat reductions come first; then Endurance lets 1 through, whatever is left.</summary>
    private int Soften(int damage)
    {
        damage = ReduceDamageFlatly(damage);
        return damage > 0 && StatusMgr.HasBuffType(eBuffType.Endurance) ? 1 : damage;
    }

    private void LoseHp(int damage, Entity? attacker)
    {
        hasFallen = false;
        var lost = Math.Min(CurrentHp, damage);
        Stats.AddCurrentHp(-lost);
        var isByOther = attacker.Exists && attacker != this;
        if (isByOther) currentCycleDamageTaken += lost;
        if (IsOwnTurn) DamageTakenMyTurn += lost;

        Rumble(damage);
        Flash(0.15f);
        if (attacker == this)
        {
            PlayEffect(Blows.RedInk, GainTime);
            AudioController.PlaySound(new("drain"), 0.6f);
        }
        var isCritical = isByOther && attacker!.Blow == BlowKind.Critical;
        var seen = attacker == this || IsStopped ? lost : damage; // who goes of itself, or with its lord, goes by a blow without measure
        ShowNumber(seen, isCritical ? TextEventKind.Critical : TextEventKind.Damage);
        OnHpDamagedHandler?.Invoke(lost);
        if (!isByOther || !attacker!.isCounterAttack) LetAnswer(lost);
        if (!IsDead) EntityAnimator?.SetTrigger(damageAnimTrigger);
        else if (!hasFallen) Fall(attacker); // and not already of what answered the loss
        UiEntityStatPanel?.StatHealthBar.TakeDamage(lost);
    }

    private void Fall(Entity? attacker)
    {
        hasFallen = true;
        ClearStatusGiveEffectQueue(); // what still waits would appear where nobody stands any more
        Start(Death());
        HoldBreath();
        attacker?.HoldBreath();
    }

    private void LetAnswer(int lost)
    {
        if (isLossBeingAnswered || !CanAct) return;
        isLossBeingAnswered = true;
        OnHpLossToAnswer?.Invoke(lost);
        isLossBeingAnswered = false;
    }

    /// <summary>Some waiting wards come sooner when the player is hurt in its own turn, and later when an enemy is in its.</summary>
    private void HurtInOwnTurn()
    {
        HasTakenDamageMyTurn = true;
        ScrollSpawner.instance.Alive()?.ModifyCooldownForEffect<DamageSelfCooldownReductionEffect>(IsPlayer ? -1 : 1);
    }

    private static void Rumble(int damage)
    {
        var (low, high) = damage switch { < 10 => (0f, 0.1f), < 20 => (0.5f, 0.5f), _ => (1f, 1f) };
        GameDataManager.instance.KeyManager.VibrationController(low, high, 0.1f);
    }
}
