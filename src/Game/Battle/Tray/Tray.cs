/*
 * Builds the scene objects of the tray and of the combo display in code and wires their components
 * to each other. Make, OfFoe and ComboCounter hand back the component that runs the built object,
 * while Entry and Marble return the object itself and serve as templates: ScrollCollector fills
 * its row with entries, and ComboSystem takes marbles from the pool.
 */
namespace Game;

/// <summary>The tray at the lower edge of a battle, its orbs, and the beads of a combo.</summary>
public static class Tray
{
    public static TrayRow Make()
    {
        // One for each orb that has room in full size; TrayRow shows only as many as it has
        // places.
        var hollows = new SceneObject[TrayRow.Most];
        for (var i = 0; i < hollows.Length; i++) hollows[i] = new($"Hollow {i + 1}") { Rect = new() { Size = new(86) }, Components = [new Image("hud-orb-empty")] };
        // The entries get a parent of their own because TrayRow counts its children to find the
        // places; hollows among them would count as wards.
        var entries = new SceneObject("Entries") { Rect = new() };
        var row = new TrayRow { hollows = hollows, entries = entries };
        // The width of 640 is what TrayRow keeps for up to six entries: 118 + 87 * 6. A seventh
        // makes it slide to 727.
        _ = new SceneObject("Tray") { Rect = UIRect.Box(640, 962, 640, 112, Anchors.Bottom), Components = [new Image("hud-tray"), row], Children = [.. hollows, entries] };
        return row;
    }

    /// <summary>What a foe collects floats over its head.</summary>
    public static TrayRow OfFoe()
    {
        var entries = new SceneObject("Entries") { Rect = new() };
        // Without hollows there is no minimum of six places, so the row stays centred on what it
        // holds: two orbs lie at -43.5 and 43.5.
        var row = new TrayRow { hollows = [], entries = entries };
        _ = new SceneObject("Tray") { Rect = new(), LocalScale = new(0.8f), Components = [row], Children = [entries] };
        return row;
    }

    public static SceneObject Entry()
    {
        Image plate = new(), sign = new();
        // Draws only in flight: FlyIn turns it on, and its arrival turns it off.
        var trail = new Trail { StartWidth = 0.3f, Seconds = 0.2f, Glows = true, IsDrawing = false };
        var orb = new OrbObject { orb_bg = plate, orb_icon = sign, trail = trail };
        var combo = new Label { Style = TextStyles.Figure };
        var tooltip = new DescriptionHandler();
        return new("Orb in the tray")
        {
            Rect = new() { Size = new(86) },
            Components = [tooltip, new FocusableDescription { isInScene = true }, new UIPlayerDeckItem { Orb = orb, comboVyn = combo, descHandler = tooltip }],
            Children =
            [
                new("Orb")
                {
                    // The orb is a child so that it can fly and change its size while the entry
                    // keeps its place in the row; FlyIn steers it towards the entry.
                    Rect = UIRect.Fill(),
                    Components = [orb],
                    Children =
                    [
                        new("Trail") { Rect = UIRect.Fill(), Components = [trail] },
                        new("Plate") { Rect = UIRect.Fill(), Components = [plate] },
                        new("Sign") { Rect = UIRect.Fill(), Components = [sign] },
                        new("Strength") { Rect = new() { Size = Vector2.Zero, AnchoredPosition = new(24, -24) }, Components = [combo] },
                    ],
                },
            ],
        };
    }

    /// <summary>What a ward leaves behind while others of its rarity follow.</summary>
    public static SceneObject Marble() => new("Marble")
    {
        Components = [new Sprite("fx-marble") { SortingLayer = SortingLayers.DeckProjectile }],
    };

    /// <summary>
    /// Frame and chorus are hidden until SetComboText needs them. Their pivots face the text, so
    /// the panel can set them by its width alone: for a text 60 wide they go to -44 and 44, half of
    /// it plus the gap of 14.
    /// </summary>
    public static ComboPanel ComboCounter()
    {
        var text = new Label { Style = TextStyles.Figure with { Size = 40 } };
        Image frame = new(), chorus = new(), sign = new();
        var panel = new ComboPanel { comboVyn = text, frame = frame, chorus = chorus, chorusSign = sign };
        _ = new SceneObject("Combo")
        {
            Rect = UIRect.Box(900, 930, 0, 0, Anchors.Bottom), // between the pupil and the statuses of the first foe
            Components = [text, panel],
            Children =
            [
                new("Frame") { Active = false, Rect = new() { Pivot = Anchors.Right, Size = new(50, 65) }, Components = [frame] },
                new("Chorus")
                {
                    Active = false,
                    Rect = new() { Pivot = Anchors.Left, Size = new(60) },
                    Components = [chorus],
                    Children = [new("Sign") { Rect = UIRect.Fill(), Components = [sign] }],
                },
            ],
        };
        return panel;
    }
}
