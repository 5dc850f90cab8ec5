namespace Game;

/// <summary>The print of a strange meeting: first its place, then who is there.</summary>
public static class MeetingPicture
{
    /// <summary>Nobody sees it yet, but what is drawn is also read, and these prints are large.</summary>
    private const float Hidden = 0.01f;

    public static string NameOf(MysteryEventSO meeting) => $"scene-event-{meeting.ID}";

    /// <summary>Lets the layers rise into sight, one after another.</summary>
    public static Steps Reveal(params CanvasGroup[] layers)
    {
        const float LayerTime = 0.5f;
        foreach (var layer in layers)
        {
            var rect = layer.Object.Rect!;
            rect.AnchoredPosition = new(0, -10);
            rect.MoveYTo(0, 0.4f);
            layer.FadeTo(1, LayerTime);
            yield return Wait.Seconds(LayerTime);
        }
    }

    /// <summary>Two layers, each with a group of its own.</summary>
    public static (CanvasGroup Place, CanvasGroup Figures) Make(MysteryEventSO meeting)
    {
        var name = NameOf(meeting);
        SceneObject[] figures = Tableau.Exists(name)
            ? [Tableau.Of(name, ("$pupil", GameDataManager.instance.Run.Pupil!.Figure))]
            : [new(name) { Rect = new(), Components = [new FigureSprite(name), new Animator()] }];
        var back = Assets.Picture(name + "/back");
        return (Layer(new SceneObject("Back") { Rect = new() { SizeBeyondAnchors = back.Size }, Components = [new Image(back)] }), Layer(figures));

        static CanvasGroup Layer(params SceneObject[] pieces)
        {
            var group = new CanvasGroup { Alpha = Hidden };
            _ = new SceneObject("Layer") { Rect = UIRect.Fill(), Components = [group], Children = [.. pieces] };
            return group;
        }
    }
}
