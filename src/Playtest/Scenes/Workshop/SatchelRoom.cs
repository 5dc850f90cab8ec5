using Engine;
using Game;

namespace Playtest;

/// <summary>A pupil with a full satchel, and below the strip a panel that does something with it.</summary>
internal static class SatchelRoom
{
    /// <param name="open">Begins when everything stands.</param>
    public static SceneObject[] Build(Action open, params SceneObject[] panels)
    {
        var game = GameDataManager.instance;
        game.Saves.Select(0);
        game.Run.Begin(game.Catalogue.Characters[0]);
        foreach (var ward in game.Catalogue.WardsOf(ScrollPool.Neutral).Take(8)) game.Satchel.Add(ward);
        var relics = new RelicManager();
        var info = UIBattleInfoPanel.Make(relics, speed: null);
        info.Object.Add(relics);
        return
        [
            new("Camera") { Components = [new Camera { Background = Color.Hex("#3b6c8d") }] },
            new("Focus") { Components = [new UIFocusManager { SceneType = eSceneType.SchoolShop }, new ListUIFocusManager(), new ListUIFocusInputHandler()] },
            info.Object,
            new("Panels") { Rect = new(), Components = [new Canvas(CanvasKind.Camera), new Beginning(open)], Children = [.. panels] },
        ];
    }
}
