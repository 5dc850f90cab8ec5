/*
 * Puts saves of earlier versions before the game and checks what becomes of them. One test starts
 * the game on a stored slot with its run and map, the other passes a run straight to the version
 * check.
 */
namespace Game.Tests;

public class MigrationTests
{
    [Theory]
    [InlineData("0.1.3", false)]
    [InlineData("0.1.2-beta", false)]
    [InlineData("0.0.9", false)]
    [InlineData("0.0.0", true)] // nobody has noted one
    [InlineData("0.1.4-beta", true)]
    [InlineData("0.2.0", true)]
    [InlineData("abc", true)]
    [InlineData("1", true)]
    [InlineData(null, true)] // the present one: whoever makes a new ward does not always raise it
    public void SlotsOfForgottenVersionsGoWithTheirRuns(string? version, bool isKept)
    {
        using var folder = new StoreFolder();
        folder.Write(("Slot_0", $$"""{ "gameVersion": "{{version ?? GameVersion.Text}}", "deckCollection": { "10000": true }, "characterExp": null }"""), ("Progress_0", "{}"), ("Map_0", "{}"));
        using var game = new PlayedGame(storeFolder: folder.Path);
        Assert.True(game.ReachesTitle());
        Assert.Equal(isKept, game.Session.Store.Has("Slot_0"));
        Assert.Equal(isKept, game.Session.Store.Has("Progress_0"));
        if (!isKept) return;

        // It learns what is new and keeps what it knew.
        var slot = GameDataManager.instance.Saves.Slots[0];
        // Ward 10001 and the experience of pupil 3 are missing from the stored text, yet they can
        // be looked up, as false and 0.
        Assert.Equal((true, false, 0), (slot.deckCollection[10000], slot.deckCollection[10001], slot.characterExp[3]));
        Assert.Equal(GameVersion.Text, slot.gameVersion);
    }

    [Fact]
    public void ARunWithoutAVersionGetsNewIdsForItsWards()
    {
        using var game = new PlayedGame(() => { });
        // Both wards carry the same instance id. Afterwards the ids differ, while ward, level and
        // order stay.
        var run = new StageProgressData { playerDecks = [new("same", 10000, 1), new("same", 10001, 0)] };
        new SaveDataVersionCheck().CheckStageProgressGameSaveData(run);
        Assert.Equal([(10000, 1), (10001, 0)], run.playerDecks.Select(deck => (deck.id, deck.upgradeLevel)));
        Assert.Equal(2, run.playerDecks.Select(deck => deck.instanceId).Distinct().Count());
    }
}
