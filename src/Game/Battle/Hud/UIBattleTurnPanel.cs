namespace Game;

/// <summary>The banner that says whose turn it is.</summary>
public sealed class UIBattleTurnPanel : Component
{
    private const float DarkAlpha = 0.8f, MoveTime = 0.3f, HoldTime = 0.8f;

    private static readonly Color extraShotColor = new(1, 0.8f, 0);

    private Color defaultIconColor, defaultTxtColor;
    private Sequence? battleTurnSeq;

    /// <summary>The banner of a turn has gone.</summary>
    public Action? onTurnSequenceComplete { get; set; }

    public required Image battleTurnBgImg { get; init; }
    public required Image battleTurnBox { get; init; }
    public Image[] battleTurnIconImg { get; init; } = [];
    public required Label BattleTurnTxt { get; init; }

    public void OpenTurnPanel(eTurnState turnState)
    {
        if (defaultTxtColor == default) (defaultIconColor, defaultTxtColor) = (battleTurnIconImg.FirstOrDefault()?.Color ?? Color.White, BattleTurnTxt.Color);
        Colour(defaultIconColor, defaultTxtColor);
        var isPlayers = turnState == eTurnState.PlayerTurn;
        battleTurnBox.Picture = Assets.Picture(isPlayers ? "hud-banner" : "hud-banner-foes");
        BattleTurnTxt.Term = isPlayers ? "Battle/Turn_Panel_Player" : "Battle/Turn_Panel_Enemy";
        OpenTurnPanel(triggerGlobalEvent: true, onComplete: null);
    }

    public void OpenExtraShotPanel(Action? onComplete)
    {
        BattleTurnTxt.Term = "Battle/Turn_ExtraShot";
        Colour(extraShotColor, extraShotColor);
        OpenTurnPanel(triggerGlobalEvent: false, onComplete);
    }

    /// <summary>Says where the player has come, and ends when that has been read.</summary>
    public Steps Announce(string title)
    {
        BattleTurnTxt.Term = title;
        yield return Wait.Seconds(0.3f);
        var isRead = false;
        OpenTurnPanel(triggerGlobalEvent: false, () => isRead = true);
        yield return Wait.Until(() => isRead);
    }

    /// <summary>Shows the banner with the text that it has. Opening it again cuts off the one before, whose end nobody hears.</summary>
    public void OpenTurnPanel(bool triggerGlobalEvent, Action? onComplete)
    {
        Object.Active = true;
        battleTurnSeq?.Kill();
        battleTurnBgImg.Color = battleTurnBgImg.Color.WithAlpha(0);
        battleTurnBox.FillFrom = FillFrom.Left;
        battleTurnBox.Fill = 0;
        AudioController.PlayUISound(AudioController.GetRandomClip(AudioController.Sounds.turnChange));

        battleTurnSeq = new Sequence(this).Append(battleTurnBox.FillTo(1, MoveTime)).Join(battleTurnBgImg.FadeTo(DarkAlpha, MoveTime));
        battleTurnSeq.AppendCall(() => battleTurnBox.FillFrom = FillFrom.Right).AppendPause(HoldTime);
        battleTurnSeq.Append(battleTurnBox.FillTo(0, MoveTime)).Join(battleTurnBgImg.FadeTo(0, MoveTime));
        Drift(battleTurnSeq);
        battleTurnSeq.OnComplete(() =>
        {
            Object.Active = false;
            if (triggerGlobalEvent) onTurnSequenceComplete?.Invoke();
            onComplete?.Invoke();
        });
        ShowLettering();
    }

    /// <summary>Takes the banner away before its time; nobody hears of its end.</summary>
    public void Close()
    {
        if (!Object.Active) return;
        battleTurnSeq?.Kill();
        battleTurnBox.FillFrom = FillFrom.Right;
        battleTurnSeq = new Sequence(this).Append(battleTurnBox.FillTo(0, MoveTime)).Join(battleTurnBgImg.FadeTo(0, MoveTime));
        battleTurnSeq.OnComplete(() => Object.Active = false);
    }

    public void SetBattleTurnText(string text) => BattleTurnTxt.Text = text;

    /// <summary>Tooltips would lie over it.</summary>
    protected override void OnEnable() => GameDataManager.instance.DescManager.SetHideDescription(true);
    protected override void OnDisable() => GameDataManager.instance.DescManager.SetHideDescription(false);

    protected override void OnLateUpdate() => ShowLettering();

    /// <summary>The lettering is only there while the strip lies behind all of it.</summary>
    private void ShowLettering()
    {
        var alpha = Math.Clamp(4 * battleTurnBox.Fill - 3, 0, 1);
        BattleTurnTxt.Color = BattleTurnTxt.Color.WithAlpha(alpha);
        foreach (var sign in battleTurnIconImg) sign.Color = sign.Color.WithAlpha(alpha);
        PlaceSigns();
    }

    /// <summary>Nothing on the banner stands still while it is read.</summary>
    private void Drift(Sequence banner)
    {
        const float Time = MoveTime + HoldTime;
        BattleTurnTxt.Object.LocalScale = Vector2.One;
        banner.Insert(0, BattleTurnTxt.Object.ScaleTo(1.06f, Time).Ease(Ease.Linear));
        foreach (var sign in battleTurnIconImg)
        {
            sign.Object.LocalRotation = 0;
            banner.Insert(0, sign.Object.RotateTo(90, Time).Ease(Ease.Linear));
        }
    }

    private void Colour(Color icons, Color text)
    {
        foreach (var sign in battleTurnIconImg) sign.Color = icons;
        BattleTurnTxt.Color = text;
    }

    /// <summary>One sign stands before the text, one behind it, in every language.</summary>
    private void PlaceSigns()
    {
        const float Distance = 110;
        var reach = BattleTurnTxt.TextSize.X / 2 + Distance;
        for (var i = 0; i < battleTurnIconImg.Length; i++)
            battleTurnIconImg[i].Object.Rect!.AnchoredPosition = battleTurnIconImg[i].Object.Rect!.AnchoredPosition with { X = i % 2 == 0 ? -reach : reach };
    }
}
