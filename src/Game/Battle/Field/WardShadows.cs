namespace Game;

/// <summary>
/// The wards that come next, before they come: shadows that leave the satchel and melt into the fog. They know no ward's place, so they
/// are gone when the wards appear.
/// </summary>
public static class WardShadows
{
    private const float Interval = 0.04f, WayTime = 0.45f, GoneAfter = 0.8f, FadeTime = 0.2f, Arch = 0.6f;

    private static readonly Color ink = Color.Hex("#1c1a2b");

    public static void Gather(int count, Vector2 satchel, Bounds field)
    {
        var looks = Rng.Looks;
        for (var i = 0; i < count; i++)
        {
            var place = new Vector2(looks.Range(field.Min.X, field.Max.X), looks.Range(field.Min.Y, field.Max.Y));
            Send(Pools.Take(Make, satchel), place, i * Interval, looks.Range(-180f, 180f));
        }
    }

    private static void Send(SceneObject shadow, Vector2 to, float delay, float turn)
    {
        var paper = shadow.Get<Sprite>()!;
        paper.Color = ink.WithAlpha(0);
        shadow.LocalRotation = 0;
        shadow.LocalScale = new(0.4f);
        new Sequence(shadow)
            .Insert(delay, shadow.JumpTo(to, Arch, WayTime))
            .Join(shadow.ScaleTo(0.9f, WayTime))
            .Join(shadow.RotateTo(turn, GoneAfter))
            .Join(paper.FadeTo(0.45f, WayTime / 2))
            .Insert(GoneAfter, paper.FadeTo(0, FadeTime))
            .OnComplete(() => Pools.Return(shadow));
    }

    private static SceneObject Make() => new("Ward's shadow") { Components = [new Sprite("ward-basic") { SortingLayer = SortingLayers.Deck, Order = -3 }] };
}
