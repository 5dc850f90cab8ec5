/*
 * Builds a canvas with one button that toggles a column of three more, hidden at first. These set
 * no turn state themselves: they deal damage to the enemies or the player and leave the decision
 * to the stage's own checks.
 */
namespace Game;

/// <summary>Buttons that end a battle at once, for those who make the game.</summary>
public static class BattleCheats
{
    private const int Deadly = 999;

    public static SceneObject Make(BattleSystem battle)
    {
        var buttons = new SceneObject("Buttons")
        {
            Active = false,
            Rect = UIRect.Box(36, 160, 230, 250, Anchors.TopLeft),
            Components = [new ColumnLayout(8)],
            Children = [Button("Win", KillAll), Button("Win and go to the lord", GoToLord), Button("Lose", Die)],
        };
        var panel = new TogglePanel { targetPanel = buttons };
        var open = Button("Cheats", panel.Toggle);
        return new("Cheats")
        {
            Rect = UIRect.Fill(),
            Components = [new Canvas(CanvasKind.Camera) { Order = 100 }, panel],
            Children = [new("Corner") { Rect = UIRect.Box(36, 90, 230, 60, Anchors.TopLeft), Components = [new ColumnLayout()], Children = [open] }, buttons],
        };

        void KillAll()
        {
            // AliveEnemies builds a new list on each read, so a death that changes the battle's
            // own list does not disturb this loop.
            foreach (var enemy in battle.AliveEnemies) enemy.TakeDamage(Deadly, battle.Player);
        }

        void GoToLord()
        {
            const int LayerBeforeLord = 14;
            KillAll();
            // Appends the first node found in row 14 to the saved path, and First throws if that
            // row has none. Without a saved map, only the killing happens.
            if (GameDataManager.instance.Saves.Map is { } map) map.path.Add(map.nodes.First(static node => node.point.y == LayerBeforeLord).point);
        }

        void Die() => battle.Player.TakeDamage(Deadly, battle.Player);
    }

    private static SceneObject Button(string text, Action action) => new(text)
    {
        Rect = new() { SizeBeyondAnchors = new(230, 60) },
        Components = [new Image(), new Button("hud-quiet") { OnClick = action, Navigation = Navigation.None }],
        Children = [new("Text") { Rect = UIRect.Fill(10), Components = [new Label(text) { Style = TextStyles.OnLacquer }] }],
    };
}
