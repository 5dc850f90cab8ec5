/*
 * Draws a curved line between two points and lets it fade. The colour methods make the templates,
 * and Show takes a stroke of such a kind from the pool, lets Flash lay its points and start the
 * fade, and gives it back after Time. The fade takes just as long, so the stroke is invisible when
 * it returns.
 */
namespace Game;

/// <summary>A stroke of light or ink from whoever strikes without moving to whoever is struck.</summary>
public sealed class LightStroke : Component
{
    private const float Time = 0.22f, Arch = 0.5f;
    private const int Points = 12;

    public static SceneObject Gold() => Make(new() { Color = Color.Hex("#ffd26e"), Glows = true });
    public static SceneObject Ink() => Make(new() { Color = Color.Hex("#1c1a2b") });
    public static SceneObject Blood() => Make(new() { Color = Color.Hex("#d4432f") });
    public static SceneObject Green() => Make(new() { Color = Color.Hex("#86b03c") });

    public static SceneObject Red() => Make(new() { Color = Color.Hex("#ff6a5a"), Glows = true });

    public static void Show(Template kind, Vector2 from, Vector2 to)
    {
        var stroke = Pools.Take(kind, from);
        stroke.Get<LightStroke>()!.Flash(from, to);
        Pools.Return(stroke, Time);
    }

    private static SceneObject Make(Line line)
    {
        (line.IsInWorld, line.SortingLayer) = (true, SortingLayers.DeckProjectile);
        return new("Stroke") { Components = [line, new LightStroke()] };
    }

    private void Flash(Vector2 from, Vector2 to)
    {
        var line = Object.Get<Line>()!;
        // A stroke from the pool still holds the points of its last use.
        line.Points.Clear();
        // Both ends are included, so 12 steps make 13 points.
        for (var i = 0; i <= Points; i++)
        {
            var way = (float)i / Points;
            // The added height is 0 at both ends and greatest halfway: 4 * 0.5 * 0.5 * 0.5 = 0.5.
            line.Points.Add(Vector2.Lerp(from, to, way) + new Vector2(0, 4 * Arch * way * (1 - way)));
        }
        // The light runs from 1 to 0 and takes the width at the struck end with it, from 0.16 to
        // nothing.
        TweenKinds.Number(line, Time, () => 1, Fade, 0).Ease(Ease.OutQuad);

        void Fade(float light)
        {
            (line.StartWidth, line.EndWidth) = (0.02f, 0.16f * light);
            line.Color = line.Color.WithAlpha(light);
        }
    }
}
