namespace Playtest;

/// <summary>A pupil with wards of many kinds, and below the strip panels that do something with them.</summary>
internal static class SatchelRoom
{
    private static readonly string[] wards =
    [
        "InkDart", "InkDart", "InkDart", "PaperScreen", "StackedLeaves", "PageCount", "ForkedFeather", "FullSatchel", "LanternGuard", "BlottedPage",
        "EchoingKnock", "GatheredGale",
    ];

    /// <summary>Begins a run with these wards.</summary>
    public static List<DeckData> Pack()
    {
        var game = FirstRun.Begin();
        game.Satchel.Wards.Clear();
        return [.. wards.Select(name => game.Satchel.Add(game.Catalogue.Wards.First(ward => ward.CodeName == name)))];
    }

    public static SceneObject[] Build(params SceneObject[] panels)
    {
        var relics = new RelicManager();
        var info = UIBattleInfoPanel.Make(relics);
        info.Object.Add(relics);
        return
        [
            TestScene.Camera(),
            UIFocusManager.Make(eSceneType.SchoolShop),
            info.Object,
            new("Panels") { Rect = new(), Components = [new Canvas(CanvasKind.Camera)], Children = [.. panels] },
        ];
    }
}
