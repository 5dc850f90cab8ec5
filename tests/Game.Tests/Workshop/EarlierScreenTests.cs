/*
 * Works three earlier screens through pointer and button clicks: removing a ward, tracing a seal
 * and reading tales. Each test first calls Open, which starts the named test scene and lets it run
 * for a second, and then looks its parts up through Scenes. The lookups are repeated after each
 * change, as the screens change what they show.
 */
namespace Game.Tests;

public class EarlierScreenTests
{
    [Fact]
    public void OnlyTheChosenWardBurnsAndTheListClosesUp()
    {
        using var game = Open("earlier-removal");
        var (list, wards) = (Scenes.FindFirst<CardListPanel>()!, GameDataManager.instance.Satchel.Wards.DeckList.ToList());
        // Single makes the test fail if the panel has any button besides this one and cancel.
        var remove = list.panel.GetAllInChildren<Button>().Single(button => button != list.cancelBtn);

        remove.Click();
        Assert.True(list.IsOpen); // nothing is chosen yet
        game.Click(Cards()[4].Object.Position);
        remove.Click();
        game.Run(3);
        Assert.False(list.IsOpen);
        // The list was copied by ToList before the removal, so taking out index 4, the fifth ward,
        // gives the expected deck without touching the real one.
        wards.RemoveAt(4);
        Assert.Equal(wards, GameDataManager.instance.Satchel.Wards.DeckList);

        Scenes.FindAll<Button>().Single(button => button.Object.Parent == list.Object.Parent).Click();
        game.Run(1);
        Assert.Equal(wards, Cards().Select(static card => card.GetDeckData()));
        Assert.DoesNotContain(Cards(), static card => card.Toggle.IsOn);
        Assert.Empty(game.Faults);

        UIDeckItemSlot[] Cards() => [.. list.panel.GetAllInChildren<UIDeckItemSlot>().Where(static card => card.Object.Parent!.Active)];
    }

    /// <summary>
    /// The second stroke reaches the last point but leaves out 3, and the third stops early; both
    /// must end in the cross.
    /// </summary>
    [Theory]
    [InlineData("1234567", "hud-check")]
    [InlineData("124567", "hud-cross")]
    [InlineData("123", "hud-cross")]
    public void ASealIsWholeWhenOneStrokeLeadsThroughAllItsPoints(string stroke, string verdict)
    {
        using var game = Open("seal-tracing");
        var places = stroke.Select(static point => Scenes.FindAll<Label>().Single(label => label.Text == $"{point}").Object.Position).ToArray();

        foreach (var place in places)
        {
            game.Input.MovePointer(game.Session.Screen.ToPixels(place));
            game.RunFrames(1);
            // The pointer rests on the first point for a frame before the button goes down, so the
            // stroke begins there and stays pressed through the later points.
            if (place == places[0]) game.Input.Press();
            game.RunFrames(1);
        }
        game.Input.Release();
        game.RunFrames(2);

        Assert.Contains(Scenes.FindAll<Image>(), image => image.Picture?.Name == verdict);
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void EarlierTalesFollowEachOtherToTheLast()
    {
        using var game = Open("earlier-tales");
        List<string> results = [];
        // Each round takes the first answer, waits for the leave button, keeps the newest paper's
        // text and leaves. The third round leaves too, so the check after the loop can show that
        // no further tale offers the button.
        while (results.Count < 3)
        {
            Assert.True(game.RunUntil(static () => Scenes.FindAll<MysteryAnswerBtn>().Any(static answer => answer.Button.CanInteract), limit: 10));
            game.Click(Scenes.FindAll<MysteryAnswerBtn>()[0].Object.Position);
            Assert.True(game.RunUntil(static () => Next().Exists, limit: 10));
            game.Run(1);
            results.Add(Scenes.FindAll<TalePaper>()[^1].Text.Text);
            game.Click(Next()!.Object.Position);
        }
        game.Run(1);

        // A tale that came up again with the same result would leave fewer than three distinct
        // texts.
        Assert.Equal(3, results.Distinct().Count());
        Assert.False(Next().Exists);
        Assert.Empty(game.Faults);

        // The button is known by its label's term, not by the text shown. Find gives null when
        // there is none, and the Exists checks are asked of that null as well.
        static Button? Next() => Scenes.FindAll<Button>().Find(static button => button.Object.GetInChildren<Label>()?.Term == "CommonUI/Btn_Leave");
    }

    private static PlayedGame Open(string scene)
    {
        var game = new PlayedGame(TestScene.All.Single(test => test.Name == scene).Open);
        game.Run(1);
        return game;
    }
}
