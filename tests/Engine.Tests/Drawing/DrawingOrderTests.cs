/*
 * Checks the order in which sprites are drawn, and what is left out. A sprite's number is usually
 * the place it should take from back to front; Drawn reads the numbers back from the composed
 * corners. Objects are added in a different order, so that a list left unsorted would fail.
 */
namespace Engine.Tests;

public sealed class DrawingOrderTests : IDisposable
{
    private readonly Stage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void LayersComeBeforeOrdersAndOrdersBeforeTheTree()
    {
        stage.Add(default, stage.Sprite(5, layer: 1));
        stage.Add(default, stage.Sprite(2), stage.Sprite(4, order: 7));
        stage.Add(default, stage.Sprite(1, order: -10), stage.Sprite(3));
        stage.Add(default, stage.Sprite(0, layer: 0, order: -20));

        // Number 5 was added first but lies on the higher layer. On layer 0 the orders run -20,
        // -10, 0, 0, 7, and the tie between 2 and 3 is settled by the tree.
        Assert.Equal([0, 1, 2, 3, 4, 5], stage.Drawn());
    }

    [Fact]
    public void CanvasesLieAboveTheWorldAndTheOverlayAboveThem()
    {
        AddCanvas(CanvasKind.Overlay, 5);
        AddCanvas(CanvasKind.Camera, 4, order: 1);
        AddCanvas(CanvasKind.Camera, 3);
        // Even a high layer and order do not lift a world sprite above a camera canvas.
        stage.Add(default, stage.Sprite(2, layer: 9, order: 1000));
        AddCanvas(CanvasKind.World, 1);

        Assert.Equal([1, 2, 3, 4, 5], stage.Drawn());

        void AddCanvas(CanvasKind kind, int name, int order = 0) => stage.Session.Scenes.Add(new SceneObject
        {
            Rect = new UIRect(),
            Components = [new Canvas(kind) { Order = order }, stage.Sprite(name)],
        });
    }

    [Fact]
    public void NothingComesBetweenThePartsOfAGroup()
    {
        var group = stage.Add(default, stage.Sprite(1, order: 0));
        group.Add(new SceneObject { Components = [stage.Sprite(2, order: 20)] });
        group.Add(new SceneObject { Components = [stage.Sprite(0, order: -20)] });
        stage.Add(default, stage.Sprite(3, order: 10));
        // Without a group the orders mix freely: -20, 0, 10, 20.
        Assert.Equal([0, 1, 3, 2], stage.Drawn());

        group.Add(new SortingGroup { Order = 5 });
        // The group now competes as one thing with order 5 against 10; -20, 0 and 20 count only
        // inside it.
        Assert.Equal([0, 1, 2, 3], stage.Drawn());

        group.Get<SortingGroup>()!.Order = 15;
        Assert.Equal([3, 0, 1, 2], stage.Drawn());
    }

    [Fact]
    public void WhatIsSwitchedOffFadedOutOrMaskedAwayIsNotDrawn()
    {
        var hidden = stage.Add(default, stage.Sprite(1));
        hidden.Active = false;
        stage.Add(default, stage.Sprite(2)).Get<Sprite>()!.Enabled = false;
        stage.Add(default, new CanvasGroup { Alpha = 0 }, stage.Sprite(3));
        stage.Add(default, new Sprite(stage.Square) { Color = Color.White.WithAlpha(0) });
        stage.Add(default, stage.Sprite(4));

        Assert.Equal([4], stage.Drawn());
    }

    [Fact]
    public void WhatFailsToDrawIsLoggedOnceAndTheRestIsSeen()
    {
        stage.Add(default, stage.Sprite(1));
        stage.Add(default, new Faulty());
        stage.Add(default, stage.Sprite(2));

        Assert.Equal([1, 2], stage.Drawn());
        // The faulty renderer throws in both pictures, yet only one fault is logged.
        Assert.Equal([1, 2], stage.Drawn());
        Assert.Single(stage.Session.Faults());
    }

    private sealed class Faulty : Renderer
    {
        public override Bounds Bounds => default;
        internal override void Draw(DrawList list) => throw new InvalidOperationException();
    }
}
