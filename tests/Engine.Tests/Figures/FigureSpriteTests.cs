/*
 * Checks a figure made of a body and an arm: its bounds, its aiming, hidden parts and fading. The
 * constructor places it at (1, 2) in double size, in front of a camera. Tests that count quads
 * compose once and wait for the arm's texture, since only then is the figure drawn whole.
 */
namespace Engine.Tests;

public sealed class FigureSpriteTests : IDisposable
{
    private readonly TestArt art = new();
    private readonly Session session;
    private readonly FigureSprite hero;

    public FigureSpriteTests()
    {
        session = art.Play(new TestWindow());
        hero = new FigureSprite("hero");
        session.Scenes.Add(new SceneObject("camera") { Components = [new Camera()] });
        session.Scenes.Add(new SceneObject("hero") { LocalPosition = new(1, 2), LocalScale = new(2), Components = [hero] });
    }

    public void Dispose()
    {
        session.Dispose();
        art.Dispose();
    }

    [Fact]
    public void ItsBoxIsThatOfTheIdlePoseOnWhicheverSideItLooks()
    {
        // In its own units the box is 0.2 wide and 0.5 high, with the origin in the middle of its
        // lower edge; scale and place make this of it.
        Assert.Equal(new Bounds(new(0.8f, 2), new(1.2f, 3)), hero.Bounds);
        hero.FlipX = true;
        Assert.Equal(new Bounds(new(0.8f, 2), new(1.2f, 3)), hero.Bounds);
    }

    /// <summary>
    /// The arm is drawn at 42 degrees, so 52 needs a turn of 10, and 412 is 52 again. When flipped,
    /// the angle is mirrored first: 460 becomes 180 - 460 = -280, which is 80, and 80 - 42 = 38.
    /// </summary>
    [Theory]
    [InlineData(false, 52, 10)]
    [InlineData(false, 93, 51)]
    [InlineData(false, 412, 10)]
    [InlineData(false, -80, -122)]
    [InlineData(true, 128, 10)]
    [InlineData(true, 460, 38)]
    [InlineData(true, -170, -52)]
    public void TheArmFollowsTheAimAllAround(bool flip, float angle, float turn)
    {
        (hero.FlipX, hero.AimAngle) = (flip, angle);
        hero.Aim(hero.Poses);
        Assert.Equal((0, turn), (hero.Poses[1].Turn, hero.Poses[2].Turn));
    }

    [Fact]
    public void AHiddenPartCanBeShown()
    {
        session.Screen.Compose();
        session.WaitFor(() => session.Assets.Picture("hero/arm").Texture is not null);
        hero.Poses[2] = hero.Poses[2] with { IsHidden = true };
        Assert.Equal(1, Parts());
        // Naming the part overrules the pose, which still says hidden.
        hero.ShownParts.Add("arm");
        Assert.Equal(2, Parts());

        int Parts() => session.Screen.Compose().Vertices.Length / 4;
    }

    [Fact]
    public void ItFadesAsOneThing()
    {
        session.Screen.Compose();
        session.WaitFor(() => session.Assets.Picture("hero/arm").Texture is not null);
        Assert.Equal((1, 2), Drawn(session.Screen.Compose()));

        hero.Color = new Color(1, 0, 0, 0.5f);
        var list = session.Screen.Compose();
        // The two parts are drawn opaque into a picture aside, and a third quad lays that picture
        // down at half strength. Faded one by one, the body would shine through the arm.
        Assert.Equal((2, 3), Drawn(list));
        Assert.Equal((true, false, list.Aside), (list.Batches[0].IsAside, list.Batches[1].IsAside, list.Batches[1].Texture));
        Assert.Equal((0xff0000ff, 0x80808080), (list.Vertices[0].Color, list.Vertices[8].Color));

        static (int, int) Drawn(DrawList list) => (list.Batches.Length, list.Vertices.Length / 4);
    }
}
