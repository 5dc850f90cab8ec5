namespace Game;

/// <summary>
/// Runs the first lesson of a slot: a pupil who has just woken up, and a broom that hits back. Nothing of it reaches the run. This file: the
/// stage, and the one way out.
/// </summary>
public sealed partial class TutorialManager : BaseStageManager
{
    /// <summary>How near the camera is at first, and where: with the pupil, who lies on the ground.</summary>
    private const float firstCamSize = 3;
    private static readonly Vector2 firstZoomPos = new(-3.72f, -1.5f);

    private readonly List<AssetHandle<Atlas>> loadedTutorialVideoHandles = [];
    private readonly List<Atlas> loadedTutorialVideos = [];

    private Camera mainCamera = null!;
    private Vector2 originZoomPos;
    private float originalCamSize;
    private Enemy enemy = null!;
    private Routine? script;
    private bool isLeaving, isShowingAim;

    /// <summary>What the run remembers of its greatest shot. Those of the lesson do not count.</summary>
    private int greatestShot;

    public required Lesson Lesson { get; init; }
    public required SceneObject enemyParent { get; init; }

    /// <summary>They are not there before the lesson comes to wards.</summary>
    public required IReadOnlyList<SceneObject> activeForSpawnZone { get; init; }

    public required TutorialGuidePanel guidePanel { get; init; }
    public required Button msgConfirmBtn { get; init; }
    public required Button skipBtn { get; init; }

    /// <summary>Asks before the lesson is skipped. There is no second one.</summary>
    public required UIConfirmPopup Question { get; init; }

    /// <summary>Shows beside the pupil what the guides show in their films.</summary>
    public required DragAnimation dragAnimation { get; init; }

    private static Saves Saves => GameDataManager.instance.Saves;

    /// <summary>Goes on to the map, whatever is being said or done.</summary>
    public void Skip()
    {
        if (isLeaving) return;
        StopRoutines();
        SaveTutorialClearData();
        Leave();
    }

    protected override void OnCreate()
    {
        msgConfirmBtn.Clicked += () => isMsgConfirmed = true;
        skipBtn.Clicked += () => Question.Open(Texts["Tutorial/Skip_Question"], Skip);
    }

    protected override void OnStart()
    {
        base.OnStart();
        UIFocusManager.Instance?.MenuRegister(skipBtn.Object.Get<FocusableButton>()!);
        Screen.Complete();
        FadeSceneManager.Instance.FadeIn(1);
        script = Start(StartTutorial());
    }

    /// <summary>The pupil aims as the hint shows it.</summary>
    protected override void OnUpdate()
    {
        var (reticle, pull) = (Player.reticle!, dragAnimation.Pull);
        if (pull != Vector2.Zero)
        {
            if (!isShowingAim) reticle.StartSelected(Player.GlobalClickHandler!.shootTrs);
            reticle.Selected(Angle.Of(pull), pull.Length() / reticle.maxDragDistance);
        }
        else if (isShowingAim)
        {
            reticle.CancelDeselect();
            Player.EndOfShoot(); // or the player could aim already
        }
        isShowingAim = pull != Vector2.Zero;
    }

    /// <summary>Letters do not grow when the camera is near, and it stays with the pupil whatever becomes of the window.</summary>
    protected override void OnLateUpdate()
    {
        Player.entityMessage!.Object.LocalScale = new(mainCamera.Size / originalCamSize);
        if (mainCamera.Size == originalCamSize) base.OnLateUpdate();
    }

    protected override void OnDestroy() => ReleaseTutorialVideos();

    protected override void PlayBgm() => AudioController.ChangeMusic(eMusicType.Tutorial);

    protected override void Setup()
    {
        greatestShot = Saves.Run.expQuestData.getMultipleDeck;
        base.Setup();
        foreach (var piece in activeForSpawnZone) piece.Active = false;
        mainCamera = Screen.Camera!;
        (originZoomPos, originalCamSize) = (mainCamera.Object.LocalPosition, mainCamera.Size);
        (mainCamera.Object.LocalPosition, mainCamera.Size) = (firstZoomPos, firstCamSize);
    }

    protected override void SetupSpawnerPayload() => ScrollSpawner.Setup(Lesson.SpawnableSOs);

    protected override void SetupEntities()
    {
        base.SetupEntities();
        WatchOver(Player);
        WatchOver(enemy);
    }

    protected override void SetupPlayer()
    {
        var hp = Lesson.CharacterSO.DefaultStats.MaxHp;
        Player.SetStageManager(this);
        Player.SetStat(new SaveStats(hp, hp));
        Player.RelicMgr.ClearAllRelics(); // those of the run come later
        Player.SetCharacter(Lesson.CharacterSO);
        Player.SetWeapon(Lesson.WeaponSO);
        Player.Graphics!.SetSprite("Die");
        Player.ShowEntityStatUI(false);
    }

    protected override void SetupEnemies()
    {
        enemy = Foes.Make(Lesson.EnemySO);
        enemyParent.Add(enemy.Object);
        enemy.SetEnemyData(this, Lesson.EnemySO, -1);
        var hp = Lesson.EnemySO.GetHp();
        enemy.SetStat(new SaveStats(hp, hp));
        enemy.ShowEntity(false, 0);
        enemy.ShowEntityStatUI(false);
        enemy.Object.Active = false;
        MainEnemies.Add(enemy);
        Enemies.Add(enemy);
    }

    /// <summary>Whoever has fallen, the lesson is over.</summary>
    protected override Steps EndSceneFlow()
    {
        script?.StopWithAwaited();
        yield return Start(Phase4());
        SaveTutorialClearData();
        yield return Wait.Seconds(2);
        Leave();
    }

    private void Leave()
    {
        isLeaving = true;
        Player.EndOfShoot();
        Saves.Run.expQuestData.getMultipleDeck = greatestShot;
        FadeSceneManager.Instance.LoadSceneWithFade(GameDataManager.MapScene);
    }

    /// <summary>The slot needs no lesson any more, whatever becomes of the game now.</summary>
    private static void SaveTutorialClearData()
    {
        Saves.Slot.isClearTutorial = true;
        Saves.WriteSlot();
    }

    private Steps LoadTutorialVideos()
    {
        yield return Start(Util.LoadAssetsWithHandles(Lesson.TutorialVideoReferences, loadedTutorialVideoHandles, loadedTutorialVideos));
        if (Lesson.TutorialVideoReferences.Count > 0 && loadedTutorialVideos.Count == 0) Log.Warning("[TutorialManager] Failed to load tutorial video clips.");
    }

    private void ReleaseTutorialVideos()
    {
        Util.ReleaseHandles(loadedTutorialVideoHandles);
        loadedTutorialVideos.Clear();
    }
}
