namespace Game;

/// <summary>What a relic does. Every relic of a run has an effect object of its own in each scene.</summary>
public abstract class BaseRelicEffect
{
    public event Action<int>? onDisplayCountChanged;

    /// <summary>The relic's icon shows <see cref="DisplayCount"/>.</summary>
    public bool showCounterText { get; init; }

    protected Player? player { get; private set; }
    protected UIRelicEffectVisualUtil? visualUtil { get; private set; }
    protected Picture? relicIconSprite { get; private set; }

    /// <summary>The relic's icon on the relic bar.</summary>
    protected RelicItem? relicItemUI { get; set; }

    /// <summary>False once the relic has done all it can.</summary>
    public virtual bool IsAvailable { get; private set; } = true;

    /// <summary>What a relic counts, or for how many more battles it is lent.</summary>
    public virtual int DisplayCount => (this as IMysteryRelicCounter)?.BattlesLeft ?? 0;
    public virtual bool ShowCounterText => showCounterText;
    public virtual RelicEffectUsageScope UsageScope => RelicEffectUsageScope.BattleOnly;

    /// <summary>What the relic is made of: this effect alone, or the parts of a compound one.</summary>
    public virtual IReadOnlyList<BaseRelicEffect> Parts => field ??= [this];

    /// <summary>The effect acts in one of the <c>Trigger</c> methods, so its relic has to name the moments.</summary>
    internal bool WaitsForTrigger => GetType().GetMethods().Any(static method => method.Name == nameof(Trigger) && method.DeclaringType != typeof(BaseRelicEffect));

    public Player? GetPlayer() => player;
    public void SetAvailable(bool isAvailable) => IsAvailable = isAvailable;
    public void NotifyCountChanged() => onDisplayCountChanged?.Invoke(DisplayCount);

    /// <summary>Makes the effect ready for a scene. It may happen twice.</summary>
    public virtual void Setup(Player? player, Picture? sprite, UIRelicEffectVisualUtil? visualUtil)
    {
        Cleanup();
        this.player = player ?? this.player;
        this.visualUtil = visualUtil;
        relicIconSprite = sprite;
        if (this.player is { } owner) Join(owner);
    }

    /// <summary>Something has happened to an enemy.</summary>
    public virtual void Trigger(RelicEffectTrigger trigger, Enemy enemy, EnemySO enemySO) { }

    /// <summary>Something has happened, to somebody or to nobody.</summary>
    public virtual void Trigger(RelicEffectTrigger trigger, Entity? target) { }

    /// <summary>Leaves all events and takes back what it changed.</summary>
    public virtual void Cleanup()
    {
        if (player is { } owner) Leave(owner);
    }

    /// <summary>The effect joins its player: it counts from the beginning, and hears of what happens.</summary>
    protected virtual void Join(Player player) { }

    /// <summary>Ends what it began when it joined.</summary>
    protected virtual void Leave(Player player) { }

    /// <summary>A fresh effect with the same numbers, parts included.</summary>
    public BaseRelicEffect Clone() => (BaseRelicEffect)ContentCopy.Of(this);

    public virtual void LinkUI(RelicItem relicItem) => relicItemUI = relicItem;

    /// <summary>Lets the relic's icon flash, so that the player sees who acts.</summary>
    public void PlayRelicIconEffect()
    {
        if (relicItemUI.Exists && visualUtil.Exists && relicIconSprite is not null)
            visualUtil.PlayRelicEffect(relicIconSprite, relicItemUI.Object);
    }
}
