/*
 * Opens the same screen twice, once begun in Japanese and once in English, switches both to
 * Japanese and compares the texts of all labels. A label that keeps its English text makes the two
 * lists differ.
 */
namespace Game.Tests;

public sealed class LanguageTests
{
    /// <summary>The language can change in the middle of anything that the settings can be opened over.</summary>
    [Theory]
    [InlineData("Title")]
    [InlineData("Map")]
    [InlineData("Battle")]
    [InlineData("Lord")]
    [InlineData("Satchel")]
    [InlineData("Settings")]
    public void AllThatIsOpenSpeaksTheNewLanguageAtOnce(string screen)
    {
        // The run that was Japanese from the start is the measure. Number and order of the labels
        // have to agree too.
        Assert.Equal(Read("ja"), Read("en"));

        List<string> Read(string before)
        {
            using var game = new PlayedGame(() =>
            {
                Texts.Language = before;
                if (screen == "Title") new TitleSetup().Open();
                else if (screen == "Map") new MapSetup { Steps = 1 }.Open();
                else if (screen == "Lord") new BattleSetup { Enemies = "TheFordGiant", Node = NodeType.Boss }.Open();
                else new BattleSetup { Statuses = "Pierce*5" }.Open();
            });
            game.Run(2.8f);
            if (screen == "Satchel") game.Click(Scenes.FindFirst<UIShowOnlyDeck>()!.Object.Position);
            if (screen == "Settings") GameSettingManager.instance.OpenSettingDirect();
            game.Run(0.5f);
            Texts.Language = "ja";
            game.Run(0.1f);
            Assert.Empty(game.Faults);
            return [.. Scenes.FindAll<Label>().Select(static label => label.Text)];
        }
    }
}
