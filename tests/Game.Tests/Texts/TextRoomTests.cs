/*
 * Looks for texts that are larger than their box, on whole screens and on all cards and tales, in
 * each language. Open sets up the scene for a name, and the test then clicks or presses on to what
 * lies behind it. After each change of language NoteWhatIsCut measures the labels and adds what it
 * finds to the list that the test finally expects to be empty.
 */
namespace Game.Tests;

/// <summary>Every text of every language has room where it stands.</summary>
public sealed class TextRoomTests
{
    /// <summary>
    /// Checked only after the last language, so that one failure lists every place at once. Each
    /// case has its own list, as xUnit makes a new instance for it.
    /// </summary>
    private readonly List<string> cut = [];

    [Theory]
    [InlineData("Title")]
    [InlineData("Slots")]
    [InlineData("Pupils")]
    [InlineData("Settings")]
    [InlineData("Pause")]
    [InlineData("Map")]
    [InlineData("Battle")]
    [InlineData("Lord")]
    [InlineData("Satchel")]
    [InlineData("Shop")]
    [InlineData("Watches")]
    [InlineData("Rest")]
    [InlineData("Upgrade")]
    [InlineData("Meeting")]
    [InlineData("Book")]
    [InlineData("Waiting")]
    [InlineData("Result")]
    public void ScreensHaveRoomForEveryLanguage(string screen)
    {
        using var game = new PlayedGame(() => Open(screen));
        game.Run(screen is "Result" or "Meeting" ? 8 : 3);
        // The names that are missing here need no further step after Open.
        switch (screen)
        {
            case "Satchel": game.Click(Scenes.FindFirst<UIShowOnlyDeck>()!.Object.Position); break;
            case "Book": game.Click(Scenes.FindFirst<BIP_RightManager>()!.bip_CollectionBtn.Object.Position); break;
            case "Waiting": game.Click(BattleSystem.instance!.UiWaitingSpawnDeckManager!.BSDPBtn.Object.Position); break;
            case "Watches": Scenes.FindAll<Button>().Find(static button => button.Object.Name == "Title/Btn_SetOut")!.Click(); break;
            case "Settings": GameSettingManager.instance.OpenSettingDirect(); break;
            case "Pause": game.Tap(Key.Escape); break;
        }
        game.Run(1);
        foreach (var (language, _) in Localisation.Languages)
        {
            Texts.Language = language;
            // The labels get two frames to take the new text before they are measured.
            game.RunFrames(2);
            NoteWhatIsCut();
        }
        Assert.Empty(cut);
    }

    /// <summary>All wards, relics and strange meetings.</summary>
    [Fact]
    public void CardsAndTalesHaveRoomForEveryLanguage()
    {
        using var game = new PlayedGame(static () => new MapSetup().Open());
        game.Run(1);
        var (catalogue, relics) = (GameDataManager.instance.Catalogue, new RelicManager());
        GameDataManager.instance.Saves.Run.saveStats!.AddCurrentHp(-60); // the longest answers have a warning
        foreach (var (language, _) in Localisation.Languages)
        {
            Texts.Language = language;
            // Each language gets a page of its own, as cards and papers are filled once, when they
            // are made.
            var page = new SceneObject("Page") { Rect = UIRect.Fill(), Components = [new Canvas(CanvasKind.Camera)] };
            Scenes.Add(page);
            foreach (var ward in catalogue.LastingWards)
            {
                var card = page.Add(WardCard.Make()).Get<UIDeckItemSlot>()!;
                card.Setup(new DeckData(ward, 0), DeckListMode.ViewOnly);
                // A ward that can be upgraded gets a second card, since its text at level 1 can be
                // longer than at level 0.
                if (ward.MaxLevel() > 0) page.Add(WardCard.Make()).Get<UIDeckItemSlot>()!.Setup(new DeckData(ward, 1), DeckListMode.ViewOnly);
            }
            foreach (var relic in catalogue.Relics) page.Add(RelicCard.Make()).Get<UIRelicItemSlot>()!.Setup(relic);
            foreach (var meeting in catalogue.Events)
            {
                Tell(meeting.Tell(relics));
                for (var i = 0; i < meeting.Choices.Count; i++)
                {
                    var answer = MysteryAnswerBtn.Make(meeting.Choices[i].Sign, i, meeting.Choices.Count);
                    answer.Text.Text = meeting.TellAnswer(i, relics);
                    page.Add(answer.Object);
                    // Each choice can end in several ways, and each ending has its own text: two
                    // choices with three endings give six papers besides the tale itself.
                    for (var ending = 0; ending < meeting.Choices[i].Endings; ending++) Tell(Texts[meeting.ResultTerm(i, ending)]);
                }
            }
            game.RunFrames(2);
            NoteWhatIsCut();
            // The page has to be gone before the next language, or its old labels would be
            // measured again under the wrong name.
            page.Destroy();
            game.RunFrames(1);

            void Tell(string text)
            {
                var paper = TalePaper.Make();
                paper.Write(text);
                page.Add(paper.Object);
            }
        }
        Assert.Empty(cut);
    }

    private static void Open(string screen)
    {
        // Several names share a setup and part only later, in the test: Pupils and Watches open
        // the same panel, and Battle, Satchel, Book, Waiting and Pause all fall to the plain
        // battle at the end.
        switch (screen)
        {
            case "Title" or "Settings": new TitleSetup().Open(); break;
            case "Slots": new TitleSetup { Panel = eReturnTitleType.Slot, Runs = "Wren Clover -", Experience = 250, Watch = 7 }.Open(); break;
            case "Pupils" or "Watches": new TitleSetup { Panel = eReturnTitleType.Character, Experience = 250, Watch = 7 }.Open(); break;
            case "Map": new MapSetup { Steps = 1 }.Open(); break;
            case "Lord": new BattleSetup { Enemies = "TheFordGiant", Node = NodeType.Boss }.Open(); break;
            case "Rest": new BattleSetup { Scene = RestSiteScene.Name, Node = NodeType.RestSite }.Open(); break;
            case "Upgrade": new BattleSetup { Scene = UpgradeRoomScene.Name, Node = NodeType.Upgrade }.Open(); break;
            case "Shop": new BattleSetup { Scene = SchoolShopScene.Name, Node = NodeType.Merchant }.Open(); break;
            case "Meeting": new MeetingSetup(101).Open(); break;
            case "Result": TestScene.All.Single(static scene => scene.Name == "result-victory").Open(); break;
            default: new BattleSetup().Open(); break;
        }
    }

    private void NoteWhatIsCut()
    {
        foreach (var label in Scenes.FindAll<Label>())
        {
            // Leaves out labels that fit their text themselves, and those without a box or with a
            // width of zero, which give nothing to measure against.
            if (label.FitsText || label.Object.Rect is not { Size: { X: > 0 } room }) continue;
            // Text higher than twice the size of its letters counts as several lines: at size 30,
            // a height of 36 is one line and 75 is more.
            var (text, hasLines) = (label.TextSize, label.TextSize.Y > 2 * label.Style.Size);
            // One unit too much is allowed: in a room of 200, a width of 201 passes and 202 is
            // noted. The height counts for several lines only, so a single line may stand out of a
            // low box.
            if (text.X > room.X + 1 || hasLines && text.Y > room.Y + 1) cut.Add($"{Texts.Language} {text} in {room}: {label.Object.Path}: {label.PlainText}");
        }
    }
}
