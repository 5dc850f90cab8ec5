namespace Game;

/// <summary>The first lesson of a slot. It has nothing to teach yet, and opens the map.</summary>
public sealed class FirstLesson : Component
{
    public static IEnumerable<SceneObject> Build() => [new("Camera") { Components = [new Camera()] }, new("Lesson") { Components = [new FirstLesson()] }];

    protected override void OnStart()
    {
        var saves = GameDataManager.instance.Saves;
        saves.Slot.isClearTutorial = true;
        saves.WriteSlot();
        FadeSceneManager.Instance.LoadSceneWithFade(GameDataManager.MapScene);
    }
}
