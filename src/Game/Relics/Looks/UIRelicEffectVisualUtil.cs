namespace Game;

/// <summary>Lets the icon of an acting relic flash, in front of all that the scene shows. It leaps out of the strip unless the player has to see the wards below.</summary>
public sealed class UIRelicEffectVisualUtil : Component
{
    /// <summary>Between the middles of two icons that are seen at the same time.</summary>
    private const float Room = 104;

    private SceneObject? air;

    private SceneObject Air =>
        air = air.Alive() ?? Scenes.Add(new SceneObject("Relics at work") { Rect = UIRect.Fill(), Components = [new Canvas(CanvasKind.Camera) { Order = 3 }] });

    public void PlayRelicEffect(Picture icon, SceneObject relic)
    {
        var flash = Pools.Take(RelicEffectIcon.Make, Air);
        flash.Position = relic.Position;
        if (BattleSystem.instance.Alive() is { IsAimAhead: true }) flash.Get<RelicEffectIcon>()!.Flash(icon, relic.Rect!.Size.X);
        else flash.Get<RelicEffectIcon>()!.Leap(icon, FindPlace(icon, Air.ToLocal(relic.Position).X));
    }

    /// <summary>Below the relic, or as near to that as others leave it room. One that acts again covers itself.</summary>
    private float FindPlace(Picture icon, float below)
    {
        var others = Air.GetAllInChildren<RelicEffectIcon>().FindAll(other => other.img.Picture != icon);
        var end = Air.Rect!.Area.Max.X - Room / 2;
        for (var way = 0f; way < 2 * end; way += Room / 4)
            foreach (var place in (ReadOnlySpan<float>)[below - way, below + way])
                if (Math.Abs(place) <= end && !others.Exists(other => Math.Abs(other.Place - place) < Room)) return place;
        return below;
    }
}
