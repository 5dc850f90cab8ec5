namespace Game;

/// <summary>Lets the icon of an acting relic flash on the relic bar.</summary>
public sealed class UIRelicEffectVisualUtil : Component
{
    public required Template flash { get; init; }

    public void PlayRelicEffect(Picture icon, UIRect target) => throw new NotImplementedException();
}
