namespace Playtest;

/// <summary>The title, which tells at once how it all began.</summary>
internal static class IntroScene
{
    public static IEnumerable<SceneObject> Build() =>
        TitleScreen.Build().Append(new("Beginning") { Components = [new Beginning(static () => Scenes.FindFirst<TitleManager>()!.OpenIntroPanel())] });
}
