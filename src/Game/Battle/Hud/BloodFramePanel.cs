namespace Game;

/// <summary>Reddens the edge of the screen when the player is hurt and has few HP left.</summary>
public sealed class BloodFramePanel : Component
{
    private const float pulseDuration = 1;

    private Color saveColor;

    public required Image bloodImg { get; init; }

    /// <summary>The share of the HP at which it begins.</summary>
    public float threshold { get; init; } = 0.1f;

    public static BloodFramePanel Make()
    {
        var image = new Image("fx-edge") { Color = Color.Hex("#d4432f") };
        var panel = new BloodFramePanel { bloodImg = image };
        _ = new SceneObject("Blood frame") { Rect = UIRect.Fill(), Components = [image, panel] };
        return panel;
    }

    public void BloodPulse(SaveStats stats)
    {
        Session.Current.Tweens.KillAllOf(bloodImg);
        if (threshold * stats.MaxHp >= stats.CurrentHp) bloodImg.Color = saveColor;
        bloodImg.FadeTo(0, pulseDuration);
    }

    /// <summary>Reddens it again and again, until the player is hurt the next time.</summary>
    public void LoopPulse()
    {
        Session.Current.Tweens.KillAllOf(bloodImg);
        bloodImg.Color = saveColor.WithAlpha(0);
        bloodImg.FadeTo(1, pulseDuration).Ease(Ease.InOutSine).Loop(backAndForth: true);
    }

    protected override void OnStart()
    {
        saveColor = bloodImg.Color.WithAlpha(1);
        bloodImg.Color = bloodImg.Color.WithAlpha(0);
    }
}
