/*
 * Builds the scene object of a ward's card around a UIDeckItemSlot. The images, labels and
 * particles are made first, because the same instances go both to the slot, which writes to them,
 * and into the tree that is drawn. Make leaves the card without a ward; Setup on the slot fills
 * it. Shown does both and then switches off preview and choice.
 */
namespace Game;

/// <summary>The template of a ward's card: a window onto the fog, in which the ward hangs, and below it what the ward does.</summary>
public static class WardCard
{
    public static SceneObject Make()
    {
        // The line starts disabled and is handed to the ward's look with ground and sign; the
        // frame is transparent until the card is chosen.
        var (ground, line, sign, frame) = (new Image(), new Image { Enabled = false }, new Image(), new Image("hud-card-chosen") { Color = Color.White.WithAlpha(0) });
        var (name, text) = (new Label { Style = TextStyles.CardName }, new Label { Style = TextStyles.OnPaper });
        var (cooldown, handler) = (new Label { Style = TextStyles.Figure with { Size = 30 }, Wraps = false }, new DescriptionHandler());
        var cooldownTooltip = new DescriptionHandler();
        cooldownTooltip.Explain("InfoDesc/Cooldown_Title", "InfoDesc/Cooldown_Desc");
        // Two stars, placed from right to left: the first at 276, the second at 276 - 32 = 244.
        // Setup hides those beyond the ward's highest level, so a ward with one upgrade keeps only
        // the first.
        Image[] stars = [new(), new()];
        var seal = CardSheet.Seal();
        // Hidden until SetInteractable(false) on the slot turns it on.
        var shade = new SceneObject("Shade") { Active = false, Rect = UIRect.Fill(6), Components = [new Image { Color = Color.Hex("#2b2350").WithAlpha(0.47f) }] };
        var (burst, glow) = (Sparks(), Glow());
        var card = new UIDeckItemSlot
        {
            bgImg = ground, lineImg = line, iconImge = sign, nameText = name, descText = text, selectedOutlineImage = frame,
            Toggle = new() { OnMark = seal }, descHandler = handler, Stars = stars, CooldownText = cooldown, Shade = shade,
            upgradeParticle = burst.Get<Particles>(), upgradeGlowParticle = glow.Get<Particles>(),
        };
        // Holding the card starts the preview and letting go ends it; both read the slot's ward,
        // so Setup has to come first. Among the children the shade follows what it dims, with seal
        // and burst after it.
        return new("Ward card")
        {
            Rect = new() { SizeBeyondAnchors = CardSheet.Page },
            Components = [card, card.Toggle, handler, new LongPress(card.Hold, card.ClosePreview)],
            Children =
            [
                glow,
                CardSheet.Paper(), CardSheet.Frame(frame), CardSheet.Light(),
                Part("Ward", ground), Part("Line", line), Part("Sign", sign),
                new("Cooldown") { Rect = CardSheet.At(45, 156, 52), Components = [new Image("sym-cooldown"), cooldownTooltip] },
                new("Turns") { Rect = CardSheet.At(62, 172, 0), Components = [cooldown] },
                .. stars.Select(static (star, i) => new SceneObject("Star") { Rect = CardSheet.At(276 - 32 * i, 168, 34), Components = [star] }),
                CardSheet.Name(name), CardSheet.Text(text),
                shade,
                seal,
                burst,
            ],
        };
    }

    /// <summary>A card that is there to be seen, and does nothing else.</summary>
    public static SceneObject Shown(DeckData ward)
    {
        var card = Make();
        var slot = card.Get<UIDeckItemSlot>()!;
        // Has to come before the next line, since Setup allows the preview again.
        slot.Setup(ward, DeckListMode.ViewOnly);
        slot.SetUpgradePreviewAllowed(false);
        // Set on the toggle itself and not through SetInteractable, which would also lay the shade
        // over the card.
        slot.Toggle.IsInteractable = false;
        return card;
    }

    /// <summary>All parts of a ward lie on the same canvas.</summary>
    private static SceneObject Part(string name, Image image) => new(name) { Rect = UIRect.Box(CardSheet.Page, 66, -48, 188, 244), Components = [image] };

    /// <summary>
    /// Does not play by itself; the slot restarts it for each upgrade or change.
    /// </summary>
    private static SceneObject Sparks() => new("Burst")
    {
        Rect = CardSheet.At(160, 160, 0),
        Components =
        [
            new Particles
            {
                Pictures = [Assets.Picture("fx-bounce")], Color = TextStyles.PaleGold, Glows = true, PlaysAtOnce = false, Duration = 0.1f, Burst = 26, Area = new(220, 300),
                FliesOutwards = true, Speed = (250, 620), Drag = 3, Life = (0.4f, 0.9f), Size = (26, 60), Growth = 0.2f,
            },
        ],
    };

    /// <summary>
    /// Inactive until the slot's first burst turns it on; it loops, so it goes on when the sparks
    /// are gone.
    /// </summary>
    private static SceneObject Glow() => new("Glow")
    {
        Active = false,
        Rect = CardSheet.At(160, 220, 0),
        Components =
        [
            new Particles
            {
                Pictures = [Assets.Picture("fx-light")], Color = Color.Hex("#ffd66e"), Glows = true, Loops = true, Rate = 5,
                Area = new(180, 260), Life = (1, 1.6f), Size = (260, 420), Growth = 1.3f,
            },
        ],
    };
}
