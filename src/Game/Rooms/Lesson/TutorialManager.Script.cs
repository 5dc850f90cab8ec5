namespace Game;

// What is said and tried, in four phases.
public sealed partial class TutorialManager
{
    /// <summary>Until the speech bubble has opened. A press before cannot mean what it says.</summary>
    private const float OpenTime = 0.3f;

    /// <summary>The enemy has shown that it hits back when the pupil is down to this.</summary>
    private const int HpAfterAttackLesson = 70;

    /// <summary>A turn has used too few wards when it took no more than this.</summary>
    private const int DamageWithoutWards = 4;

    private bool isMsgConfirmed, shouldSpawnDeck;

    /// <summary>The last turn has done what it should, so the next one opens as usual.</summary>
    private bool successTurn = true;

    /// <summary>The next message of the phase.</summary>
    private int messageNum;

    private Steps StartTutorial()
    {
        GameDataManager.instance.DescManager.SetHideDescription(true); // a click on the sleeper explains nothing yet
        yield return Start(LoadTutorialVideos());
        yield return Wait.Seconds(1);
        yield return Start(Phase1());
        yield return Start(Phase2());
        yield return Start(Phase3());
    }

    /// <summary>The pupil wakes up, looks around, and sees a broom.</summary>
    private Steps Phase1()
    {
        const string Key = "Tutorial/Phase_1_Player_{0}";
        UIFocusManager.Instance!.CanRead = false;
        messageNum = 0;
        yield return Wait.Seconds(2);
        PlayerWiggle();
        yield return Wait.Seconds(2.5f);
        StandUp();
        yield return Wait.Seconds(0.5f);
        yield return Start(ShowMessages(Key, 2));

        yield return Wait.Seconds(1);
        ZoomTo((firstZoomPos + originZoomPos) / 2, (firstCamSize + originalCamSize) / 2);
        yield return Wait.Seconds(1);
        yield return Start(ShowMessages(Key, 1));

        ZoomTo(originZoomPos, originalCamSize);
        AudioController.ReleaseMusic();
        yield return Wait.Seconds(1);
        CameraMoxa.SetInit();
        AudioController.PlayMusic(eMusicType.Battle);
        AudioController.PlaySound(AudioController.Sounds.ghostIn);
        enemy.Object.Active = true;
        enemy.ShowEntity(true, 0.8f);
        yield return Wait.Seconds(2);
        yield return Start(ShowMessages(Key, 3));
        GameDataManager.instance.DescManager.SetHideDescription(false);
    }

    /// <summary>Shots at the enemy, until it has struck back often enough.</summary>
    private Steps Phase2()
    {
        messageNum = 0;
        yield return Start(ShowVideoGuide(0, "Tutorial/Phase_2_Guide", "ToEnemy", applyInput: true));
        Player.ShowEntityStatUI(true);
        enemy.ShowEntityStatUI(true);
        while (Player.CurrentHp > HpAfterAttackLesson) yield return Start(TryTurn(0, "Tutorial/Phase_2_Player_{0}", retryMessages: 1));
    }

    /// <summary>Shots into the fog, until the enemy has had enough.</summary>
    private Steps Phase3()
    {
        const string Key = "Tutorial/Phase_3_Player_{0}";
        messageNum = 0;
        foreach (var piece in activeForSpawnZone) Reveal(piece);
        yield return Start(ShowMessages(Key, 2));
        yield return Wait.Seconds(0.5f);
        shouldSpawnDeck = true;
        ScrollSpawner.NewTurnStartEvent(isFirst: false);
        yield return Wait.Seconds(1.5f);
        yield return Start(ShowMessages(Key, 2));
        UIFocusManager.Instance!.CanRead = true;
        guidePanel.Subjects = ScrollSpawner.SpawnedList.ConvertAll(static card => card.CurrentItem!.DescHandler!.Object.Get<IFocusable>()!);
        yield return Start(ShowVideoGuide(1, "Tutorial/Phase_3_Guide", "ToDeck", applyInput: false));
        while (true) yield return Start(TryTurn(DamageWithoutWards, Key, retryMessages: 2));
    }

    /// <summary>The last words. Who has fallen says nothing.</summary>
    private Steps Phase4()
    {
        messageNum = 0;
        yield return Wait.Seconds(1.3f);
        Player.ScrollCollector!.Clear();
        if (!Player.IsDead) yield return Start(ShowMessages("Tutorial/Phase_4_Player_{0}", 2));
        skipBtn.IsInteractable = false; // there is nothing left to skip
        skipBtn.Object.Get<SlideInUI>()!.Leave();
        guidePanel.ShowTutorialClear();
        Player.SuccessAnim();
    }

    /// <summary>
    /// One turn, and the enemy's answer when it took more than <paramref name="tooLittle"/>. Otherwise the pupil says what went wrong, and the
    /// next turn tries it again.
    /// </summary>
    private Steps TryTurn(int tooLittle, string retryKey, int retryMessages)
    {
        var (before, retryMessage) = (enemy.CurrentHp, messageNum);
        playerRoutine = Start(PlayerTurn());
        yield return playerRoutine;
        successTurn = before - enemy.CurrentHp > tooLittle;
        if (successTurn)
        {
            yield return Start(EnemyTurn());
            yield break;
        }
        yield return Start(ShowMessages(retryKey, retryMessages));
        messageNum = retryMessage;
        if (shouldSpawnDeck && !ScrollSpawner.SpawnedList.Exists(static card => card.deckData.SO is ScrollSO { DeckType: eDeckType.Attack }))
            ScrollSpawner.NewTurnStartEvent(isFirst: false); // with what is left nobody could do better
    }

    /// <summary>Says the next messages of a phase, one after the other.</summary>
    private Steps ShowMessages(string key, int count)
    {
        for (var i = 0; i < count; i++) yield return Start(ShowMessage(string.Format(key, messageNum)));
    }

    private Steps ShowMessage(string term)
    {
        var (focus, group) = (msgConfirmBtn.Object.Get<ListUIFocusManager>()!, msgConfirmBtn.Object.Get<CanvasGroup>()!);
        group.CatchesPointer = true;
        AudioController.PlaySound(AudioController.Sounds.messageOpen, 0.5f);
        Player.SetMassageActive(term, isAuto: false);
        yield return Wait.Seconds(OpenTime);
        focus.Register(msgConfirmBtn.Object.Get<FocusableButton>()!);
        focus.SetDefaultFocus();
        isMsgConfirmed = false;
        yield return Wait.Until(() => isMsgConfirmed);
        group.CatchesPointer = false; // a pull may begin while the bubble closes
        focus.ClearFocus();
        Player.HideMessage();
        messageNum++;
    }

    private Steps ShowVideoGuide(int clip, string msgKey, string dragTriggerName, bool applyInput)
    {
        Player.GlobalClickHandler!.dragAnimationTimer!.TriggerName = dragTriggerName; // for who hesitates later
        guidePanel.Place = dragTriggerName == "ToEnemy" ? GuidePlace.AboveFigures : GuidePlace.BesidePupil;
        guidePanel.OnVideoClipLoopEnd += () => dragAnimation.SetTrigger(dragTriggerName);
        guidePanel.OnTutorialEnd += dragAnimation.Hide;
        Start(guidePanel.StartGuide([GetTutorialVideoClip(clip)], msgKey, applyInput));
        yield return Wait.Until(() => guidePanel.IsConfirmed);
    }

    private Atlas? GetTutorialVideoClip(int index)
    {
        if (index < loadedTutorialVideos.Count) return loadedTutorialVideos[index];
        Log.Warning($"[TutorialManager] Tutorial video index ({index}) is out of range.");
        return null;
    }

    private void PlayerWiggle() => new Sequence(Player.Object)
        .Append(Player.Object.PunchPosition(new(0.08f, 0), 0.4f, vibrato: 10, elasticity: 0.6f))
        .AppendPause(0.5f)
        .Append(Player.Object.PunchPosition(new(-0.08f, 0), 0.3f, vibrato: 10, elasticity: 0.5f));

    private void StandUp()
    {
        Player.Graphics!.SetSprite("idle");
        Player.TakeStance();
    }

    private void ZoomTo(Vector2 place, float size)
    {
        mainCamera.Object.MoveLocalTo(place, 1);
        mainCamera.SizeTo(size, 1);
    }

    private static void Reveal(SceneObject piece)
    {
        piece.Active = true;
        foreach (var picture in piece.GetAllInChildren<Renderer>())
        {
            var alpha = picture.Color.A;
            picture.Color = picture.Color.WithAlpha(0);
            picture.FadeTo(alpha, 0.8f);
        }
    }
}
