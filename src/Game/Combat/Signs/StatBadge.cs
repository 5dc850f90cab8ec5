namespace Game;

/// <summary>A number on a sign beside the HP bar of a combatant.</summary>
public sealed class StatBadge(SceneObject badge, Image icon, Label text)
{
    private Tween? change, shake;

    private bool IsChanging => change is { IsPlaying: true };

    /// <summary>The number as it is written.</summary>
    public string Text => text.Text;
    public SceneObject Object => badge;

    public void Show(int value)
    {
        change?.Kill();
        text.Text = value.ToString();
        badge.Active = true;
        badge.LocalScale = Vector2.Zero;
        change = badge.ScaleTo(1, 0.3f).Ease(Ease.OutBack);
        Flash(Color.White);
    }

    /// <param name="beginsAnew">Each rise is seen, also one that comes while the badge still moves.</param>
    public void Rise(int value, Color color, bool beginsAnew = false)
    {
        text.Text = value.ToString();
        Flash(color);
        if (IsChanging && !beginsAnew) return;
        change?.Kill();
        badge.LocalScale = Vector2.One;
        change = badge.PunchScale(new(0.2f), 0.3f);
    }

    public void Fall(int value, Color color)
    {
        text.Text = value.ToString();
        Flash(color);
        shake?.Kill(complete: true);
        shake = badge.ShakePosition(0.3f, new(5, 0), vibrato: 20);
    }

    public void Hide()
    {
        change?.Kill();
        change = badge.ScaleTo(0, 0.5f).Ease(Ease.InBack).OnComplete(() => badge.Active = false);
    }

    private void Flash(Color color)
    {
        Session.Current.Tweens.KillAllOf(icon);
        icon.Flash(color, 0.5f);
    }
}
