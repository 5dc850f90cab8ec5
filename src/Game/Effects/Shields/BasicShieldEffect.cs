namespace Game;

/// <summary>The basic ward's shield; statuses and the field can make it stronger.</summary>
public sealed class BasicShieldEffect : ShieldEffect, IDynamicDescription, IScrollContextDescription
{
    public override string Description => GetDynamicDescription(null);
    public string GetDynamicDescription(Scroll? scroll) => throw new NotImplementedException();
    public string GetStaticDescription() => description;

    public override int GetShieldAmount(Player user, ScrollSO? scrollSO) => throw new NotImplementedException();
}
