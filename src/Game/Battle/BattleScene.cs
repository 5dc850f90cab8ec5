/*
 * Assembles the objects of a battle and wires them by hand. The stage comes first, since the HUD
 * is made from it and the enemy slots are put on it. The battle system then receives these same
 * instances through its fields, and works on them once the fight runs. Finally the pieces are
 * handed out one after another.
 */
namespace Game;

/// <summary>The scene of every battle: the stage, and on it the places of the foes, the turns and the results.</summary>
public static class BattleScene
{
    public const string Name = "02_Battle";

    /// <summary>
    /// An iterator: nothing is made until the caller enumerates it, and enumerating twice would
    /// build a second set.
    /// </summary>
    public static IEnumerable<SceneObject> Build()
    {
        var effects = BattlePlaces.Make();
        var guide = TutorialGuidePanel.Make();
        guide.Place = GuidePlace.AbovePupil;
        var stage = Stage.Make(eSceneType.Battle, effects, GameSpeedBtn.Make(), guide);
        var hud = BattleHud.Make(stage);
        // The index here is the place number the battle reckons with, front to back. SetupEnemies
        // starts at place 3 minus the number of foes, but not below 0: two foes take places 1 and
        // 2, at x 2.3 and 4, and a fifth foe finds no place.
        SceneObject[] enemySlots = [.. new[] { 0.6f, 2.3f, 4, 5.7f }.Select(x => new SceneObject("Enemy slot") { LocalPosition = new(x, Stage.Ground) })];
        foreach (var slot in enemySlots) stage.Combatants.Add(slot);
        var (tale, reward, result) = (EndingCutsceneManager.Make(), RewardScreen.Make(), ResultScreen.Make());
        stage.Hud.Add(reward.Object);
        var battle = new BattleSystem
        {
            Stage = stage,
            EnemyParent = [.. enemySlots],
            uiBossTurnPanel = hud.BossPanel,
            uIBloodFramePanel = hud.BloodFrame,
            bulletTimeGlowImg = hud.BulletTimeGlow,
            UiWaitingSpawnDeckManager = hud.WaitingWards,
            turnoverBtn = hud.TurnoverButton,
            touchBlockPanel = hud.TouchBlock,
            bonusGoldSystem = new() { uiCleanSweepPanel = hud.CleanSweepPanel, Rules = [new(10, 15), new(8, 10), new(5, 5)] },
            comboSystem = new() { comboPanel = hud.ComboPanel },
            mysteryBuffMgr = new(),
            endingCutsceneManager = tale,
            tutorialGuidePanel = guide,
            RewardUI = reward,
            uibattleResultPanel = result,
        };
        // Shares its buttons with the battle system, so both act on the same instances.
        stage.Focus.Add(new BattleUIFocusInputHandler
        {
            player = stage.Player,
            turnSkipBtn = hud.TurnoverButton,
            waitingDeckBtn = hud.WaitingWards.BSDPBtn,
            Reward = reward.Choice,
            selectCharacterBtn = result.brpResultSelectCharacterBtn,
            reStartBtn = result.brpResultReplayBtn,
        });

        foreach (var piece in stage.Objects) yield return piece;
        yield return reward.Dark.Object;
        yield return tale.Object;
        yield return result.Object;
        yield return new SceneObject("Battle") { Components = [battle, battle.comboSystem, battle.bonusGoldSystem], Children = [effects.Object] };
        if (Session.Current.Platform.IsDevelopment) yield return BattleCheats.Make(battle);
    }
}
