namespace Game;

/// <summary>The background of a stage; it fills the view.</summary>
public sealed class BackgroundScaleByScreen : Component
{
    public Sprite BackgroundSpriteRenderer => throw new NotImplementedException();

    public void ControlBackgroundSizeByScreen() => throw new NotImplementedException();
    public void SetSprite(Picture? sprite) => throw new NotImplementedException();
}
