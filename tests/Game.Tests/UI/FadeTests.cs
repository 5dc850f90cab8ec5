namespace Game.Tests;

public class FadeTests
{
    private readonly List<string> seen = [];

    /// <summary>The usual change of scenes takes two fades of 0.3 seconds, and the old scene has the last word.</summary>
    [Fact]
    public void AnotherSceneAppearsBehindTheCurtain()
    {
        using var game = Open();
        Curtain.LoadSceneWithFade("A", beforeActivate: () => seen.Add("last"));
        game.Run(0.25f);
        Assert.Empty(seen);
        game.Run(0.1f);
        Assert.Equal(["last", "A"], seen);
        Assert.True(IsShut);
        game.Run(0.4f);
        Assert.False(IsShut);
    }

    /// <summary>Until the curtain is closed a new request takes the place of the last one; a scene that asks at its own start gets its successor.</summary>
    [Fact]
    public void RequestsNeitherMeetNorGetLost()
    {
        using var game = Open();
        Curtain.LoadSceneWithFade("A");
        game.Run(0.1f);
        Curtain.LoadSceneWithFade("Passage");
        game.Run(2);
        Assert.Equal(["Passage", "B"], seen);
        Assert.Equal("B", Scenes.Active.Name);
        Assert.False(IsShut);
    }

    /// <summary>An unknown scene, and a fade that comes in between, leave nobody in the dark.</summary>
    [Fact]
    public void TheScreenNeverStaysBlack()
    {
        using var game = Open();
        Curtain.LoadSceneWithFade("Nowhere");
        game.Run(1);
        Assert.False(IsShut);

        Curtain.LoadSceneWithFade("A");
        game.Run(0.1f);
        Curtain.FadeIn();
        game.Run(2);
        Assert.Equal(["A"], seen);
        Assert.False(IsShut);
    }

    [Fact]
    public void ASceneBeginsAnewAndOthersJoinAndLeaveIt()
    {
        using var game = Open();
        string[] Change(Action request)
        {
            request();
            game.Run(1);
            Assert.False(IsShut);
            return [.. Scenes.All().Skip(1).Select(static scene => scene.Name)];
        }

        Assert.Equal(["A"], Change(static () => Curtain.LoadSceneWithFade("A")));
        Assert.Equal(["A", "B"], Change(static () => Curtain.LoadAdditiveWithFade("B")));
        Assert.Equal(["A"], Change(static () => Curtain.UnloadAdditiveWithFade("B")));
        Assert.Equal(["A"], Change(static () => Curtain.UnloadAdditiveWithFade("A"))); // nobody has joined
        Assert.Equal(["A", "B"], Change(static () => Curtain.LoadAdditiveWithFade("B")));
        Assert.Equal(["A"], Change(static () => Curtain.ReloadCurrentScene()));
        Assert.Equal(["A", "B", "B", "A"], seen);
        Assert.Empty(game.Faults);
    }

    private static FadeSceneManager Curtain => FadeSceneManager.Instance;

    /// <summary>Nothing behind the curtain can be clicked.</summary>
    private static bool IsShut => Pointer.IsOverUI;

    private PlayedGame Open() => new(() =>
    {
        Define("A");
        Define("B");
        Define("Passage", () => Curtain.LoadSceneWithFade("B"));
        _ = Curtain;
    });

    private void Define(string name, Action? atStart = null) => Scenes.Define(name, () => [new(name) { Components = [new Beginning(() =>
    {
        seen.Add(name);
        atStart?.Invoke();
    })] }]);
}
