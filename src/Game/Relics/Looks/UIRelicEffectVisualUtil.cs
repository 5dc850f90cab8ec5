namespace Game;

/// <summary>Lets the icon of an acting relic flash on the relic bar, in front of all its neighbours.</summary>
public sealed class UIRelicEffectVisualUtil : Component
{
    public void PlayRelicEffect(Picture icon, SceneObject relic)
    {
        var flash = Pools.Take(RelicEffectIcon.Make, relic.Parent!);
        flash.Position = relic.Position;
        flash.Get<RelicEffectIcon>()!.Play(icon);
    }
}
