namespace Game;

/// <summary>Says that a battle is won, what it has paid, and what there will be to choose from.</summary>
public sealed class RewardOpening : Component
{
    private const float MoveTime = 0.5f, LeaveTime = 0.2f;

    public required Label brpOpenTxt { get; init; }

    /// <summary>The light behind the list.</summary>
    public required SceneObject brpOpenEff { get; init; }
    public required SceneObject brpOpenListPanel { get; init; }
    public required SceneObject brpOpenRelicItem { get; init; }
    public required CanvasGroup brpGoldCG { get; init; }
    public required Label brpGoldTxt { get; init; }
    public required SceneObject Coin { get; init; }

    public required PressAnywhere Press { get; init; }

    /// <summary>Until the player has seen enough.</summary>
    /// <param name="purse">Where the coins fly.</param>
    /// <param name="pay">The first coin has arrived.</param>
    public Steps Play(int gold, bool hasRelic, Vector2 purse, Action pay)
    {
        Object.Active = true;
        brpGoldTxt.Text = $"+{gold}";
        brpOpenRelicItem.Active = hasRelic;
        yield return Wait.Seconds(0.2f); // a breath, while the light goes
        brpOpenTxt.Object.ScaleTo(1, 0.3f).Ease(Ease.OutBack);
        yield return Wait.Seconds(0.3f);

        AudioController.PlayUISound(AudioController.Sounds.rewardOpen);
        brpOpenListPanel.ScaleTo(1, MoveTime).Ease(Ease.OutBack);
        brpOpenEff.ScaleTo(1, MoveTime).Ease(Ease.OutBack);
        yield return Wait.Seconds(MoveTime);

        var list = brpOpenListPanel.Rect!;
        list.MoveYTo(list.AnchoredPosition.Y - 15, 3).Ease(Ease.InOutSine).Loop(backAndForth: true);
        brpGoldCG.Object.Rect!.MoveYTo(0, MoveTime).Ease(Ease.OutBack);
        brpGoldCG.FadeTo(1, MoveTime);
        After(MoveTime, () => ThrownCoins.Throw(Object, gold, Coin.Position, purse, pay));
        yield return Start(Press.WaitForPress());

        foreach (var piece in new[] { brpOpenTxt.Object, brpOpenListPanel, brpOpenEff, brpGoldCG.Object }) piece.ScaleTo(0, LeaveTime).Ease(Ease.InQuad);
        yield return Wait.Seconds(LeaveTime);
        Object.Active = false;
    }

    protected override void OnCreate()
    {
        foreach (var growing in new[] { brpOpenTxt.Object, brpOpenEff, brpOpenListPanel }) growing.LocalScale = Vector2.Zero;
        brpGoldCG.Alpha = 0;
    }
}
