/*
 * Checks where the popup with descriptions stands, which rows it shows, and what opens and closes
 * it. The tests open an empty game first, since the shared manager is reached through that game's
 * data, then put up owners and either call the manager directly or move and press a simulated
 * pointer. Layout is judged in pixels of a 1920 by 1080 screen, rows by their titles. Time passes
 * only through the game's run calls, so whatever fades or waits needs one before it is asserted.
 */
namespace Game.Tests;

public class TooltipTests
{
    /// <summary>It grows towards the middle of the screen, and stands beside what it explains.</summary>
    [Theory]
    [InlineData(600, 300, 0, 0, 696, 300)]
    [InlineData(961, 541, 1, 1, 865, 541)]
    [InlineData(960, 540, 0, 0, 1056, 540)]
    [InlineData(1700, 1000, 1, 1, 1604, 933)]
    public void ItStandsBesideItsOwner(float x, float y, float pivotX, float pivotY, float left, float top)
    {
        using var game = EmptyScreen.Open();
        var thing = Thing(x, y);
        Tooltip.OpenDescriptionPopup(thing, thing.Object, [new("Title", "Text")]);
        Assert.Equal(new Vector2(pivotX, pivotY), Tooltip._descriptionParent.Pivot);
        // The distance from the owner's centre is 96 to either side: 600 + 96 = 696 with pivot 0,
        // 961 - 96 = 865 with pivot 1. The exact centre, 960 and 540, still gets pivot 0. Near the
        // edge the height gives way, from 1000 to 933.
        Assert.True(Vector2.Distance(new(left, top), Tooltip._descriptionParent.Object.Position) < 0.1f);
    }

    /// <summary>Nobody can compare things of which one is covered. Where a wide row finds no room, a narrow one may.</summary>
    [Theory]
    [InlineData(1190, 1460, 440)]
    [InlineData(1135, 1570, 320)]
    public void ItLeavesNeighboursFree(float x, float neighbourWidth, float width)
    {
        using var game = EmptyScreen.Open();
        // The neighbour fills the screen from its left edge to the right border: 1190 - 730 = 460,
        // or 1135 - 785 = 350. A row of 440 fits into the first gap but not the second, where 320
        // does. Either must lie across x = 180, so it has to avoid the owner vertically.
        var (thing, neighbour) = (Thing(180, 300), Thing(x, 540, neighbourWidth, 1080));
        Tooltip.OpenDescriptionPopup(thing, thing.Object, [new("Title", "Text")]);
        var shown = Tooltip._descriptionParent.PixelBounds;
        Assert.Equal(width, shown.Size.X, 1f);
        Assert.True(shown.Max.X <= neighbour.Object.Rect!.PixelBounds.Min.X);
        Assert.False(shown.Contains(thing.Object.Rect!.PixelBounds.Center));
    }

    [Theory]
    [InlineData(545, 8, 440)]
    [InlineData(535, 8, 440)]
    [InlineData(535, 16, 878)]
    public void TallOnesStayOnTheScreen(float y, int rows, float width)
    {
        using var game = EmptyScreen.Open();
        var thing = Thing(600, y);
        // The texts are numbered because equal descriptions would be merged into one row.
        Tooltip.OpenDescriptionPopup(thing, thing.Object, [.. Enumerable.Range(0, rows).Select(i => new Description("Title", $"Text {i}"))]);
        game.Run(0.3f);
        var shown = Tooltip._descriptionParent.PixelBounds;
        // With at least 600 pixels of height, neither side of an owner at 545 or 535 has enough
        // room, so the popup has to shift to pass the check below.
        Assert.InRange(shown.Size.Y, 600, 1080);
        Assert.Equal(width, shown.Size.X, 1f);
        Assert.True(shown.Min.Y >= -1 && shown.Max.Y <= 1081);
        Assert.Equal(1, Tooltip._descCanvasGroup.Alpha);
    }

    /// <summary>Each word is explained once, in the order in which the texts use them, and not again where a row does so already.</summary>
    [Fact]
    public void WordsGetRowsOfTheirOwn()
    {
        using var game = EmptyScreen.Open();
        var thing = Thing(600, 300);
        // Link ids match whatever their case, so "poison" and "Poison" share one row. An unknown
        // word gets no row, only a line in the log.
        Tooltip.OpenDescriptionPopup(
            thing, thing.Object,
            [new("A", "<link=\"poison\">x</link>, <link=\"Counter\">y</link>"), new("B", "<link=\"Poison\">x</link> <link=\"Nonsense\">z</link>")]);
        Assert.Equal(["A", "B", "Poison", "Counter"], Titles);
        Assert.Contains(game.Session.Log.Lines, line => line.Text.Contains("'Nonsense'"));

        Description blow = new("Attack", "Strikes for 3."), plan = new("Poison", "Puts 2 <link=\"Poison\">x</link> on you.");
        // The exact copy is dropped, while the one with another text stays. The row called Poison
        // links to Poison itself, so it does not count as the explanation and a further row is
        // added.
        Tooltip.OpenDescriptionPopup(thing, thing.Object, [blow, blow with { }, blow with { descTxt = "Strikes for 4." }, plan]);
        Assert.Equal(["Attack", "Attack", "Poison", "Poison"], Titles);
        // Here the second row bears the word as its title without linking to it, which counts as
        // its explanation; nothing is added.
        Tooltip.OpenDescriptionPopup(thing, thing.Object, [plan, new("Poison", "Costs 5 HP.")]);
        Assert.Equal(["Poison", "Poison"], Titles);

        Tooltip.OpenAdditionalDescriptionPopup(thing, thing.Object, "<link=\"Power\">x</link>", showUpgradePreview: true, isRevertMode: false);
        Assert.Equal(["Power"], Titles);
        Assert.True(Tooltip._upgradePreviewObj.Active);
        Tooltip.OpenAdditionalDescriptionPopup(thing, thing.Object, "", showUpgradePreview: true, isRevertMode: true);
        Assert.False(Tooltip._upgradePreviewObj.Active);
    }

    /// <summary>A click opens it, and the next press or turn of the wheel closes it, wherever that is. It does not outlive what it explains. During an aim nothing opens.</summary>
    [Fact]
    public void ItFollowsThePointer()
    {
        using var game = EmptyScreen.Open();
        var thing = Thing(600, 300);
        game.Click(Screen.ToWorld(new(600, 300)));
        Assert.True(Tooltip.Object.Active);
        // A handler that does not own the open popup must not close it; the owner's own call
        // further down does.
        Tooltip.DestroyCheck(new DescriptionHandler());
        Assert.True(Tooltip.Object.Active);

        // This point is clear of both the owner and the popup, which reaches from 696 to about
        // 1136.
        game.Input.MovePointer(new(1200, 300));
        game.Input.Press();
        game.RunFrames(2);
        Assert.False(Tooltip.Object.Active);
        // The button has to be up again before the next click can count as a new press.
        game.Input.Release();
        game.RunFrames(1);

        game.Click(Screen.ToWorld(new(600, 300)));
        Assert.True(Tooltip.Object.Active);
        game.Input.Controls.TurnWheel(-1);
        game.RunFrames(2);
        Assert.False(Tooltip.Object.Active);

        Tooltip.SetHideDescription(true);
        game.Click(Screen.ToWorld(new(600, 300)));
        Assert.False(Tooltip.Object.Active);
        Tooltip.SetHideDescription(false);
        game.Click(Screen.ToWorld(new(600, 300)));
        Tooltip.DestroyCheck(thing);
        Assert.False(Tooltip.Object.Active);

        game.Click(Screen.ToWorld(new(600, 300)));
        Assert.True(Tooltip.Object.Active);
        // No closing call follows: the popup has to notice within a frame that its owner is gone.
        thing.Object.Active = false;
        game.RunFrames(1);
        Assert.False(Tooltip.Object.Active);
    }

    /// <summary>Where a click acts, a pointer that rests is told what the button is for. Everything else waits for a click.</summary>
    [Fact]
    public void ButtonsHaveNames()
    {
        using var game = EmptyScreen.Open();
        GameDataManager.instance.Saves.Run.saveStats = new SaveStats(50, 10);
        var strip = InfoStrip.Make(new RelicManager()).Object;
        EmptyScreen.Show(strip);
        var (settings, coins) = (strip.Get<BIP_RightManager>()!.bip_SettingBtn, strip.Get<UIStageInfoPanel>()!.goldDescObj);
        Rest(coins.Object, 1);
        Assert.False(Tooltip.Object.Active);
        // The wait lies between 0.4 and 0.6 seconds of rest: nothing yet here, the title after
        // another 0.2.
        Rest(settings.Object, 0.4f);
        Assert.False(Tooltip.Object.Active);
        game.Run(0.2f);
        Assert.Equal([Texts["InfoDesc/Title_Setting"]], Titles);
        Rest(coins.Object, 0.1f);
        Assert.False(Tooltip.Object.Active);

        void Rest(SceneObject thing, float seconds)
        {
            game.Input.MovePointer(thing.Rect!.PixelBounds.Center);
            game.Run(seconds);
        }
    }

    private static DescriptionManager Tooltip => GameDataManager.instance.DescManager;

    /// <summary>
    /// The rows are searched anew at each use, so the titles are those of the latest opening.
    /// </summary>
    private static IEnumerable<string> Titles => Tooltip.Object.GetAllInChildren<DescriptionItem>().Select(row => row._descName.PlainText.Trim());

    /// <summary>Something to ask about, at a point of the screen.</summary>
    private static DescriptionHandler Thing(float x, float y, float width = 60, float height = 60)
    {
        var handler = new DescriptionHandler();
        // Positions count from the middle of the screen, so pixel (600, 300) becomes (-360, -240).
        EmptyScreen.Show(new("Thing") { Rect = new() { AnchoredPosition = new(x - 960, y - 540), SizeBeyondAnchors = new(width, height) }, Components = [handler] });
        handler.SetDescAction(() => Tooltip.OpenDescriptionPopup(handler, handler.Object, [new("Thing", "It lies here.")]));
        return handler;
    }
}
