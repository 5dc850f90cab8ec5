namespace Game;

// The set-up of the battle, and how the turns follow each other.
public sealed partial class BattleSystem
{
    /// <summary>The player's side opens every turn cycle.</summary>
    private bool isPlayerFirst = true;

    /// <summary>The lord has been introduced, or there is none: the battle may begin.</summary>
    public void StartBattle() => Play(Open());

    /// <summary>The banner of a turn is over.</summary>
    public void StartTurn()
    {
        if (TurnState == eTurnState.EnemyTurn) Play(EnemyTurn());
        if (TurnState == eTurnState.PlayerTurn)
        {
            hasShot = false;
            IsPlayerDone = false;
            SetEnemyPattern();
            playerRoutine = Play(PlayerTurn());
        }
        if (isPlayerFirst == (TurnState == eTurnState.PlayerTurn)) AnnounceWards();
    }

    protected override void OnStart()
    {
        base.OnStart();
        if (!GameDataManager.instance.Run.IsAtLord || !uiBossTurnPanel.Exists)
        {
            StartBattle();
            return;
        }
        if (MainEnemies is [var lord, ..]) uiBossTurnPanel.SetBossTurnInfo(lord.EnemySO.Id);
        uiBossTurnPanel.Object.Active = true;
    }

    protected override void PlayBgm() => AudioController.ChangeMusic(GameDataManager.instance.Run.IsAtLord ? eMusicType.Boss : eMusicType.Battle);

    protected override void SetupStage()
    {
        fogColors = GameDataManager.instance.Run.Stage!.FogColor;
        background?.SetSprite(GameDataManager.instance.Run.ChooseBackground());
        base.SetupStage();
    }

    protected override void SetupSpawnerPayload() => ScrollSpawner.Setup(GameDataManager.instance.Satchel.Wards.DeckList);

    protected override void SetupEntities()
    {
        base.SetupEntities();
        WatchOver(Player);
        foreach (var enemy in Enemies) WatchOver(enemy);
    }

    protected override void SetupPlayer()
    {
        base.SetupPlayer();
        if (uIBloodFramePanel.Exists) Player.OnDamagedHP += uIBloodFramePanel.BloodPulse;
        mysteryBuffMgr?.Initialize(Player, this);
    }

    protected override void SetupEnemies()
    {
        (EnemyGroup, StageEnemyData) = GameDataManager.instance.Run.MeetEnemies();
        var foes = StageEnemyData.EnemyList;
        var place = Math.Max(0, 3 - foes.Count); // one or two stand in the middle
        Enemies.Clear();
        for (var i = 0; i < foes.Count; i++, place++)
        {
            if (place >= EnemyParent.Count)
            {
                Log.Error($"[BattleSystem] {StageEnemyData.CodeName} has {foes.Count} enemies, but there are {EnemyParent.Count} places.");
                return;
            }
            Join(Foes.Make(foes[i]), place);
        }
    }

    /// <summary>The pupil's first lesson, if it is due; then the relics that act at the start; then the first turn.</summary>
    private Steps Open()
    {
        if (!GameDataManager.instance.Saves.Slot.IsCharacterTutorialChecked()) yield return Start(ShowLesson(GameDataManager.instance.Run.Pupil!));
        Player.RelicMgr.SetupForBattle();
        Start(Player.RelicMgr.ShowRelicStartEffects(() =>
        {
            foreach (var enemy in Enemies.ToArray())
                if (!enemy.IsDead) Player.RelicMgr.Trigger(RelicEffectTrigger.OnBattleStart, enemy, enemy.EnemySO);
            StartNewTurn();
        }));
    }

    private Steps ShowLesson(PlayerCharacterSO character)
    {
        if (character.TutorialClipReferences.Count == 0)
        {
            Log.Warning($"[{character.CodeName}] No tutorial video clips assigned. Skipping tutorial.");
            yield break;
        }
        yield return Wait.Seconds(1);
        try
        {
            yield return Start(character.LoadTutorialClips());
            if (character.LoadedTutorialClips.Count > 0 && tutorialGuidePanel.Exists)
                yield return Start(tutorialGuidePanel.StartGuide(character.LoadedTutorialClips, "Tutorial/Character_" + character.CodeName, applyInput: false));
        }
        finally
        {
            character.ReleaseTutorialClips(); // also when the player leaves the battle
        }
        GameDataManager.instance.Saves.Slot.SetCharacterTutorialCompleted();
        GameDataManager.instance.Saves.WriteSlot();
    }

    /// <summary>Decides, once a battle, who opens the turn cycles.</summary>
    private void StartNewTurn()
    {
        isPlayerFirst = !GameDataManager.instance.Run.Watch.LastBossTurn();
        if (isPlayerFirst) BeforePlayerTurn();
        else BeforeEnemyTurn();
    }

    private void BeforePlayerTurn() => Announce(eTurnState.PlayerTurn);
    private void BeforeEnemyTurn() => Announce(eTurnState.EnemyTurn);

    private void Announce(eTurnState turn)
    {
        if (IsDecided) return;
        TurnState = turn;
        uiTurnPanel!.OpenTurnPanel(turn);
    }

    /// <summary>The wards of a new turn cycle are on their way: how many come is settled, and their shadows gather.</summary>
    private void AnnounceWards()
    {
        ScrollSpawner.SetRespawnDebuff(Player.StatusMgr.HasDebuffType(eDebuffType.Constraints) ? 1 : 0);
        if (UiWaitingSpawnDeckManager is { BSDPBtn.Object.Rect: { } satchel }) ScrollSpawner.Announce(isFirstTurn, Screen.ToWorld(satchel.PixelBounds.Center));
    }

    /// <summary>Opens a turn cycle: statuses and overlays count down, and new wards come.</summary>
    private Steps SetNewTurn()
    {
        var abyss = GameDataManager.instance.Run.Watch;
        IsTurnEndAhead = false;
        Player.StatusMgr.OnTurnEnd();
        foreach (var card in ScrollSpawner.SpawnedList.ToArray()) card.CurrentItem.Alive()?.UpdateDebuffTurn();
        if (isFirstTurn)
        {
            if (abyss.LastBossTurn()) SetEnemyPattern();
            abyss.AbyssGhost(this);
        }
        yield return Wait.Seconds(0.5f);

        Player.StatusMgr.OnTurnStart();
        NotifyNewTurn(isFirstTurn);
        if (isFirstTurn) ScrollSpawner.EndInitialPhase();
        isFirstTurn = false;
        Player.RelicMgr.Trigger(RelicEffectTrigger.PlayerTurnStart, Player);
        if (ScrollSpawner.SpawnedList.Count >= 20) AchievementManager.Unlock(eAchievement.Battle_Talisman_10);
    }
}
