namespace Game;

/// <summary>Shows the coins for a shot that left the field bare.</summary>
public sealed class UICleanSweepPanel : Component
{
    private const float DarkAlpha = 0.5f, MoveTime = 0.5f, HoldTime = 1;

    public required Image cspBgImg { get; init; }
    public required SceneObject cspBox { get; init; }
    public required Label cspGoldTxt { get; init; }
    public AudioClip? cspOpenSnd { get; init; }

    /// <summary>Nobody could see what happens behind the panel.</summary>
    public bool IsInTheWay { get; private set; }

    public void OpenCleanSweepGold(int gold)
    {
        StopRoutines();
        Session.Current.Tweens.KillAllIn(Object);
        cspBox.LocalScale = Vector2.Zero;
        cspGoldTxt.Text = "+" + gold;
        cspBgImg.Color = cspBgImg.Color.WithAlpha(0);
        Object.Active = IsInTheWay = true;
        AudioController.PlaySound(cspOpenSnd);
        Start(Show());
    }

    /// <summary>The battle goes on as soon as its speed allows. The words stay until one has read them.</summary>
    private Steps Show()
    {
        cspBox.ScaleTo(1, MoveTime).Ease(Ease.OutBack);
        cspBgImg.FadeTo(DarkAlpha, MoveTime);
        yield return Wait.Seconds(MoveTime);
        var end = Time.Played + HoldTime;
        yield return Wait.Seconds(HoldTime);
        IsInTheWay = false;
        cspBgImg.FadeTo(0, MoveTime);
        yield return Wait.While(() => Time.Played < end);
        cspBox.ScaleTo(0, MoveTime).Ease(Ease.InBack);
        yield return Wait.Seconds(MoveTime);
        Object.Active = false;
    }
}
