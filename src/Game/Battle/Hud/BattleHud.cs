/*
 * Assembles the overlay of a battle on a given stage and returns handles to the parts that others
 * drive later. Make builds the pieces, equips the two buttons with shortcuts and an entrance, and
 * then adds everything to the stage's Hud. The stage must already have its field with the spawner,
 * its info panel and its Hud.
 */
namespace Game;

/// <summary>What lies over a battle, beside the tray and the strip of every stage: its buttons and banners.</summary>
public sealed record BattleHud(
    ComboPanel ComboPanel,
    UIWaitingSpawnDeckManager WaitingWards,
    Button TurnoverButton,
    SceneObject TouchBlock,
    UIBossTurnPanel BossPanel,
    UICleanSweepPanel CleanSweepPanel,
    BloodFramePanel BloodFrame,
    Image BulletTimeGlow)
{
    public static BattleHud Make(Stage stage)
    {
        // The namespace is spelled out because the record has a property WaitingWards, which would
        // hide the class of that name here.
        var (combo, waiting) = (Tray.ComboCounter(), Game.WaitingWards.Make(stage.Field.Spawner));
        var turnover = WordButton.Red("Battle/Btn_EndTurn", UIRect.Box(1612, 966, 276, 104, Anchors.BottomRight));
        // The button starts dead; whoever holds TurnoverButton has to enable it.
        turnover.IsInteractable = false;
        turnover.Object.Add(ShortcutIcon.Make(eControllerKey.NorthButton, eKeyboardKey.Backspace, new(-128, 50), static () => UIFocusManager.IsFree));
        // It closes the list too.
        waiting.BSDPBtn.Object.Add(ShortcutIcon.Make(eControllerKey.WestButton, eKeyboardKey.Z, new(-70, 50), () => UIFocusManager.IsHeard && UIFocusManager.Instance!.IsForAiming || FocusOrder.Current.Top?.Object == waiting.deckPanel));
        foreach (var button in new[] { waiting.BSDPBtn, turnover }) button.Object.Add(Stage.Rise());
        // This button hangs in the Hud, not in the info panel, so its own group is added to the
        // panel's groups to be treated along with them.
        stage.InfoPanel.canvasGroup.Add(waiting.BSDPBtn.Object.Add(new CanvasGroup()));
        var touchBlock = new SceneObject("Touch block") { Active = false, Rect = UIRect.Fill(), Components = [new Catcher()] };
        // The glow is active from the start but fully transparent, so raising its alpha is enough
        // to show it.
        var (bloodFrame, glow) = (BloodFramePanel.Make(), new Image("fx-edge") { Color = Color.Hex("#58c9b6").WithAlpha(0) });
        var (boss, cleanSweep) = (Banners.Boss(), Banners.CleanSweep());
        // The order is that of layering: the touch block comes after the buttons to cover them,
        // and the banners come after the block.
        SceneObject[] pieces =
        [
            combo.Object,
            turnover.Object,
            waiting.Object,
            new("Bullet time") { Rect = UIRect.Fill(), Components = [glow] },
            bloodFrame.Object,
            touchBlock,
            boss.Object,
            cleanSweep.Object,
        ];
        foreach (var piece in pieces) stage.Hud.Add(piece);
        return new(combo, waiting, turnover, touchBlock, boss, cleanSweep, bloodFrame, glow);
    }
}
