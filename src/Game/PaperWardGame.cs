namespace Game;

/// <summary>Starts the game in a fresh session: names its layers and scenes, and opens the first one.</summary>
public static class PaperWardGame
{
    /// <summary>The scene with everything that lives as long as the program. It leads to the title by itself.</summary>
    public const string BootScene = "Boot";

    /// <summary>What is needed wherever somebody shoots.</summary>
    private static readonly string[] field = ["bg-fog/veil", "bg-post/post", "wards", "icons", "interface", "signs", "effects", "field", "pupils"];

    public static void Start()
    {
        SetUp();
        GameSettingManager.RestoreLanguage();
        Assets.Preload([TitlePanelManager.GameName, .. TitleScreen.Pictures]); // meanwhile the game boots
        Scenes.Load(Store.IsTaken ? AlreadyOpen.Scene : BootScene);
    }

    /// <summary>Everything but the first scene, for those who open another one.</summary>
    public static void SetUp()
    {
        Layers.SetUp();
        SaveService.Bootstrap();
        Scenes.Define(BootScene, Boot);
        Scenes.Define(AlreadyOpen.Scene, AlreadyOpen.Build, "interface");
        Scenes.Define(GameDataManager.TitleScene, TitleScreen.Build, TitleScreen.Pictures);
        Scenes.Define(GameDataManager.TutorialScene, LessonScene.Build, [.. field, "foes-school"]);
        Scenes.Define(GameDataManager.MapScene, MapScene.Build, "map", "pupils", "icons", "interface", "effects");
        Scenes.Define(BattleScene.Name, BattleScene.Build, [.. field, "foes-school"]);
        Scenes.Define(RestSiteScene.Name, RestSiteScene.Build, field);
        Scenes.Define(UpgradeRoomScene.Name, UpgradeRoomScene.Build, field);
        Scenes.Define(TreasureRoomScene.Name, TreasureRoomScene.Build, "games", "relics", "wards", "signs", "icons", "interface", "effects");
        Scenes.Define(SchoolShopScene.Name, SchoolShopScene.Build, "shop", "relics", "wards", "signs", "icons", "interface", "effects");
        Scenes.Define(MysteryEventScene.Name, MysteryEventScene.Build, "map", "pupils", "relics", "wards", "signs", "icons", "interface", "effects");
    }

    private static IEnumerable<SceneObject> Boot()
    {
        var atlasLoader = new AtlasLoader { preloadAtlasKeys = [TitlePanelManager.GameName] };
        try
        {
            var game = new GameDataManager { LeadsToTitle = true, atlasLoader = atlasLoader };
            return [Single(game, atlasLoader), Single(new GameSettingManager()), Single(new XeltAnalyticsManager()), Single(new FadeSceneManager())];
        }
        catch (ContentFaults faults)
        {
            return DamagedScreen.Build(faults);
        }

        // Single components are found by the name of their object.
        static SceneObject Single(params ReadOnlySpan<Component> components) => new(components[0].GetType().Name) { Components = components };
    }
}
