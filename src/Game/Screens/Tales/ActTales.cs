namespace Game;

/// <summary>How the three acts end: the lord goes back into its ward, and what becomes of it there.</summary>
public static class ActTales
{
    /// <summary>How high the floor lies in the pictures, as a share of them. The place and those who stand in it belong together, whatever the window's shape.</summary>
    private const float Floor = 0.2f;

    /// <summary>None for an act that has no tale.</summary>
    /// <param name="lord">The drawing of whoever has just fallen.</param>
    /// <param name="pupil">That of whoever stands before it.</param>
    public static ActCutsceneController? Make(int act, string lord, string pupil)
    {
        if (act is >= 0 and < 3) return Tell(act, lord, pupil);
        Log.Info($"Act {act} 컷신이 준비되지 않았습니다. 건너뜁니다.");
        return null;
    }

    private static ActCutsceneController Tell(int act, string lord, string pupil)
    {
        var (first, second) = (Tableau.Of($"scene-end-{act + 1}a", ("$lord", lord), ("$pupil", pupil)), Tableau.Of($"scene-end-{act + 1}b", ("$lord", lord)));
        var place = new SceneObject("Place") { Rect = UIRect.Fill(), Children = first.Children.ToArray().Where(static piece => piece.Name.StartsWith("bg-")).ToArray() };
        var (stroke, before, after) = (TalePage.Stroke(), TalePage.Words($"Ending/Act_{act}_0"), TalePage.Words($"Ending/Act_{act}_1"));
        var lordPieces = first.Children.ToArray().Where(piece => piece.Name == lord).ToArray();
        var (feet, head, cloud) = (lordPieces[0], lordPieces[1], first.FindChild("scene-cloud")!); // the feet are back in the ward already
        var tale = new ActCutsceneController
        {
            steps =
            [
                new(feet, SimpleEffect.FadeIn, joinNext: true),
                new(cloud, SimpleEffect.SlideRight, joinNext: true),
                new(head, SimpleEffect.SlideRight, joinNext: true, interval: 0.4f),
                new(first.FindChild("fx-shadow")!, SimpleEffect.FadeIn, joinNext: true),
                new(first.FindChild(pupil)!, SimpleEffect.SlideLeft, joinNext: true, interval: 0.3f),
                new(stroke, SimpleEffect.Active, joinNext: true),
                new(before, SimpleEffect.FadeInUp),

                new(before, SimpleEffect.Inactive, joinNext: true),
                new(feet, SimpleEffect.FadeOut, joinNext: true),
                new(cloud, SimpleEffect.FadeOut, joinNext: true),
                new(head, SimpleEffect.FadeOut, joinNext: true, interval: 0.3f),
                new(second, SimpleEffect.FadeIn, joinNext: true),
                new(after, SimpleEffect.FadeInUp, joinNext: true, interval: 0.3f),
                .. Guests(second),
            ],
        };
        _ = new SceneObject($"End of act {act + 1}")
        {
            Rect = UIRect.Fill(),
            Components = [tale],
            Children = [TalePage.Pictures(Floor, place), TalePage.Figures(Floor, first), TalePage.Pictures(Floor, second), stroke, before, after],
        };
        return tale;
    }

    /// <summary>A tale that is sorry says so on a note, and the mice come to look.</summary>
    private static IEnumerable<CutsceneStep> Guests(SceneObject picture)
    {
        List<CutsceneStep> steps = [];
        foreach (var piece in picture.Children)
        {
            if (piece.Name == "scene-note") steps.Add(new(piece, SimpleEffect.Active, joinNext: true, interval: 0.2f));
            if (piece.Name == "scene-mouse") steps.Add(new(piece, SimpleEffect.FadeInUp, joinNext: true, interval: 0.1f));
        }
        return steps;
    }
}
