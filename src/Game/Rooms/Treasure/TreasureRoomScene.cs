namespace Game;

/// <summary>The scene of every treasure room: a cave full of what people have lost, and a stone on which somebody plays for it.</summary>
public static class TreasureRoomScene
{
    public const string Name = "04_TreasureRoom";

    public static IEnumerable<SceneObject> Build()
    {
        var (relics, banner, reward, wards) = (new RelicManager(), Banners.Turn(), TreasureRewardPanel.Make(), SatchelResult.Make());
        var info = UIBattleInfoPanel.Make(relics);
        var stone = new CanvasGroup();
        var room = new TreasureRoomManager { Relics = relics, Banner = banner, InfoPanel = info, Stone = stone, RewardPanel = reward, WardsPanel = wards };
        return
        [
            new("Camera") { Components = [new Camera()] },
            UIFocusManager.Make(eSceneType.TreasureRoom, new TreasureRoomUIFocusInputHandler { Room = room }),
            Landscape.Make("bg-treasure-far", "bg-treasure-mid", "bg-treasure-near"),
            info.Object,
            new("Treasure room")
            {
                Rect = UIRect.Fill(),
                Components = [new Canvas(CanvasKind.Camera), relics, room],
                Children = [new("Stone") { Rect = UIRect.Fill(), Components = [stone] }, reward.Object, wards.Object, banner.Object],
            },
        ];
    }
}
