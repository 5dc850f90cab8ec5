/*
 * Build lists the root objects of the scene and ties them together by sharing components. The bow
 * and the player controller use the same archer, and the bow draws its way into the same guide
 * line that the scene shows. Places are given in depth, and Eye turns them into places on the
 * screen for the floor and the hint.
 */
using System.Numerics;

namespace Playtest;

/// <summary>An archery ground with depth: press, pull back and let go, and the arrow flies in an arc to the targets behind each other.</summary>
internal static class BowScene
{
    private static readonly Vector2 hand = new(-0.09f, 1.33f);
    private static readonly Color night = Color.Hex("#1f2348");

    public static IEnumerable<SceneObject> Build()
    {
        var (figure, guide) = (Pupils.Figure("pupil-wren"), new Line { IsInWorld = true, StartWidth = 0.1f, EndWidth = 0.02f, SortingLayer = SortingLayers.UI });
        // Keeps the default place, the origin, and has no Body, so an arrow that starts at his
        // hand does not stick in him.
        var archer = new Solid();
        var hint = new DragAnimationTimer { dragAnimationPrefab = DragAnimation.Make };
        // A function and not a value: the hand is worked out from the archer's place at each call.
        // The offset lies across the view, so it matches the upright drawing.
        var bow = new BowController { guideLine = guide, shootPoint = () => archer.Place + Eye.Across(hand) };
        return
        [
            new("Camera") { Components = [new Camera { Background = night }] },
            new("Ground") { Children = [.. Enumerable.Range(-30, 60).Select(Board)] },
            new("Archer") { Components = [archer, bow, new PlayerController { bowController = bow, bowVisual = figure.Get<CharacterGraphics>()! }], Children = [figure] },
            new("Guide") { Components = [guide] },
            new("Hint") { LocalPosition = Eye.ToScreen(bow.shootPoint()), Components = [hint, new Beginning(() => hint.StartTimer(immediatelyActive: true))] },
            PracticeTarget.Make("enemy-practice-broom", new(-4, 0, 6)),
            PracticeTarget.Make("enemy-practice-broom", new(1, 0, 9), stroll: 2),
            PracticeTarget.Make("enemy-jar", new(5, 0, 4)),
            TextEventManager.Make(),
        ];
    }

    /// <summary>A board of the floor, from below the view to beyond it.</summary>
    private static SceneObject Board(int place)
    {
        // Boards are one unit wide. Places run from -30 to 29, so their middles lie from -29.5 to
        // 29.5.
        Vector3 near = new(place + 0.5f, 0, -4), far = near with { Z = 60 };
        var (start, end) = (Eye.ToScreen(near), Eye.ToScreen(far));
        // A line's width is measured square to its direction, so a slanting board needs less of
        // it: at 60 degrees from upright, Y is 0.5 and half the width will do. The 1.04 lets
        // neighbours overlap a little.
        var across = 1.04f * Vector2.Normalize(end - start).Y; // without gaps between them
        // Solids are ordered by minus 100 times their distance, so the floor stays beneath those
        // less than 100 away. Odd places below zero give -1, not 1, hence the test against 0.
        var board = new Line
        {
            IsRound = false, StartWidth = across * Eye.SizeAt(near), EndWidth = across * Eye.SizeAt(far),
            Gradient = new(Color.Hex(place % 2 == 0 ? "#a87a55" : "#9a6a4a"), night), Order = -10000,
        };
        board.Points.AddRange([start, end]);
        return new("Board") { Components = [board] };
    }
}
