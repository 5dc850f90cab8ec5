/*
 * Checks which component answers through `instance` once a second scene is loaded over the first.
 * Both scenes bring one component of either kind, so the load gives the SingletonPass that came
 * first a rival, which must not remain, while the plain Singleton is replaced by the one from the
 * new scene.
 */
namespace Game.Tests;

public class SingletonTests : IDisposable
{
    private readonly PlayedGame game = new(() =>
    {
        Scenes.Define("one", () => [Of<OfScene>(), Of<OfProgram>()]);
        Scenes.Define("other", () => [Of<OfScene>(), Of<OfProgram>()]);
        Scenes.Load("one");
    });

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheFirstOfTheProgramStaysAndASceneBringsItsOwn()
    {
        game.RunFrames(1);
        // Both are read before the second load, because afterwards `instance` may already answer
        // with another object.
        var (ofProgram, ofScene) = (OfProgram.instance, OfScene.instance);
        game.Session.Scenes.Load("other");
        game.RunFrames(2);
        Assert.Same(ofProgram, OfProgram.instance);
        Assert.Single(game.Session.Scenes.FindAll<OfProgram>());
        Assert.NotSame(ofScene, OfScene.instance);
        Assert.Equal("other", OfScene.instance.Object.Scene!.Name);
    }

    [Fact]
    public void WhoIsMissedIsMade()
    {
        Assert.Same(OfProgram.instance, OfProgram.instance);
        Assert.Equal(nameof(OfProgram), OfProgram.instance.Object.Name);
        Assert.Same(OfScene.instance, OfScene.instance);
    }

    private static SceneObject Of<T>() where T : Component, new() => new(typeof(T).Name) { Components = [new T()] };

    private sealed class OfProgram : SingletonPass<OfProgram>;
    private sealed class OfScene : Singleton<OfScene>;
}
