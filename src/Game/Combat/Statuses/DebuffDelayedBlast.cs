namespace Game;

/// <summary>Blasts all enemies after the bearer has survived a number of hits. On the player it hurts the player alone.</summary>
public sealed class DebuffDelayedBlast : StatusBase
{
    public Template? blastEffectObj { get; init; }
    public AudioClip? blastEffectSound { get; init; }
    public int BlastDamage { get; set; } = 6;

    protected override object[] Numbers => [BaseValue, BlastDamage];

    public override bool Accepts(object? extraData) => extraData is int || base.Accepts(extraData);

    /// <param name="value">The number of hits.</param>
    /// <param name="extraData">The damage of the blast; without it that of the template.</param>
    public override void OnInitApply(int value, Entity owner, object? extraData)
    {
        base.OnInitApply(value, owner, extraData);
        if (extraData is int damage) BlastDamage = damage;
        owner.OnDamaged += OnDamaged;
    }

    public override void OnApply(int value, object? extraData)
    {
        if (extraData is int damage) BlastDamage += damage;
    }

    public override void OnRemove() => Owner.OnDamaged -= OnDamaged;

    private void OnDamaged(Entity? attacker)
    {
        Owner.StatusMgr.OnEffectActive(eDebuffType.DelayedBlast);
        if (IsExpired) TriggerBlast();
    }

    private void TriggerBlast()
    {
        if (Owner.IsPlayer)
        {
            Strike(Owner);
            return;
        }
        foreach (var enemy in Owner.BattleSystem?.AliveEnemies ?? []) Strike(enemy);

        void Strike(Entity target)
        {
            PlayEffectOn(target, blastEffectObj, blastEffectSound);
            target.TakeDamage(BlastDamage, attacker: null);
        }
    }
}
