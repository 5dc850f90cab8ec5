namespace Game;

/// <summary>A run of uncommon wards shields.</summary>
public sealed class UncommonComboEffect : BaseDeckEffect, IComboEffect
{
    public event Action<int>? OnChangedDisplayValue { add => throw new NotImplementedException(); remove => throw new NotImplementedException(); }

    public int DisplayValue { get; set; } = -1;
    public int MinComboCount => 3;

    public void Init(Entity entity, ScrollSO scrollSO, int comboCount) => throw new NotImplementedException();
    public void ComputeValue() => throw new NotImplementedException();

    public override Steps Execute(Player user, ScrollSO? scrollSO) => throw new NotImplementedException();
    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold) => throw new NotImplementedException();
}
