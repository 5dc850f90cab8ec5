namespace Game;

/// <summary>The night over the school. It makes room for the panels: Wren leaves the roof, it gets darker, and the moon sets where a panel has its own.</summary>
public sealed class TitlePicture : Component
{
    /// <summary>Where feet stand on the ridge, from the middle of the picture.</summary>
    private const float Ridge = -272;

    private bool hasMoon = true;

    public required Animator Landscape { get; init; }
    public required Image Shade { get; init; }

    /// <summary>Covers the window, whatever its shape.</summary>
    public required SceneObject Page { get; init; }

    /// <summary>The height of the ridge in the world.</summary>
    public float RidgeHeight => Page.ToWorld(new(0, Ridge)).Y;

    /// <summary>Wren, and the wards she is after. They do not grow with the landscape: in a tall window she would stand half outside it.</summary>
    public required CanvasGroup People { get; init; }

    public static SceneObject Make()
    {
        var (landscape, shade, people) = (new Animator(), new Image { Color = TextStyles.Night.WithAlpha(0) }, new CanvasGroup());
        var page = new SceneObject("Page")
        {
            Rect = new() { SizeBeyondAnchors = new(1920, 1080) },
            Components = [new CoversWindow()],
            Children = [new("School") { Rect = new(), Components = [new FigureSprite("bg-title"), landscape] }],
        };
        return new("Picture")
        {
            Rect = UIRect.Fill(),
            Components = [new TitlePicture { Page = page, Landscape = landscape, Shade = shade, People = people }],
            Children =
            [
                page,
                new("People")
                {
                    Rect = UIRect.Box(0, 0, 1920, 1080, Anchors.Left),
                    Components = [people],
                    Children =
                    [
                        Ward("ward-common", "sym-11012", 717, 192, -12, 4.1f),
                        Ward("ward-basic", "sym-10001", 96, 642, -120, 4.9f),
                        Ward("ward-curse", "sym-18001", 981, 735, 8, 3.7f),
                        new("Wren")
                        {
                            Rect = new() { AnchoredPosition = new(-490, -300) },
                            LocalScale = new(2.46f),
                            Components = [new FigureSprite("pupil-wren") { Clip = "title" }, new Animator()],
                        },
                    ],
                },
                new("Shade") { Rect = UIRect.Fill(), Components = [shade] },
            ],
        };
    }

    public void Suit(TitlePanel panel, float seconds)
    {
        Shade.FadeTo(panel.Shade, seconds);
        People.FadeTo(panel.Shade > 0 ? 0 : 1, seconds);
        Landscape.SetBool("Moonless", !panel.HasMoon);
        if (panel.HasMoon && !hasMoon) Landscape.SetTrigger("MoonRises");
        hasMoon = panel.HasMoon;
    }

    /// <summary>Keeps everybody on the ridge.</summary>
    protected override void OnLateUpdate()
    {
        var people = People.Object;
        people.Position += new Vector2(0, RidgeHeight - people.ToWorld(new(0, Ridge)).Y);
    }

    /// <summary>A ward that drifts in the air.</summary>
    /// <param name="seconds">The time of one swing.</param>
    private static SceneObject Ward(string paper, string sign, float x, float y, float angle, float seconds)
    {
        var ward = DrawnWard.Make(paper, sign, UIRect.At(x - 960, 540 - y, 130, 169), angle);
        ward.Add(new Drift { Seconds = seconds });
        return ward;
    }
}
