namespace Game;

/// <summary>Shows the coins for a shot that left the field bare.</summary>
public sealed class UICleanSweepPanel : Component
{
    private const float DarkAlpha = 0.5f, MoveTime = 0.5f, HoldTime = 1;

    private Sequence? cspSeq;

    public required Image cspBgImg { get; init; }
    public required SceneObject cspBox { get; init; }
    public required Label cspGoldTxt { get; init; }
    public AudioClip? cspOpenSnd { get; init; }

    /// <summary>Nobody could see what happens behind the panel.</summary>
    public bool IsInTheWay { get; private set; }

    public void OpenCleanSweepGold(int gold)
    {
        cspSeq?.Kill();
        cspBox.LocalScale = Vector2.Zero;
        cspGoldTxt.Text = "+" + gold;
        cspBgImg.Color = cspBgImg.Color.WithAlpha(0);
        Object.Active = IsInTheWay = true;
        AudioController.PlaySound(cspOpenSnd);

        cspSeq = new Sequence(this).Append(cspBox.ScaleTo(1, MoveTime).Ease(Ease.OutBack)).Join(cspBgImg.FadeTo(DarkAlpha, MoveTime));
        cspSeq.AppendPause(HoldTime).AppendCall(() => IsInTheWay = false).Append(cspBox.ScaleTo(0, MoveTime).Ease(Ease.InBack)).Join(cspBgImg.FadeTo(0, MoveTime));
        cspSeq.OnComplete(() => Object.Active = false);
    }
}
