namespace Game;

/// <summary>What a figure casts on the ground. It lies there also while the figure jumps.</summary>
public static class Shadow
{
    /// <summary>How much of a figure's width its feet take.</summary>
    private const float Stance = 0.85f;

    /// <summary>Behind everybody's feet.</summary>
    private const int Order = -1000;

    public static Sprite Of(FigureSprite figure)
    {
        var shadow = new Sprite("fx-shadow") { SortingLayer = SortingLayers.Entity, Order = Order };
        var place = new SceneObject("Shadow") { Components = [shadow] };
        place.LocalScale = new(figure.Bounds.Size.X * Stance / shadow.Bounds.Size.X, 1);
        return shadow;
    }
}
