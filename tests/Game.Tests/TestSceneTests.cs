/*
 * Opens each scene of TestScene.All by its name, lets it run for a second, composes one picture
 * and expects no faults.
 */
namespace Game.Tests;

public class TestSceneTests
{
    public static TheoryData<string> Names => [.. TestScene.All.Select(s => s.Name)];

    [Theory, MemberData(nameof(Names))]
    public void EverySceneOfTheWorkbenchOpensWithoutAFault(string name)
    {
        // Single throws if two scenes share a name.
        using var game = new PlayedGame(TestScene.All.Single(s => s.Name == name).Open);

        game.Run(seconds: 1);
        game.Session.Screen.Compose();

        Assert.Empty(game.Faults);
    }
}
