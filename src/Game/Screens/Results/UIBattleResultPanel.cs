namespace Game;

/// <summary>
/// The end of a run, in a battle or anywhere else. The run has been booked and is over; the player sees what it was worth, what it opens, and two
/// ways on.
/// </summary>
public sealed class UIBattleResultPanel : Component
{
    private const float Haste = 6;

    /// <summary>Who sleeps reaches far ahead, and lies so far to the left that the hands stay beside the sheet.</summary>
    private const float Sprawl = 60;

    private RunResult result = null!;
    private TimeClaim? haste;
    private bool isCounting;

    /// <summary>The landscape behind everything, and what darkens it.</summary>
    public required CanvasGroup Backdrop { get; init; }
    public required SceneObject Landscape { get; init; }
    public required Image Shade { get; init; }

    public required CanvasGroup brpResultPanel { get; init; }
    public required Label brpResultTxt { get; init; }
    public required Image brpResultAuraImg { get; init; }
    public required FigureSprite brpResultCharacterImg { get; init; }

    /// <summary>Whoever has fallen sleeps on it.</summary>
    public required Image Cloud { get; init; }
    public required Particles brpResultClearEff { get; init; }
    public required Particles brpResultFailEff { get; init; }
    public required ScoreSheet Scores { get; init; }
    public required ExperienceBar Experience { get; init; }
    public required Button brpResultConfirmBtn { get; init; }
    public required Button brpResultSelectCharacterBtn { get; init; }
    public required Button brpResultReplayBtn { get; init; }

    /// <summary>How the pieces of the page come in, one after another.</summary>
    public required (
        SlideInUI Heading, SlideInUI Pupil, SlideInUI Aura, SlideInUI Experience, SlideInUI Confirm, SlideInUI SelectCharacter, SlideInUI Replay) Entrances { get; init; }
    public required UnlockPage NewThings { get; init; }
    public required UIBRPNCPanel brpNCPanel { get; init; }

    private static GameDataManager Game => GameDataManager.instance;

    public void Open(RunResult ending)
    {
        result = ending;
        Object.Active = true;
    }

    /// <summary>Whoever does not want to wait lets the rest come quickly.</summary>
    public void Hurry()
    {
        if (isCounting) haste ??= Time.Claim(TimeRank.GameSpeed, Haste, this);
    }

    protected override void OnCreate()
    {
        brpResultConfirmBtn.Clicked = OnClickConfirm;
        brpResultSelectCharacterBtn.Clicked = OnClickSelectCharacter;
        brpResultReplayBtn.Clicked = OnClickReplay;
    }

    protected override void OnEnable()
    {
        Time.Claim(TimeRank.GameSpeed, 1, this); // the battle may have run faster; nobody counts so quickly
        AudioController.ReleaseMusic();
        ListUIFocusManager.CloseLists();
        UIFocusManager.Instance?.ClearFocus();
        SetExits(false);
        UIFocusManager.Instance?.LeadTo(brpResultConfirmBtn);
        Start(Show());
    }

    private Steps Show()
    {
        isCounting = true;
        var isWon = result.Ending == eResultType.Clear;
        SetUp(isWon);
        Backdrop.FadeTo(1, 0.3f);
        yield return Wait.Seconds(0.3f);
        Entrances.Heading.PlayAnimation();
        yield return Wait.Seconds(0.5f);
        Entrances.Pupil.PlayAnimation();
        Entrances.Aura.PlayAnimation();
        (isWon ? brpResultClearEff : brpResultFailEff).Play();
        yield return Wait.Seconds(0.7f);

        yield return Start(Scores.Write(result));
        Entrances.Experience.PlayAnimation();
        yield return Wait.Seconds(0.5f);
        yield return Start(Experience.Gain(result.Before, result.After));
        isCounting = false;
        haste?.Dispose();
        if (result.Gifts.Count > 0 || result.NewPupil is not null) Entrances.Confirm.PlayAnimation();
        else yield return Start(ShowExits());
    }

    /// <summary>Before the button can be seen, it has the keys already.</summary>
    private void OnClickConfirm()
    {
        if (isCounting) Hurry();
        else if (brpResultConfirmBtn.IsInteractable) Start(Unlock());
    }

    private void SetUp(bool isWon)
    {
        Picture[] layers = isWon ? [Assets.Picture("bg-title")] : Game.Run.Place;
        foreach (var layer in layers) Landscape.Add(new SceneObject(layer.Name) { Rect = new(), Components = [new FigureSprite(layer.Name), new Animator()] });
        Shade.Color = Shade.Color.WithAlpha(isWon ? 0.2f : 0.6f);
        brpResultTxt.Term = isWon ? "CommonUI/Result_Successful" : "CommonUI/Result_Failed";
        brpResultTxt.Color = isWon ? TextStyles.PaleGold : TextStyles.Paper;
        brpResultAuraImg.Color = Color.Hex(isWon ? "#ffe08a" : "#a33a4a");
        (brpResultCharacterImg.Drawing, brpResultCharacterImg.Clip) = (result.Pupil.Figure, isWon ? "Clear" : "Die");
        Cloud.Object.Active = !isWon;
        if (!isWon) brpResultCharacterImg.Object.Rect!.AnchoredPosition = new(-Sprawl, 0);
        Experience.Setup(result.Before);
        AudioController.PlaySound(new(isWon ? "good" : "bad"));
    }

    /// <summary>What the run has opened, page after page, and then the ways on.</summary>
    private Steps Unlock()
    {
        brpResultConfirmBtn.IsInteractable = false;
        (brpResultPanel.IsInteractable, brpResultPanel.CatchesPointer) = (false, false);
        brpResultPanel.FadeTo(0, 0.2f);
        var shade = Shade.Color.A;
        Shade.FadeTo(Math.Max(shade, 0.42f), 0.2f);
        foreach (var wards in result.Gifts.OfType<ScrollSO>().Chunk(3))
            yield return Start(NewThings.Show("Battle/Result_NewDeck_Title", Array.ConvertAll(wards, static ward => WardCard.Shown(new DeckData(ward, 0)))));
        foreach (var relics in result.Gifts.OfType<RelicSO>().Chunk(3))
            yield return Start(NewThings.Show("Battle/Result_NewRelic_Title", Array.ConvertAll(relics, RelicCard.Shown)));
        Shade.FadeTo(shade, 0.2f);
        if (result.NewPupil is { } pupil) yield return Start(brpNCPanel.Introduce(pupil));
        (brpResultPanel.IsInteractable, brpResultPanel.CatchesPointer) = (true, true);
        brpResultPanel.FadeTo(1, 0.3f);
        yield return Start(ShowExits());
    }

    /// <summary>They hear the player once they stand: the press that led here may have been one of two, and nobody begins a run by mistake.</summary>
    private Steps ShowExits()
    {
        brpResultConfirmBtn.Object.Active = false;
        Entrances.SelectCharacter.PlayAnimation();
        Entrances.Replay.PlayAnimation();
        yield return Wait.RealSeconds(Entrances.Replay.duration);
        if (result.Ending == eResultType.Clear) AudioController.PlaySound(AudioController.Sounds.rewardOpen);
        SetExits(true);
        UIFocusManager.Instance?.LeadTo(brpResultReplayBtn, brpResultSelectCharacterBtn);
    }

    private void OnClickSelectCharacter()
    {
        SetExits(false);
        Game.returnTitleType = eReturnTitleType.Character;
        FadeSceneManager.Instance.LoadSceneWithFade(GameDataManager.TitleScene);
    }

    private void OnClickReplay()
    {
        SetExits(false);
        Game.Run.Begin(Game.Catalogue.Characters[result.Pupil.ID], result.Watch);
        AudioController.PlayUISound(new("begin"));
        FadeSceneManager.Instance.LoadSceneWithFade(GameDataManager.MapScene);
    }

    private void SetExits(bool areOpen) => brpResultSelectCharacterBtn.IsInteractable = brpResultReplayBtn.IsInteractable = areOpen;
}
