namespace Game;

/// <summary>What a run of wards of one rarity brings: the longer the run, the more. Until then the orb follows its owner's statuses.</summary>
public abstract class ComboEffect : BaseDeckEffect, IComboEffect
{
    private Entity owner = null!;

    public event Action<int>? OnChangedDisplayValue;

    public int DisplayValue { get; private set; } = -1;

    public void Init(Entity entity, ScrollSO scrollSO, int comboCount)
    {
        owner = entity;
        value = comboCount - 2;
        owner.OnStatusChanged += ComputeValue;
        ComputeValue();
    }

    public void ComputeValue()
    {
        DisplayValue = StrengthFor(owner);
        OnChangedDisplayValue?.Invoke(DisplayValue);
    }

    public override Steps Execute(Player user, ScrollSO? scrollSO)
    {
        StopFollowing();
        Act(user);
        yield return Wait.Seconds(delay);
    }

    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold)
    {
        StopFollowing();
        Act(enemy);
        yield return Wait.Frame;
    }

    protected void StopFollowing() => owner.OnStatusChanged -= ComputeValue;

    protected virtual void Act(Entity user) { }

    /// <summary>What the run is worth with this combatant's statuses.</summary>
    protected virtual int StrengthFor(Entity user) => value;
}
