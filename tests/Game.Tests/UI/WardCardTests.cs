namespace Game.Tests;

public class WardCardTests
{
    /// <summary>A card shows its next level as long as it is held, one card at a time, however fast the game runs. Then it can be chosen as it is.</summary>
    [Fact]
    public void OneCardShowsItsUpgrade()
    {
        using var game = EmptyScreen.Open();
        var (first, second) = (Card("StackedLeaves", -300), Card("StackedLeaves", 300));
        var plain = first.descText.Text;
        second.PreviewChange();
        Press(game, first, 1.1f);
        Assert.Equal((true, false), (first.IsPreviewingUpgrade, second.IsPreviewingUpgrade));
        Assert.NotEqual(plain, first.descText.Text);
        game.Input.Release();
        game.Run(0.5f);
        Assert.Equal((false, false, plain), (first.IsPreviewingUpgrade, first.Toggle.IsOn, first.descText.Text));

        Time.Claim(TimeRank.GameSpeed, 3, first);
        Press(game, first, 0.3f);
        game.Input.Release();
        game.Run(0.5f);
        Assert.Equal((true, plain), (first.Toggle.IsOn, first.descText.Text));
    }

    /// <summary>What has been upgraded, and what the owner forbids, has no preview: however long it is held, it is clicked. A card that goes does not hold it for ever.</summary>
    [Fact]
    public void SomeCardsHaveNoPreview()
    {
        using var game = EmptyScreen.Open();
        var (upgraded, forbidden, gone) = (Card("StackedLeaves", -500, level: 1), Card("StackedLeaves", 0), Card("StackedLeaves", 500));
        forbidden.SetUpgradePreviewAllowed(false);
        gone.PreviewChange();
        gone.Object.Active = false;
        upgraded.PreviewChange();
        forbidden.PreviewChange();
        game.Run(0.5f);
        Assert.False(upgraded.IsPreviewingUpgrade || forbidden.IsPreviewingUpgrade || gone.IsPreviewingUpgrade);

        Press(game, forbidden, 1.1f);
        game.Input.Release();
        game.RunFrames(1);
        Assert.True(forbidden.Toggle.IsOn);
        Assert.Empty(game.Faults);
    }

    /// <summary>A card that is ticked for an upgrade shows what becomes of it, also after a change of language.</summary>
    [Fact]
    public void ATickedCardShowsItsNextLevel()
    {
        using var game = EmptyScreen.Open();
        var card = Card("StackedLeaves", 0, DeckListMode.Upgrade);
        var plain = card.descText.Text;
        card.Toggle.IsOn = true;
        var next = card.descText.Text;
        Assert.NotEqual(plain, next);
        Texts.Language = "de";
        Assert.NotEqual(next, card.descText.Text);
        Texts.Language = "en";
        Assert.Equal(next, card.descText.Text);
        card.Toggle.IsOn = false;
        Assert.Equal(plain, card.descText.Text);

        card.Setup(new DeckData(card.GetDeckData().SO, 1), DeckListMode.Select);
        Texts.Language = "de";
        Texts.Language = "en";
        Assert.Equal(next, card.descText.Text); // an upgraded one still shows what that has changed
    }

    /// <summary>What a ward has gathered in the run stays with it, whatever level its card shows.</summary>
    [Fact]
    public void AnUpgradeTakesNothingThatAWardHasGathered()
    {
        using var game = EmptyScreen.Open();
        var card = Card("TreeRing", 0, DeckListMode.Upgrade);
        var ring = card.GetDeckData();
        GameDataManager.instance.Saves.Slot.GatherShield(ring.InstanceId, 20);
        card.Setup(ring, DeckListMode.Upgrade);
        Assert.StartsWith("Gain <b>26</b> shield", card.descText.Text);
        card.Toggle.IsOn = true;
        var upgraded = card.descText.Text;
        Assert.StartsWith("Gain <b>28</b><", upgraded);
        ring.Upgrade();
        card.Setup(ring, DeckListMode.Select);
        Assert.Equal(upgraded, card.descText.Text);
    }

    /// <summary>What an upgrade changes beside the text: the ward comes back sooner.</summary>
    [Fact]
    public void ATickedCardShowsTheCooldownOfItsNextLevel()
    {
        using var game = EmptyScreen.Open();
        var card = Card("ReedStep", 0, DeckListMode.Upgrade);
        var ward = card.GetDeckData().SO;
        Assert.Equal(ward.GetCooldown(0).ToString(), card.CooldownText!.Text);
        card.Toggle.IsOn = true;
        Assert.Equal(ward.GetCooldown(1).ToString(), card.CooldownText.Text);
        Assert.NotEqual(ward.GetCooldown(0), ward.GetCooldown(1));
    }

    [Fact]
    public void TheSealOfAChosenCardLeavesItsTextFree()
    {
        using var game = EmptyScreen.Open();
        var card = Card("LowTide", 0);
        card.Toggle.IsOn = true;
        game.Run(0.5f);
        Assert.True(card.Toggle.OnMark!.Rect!.PixelBounds.Min.Y >= card.descText.Object.Rect!.PixelBounds.Max.Y);
    }

    /// <summary>A pupil's wards bear the pupil's lines, which may be clear; all others those of their rarity.</summary>
    [Theory]
    [InlineData("RunningTally", false, "sym-heal")]
    [InlineData("RunningTally", true, null)]
    [InlineData("StackedLeaves", false, "hud-coin")]
    public void AWardBearsTheLinesOfItsOwner(string codeName, bool isUpgraded, string? line)
    {
        using var game = EmptyScreen.Open();
        var ward = GameDataManager.instance.Catalogue.Wards.Find(w => w.CodeName == codeName)!;
        var look = new ScrollVisualSO
        {
            basiclineSprite = Assets.Picture("hud-coin"),
            lineDatabase = new() { CharacterLines = [.. Enumerable.Repeat(new CharacterLineSprites(Assets.Picture("sym-heal"), null), 4)] },
        };
        var drawn = new Image();
        _ = new SceneObject("Line") { Components = [drawn] };
        look.Show(ward, isUpgraded, new Image(), new Image(), drawn);
        Assert.Equal((line is null ? null : Assets.Picture(line), line is not null), (drawn.Picture, drawn.Enabled));
    }

    /// <param name="time">How long the finger stays down, in seconds of the player.</param>
    private static void Press(PlayedGame game, UIDeckItemSlot card, float time)
    {
        game.Input.MovePointer(Screen.ToPixels(card.Object.Position));
        game.RunFrames(1);
        game.Input.Press();
        game.Run(time);
    }

    private static UIDeckItemSlot Card(string ward, float x, DeckListMode mode = DeckListMode.Select, int level = 0)
    {
        var card = WardCard.Make();
        card.LocalPosition = new(x, 0);
        EmptyScreen.Show(card);
        var slot = card.Get<UIDeckItemSlot>()!;
        var data = new DeckData(GameDataManager.instance.Catalogue.Wards.Find(w => w.CodeName == ward)!, level);
        slot.Setup(data, mode);
        return slot;
    }

    private static UIDeckItemSlot Card(string ward, float x, int level) => Card(ward, x, DeckListMode.Select, level);
}
