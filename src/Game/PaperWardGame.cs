namespace Game;

/// <summary>Starts the game in a fresh session: names its layers and scenes, and opens the first one.</summary>
public static class PaperWardGame
{
    /// <summary>The scene with everything that lives as long as the program. It leads to the title by itself.</summary>
    public const string BootScene = "Boot";

    public static void Start()
    {
        SetUp();
        Scenes.Load(BootScene);
    }

    /// <summary>Everything but the first scene, for those who open another one.</summary>
    public static void SetUp()
    {
        Layers.SetUp();
        SortingLayers.SetUp();
        Scenes.Define(BootScene, () => []);
    }
}
