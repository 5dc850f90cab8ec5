/*
 * Checks what Compose puts into a draw list: batches, clips, colours and corners, and that a
 * warmed-up picture allocates nothing. Objects go into the stage's scene, one call composes them,
 * and the tests read the list by quad, four corners to each. The expected pixels follow from a
 * window of 1920 by 1080 at 100 pixels to the unit.
 */
namespace Engine.Tests;

public sealed class DrawListTests : IDisposable
{
    private readonly Stage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void DifferentLooksShareABatchAndTexturesDoNot()
    {
        stage.Add(default, stage.Sprite(1));
        stage.Add(default, new Sprite(stage.Square) { Glows = true });
        stage.Add(default, new Sprite(stage.Square) { Look = new() { Flash = Color.White }, Glows = true });
        stage.Add(default, new Sprite(stage.Square) { Look = new() { Dissolve = 0.5f } });
        stage.Add(default, new Sprite(new Picture(new Texture(8, 8), default)));
        stage.Add(default, stage.Sprite(2));

        var list = stage.Session.Screen.Compose();
        // Glowing alone splits nothing, so quads 0 and 1 go together. Quads 2 and 3 have different
        // looks but share a batch, with two entries in Looks. Quad 4 has another texture, and quad
        // 5 cannot rejoin the first batch without changing the order.
        Assert.Equal([(0, 2, false), (2, 2, true), (4, 1, false), (5, 1, false)], list.Batches.ToArray().Select(b => (b.FirstQuad, b.Quads, b.HasLooks)));
        Assert.Equal(2, list.Looks.Length);
    }

    [Fact]
    public void MasksCutEachOtherAndOnlyWhatIsBelowThem()
    {
        var outer = new SceneObject { Rect = new UIRect { Size = new(200, 200) }, Components = [new Mask()] };
        var inner = new SceneObject { Rect = new UIRect { Size = new(200, 200), AnchoredPosition = new(150, 0) }, Components = [new Mask(), stage.Sprite(1)] };
        var gone = new SceneObject { Rect = new UIRect { Size = new(50, 50), AnchoredPosition = new(400, 0) }, Components = [new Mask(), stage.Sprite(2)] };
        outer.Add(inner);
        outer.Add(gone);
        stage.Session.Scenes.Add(new SceneObject { Rect = new UIRect(), Components = [new Canvas(CanvasKind.Overlay)], Children = [outer] });
        stage.Add(default, stage.Sprite(0));

        var batches = stage.Session.Screen.Compose().Batches;
        // The outer mask spans 860 to 1060 across, the inner one 1010 to 1210, so 1010 to 1060
        // remains. The third begins at 1335, outside the outer mask, and its sprite gives no
        // batch.
        Assert.Equal([new PixelBox(0, 0, 1920, 1080), new PixelBox(1010, 440, 1060, 640)], batches.ToArray().Select(b => b.Clip));
    }

    [Fact]
    public void GroupsFadeTheirContentsAndLightIsAddedWithoutCover()
    {
        stage.Add(default, new CanvasGroup { Alpha = 0.5f }, new Sprite(stage.Square) { Color = new Color(1, 0.5f, 0) });
        stage.Add(default, new Sprite(stage.Square) { Color = new Color(1, 1, 1, 0.5f), Glows = true });
        stage.Add(default, new Sprite(stage.Square) { Color = new Color(2, -1, 0) });

        var corners = stage.Session.Screen.Compose().Vertices;
        // Colours are stored as alpha, blue, green, red, already multiplied by alpha: half of (1,
        // 0.5, 0) is 80 and 40. A glowing sprite keeps its light but has alpha 0, and parts
        // outside 0 to 1 are clamped.
        Assert.Equal([0x80004080u, 0x00808080u, 0xff0000ffu], [corners[0].Color, corners[4].Color, corners[8].Color]);
    }

    [Fact]
    public void ATurnedAndMirroredSpriteCoversItsBounds()
    {
        var texture = new Texture(200, 100);
        var sprite = new Sprite(new Picture(texture, new Vector2(0, 0.5f))) { FlipX = true };
        stage.Add(new(3, 1), sprite).LocalRotation = 90;

        // Flipped about its left edge, the 2 by 1 sprite reaches from -2 to 0; the quarter turn
        // makes that its height, so y runs from 1 - 2 to 1.
        Assert.Equal(new Vector2(2.5f, -1), sprite.Bounds.Min, Near);
        Assert.Equal(new Vector2(3.5f, 1), sprite.Bounds.Max, Near);
        Assert.Equal(sprite.Bounds.Center, stage.Places()[0], Near);
    }

    [Fact]
    public void TilesFillASizeAndTheLastOnesAreCut()
    {
        stage.Add(default, new Sprite(stage.Square) { TiledSize = new(2.5f, 1) });

        var corners = stage.Session.Screen.Compose().Vertices;
        Assert.Equal(3 * 4, corners.Length);
        Assert.Equal(250, corners[9].Place.X - corners[0].Place.X, 0.01);
        // The third tile has only half a unit left, so its picture is cut at 0.5.
        Assert.Equal(0.5, corners[9].Cut.X, 0.001);
    }

    [Fact]
    public void APictureThatRepeatsAllocatesNothing()
    {
        for (var i = 0; i < 50; i++) stage.Add(new(i * 0.1f, 0), stage.Sprite(i), new Trail(), new Particles { Pictures = [stage.Square], Loops = true, Rate = 30 });
        // Particles, trails and lists must reach their full size before the measurement.
        stage.Session.Run(200);
        for (var i = 0; i < 100; i++) stage.Session.Screen.Compose(0.5f);

        Assert.Equal(0, Garbage.Of(() =>
        {
            for (var i = 0; i < 100; i++) stage.Session.Screen.Compose(0.5f);
        }));
    }

    internal static bool Near(Vector2 a, Vector2 b) => Vector2.Distance(a, b) < 0.001f;
}
