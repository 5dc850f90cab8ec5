namespace Game;

/// <summary>The background of a stage. It fills the view, also while the camera draws back or shakes.</summary>
public sealed class BackgroundScaleByScreen : Component
{
    /// <summary>The edges of a print are rough, so it is a little larger than the view. Twice the hundred pixels of a unit.</summary>
    private const float Fit = 2 * 101.5f;

    public Sprite BackgroundSpriteRenderer => field ??= Object.Get<Sprite>()!;

    public void ControlBackgroundSizeByScreen()
    {
        if (BackgroundSpriteRenderer.Picture is not { Size: { X: > 0 } size }) return;
        var (view, middle) = (Screen.Visible, Object.Position);
        var reach = Vector2.Max(view.Max - middle, middle - view.Min) * Fit / size;
        Object.LocalScale = new(Math.Max(reach.X, reach.Y));
    }

    public void SetSprite(Picture? sprite) => BackgroundSpriteRenderer.Picture = sprite;

    protected override void OnLateUpdate() => ControlBackgroundSizeByScreen();
}
