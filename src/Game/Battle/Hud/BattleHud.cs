namespace Game;

/// <summary>What lies over a battle: the tray, the buttons and the banners.</summary>
public sealed record BattleHud(
    SceneObject Object,
    TrayRow Tray,
    ComboPanel ComboPanel,
    UIWaitingSpawnDeckManager WaitingWards,
    Button TurnoverButton,
    SceneObject TouchBlock,
    UIBattleTurnPanel TurnPanel,
    UIBossTurnPanel BossPanel,
    UICleanSweepPanel CleanSweepPanel,
    BloodFramePanel BloodFrame,
    Image BulletTimeGlow)
{
    public static BattleHud Make(ScrollSpawner spawner)
    {
        var (tray, combo, waiting) = (Game.Tray.Make(), Game.Tray.ComboCounter(), Game.WaitingWards.Make(spawner));
        var turnover = WordButton.Red("Battle/Btn_EndTurn", UIRect.Box(1612, 966, 276, 104, Anchors.BottomRight));
        turnover.IsInteractable = false;
        turnover.Object.Add(ShortcutIcon.Make(eControllerKey.NorthButton, eKeyboardKey.Backspace, new(-128, 50)));
        waiting.BSDPBtn.Object.Add(ShortcutIcon.Make(eControllerKey.WestButton, eKeyboardKey.Z, new(-70, 50)));
        foreach (var piece in new[] { waiting.BSDPBtn.Object, tray.Object, turnover.Object }) piece.Add(Rise());
        var touchBlock = new SceneObject("Touch block") { Active = false, Rect = UIRect.Fill(), Components = [new Catcher()] };
        var (bloodFrame, glow) = (BloodFramePanel.Make(), new Image("fx-edge") { Color = Color.Hex("#58c9b6").WithAlpha(0) });
        var (turn, boss, cleanSweep) = (Banners.Turn(), Banners.Boss(), Banners.CleanSweep());
        var canvas = new SceneObject("HUD")
        {
            Rect = UIRect.Fill(),
            Components = [new Canvas(CanvasKind.Camera)],
            Children =
            [
                tray.Object,
                combo.Object,
                turnover.Object,
                waiting.Object,
                new("Bullet time") { Rect = UIRect.Fill(), Components = [glow] },
                bloodFrame.Object,
                touchBlock,
                turn.Object,
                boss.Object,
                cleanSweep.Object,
            ],
        };
        return new(canvas, tray, combo, waiting, turnover, touchBlock, turn, boss, cleanSweep, bloodFrame, glow);

        static SlideInUI Rise() => new() { direction = SlideDirection.BottomToTop, slideDistance = 140, duration = 0.4f, delay = 0.3f };
    }
}
