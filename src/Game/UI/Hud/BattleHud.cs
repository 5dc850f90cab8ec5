/*
 * Builds the object tree that lies over a battle and hands it back with typed references to its
 * parts. Make has each part built by its own factory, hangs them below one canvas, and returns a
 * record that points to the same instances. Whoever holds the record can therefore switch a button
 * or a banner without searching the tree.
 */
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
    UICleanSweepPanel CleanSweepPanel)
{
    public static BattleHud Make(ScrollSpawner spawner)
    {
        // The prefix Game. is needed because Tray and WaitingWards alone would name this record's
        // own properties here, not the factories.
        var (tray, combo, waiting) = (Game.Tray.Make(), Game.Tray.ComboCounter(), Game.WaitingWards.Make(spawner));
        // Starts locked, so the turn cannot be ended until somebody sets IsInteractable through
        // TurnoverButton.
        var turnover = new Button("hud-button") { IsInteractable = false };
        // Fills its parent but starts inactive; it takes part only once a holder of the record
        // activates it.
        var touchBlock = new SceneObject("Touch block") { Active = false, Rect = UIRect.Fill(), Components = [new Catcher()] };
        var (turn, boss, cleanSweep) = (Banners.Turn(), Banners.Boss(), Banners.CleanSweep());
        var canvas = new SceneObject("HUD")
        {
            Rect = UIRect.Fill(),
            Components = [new Canvas(CanvasKind.Camera)],
            Children =
            [
                tray.Object,
                combo.Object,
                new("Turnover")
                {
                    Rect = UIRect.Box(1612, 966, 276, 104, Anchors.BottomRight),
                    Components = [new Image(), turnover],
                    Children = [new("Label") { Rect = UIRect.Fill(35, 0, 35, 0), Components = [new Label { Term = "Battle/Btn_EndTurn", Style = TextStyles.Button }] }],
                },
                waiting.Object,
                touchBlock,
                turn.Object,
                boss.Object,
                cleanSweep.Object,
            ],
        };
        // The arguments go by position, so their order must follow the record's parameters.
        return new(canvas, tray, combo, waiting, turnover, touchBlock, turn, boss, cleanSweep);
    }
}
