namespace Game;

/// <summary>The background of a stage; it fills the view.</summary>
public sealed class BackgroundScaleByScreen : Component
{
    public Sprite BackgroundSpriteRenderer => field ??= Object.Get<Sprite>()!;

    public void ControlBackgroundSizeByScreen()
    {
        if (BackgroundSpriteRenderer.Picture is not { Size: { X: > 0 } } picture) return;
        var share = Screen.Visible.Size / picture.Size * 100;
        Object.LocalScale = new(Math.Max(share.X, share.Y));
    }

    public void SetSprite(Picture? sprite) => BackgroundSpriteRenderer.Picture = sprite;
}
