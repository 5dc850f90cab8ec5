namespace Playtest;

/// <summary>Lets a panel pop up whenever it is shown. Then keys and pad have the list that is open.</summary>
public sealed class Scale_Tween : Component
{
    public float scale_x { get; init; } = 1;
    public float scale_y { get; init; } = 1;

    /// <summary>Seconds.</summary>
    public float scale_speed { get; init; } = 0.3f;
    public Ease scale_ease { get; init; } = Ease.OutBack;

    protected override void OnEnable()
    {
        Object.LocalScale = Vector2.Zero;
        Object.ScaleTo(new Vector2(scale_x, scale_y), scale_speed).Ease(scale_ease)
            .OnComplete(static () => ListUIFocusManager.Instance.Alive()?.SetDefaultFocus());
    }

    protected override void OnDisable() => Session.Current.Tweens.KillAllOf(Object);
}
