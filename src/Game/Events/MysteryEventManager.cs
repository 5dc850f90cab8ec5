namespace Game;

/// <summary>Runs a strange meeting: shows who is there, tells the tale, and lets happen what the pupil answers.</summary>
public sealed class MysteryEventManager : Component
{
    /// <summary>Seconds between the picture and the tale.</summary>
    private const float PaperDelay = 0.15f;

    private readonly List<MysteryAnswerBtn> answers = [];
    private readonly TalePaper tale = TalePaper.Make();
    private TalePaper? result;
    private int chosen = -1, running, coins;

    /// <summary>A game with its verdict. What came of it is seen when it has gone.</summary>
    private Component? cover;

    /// <summary>There are new things to be read.</summary>
    private bool hasNews;

    public required RelicManager Relics { get; init; }
    public required UIBattleTurnPanel Banner { get; init; }
    public required UIBattleInfoPanel InfoPanel { get; init; }

    /// <summary>Where the picture hangs, and where papers and answers lie.</summary>
    public required SceneObject Frame { get; init; }
    public required SceneObject Desk { get; init; }

    /// <summary>Who answers.</summary>
    public required Animator Pupil { get; init; }
    public required Button ExitBtn { get; init; }

    /// <summary>Stands in the place of the exit when a champion has been called: there is no way around him.</summary>
    public required Button ChallengeBtn { get; init; }

    /// <summary>Shows what becomes of the satchel, and lets the player choose from it.</summary>
    public required UIResultDeckListPanel WardsPanel { get; init; }
    public required UIDeckListPanel WardList { get; init; }
    public required UIBattleResultPanel RunEnd { get; init; }

    /// <summary>None when nobody is there.</summary>
    public MysteryEventSO? Event { get; private set; }
    public IReadOnlyList<MysteryAnswerBtn> Answers => answers;

    /// <summary>What leads on from here, as soon as the result has been told.</summary>
    public Button? Onward { get; private set; }

    /// <summary>Which of its ways the last effect has taken.</summary>
    public int Ending { get; set; }

    /// <summary>The answer has cost the pupil's last HP.</summary>
    public bool HasFallen { get; private set; }

    /// <summary>The wards with which the answer has already done something.</summary>
    public List<DeckData> Touched { get; } = [];

    private static GameDataManager Game => GameDataManager.instance;

    /// <summary>Shows what has become of the satchel. What several effects show lies side by side; the result is told after all of it.</summary>
    /// <param name="play">Plays it on the panel, and calls when it has been seen.</param>
    public void Show(Action<UIResultDeckListPanel, Action> play)
    {
        running++;
        Start(WhenUncovered(() => play(WardsPanel, () => running--)));
    }

    /// <summary>The same for wards and relics that have come or changed: they lie there until the player has read them.</summary>
    public void ShowUntilRead(Action<UIResultDeckListPanel, Action> play)
    {
        hasNews = true;
        Show(play);
    }

    /// <summary>The pupil has lost HP.</summary>
    public void Hurt() => Start(WhenUncovered(() =>
    {
        InfoUIEventDispatcher.NotifyHpChanged();
        Pupil.SetTrigger("Damage");
        AudioController.PlaySound(new("drain"), 0.6f);
        Game.KeyManager.VibrationController();
    }));

    /// <summary>Lays a game over the meeting, until the player has seen its verdict. What comes of it is saved before that, and shown after it.</summary>
    public void Cover(Component game)
    {
        cover = game;
        Object.Add(game.Object);
        InfoUIEventDispatcher.Hold(this);
        Start(WhenUncovered(InfoUIEventDispatcher.Release));
    }

    protected override void OnEnable()
    {
        Texts.LanguageChanged += Write;
        InfoUIEventDispatcher.OnGoldChanged += ThrowCoins;
    }

    protected override void OnDisable()
    {
        Texts.LanguageChanged -= Write;
        InfoUIEventDispatcher.OnGoldChanged -= ThrowCoins;
    }

    protected override void OnStart()
    {
        AudioController.ChangeMusic(eMusicType.MysteryEvent);
        InfoPanel.TakeFocus();
        ExitBtn.Clicked = () => LeaveFor(GameDataManager.MapScene);
        ChallengeBtn.Clicked = () => LeaveFor(BattleScene.Name);
        ExitBtn.Object.Active = ChallengeBtn.Object.Active = false;
        Game.Run.IsEliteChallenge = false;
        coins = Game.Purse.Coins;
        Event = MysteryEventSelector.GetRandomEvent(Game.Run.Stage!.Act, Relics);
        Game.Run.Save();
        Start(Event is null ? PassBy() : Meet(Event));
    }

    private Steps PassBy()
    {
        Log.Warning("[MysteryEventManager] Nothing can happen here.");
        Game.Run.ClearNode();
        yield return Start(Banner.Announce("MapInfo/MLI_Name_Event"));
        FadeSceneManager.Instance.LoadSceneWithFade(GameDataManager.MapScene);
    }

    private Steps Meet(MysteryEventSO meeting)
    {
        var (place, figures) = MeetingPicture.Make(meeting);
        Frame.Add(place.Object);
        Frame.Add(figures.Object);
        yield return Start(Banner.Announce(meeting.Title));
        yield return Start(MeetingPicture.Reveal(place, figures));
        yield return Wait.Seconds(PaperDelay);
        Desk.Add(tale.Object);
        tale.Tell(meeting.Tell(Relics), 1.4f);
        yield return Wait.Seconds(0.6f);
        for (var i = 0; i < meeting.Choices.Count; i++)
        {
            var (number, answer) = (i, MysteryAnswerBtn.Make(meeting.Choices[i].Sign, i, meeting.Choices.Count));
            answer.Text.Text = meeting.TellAnswer(i, Relics);
            answer.Button.Clicked = () => Choose(meeting, number);
            Desk.Add(answer.Object);
            answer.Appear();
            answers.Add(answer);
        }
        yield return Wait.Seconds(1);
        foreach (var answer in answers) answer.Open(true);
        UIFocusManager.Instance?.LeadTo(answers.Select(static answer => answer.Button));
    }

    private void Choose(MysteryEventSO meeting, int answer)
    {
        if (chosen >= 0) return;
        chosen = answer;
        UIFocusManager.Instance?.ClearFocus(eUIFocusType.Main);
        UIFocusManager.Instance?.HideRegister(); // it may have been in the strip
        foreach (var plate in answers) plate.Sink();
        tale.Sink();
        Start(Answer(meeting));
    }

    /// <summary>Lets everything happen that comes of an answer, and ends when the player has seen it. Who <see cref="HasFallen"/> does not go on.</summary>
    public Steps LetHappen(MysteryEventSO meeting, int answer)
    {
        foreach (var effect in meeting.Choices[answer].Effects)
        {
            Ending = 0;
            yield return Start(effect.Apply(this));
            if (Game.Saves.Run.saveStats!.CurrentHp > 0) continue;
            yield return Start(EndGame());
            yield break;
        }
        if (!Game.Run.IsEliteChallenge) Game.Run.ClearNode(); // a champion leaves it open until he is beaten
        XeltAnalyticsManager.instance.RecordLog_MysteryEventChoice(meeting, answer);
        yield return Wait.While(() => cover.Exists);
        yield return Wait.Seconds(0.6f);
        yield return Wait.Until(() => running == 0);
        if (hasNews) yield return Start(WardsPanel.Press.WaitForPress());
        WardsPanel.Hide();
    }

    private Steps WhenUncovered(Action show)
    {
        yield return Wait.While(() => cover.Exists);
        show();
    }

    private Steps Answer(MysteryEventSO meeting)
    {
        var before = Belongings.Now();
        yield return Start(LetHappen(meeting, chosen));
        if (HasFallen) yield break;
        AudioController.PlaySound(new("messageOpen"));
        result = TalePaper.Make(before.Changes());
        Desk.Add(result.Object);
        result.Tell(Texts[meeting.ResultTerm(chosen, Ending)], 0.9f);
        if (before.HaveGrown) Pupil.SetTrigger("Positive");
        yield return Wait.Seconds(1);
        Onward = Game.Run.IsEliteChallenge ? ChallengeBtn : ExitBtn;
        Onward.Object.Active = true;
        UIFocusManager.Instance?.LeadTo(Onward);
        foreach (var picture in result.Object.GetAllInChildren<FocusableDescription>()) UIFocusManager.Instance?.Register(picture);
    }

    /// <summary>Whatever the stranger takes or gives flies between the purse and the picture.</summary>
    private void ThrowCoins()
    {
        var change = Game.Purse.Coins - coins;
        coins = Game.Purse.Coins;
        var (purse, stranger) = (Scenes.FindFirst<UIStageInfoPanel>()!.goldDescObj.Object.Position, Frame.Position);
        ThrownCoins.Throw(Object, Math.Abs(change), change < 0 ? purse : stranger, change < 0 ? stranger : purse);
    }

    private Steps EndGame()
    {
        const float FallTime = 2;
        HasFallen = true;
        Pupil.SetTrigger("Dead");
        AudioController.PlaySound(AudioController.Sounds.playerDeath);
        XeltAnalyticsManager.instance.RecordLog_FinishedStage(eResultType.Fail, Game.Saves.Run, Game.Run.Node, player: null, eEnemyGroup.None, -1);
        AchievementManager.Unlock(eAchievement.Battle_Death_14);
        AchievementManager.Unlock(eAchievement.Battle_Event_11);
        yield return Wait.Seconds(FallTime);
        RunEnd.Open(RunResult.Book(eResultType.Fail));
    }

    private void LeaveFor(string scene)
    {
        Onward!.IsInteractable = false;
        FadeSceneManager.Instance.LoadSceneWithFade(scene);
    }

    private void Write()
    {
        if (Event is not { } meeting) return;
        tale.Write(meeting.Tell(Relics));
        for (var i = 0; i < answers.Count; i++) answers[i].Text.Text = meeting.TellAnswer(i, Relics);
        result.Alive()?.Write(Texts[meeting.ResultTerm(chosen, Ending)]);
    }
}
