/*
 * Builds the upgrade room on the common stage, which brings the field, the player and the focus.
 * Build dresses that stage, hangs the panels on its HUD and hands the same panels to an
 * UpgradeSystem, which runs the room from then on.
 */
namespace Game;

/// <summary>The scene of every upgrade room: the shed of the whetstones, where wards are sharpened.</summary>
public static class UpgradeRoomScene
{
    public const string Name = "06_UpgradeRoom";

    public static IEnumerable<SceneObject> Build()
    {
        var stage = Stage.Make(eSceneType.UpgradeRoom, speed: GameSpeedBtn.Make());
        stage.Field.Background.SetSprite([Assets.Picture("bg-upgrade-far"), Assets.Picture("bg-upgrade-mid"), Assets.Picture("bg-upgrade-near")]);
        stage.Field.Spawner.firstSpawnCount = 12;
        stage.TurnPanel.BattleTurnTxt.Term = "CommonUI/TurnPanel_Title_Upgrade";
        stage.Player.ShowEntityStatUI(false); // nothing here touches the HP
        stage.Player.UiEntityStatPanel!.Object.Parent!.Add(Pupils.ReadingSign(new(0, -32)));

        var count = UpgradeCountPanel.Make();
        var (choice, result, refusal) = (WardList.Make(), SatchelResult.Make(), UIConfirmPopup.MakeNotice("sym-16004"));
        // The room only gets references to these pieces; being on the HUD is what puts them into
        // the scene, so a new panel has to be added here as well as to the UpgradeSystem below.
        foreach (var piece in new[] { count.Object, choice.Object, result.Object, refusal.Object }) stage.Hud.Add(piece);
        stage.Focus.Add(new UpgradeRoomUIFocusInputHandler { player = stage.Player });
        var room = new UpgradeSystem
        {
            Stage = stage,
            spawnableSOs = GameDataManager.instance.Catalogue.Rooms.UpgradeRoom,
            upgradeCountPanel = count,
            uiDeckListPanel = choice,
            uiResultDeckListPanel = result,
            Refusal = refusal,
        };
        return [.. stage.Objects, new("Upgrade room") { Components = [room] }];
    }
}
