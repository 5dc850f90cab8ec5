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
            new("Stone") { Rect = UIRect.Fill(), Components = [new Canvas(CanvasKind.Camera) { Order = -2 }, stone] }, // behind the strip: the capsule machine comes close
            reward.Dark.Object,
            info.Object,
            new("Treasure room")
            {
                Rect = UIRect.Fill(),
                Components = [new Canvas(CanvasKind.Camera), relics, room],
                Children = [reward.Object, wards.Object, banner.Object],
            },
        ];
    }
}
