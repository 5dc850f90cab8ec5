/*
 * Checks how the session's screen turns window pixels into world units and back, and which camera
 * it looks through. A stage of 19.2 by 10.8 units must fit whole, so a window of another shape
 * sees more on one side.
 */
namespace Engine.Tests;

public sealed class ViewTests
{
    [Theory]
    [InlineData(1920, 1080, 19.2, 10.8)]
    [InlineData(1024, 768, 19.2, 14.4)]
    [InlineData(2560, 1080, 25.6, 10.8)]
    public void TheWholeStageIsInViewInEveryWindow(float width, float height, float unitsWide, float unitsHigh)
    {
        var window = new NoWindow { Size = new(width, height) };
        using var session = new Session(new Platform { ContentFolder = "", Store = new KeyValueStore(TestFolder.New()), Window = window }, 1);
        session.Scenes.Add(new SceneObject { Components = [new Camera()] }, new(3, -2));

        var view = session.Screen;
        // At 1024 by 768 the width decides: 1024 / 19.2 is 53.3 pixels to the unit, and 768 / 53.3
        // makes 14.4 units of height.
        Assert.Equal(new Vector2((float)unitsWide, (float)unitsHigh), view.Visible.Size, DrawListTests.Near);
        Assert.Equal(new Vector2(3, -2), view.ToWorld(new(width / 2, height / 2)), DrawListTests.Near);
        // This tolerance is in pixels, hence wider than Near.
        Assert.Equal(new Vector2(width, height), view.ToPixels(view.Visible.Max), (a, b) => Vector2.Distance(a, b) < 0.1f);
    }

    [Fact]
    public void TheCameraMadeLastIsInUseUntilItGoes()
    {
        using var session = TestSession.New();
        var first = session.Scenes.Add(new SceneObject { Components = [new Camera()] }).Get<Camera>();
        var second = session.Scenes.Add(new SceneObject { Components = [new Camera()] });
        Assert.Same(second.Get<Camera>(), session.Screen.Camera);
        second.Active = false;
        Assert.Same(first, session.Screen.Camera);
    }
}
