/*
 * Lays out a grid with a row for each pupil of the catalogue and a column for each angle, where
 * every figure takes its pose once the scene starts.
 */
namespace Playtest;

/// <summary>The pupils with drawn weapons, aiming all around.</summary>
internal static class AimScene
{
    private static readonly float[] angles = [-75, -45, -20, 0, 30, 60, 70, 80, 90, 100, 110];

    public static IEnumerable<SceneObject> Build()
    {
        yield return new("Camera") { Components = [new Camera { Background = Color.Hex("#3b6c8d") }] };
        var pupils = GameDataManager.instance.Catalogue.Characters;
        // The halved length is a whole number, 5, so the sixth column stands at x = 0 and the
        // outer ones at -8.6 and 8.6. Rows go down from 2.9 to 0.25 and on.
        for (var row = 0; row < pupils.Count; row++)
            for (var column = 0; column < angles.Length; column++)
                yield return Aiming(pupils[row].Figure, angles[column], new(1.72f * (column - angles.Length / 2), 2.9f - 2.65f * row));
    }

    private static SceneObject Aiming(string drawing, float angle, Vector2 place)
    {
        var figure = Pupils.Figure(drawing);
        figure.LocalPosition = place;
        figure.LocalScale = new(0.8f);
        figure.Add(new Beginning(() =>
        {
            var graphics = figure.Get<CharacterGraphics>()!;
            graphics.SetupAiming(1);
            graphics.AimAt(angle);
            graphics.OnUpdateAiming(1);
        }));
        return figure;
    }
}
