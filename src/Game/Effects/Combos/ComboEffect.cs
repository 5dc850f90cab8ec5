namespace Game;

/// <summary>What a run of wards of one rarity brings: the longer the run, the more. Until then the orb follows its owner's statuses.</summary>
public abstract class ComboEffect : ActingEffect, IComboEffect
{
    private Entity owner = null!;

    public event Action<int>? OnChangedDisplayValue;

    public int DisplayValue { get; private set; } = -1;

    /// <summary>Says first where the chorus comes from: many have never noticed that frames matter.</summary>
    public override string description => WardText.Lead(Texts["DeckDesc/Effect_Condition_Row"], base.description);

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

    public override Steps Execute(WardUse use)
    {
        StopFollowing();
        return base.Execute(use);
    }

    protected void StopFollowing() => owner.OnStatusChanged -= ComputeValue;

    protected override void Act(WardUse use) { }

    /// <summary>What the run is worth with this combatant's statuses.</summary>
    protected virtual int StrengthFor(Entity user) => value;
}
