namespace Game;

/// <summary>How it all began: five sentences and their pictures, then the name of the game in the night over the school.</summary>
internal static class IntroTale
{
    private const float NameTime = 3.5f;

    private const string Sheet = "scene-sheet";

    /// <summary>
    /// The seconds of each picture: time to read its sentence and to see what happens. They are beats of the music, 76 to the minute, which
    /// changes when the binding breaks.
    /// </summary>
    private static readonly float[] times = [.. new[] { 9, 6, 9, 8, 7 }.Select(static beats => beats * 60f / 76)];

    /// <summary>How near each picture is when it comes and when it goes.</summary>
    private static readonly (float From, float To)[] distances = [(1.1f, 1), (1, 1.06f), (1, 1.1f), (1.06f, 1), (1.08f, 1)];

    /// <summary>Where wards come out of the binding.</summary>
    private static readonly Vector2 gap = new(200, 40);

    /// <summary>Has to be there when the tale begins. The other pictures are read as they appear.</summary>
    public static readonly string[] Pictures = ["hud-edge-hover", "hud-brush", "hud-slider", "scene-intro-0", "tales", "foes-school", "boss-tiger/head"];

    /// <summary>Each picture is a batch of its own, and so is the name.</summary>
    public static ActCutsceneController Make()
    {
        var (dryingRoom, binding) = (DryingRoom(), Page(2));
        SceneObject[] pages = [School(), dryingRoom, binding, Gate(), Dormitory()];
        var (flash, stroke, name) = (Flash(), TalePage.Stroke(), Name());
        var words = Enumerable.Range(0, pages.Length).Select(static page => TalePage.Words($"Intro/Intro_Msg_{page}")).ToArray();
        List<CutsceneStep> steps = [];
        for (var i = 0; i < pages.Length; i++)
        {
            var (page, time, near) = (pages[i], times[i], distances[i].To);
            List<Moment> moments =
            [
                new(0, page, SimpleEffect.FadeIn, () => page.ScaleTo(near, time + 1).Ease(Ease.InOutSine).OnRealTime()),
                new(0.5f, words[i], SimpleEffect.FadeInUp),
                .. i switch
                {
                    0 => [new(0.3f, stroke, SimpleEffect.Active, Sound("brush-1"))],
                    1 => Hang(dryingRoom),
                    2 => Escape(binding).Append(new(time - 0.5f, flash, SimpleEffect.FadeIn, () => Break(binding))),
                    3 => [new(0.2f, flash, SimpleEffect.FadeOut, Sound("feet"))],
                    _ => Array.Empty<Moment>(),
                },
            ];
            if (i > 0) moments.Add(new(0.6f, pages[i - 1], SimpleEffect.Inactive));
            steps.AddRange(InOrder(moments, time));
            steps.Add(new(words[i], SimpleEffect.Inactive));
        }
        Moment[] end = [new(0, stroke, SimpleEffect.FadeOut), new(0.6f, pages[^1], SimpleEffect.FadeOut), new(1, name, SimpleEffect.FadeInUp, Sound("rewardGet"))];
        steps.AddRange(InOrder(end, 1 + NameTime));

        var tale = new ActCutsceneController { steps = steps };
        _ = new SceneObject("Tale") { Rect = UIRect.Fill(), Components = [tale], Children = [TalePage.Pictures(0.2f, [.. pages, flash]), stroke, .. words, name] };
        return tale;
    }

    /// <summary>All queue to be written down.</summary>
    private static SceneObject School()
    {
        var page = Page(0);
        foreach (var piece in page.Children)
            if (piece.Name.StartsWith("enemy-")) piece.Add(new Stroll { From = 70, Seconds = times[0], StepTime = 0.8f, Height = 8 });
        return page;
    }

    /// <summary>Tales hang on the line, and sway with their paper.</summary>
    private static SceneObject DryingRoom()
    {
        var page = Page(1);
        var pieces = page.Children.ToArray();
        for (var i = 0; i < pieces.Length; i++)
        {
            if (pieces[i].Name != Sheet) continue;
            pieces[i + 1].SetParent(pieces[i], keepPlace: true);
            pieces[i].Add(new Drift { Seconds = 3 + 0.2f * i, Height = 0, Sway = 1.2f });
        }
        return page;
    }

    /// <summary>The tales go one behind the other, and the wards hang in the air.</summary>
    private static SceneObject Gate()
    {
        var page = Page(3);
        var (wards, halos) = (0, 0);
        foreach (var piece in page.Children)
        {
            if (piece.Name == "fx-halo") piece.Add(new Drift { Seconds = 3 + 0.3f * halos++ });
            if (piece.Name.StartsWith("ward-")) piece.Add(new Drift { Seconds = 3 + 0.3f * wards++ });
            if (piece.Name == "fx-shadow") piece.Add(new Stroll { From = 240, To = -50, Seconds = times[3] });
            if (piece.Name.StartsWith("enemy-") || piece.Name.StartsWith("boss-")) piece.Add(new Stroll { From = 240, To = -50, Seconds = times[3], Height = 14 });
        }
        return page;
    }

    /// <summary>Nobody in these beds is a pupil.</summary>
    private static SceneObject Dormitory()
    {
        var page = Page(4);
        foreach (var piece in page.Children)
            if (piece.Name.StartsWith("pupil-")) piece.Add(new Stroll { From = -60, Seconds = times[4], StepTime = 0.8f, Height = 7 });
        return page;
    }

    private static SceneObject Page(int number)
    {
        var page = Tableau.Of($"scene-intro-{number}");
        page.LocalScale = new(distances[number].From);
        return page;
    }

    /// <summary>One tale after the other is hung up to dry.</summary>
    private static IEnumerable<Moment> Hang(SceneObject page) =>
        page.Children.ToArray().Where(static piece => piece.Name == Sheet).Select((sheet, i) => new Moment(0.3f + 0.3f * i, sheet, SimpleEffect.FadeIn, Sound("matIn")));

    /// <summary>One ward after the other gets out, quicker and quicker.</summary>
    private static IEnumerable<Moment> Escape(SceneObject page)
    {
        var (at, pause) = (1f, 0.9f);
        foreach (var ward in page.Children.ToArray().Where(static piece => piece.Name.StartsWith("ward-")))
        {
            yield return new(at, ward, SimpleEffect.Active, () => Fly(ward));
            at += pause;
            pause *= 0.87f;
        }
    }

    private static void Fly(SceneObject ward)
    {
        const float Time = 1.4f;
        var (place, angle) = (ward.Rect!.AnchoredPosition, ward.LocalRotation);
        (ward.Rect.AnchoredPosition, ward.LocalRotation, ward.LocalScale) = (gap, angle + 200, new(0.15f));
        AudioController.PlaySound(AudioController.Sounds.deckSpawn, 0.7f);
        ward.ScaleTo(1, Time).Ease(Ease.OutCubic).OnRealTime();
        ward.RotateTo(angle, Time, wholeAngle: true).Ease(Ease.OutCubic).OnRealTime();
        ward.Rect.MoveTo(place, Time).Ease(Ease.OutCubic).OnRealTime().OnComplete(() => ward.Add(new Drift()));
    }

    /// <summary>The last cord goes, and light fills the room.</summary>
    private static void Break(SceneObject page)
    {
        AudioController.PlaySound(new("apart"));
        page.FindChild("scene-binding")!.Get<Animator>()!.SetTrigger("Break");
    }

    private static SceneObject Flash() => new("Flash") { Rect = UIRect.Fill(), Components = [new Image { Color = Color.Hex("#dff8dd") }] };

    private static SceneObject Name() => new("Name")
    {
        Rect = UIRect.At(350, 200, 1060, 300),
        Components = [new Label { Term = "Title/Game_Name", Style = TextStyles.Heading with { Size = 150 } }],
    };

    private static Action Sound(string clip) => () => AudioController.PlaySound(new(clip));

    /// <param name="end">When the last thing has been looked at.</param>
    private static CutsceneStep[] InOrder(IEnumerable<Moment> moments, float end)
    {
        var ordered = moments.OrderBy(static moment => moment.At).ToArray();
        return [.. ordered.Select((moment, i) => new CutsceneStep(moment.Piece, moment.Effect, joinNext: true, (i + 1 < ordered.Length ? ordered[i + 1].At : end) - moment.At, moment.Also))];
    }

    /// <summary>Something that happens so many seconds after its picture has come.</summary>
    private sealed record Moment(float At, SceneObject Piece, SimpleEffect Effect, Action? Also = null);
}
