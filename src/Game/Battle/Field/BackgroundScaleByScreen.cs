namespace Game;

/// <summary>
/// The landscape of a stage, in layers from the far to the near. It fills the view also while the camera draws back or shakes, and what is
/// far away then moves less than what is near.
/// </summary>
public sealed class BackgroundScaleByScreen : Component
{
    /// <summary>How much of the camera's way the sky goes with it, as the moon does. The ground stands.</summary>
    private const float SkyFollows = 0.6f;

    /// <summary>The edges of a print are rough, so it reaches a little beyond the view.</summary>
    private const float Margin = 1.015f;

    private const float UnitsInPixel = 0.01f;
    private const int Order = -100;

    /// <summary>How far from its middle the landscape is made to be stood on.</summary>
    public required float Feet { get; init; }

    private float restingSize = 1;
    private Vector2 size = Vector2.One;

    public void SetSprite(IReadOnlyList<Picture> layers)
    {
        foreach (var old in Object.Children) old.Destroy();
        for (var i = 0; i < layers.Count; i++)
            Object.Add(new SceneObject(layers[i].Name) { Components = [new FigureSprite(layers[i].Name) { Order = Order + i }, new Animator()] });
        if (layers.Count > 0) size = layers[0].Size * UnitsInPixel;
    }

    /// <summary>The camera is at rest as it is now.</summary>
    public void ControlBackgroundSizeByScreen()
    {
        if (Screen.Camera is not { } camera) return;
        restingSize = camera.Size;
        Object.Position = camera.Object.Position;
    }

    protected override void OnLateUpdate()
    {
        if (Screen.Camera is not { } camera) return;
        var (view, middle) = (Screen.Visible, Object.Position);
        var layers = Object.Children;
        var reach = Vector2.Max(view.Max - middle, middle - view.Min);
        var need = 2 * Margin * reach / size;
        for (var i = 0; i < layers.Length; i++)
        {
            var follows = SkyFollows * (1 - (i + 1f) / layers.Length);
            var scale = Math.Max(float.Lerp(1, camera.Size / restingSize, follows), Math.Max(need.X, need.Y));
            var spare = Math.Max(0, scale * size.Y / 2 - reach.Y);
            var lift = Math.Clamp(Stage.Ground - middle.Y - Feet * scale, -spare, spare);
            layers[i].LocalPosition = (camera.Object.Position - middle) * follows + new Vector2(0, lift);
            layers[i].LocalScale = new(scale);
        }
    }
}
