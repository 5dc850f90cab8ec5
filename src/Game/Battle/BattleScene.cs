namespace Game;

/// <summary>
/// The scene of every battle. Its pieces have templates of their own, each in the folder of its subject; here they are put together.
/// </summary>
public static class BattleScene
{
    public const string Name = "02_Battle";

    /// <summary>Where everybody's feet are.</summary>
    public const float Ground = -2.84f;

    /// <summary>The middle of the view. The strip of the HUD covers the top, so the field is not in the middle.</summary>
    private static readonly Vector2 viewCenter = new(0, 0.4f);

    public static IEnumerable<SceneObject> Build()
    {
        var field = Field.Make(viewCenter);
        var hud = BattleHud.Make(field.Spawner);
        var effects = BattlePlaces.Make();
        var player = Pupils.Make(hud.Tray, effects);
        var info = UIBattleInfoPanel.Make(player.Object.Get<RelicManager>()!, hud.WaitingWards);
        SceneObject[] enemySlots = [.. new[] { 0.6f, 2.3f, 4, 5.7f }.Select(x => new SceneObject("Enemy slot") { LocalPosition = new(x, Ground) })];
        var (reward, result) = (new UIBattleRewardPanel(), new UIBattleResultPanel());
        var battle = new BattleSystem
        {
            background = field.Background,
            stageZone = field.StageZone,
            ScrollSpawner = field.Spawner,
            Player = player,
            EnemyParent = [.. enemySlots],
            uiTurnPanel = hud.TurnPanel,
            uiBossTurnPanel = hud.BossPanel,
            uiInfoPanel = info,
            uIBloodFramePanel = hud.BloodFrame,
            bulletTimeGlowImg = hud.BulletTimeGlow,
            UiWaitingSpawnDeckManager = hud.WaitingWards,
            turnoverBtn = hud.TurnoverButton,
            battleSubRegisterList = [.. info.Object.GetAllInChildren<FocusableDescription>()],
            battleMenuRegisterList = [.. info.Object.GetAllInChildren<FocusableButton>()],
            touchBlockPanel = hud.TouchBlock,
            bonusGoldSystem = new() { uiCleanSweepPanel = hud.CleanSweepPanel, Rules = [new(10, 15), new(8, 10), new(5, 5)] },
            comboSystem = new() { comboPanel = hud.ComboPanel },
            RewardUI = reward,
            uibattleResultPanel = result,
        };

        yield return new SceneObject("Camera") { LocalPosition = viewCenter, Components = [new Camera(), new CameraMoxa()] };
        yield return new SceneObject("Focus")
        {
            Components =
            [
                new UIFocusManager { SceneType = eSceneType.Battle },
                new ListUIFocusManager(),
                new ListUIFocusInputHandler(),
                new BattleUIFocusInputHandler
                {
                    turnSkipBtn = hud.TurnoverButton,
                    waitingDeckBtn = hud.WaitingWards.BSDPBtn,
                    optionBtn = info.Object.GetInChildren<BIP_RightManager>()!.bip_SettingBtn,
                },
            ],
        };
        yield return field.Object;
        yield return new SceneObject("Combatants") { Children = [player.Object, .. enemySlots] };
        yield return info.Object;
        yield return hud.Object;
        yield return TextEventManager.Make();
        yield return ThreeBattles.Instead(reward);
        yield return ThreeBattles.Instead(result);
        yield return new SceneObject("Battle") { Components = [battle, battle.comboSystem, battle.bonusGoldSystem], Children = [effects.Object] };
        if (Session.Current.Platform.IsDevelopment) yield return BattleCheats.Make(battle);
    }
}
