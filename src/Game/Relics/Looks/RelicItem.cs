namespace Game;

/// <summary>A relic on the relic bar, with its count.</summary>
public sealed class RelicItem : Component
{
    public required Image iconImage { get; init; }
    public required Label countTxt { get; init; }

    /// <summary>Where the relic's icon flashes.</summary>
    public required UIRect relicEffectAnchor { get; init; }
    public required DescriptionHandler descHandler { get; init; }
    public Color disabledColor { get; init; } = new(0.3f, 0.3f, 0.3f);

    public UIRect GetEffectAnchor => relicEffectAnchor;

    public void Setup(RuntimeRelic runtimeRelic) => throw new NotImplementedException();
    public void UpdateCountText(int count) => throw new NotImplementedException();
    public void SetEnabled(bool isEnabled) => throw new NotImplementedException();
    public void SetDescItemList() => throw new NotImplementedException();
}
