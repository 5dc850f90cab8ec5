namespace Game;

/// <summary>Night falls on everything but one foe, until this is disposed.</summary>
public sealed class Limelight : IDisposable
{
    private const float Darkness = 0.75f, FallTime = 0.6f, RiseTime = 0.5f;

    /// <summary>Before all that lies on the field, and behind every light.</summary>
    private const int Order = -10;

    private readonly EnemySpriteController figure;
    private readonly Image night = new() { Color = Color.Hex("#0b0a1c").WithAlpha(0) };

    public Limelight(Enemy foe)
    {
        figure = foe.SpriteController!;
        figure.SetSorting(SortingLayers.DeckProjectile, Order + 1);
        foe.BaseStageManager!.Object.Add(new SceneObject("Night")
        {
            Rect = UIRect.At(0, 0, 6000, 3000),
            Components = [new Canvas(CanvasKind.World) { SortingLayer = SortingLayers.DeckProjectile, Order = Order }, night],
        });
        night.FadeTo(Darkness, FallTime);
    }

    public void Dispose()
    {
        if (night.Exists) night.FadeTo(0, RiseTime).OnComplete(End);
    }

    private void End()
    {
        figure.Alive()?.RestoreOriginalSorting();
        night.Object.Destroy();
    }
}
