namespace Game;

/// <summary>The template of a ward's card: a window onto the fog, in which the ward hangs, and below it what the ward does.</summary>
public static class WardCard
{
    private static readonly Vector2 page = new(320, 440);

    public static SceneObject Make()
    {
        var (ground, sign, line, frame) = (new Image(), new Image(), new Image { Enabled = false }, new Image("hud-card-chosen") { Color = Color.White.WithAlpha(0) });
        var (name, text) = (new Label { Style = TextStyles.CardName }, new Label { Style = TextStyles.OnPaper });
        var (cooldown, handler) = (new Label { Style = TextStyles.Figure with { Size = 30 }, Wraps = false }, new DescriptionHandler());
        Image[] stars = [new(), new()];
        var seal = new SceneObject("Seal") { Rect = At(300, 424, 76), Components = [new Image("hud-check"), new Stamp()] };
        var shade = new SceneObject("Shade") { Active = false, Rect = UIRect.Fill(6), Components = [new Image { Color = Color.Hex("#2b2350").WithAlpha(0.47f) }] };
        var (burst, glow) = (Sparks(), Glow());
        var card = new UIDeckItemSlot
        {
            bgImg = ground, iconImge = sign, lineImg = line, nameText = name, descText = text, selectedOutlineImage = frame,
            Toggle = new() { OnMark = seal }, descHandler = handler, Stars = stars, CooldownText = cooldown, Shade = shade,
            upgradeParticle = burst.Get<Particles>(), upgradeGlowParticle = glow.Get<Particles>(),
        };
        return new("Ward card")
        {
            Rect = new() { SizeBeyondAnchors = page },
            Components = [card, card.Toggle, handler, new LongPress(card.OnLongPress)],
            Children =
            [
                glow,
                new("Card") { Rect = UIRect.Fill(), Components = [new Image("hud-card")] },
                new("Frame") { Rect = UIRect.Fill(-12), Components = [frame] },
                new("Light") { Rect = At(160, 84, 300), Components = [new Image("fx-halo")] },
                Part("Ward", ground), Part("Line", line), Part("Sign", sign),
                new("Cooldown") { Rect = At(45, 156, 52), Components = [new Image("sym-cooldown")] },
                new("Turns") { Rect = At(62, 172, 0), Components = [cooldown] },
                .. stars.Select(static (star, i) => new SceneObject("Star") { Rect = At(276 - 32 * i, 168, 34), Components = [star] }),
                new("Name") { Rect = UIRect.Box(page, 31, 206, 258, 40), Components = [name] },
                new("Text") { Rect = UIRect.Box(page, 24, 250, 272, 156), Components = [text] },
                shade,
                seal,
                burst,
            ],
        };
    }

    /// <summary>All parts of a ward lie on the same canvas.</summary>
    private static SceneObject Part(string name, Image image) => new(name) { Rect = UIRect.Box(page, 66, -48, 188, 244), Components = [image] };

    private static UIRect At(float x, float y, float size) => UIRect.Box(page, x - size / 2, y - size / 2, size, size);

    private static SceneObject Sparks() => new("Burst")
    {
        Rect = At(160, 160, 0),
        Components =
        [
            new Particles
            {
                Pictures = [Assets.Picture("fx-bounce")], Color = TextStyles.PaleGold, Glows = true, PlaysAtOnce = false, Duration = 0.1f, Burst = 26, Area = new(220, 300),
                FliesOutwards = true, Speed = (250, 620), Drag = 3, Life = (0.4f, 0.9f), Size = (26, 60), Growth = 0.2f,
            },
        ],
    };

    private static SceneObject Glow() => new("Glow")
    {
        Active = false,
        Rect = At(160, 220, 0),
        Components =
        [
            new Particles { Pictures = [Assets.Picture("fx-light")], Color = Color.Hex("#ffd66e"), Glows = true, Loops = true, Rate = 5, Area = new(180, 260), Life = (1, 1.6f), Size = (260, 420), Growth = 1.3f },
        ],
    };
}
