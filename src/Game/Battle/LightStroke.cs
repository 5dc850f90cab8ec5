/*
 * Draws an arched line between two points that thins and fades out. Show takes a stroke from the
 * pool, lets Flash shape it and start the fade, and returns it after the same 0.22 seconds.
 */
namespace Game;

/// <summary>A stroke of light from whoever strikes without moving to whoever is struck.</summary>
public sealed class LightStroke : Component
{
    private const float Time = 0.22f, Arch = 0.5f;
    private const int Points = 12;

    public static SceneObject Make() => new("Stroke")
    {
        Components = [new Line { Color = Color.Hex("#ffd26e"), Glows = true, IsInWorld = true, SortingLayer = SortingLayers.DeckProjectile }, new LightStroke()],
    };

    public static void Show(Vector2 from, Vector2 to)
    {
        var stroke = Pools.Take(Make, from);
        stroke.Get<LightStroke>()!.Flash(from, to);
        Pools.Return(stroke, Time);
    }

    private void Flash(Vector2 from, Vector2 to)
    {
        var line = Object.Get<Line>()!;
        // A pooled stroke still has the points of its last flash.
        line.Points.Clear();
        for (var i = 0; i <= Points; i++)
        {
            var way = (float)i / Points;
            // The added height is 0 at both ends and greatest halfway, where 4 * 0.5 * 0.5 * 0.5
            // gives 0.5, the value of Arch.
            line.Points.Add(Vector2.Lerp(from, to, way) + new Vector2(0, 4 * Arch * way * (1 - way)));
        }
        TweenKinds.Number(line, Time, () => 1, Fade, 0).Ease(Ease.OutQuad);

        void Fade(float light)
        {
            (line.StartWidth, line.EndWidth) = (0.02f, 0.16f * light);
            line.Color = line.Color.WithAlpha(light);
        }
    }
}
