namespace Game;

/// <summary>Lets the icon of an acting relic flash on the relic bar.</summary>
public sealed class UIRelicEffectVisualUtil : Component
{
    public void PlayRelicEffect(Picture icon, UIRect target) => Pools.Take(RelicEffectIcon.Make, target.Object).Get<RelicEffectIcon>()!.Play(icon);
}
