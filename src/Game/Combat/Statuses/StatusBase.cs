namespace Game;

/// <summary>
/// A buff or debuff. As a template it carries the values with which every application starts; as a live status it is a
/// copy of that template on its <see cref="Owner"/>. What a status collects, and every event it listens to, begins in
/// <see cref="OnInitApply"/>; events end in <see cref="OnRemove"/>.
/// </summary>
public abstract class StatusBase
{
    /// <summary>How long an effect stays, in seconds.</summary>
    protected const float GiveEffectDespawnTime = 2;
    private const float GiveEffectQueueInterval = 0.8f;

    /// <summary>The definition of the template, which sets it.</summary>
    internal BuffSO statusSO { private protected get; set; } = null!;

    /// <summary>The definition in force.</summary>
    public virtual BuffSO StatusSO => statusSO;

    public eStatusType StatusType => StatusSO.StatusType;
    public eBuffType BuffType => StatusSO.BuffType;
    public eDebuffType DebuffType => StatusSO.DebuffType;
    public eBuffTickTiming TickTiming => StatusSO.TickTiming;
    public virtual string DisplayName => StatusSO.DisplayName;
    public virtual Picture? BuffIcon => StatusSO.BuffIcon;
    public bool IsDisplayTurn => StatusSO.IsDisplayTurn;
    public bool HideIcon => StatusSO.HideIcon;
    public virtual bool ShowIconOnly => StatusSO.ShowIconOnly;
    public bool CanStackMultipleIcons => StatusSO.CanStackMultipleIcons;
    public bool StackValueOnly => StatusSO.StackValueOnly;
    public Template? EffectObj => StatusSO.EffectObj;
    public AudioClip? EffectSound => StatusSO.EffectSound;

    /// <summary>The combatant that bears the status.</summary>
    public Entity Owner { get; protected set; } = null!;

    /// <summary>Amount, stacks or strength, as the status reads it.</summary>
    public int BaseValue { get; protected set; }

    /// <summary>Turns or uses left.</summary>
    public int remainingTurns { get; protected set; }
    public bool IsExpired => remainingTurns <= 0;

    /// <summary>A live status with this template's values.</summary>
    public StatusBase Copy() => (StatusBase)MemberwiseClone();

    public virtual int ModifyDamage(int damage, Entity? target) => damage;
    public virtual int ModifyTakeDamage(int damage, Entity? attacker) => damage;
    public virtual int ModifyPowerGained(int power) => power;
    public virtual int ModifyShield(int shield) => shield;

    /// <summary>
    /// Whether this template can begin with what comes besides the value: nothing, or whoever gives it. A status with a size of
    /// its own says here what it takes for one, and whether it can do without.
    /// </summary>
    public virtual bool Accepts(object? extraData) => extraData is null or Entity;

    /// <summary>Says that it does not.</summary>
    internal string Refusal(object? extraData)
    {
        var given = extraData is null ? "nothing" : $"{extraData.GetType().Name} {extraData}";
        return $"{StatusSO.Type} cannot begin with {given} beside its value: {GetType().Name}.Accepts tells what it takes.";
    }

    /// <summary>The first application.</summary>
    public virtual void OnInitApply(int value, Entity owner, object? extraData)
    {
        Owner = owner;
        BaseValue = value;
        remainingTurns = IsDisplayTurn ? value : 1;
        GiveEffectPlay();
    }

    /// <summary>A further application that merges into this status.</summary>
    public virtual void OnApply(int value, object? extraData)
    {
        BaseValue = Rounding.Saturate((long)BaseValue + value);
        if (!StackValueOnly) remainingTurns = IsDisplayTurn ? Rounding.Saturate((long)remainingTurns + value) : 1;
        GiveEffectPlay();
    }

    /// <summary>What the status does at each tick, before it turns down. Not asked for when the bearer can act no more.</summary>
    public virtual void StatusEffect() { }

    /// <summary>What the status does when it goes, by whatever way. Not asked for when the bearer is dead, or leaves with its scene.</summary>
    public virtual void EndEffect() { }

    /// <summary>The status is gone: it leaves every event.</summary>
    public virtual void OnRemove() { }

    /// <summary>The number on the icon.</summary>
    public virtual int GetDisplayValue() => IsDisplayTurn ? remainingTurns : BaseValue;

    /// <summary>The terms of its title and its text; none where the tooltip has no row for it, or one of another kind.</summary>
    public virtual (string Title, string Text)? Terms => StatusSO.Terms;

    /// <summary>The numbers in its text: the one on its icon, and what belongs to its kind.</summary>
    protected virtual object[] Numbers => [GetDisplayValue()];

    /// <summary>What a tooltip says about the status.</summary>
    public virtual Description? Describe() =>
        Terms is var (title, text) ? new(Texts.Format(title, Numbers), Texts.Format(text, Numbers), StatusSO.Type) : null;

    /// <summary>Uses up a turn or a charge; true when the status is over.</summary>
    public virtual bool TurnDown()
    {
        remainingTurns--;
        if (IsDisplayTurn) BaseValue--;
        return IsExpired;
    }

    /// <summary>Shows and sounds that the status acts.</summary>
    public virtual void PlayEffect() => PlayEffectOn(Owner);

    protected void PlayEffectOn(Entity? target) => PlayEffectOn(target, EffectObj, EffectSound);

    /// <summary>Shows and sounds at once that a status acts: a sign that waits would not come to somebody who falls by it.</summary>
    protected static void PlayEffectOn(Entity? target, Template? effect, AudioClip? sound)
    {
        if (sound is not null) AudioController.PlaySound(sound);
        if (effect is not null) target.Alive()?.PlayEffect(effect, GiveEffectDespawnTime);
    }

    /// <summary>Shows the sign again. A status that prevents something has nothing else to show.</summary>
    protected void ShowSign() => Owner.PlayEffect(StatusSO.GiveEffectObj, GiveEffectDespawnTime);

    /// <summary>Shows and sounds that the status was given.</summary>
    protected void GiveEffectPlay() =>
        Owner.EnqueueStatusGiveEffect(statusSO.GiveEffectObj, statusSO.GiveEffectSound, GiveEffectDespawnTime, GiveEffectQueueInterval);

    /// <summary>Brings waiting wards onto the field for the player, or obstacles for the enemies.</summary>
    protected void FillField(bool forPlayer, int count)
    {
        if (forPlayer) ScrollSpawner.instance.Alive()?.RequestSpawn(count);
        else Owner.BattleSystem?.CreateObstacles(count);
    }

    protected static int Percent(float share) => Rounding.RoundEven(share * 100);

    protected static bool IsBasicWardRunning => GameDataManager.instance.Satchel.WardInUse is { SO.Rarity: eObjectRarity.Basic };
}
