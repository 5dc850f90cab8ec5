namespace Playtest;

/// <summary>
/// A battle as it is painted, made of live objects and of nothing but the engine. Aim and shoot with the pointer, with the arrow keys and
/// Space, or with the left stick and the lower button. Tab and the upper button change the language.
/// </summary>
internal static class ShowcaseScene
{
    /// <summary>The physics layers of this scene. The clouds along the lower edge let a shot in once, and then hold it.</summary>
    public const int Shot = 20, Wall = 21, Edge = 22, Ward = 23;

    private const float Ground = -2.84f;

    private static readonly TextStyle letters = new() { IsCarved = true, Size = 25, Color = Color.Hex("#fff4d8"), Edge = Color.Hex("#1c1a2b") };

    public static IEnumerable<SceneObject> Build()
    {
        Physics.LetMeet(Shot, Wall, Edge, Ward);
        yield return new("Camera") { LocalPosition = new(0, 0.4f), Components = [new Camera()] };
        yield return new("Landscape")
        {
            LocalPosition = new(0, 0.4f),
            Components = [new ShowcaseLandscape()],
            Children = [Drawing("bg-far", -9), Drawing("bg-mid", -8), Drawing("bg-near", -7)],
        };
        yield return Drawing("bg-fog", -6, new(0, 2.5f));
        yield return Post(-7.22f);
        yield return Post(7.22f);
        yield return Band("bg-roof", 6.45f, 1.3f, -4);
        yield return Band("hud-strip", 5.4f, 0.8f, -3);
        yield return WallAt(new(0, 5.5f), new(16, 1), Wall);
        yield return WallAt(new(0, -0.1f), new(14, 0.2f), Edge);
        foreach (var (kind, sign, x, y, turn) in new[]
        {
            ("basic", "shield", -5.3f, 3.7f, 117), ("event", "gold", -1.5f, 4.1f, -12), ("rare", "summon", 2.3f, 3.95f, 15), ("uncommon", "poison", 5.2f, 3.45f, -20),
            ("curse", "cooldown", -3.4f, 2.35f, -18), ("common", "shield", 0.55f, 2.35f, 15), ("common", "heal", -5.6f, 1.3f, -94), ("basic", "attack", -1.25f, 0.75f, -65),
        })
        {
            yield return new(sign)
            {
                LocalPosition = new(x, y),
                LocalRotation = turn,
                Layer = Ward,
                Components = [new ShowcaseWard("ward-" + kind, "sym-" + sign), new BoxCollider(new(0.9f, 1.15f)) { IsTrigger = true }],
            };
        }

        yield return Fighter("pupil-wren", -3.7f, hp: 56, most: 71, new ShowcaseArcher());
        yield return Fighter("enemy-broom", 0.6f, hp: 19, most: 28, plan: "attack", strength: 6);
        yield return Fighter("enemy-jar", 2.3f, hp: 31, most: 31, plan: "shield", strength: 7);
        yield return Fighter("enemy-sandal", 4, hp: 20, most: 20, plan: "attack", strength: 2);
        yield return Fighter("enemy-broom", 5.7f, hp: 28, most: 28, plan: "attack", strength: 3);
        yield return Screen();
    }

    public static void Play(string sound, float volume = 1, bool isMusic = false)
    {
        var source = Audio.Take();
        (source.Clip, source.Volume, source.Loop) = (new(sound), volume, isMusic);
        source.Play();
    }

    private static SceneObject Drawing(string name, int order, Vector2 place = default) =>
        new(name) { LocalPosition = place, Components = [new FigureSprite(name) { Order = order }, new Animator()] };

    private static SceneObject Band(string name, float y, float height, int order) =>
        new(name) { LocalPosition = new(0, y), Components = [new Sprite(name) { TiledSize = new(40, height), Order = order }] };

    private static SceneObject WallAt(Vector2 place, Vector2 size, int layer) => new("Wall") { LocalPosition = place, Layer = layer, Components = [new BoxCollider(size)] };

    private static SceneObject Post(float x)
    {
        var signs = new Sprite("bg-post/lit") { Order = -4 };
        return new("Post")
        {
            LocalPosition = new(x, 2.5f),
            Layer = Wall,
            Components = [new Sprite("bg-post/post") { Order = -5 }, signs, new ShowcaseLight(signs), new BoxCollider(new(0.44f, 10))],
        };
    }

    private static SceneObject Fighter(string drawing, float x, int hp, int most, Component? mind = null, string? plan = null, int strength = 0) => new(drawing)
    {
        LocalPosition = new(x, Ground),
        Components = [new Sprite("fx-shadow") { Order = -1 }, new FigureSprite(drawing), new Animator(), .. mind.Exists ? [mind] : Array.Empty<Component>()],
        Children =
        [
            new("Numbers")
            {
                Rect = UIRect.At(0, 0, 0, 0),
                Components = [new Canvas(CanvasKind.World) { Order = 1 }],
                Children =
                [
                    new("Empty") { Rect = UIRect.At(0, -30, 124, 22), Components = [new Image("hud-bar-empty")] },
                    new("HP") { Rect = UIRect.At(0, -30, 124, 22), Components = [new Image("hud-bar") { Fill = (float)hp / most }] },
                    new("Number") { Rect = UIRect.At(0, -30, 124, 22), Components = [new Label($"{hp}") { Style = letters with { Size = 18 } }] },
                    .. plan is null ? Array.Empty<SceneObject>() :
                    [
                        new("Plan") { Rect = UIRect.At(-18, 230, 56, 56), Components = [new Image("intent-" + plan)] },
                        new("Strength") { Rect = UIRect.At(24, 230, 0, 0), Components = [new Label($"{strength}") { Style = letters with { Size = 32 }, Wraps = false }] },
                    ],
                ],
            },
        ],
    };

    private static SceneObject Screen() => new("Screen")
    {
        Rect = new(),
        Components = [new Canvas(CanvasKind.Camera)],
        Children =
        [
            new("Eaves")
            {
                Rect = new() { AnchorMin = Anchors.TopLeft, AnchorMax = Anchors.TopRight, Pivot = Anchors.Top, SizeBeyondAnchors = new(0, 80) },
                Components = [new Image("hud-strip") { IsTiled = true }],
            },
            Icon("hud-heart", 235, 3, 42), Number("56/71", 284, 3, 100), Icon("hud-coin", 413, 5, 38), Number("120", 458, 3, 70),
            new("Tray") { Rect = UIRect.Box(640, 962, 640, 112, Anchors.Bottom), Components = [new Image("hud-tray")] },
            Icon("hud-orb-uncommon", 698, 974, 86, "sym-poison"), Icon("hud-orb-rare", 785, 974, 86, "sym-summon"), Icon("hud-orb-common", 872, 974, 86, "sym-shield"),
            .. Enumerable.Range(3, 3).Select(i => Icon("hud-orb-empty", 698 + 87 * i, 974, 86)),
            new("Language")
            {
                Rect = UIRect.Box(1612, 966, 276, 104, Anchors.BottomRight),
                Components = [new Image(), new Button("hud-button") { OnClick = ChangeLanguage }],
                Children = [new("Word") { Rect = UIRect.Fill(35, 0, 35, 8), Components = [new Label { Term = "Setting/Language", Style = letters with { Size = 30 } }] }],
            },
            new("Tale")
            {
                Rect = UIRect.Box(360, 900, 1200, 50, Anchors.Bottom),
                Components = [new Label { Term = "Intro/Intro_Msg_3", Style = letters with { IsCarved = false, IsBold = true, Size = 26 } }],
            },
        ],
    };

    public static void ChangeLanguage()
    {
        var known = Localisation.Languages;
        Texts.Language = known[(Array.FindIndex(known, l => l.Code == Texts.Language) + 1) % known.Length].Code;
        Play("uiPencilTap");
    }

    private static SceneObject Icon(string picture, float left, float top, float size, string? sign = null) => new(picture)
    {
        Rect = UIRect.Box(left, top, size, size, top > 500 ? Anchors.Bottom : Anchors.TopLeft),
        Components = [new Image(picture) { KeepsShape = true }],
        Children = sign is null ? [] : [new(sign) { Rect = UIRect.Fill(16), Components = [new Image(sign) { KeepsShape = true }] }],
    };

    private static SceneObject Number(string text, float left, float top, float width) =>
        new(text) { Rect = UIRect.Box(left, top, width, 42, Anchors.TopLeft), Components = [new Label(text) { Style = letters, Align = TextAlign.Left }] };
}
