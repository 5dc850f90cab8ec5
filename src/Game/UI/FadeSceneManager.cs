namespace Game;

/// <summary>Changes scenes behind a black curtain, which also keeps the pointer away while it moves and while it is closed.</summary>
public sealed class FadeSceneManager : SingletonPass<FadeSceneManager>
{
    private const float DefaultDuration = 0.3f;

    /// <summary>By then a new scene has brought in all that it begins with.</summary>
    public const int FramesToSettle = 5;

    private readonly Image curtain = new() { Color = Color.Black.WithAlpha(0) };
    private readonly Catcher catcher = new() { Enabled = false };
    private Routine? fade;
    private Request? next;
    private bool isLoading;

    public static FadeSceneManager Instance => instance;

    /// <summary>The curtain moves, or is closed.</summary>
    public bool IsShut => catcher.Enabled;

    private bool IsFading => fade is { IsRunning: true };

    /// <summary>Closes the curtain. A negative duration means the usual one, here and below.</summary>
    public void FadeOut(float duration = -1, Action? onComplete = null) => StartFade(0, 1, duration, onComplete);

    public void FadeIn(float duration = -1, Action? onComplete = null) => StartFade(1, 0, duration, onComplete);

    /// <summary>
    /// Replaces the scene while nobody sees it; <paramref name="beforeActivate"/> is the old scene's last moment. Until the
    /// curtain has closed a new request takes the place of the last one, later it comes after it.
    /// </summary>
    public void LoadSceneWithFade(string sceneName, float fadeOut = -1, float fadeIn = -1, Action? beforeActivate = null) =>
        Ask(new(sceneName, fadeIn, beforeActivate), fadeOut);

    /// <summary>Begins the scene anew, without those that have joined it.</summary>
    public void ReloadCurrentScene(float fadeOut = -1, float fadeIn = -1) => LoadSceneWithFade(Scenes.All().ElementAt(1).Name, fadeOut, fadeIn);

    /// <summary>Lets another scene join the one that is there.</summary>
    public void LoadAdditiveWithFade(string sceneName, float fadeOut = -1, float fadeIn = -1, Action? beforeActivate = null) =>
        Ask(new(sceneName, fadeIn, beforeActivate) { Joins = true }, fadeOut);

    /// <summary>Takes a scene away that has joined another one.</summary>
    public void UnloadAdditiveWithFade(string sceneName, float fadeOut = -1, float fadeIn = -1) =>
        Ask(new(sceneName, fadeIn, null) { Leaves = true }, fadeOut);

    protected override void OnCreate()
    {
        base.OnCreate();
        Object.Add(new SceneObject("Curtain")
        {
            Rect = UIRect.Fill(),
            Components = [new Canvas(CanvasKind.Overlay) { Order = 1000 }, curtain, catcher],
        });
    }

    private void Ask(Request request, float fadeOut)
    {
        next = request;
        if (!isLoading) Start(Load(fadeOut));
    }

    private Steps Load(float fadeOut)
    {
        isLoading = true;
        do
        {
            FadeOut(fadeOut);
            while (IsFading) yield return Wait.Frame;
        }
        while (curtain.Color.A < 1); // somebody else has opened it meanwhile

        var fadeIn = 0f;
        while (next is { } request)
        {
            next = null;
            fadeIn = request.FadeIn;
            if (request.Leaves)
            {
                if (Scenes.All().Skip(2).LastOrDefault(scene => scene.Name == request.SceneName) is { } guest) Scenes.Unload(guest);
                continue;
            }
            var load = Scenes.Load(request.SceneName, request.Joins);
            if (load.HasFailed) continue;
            load.AllowActivation = false;
            while (load.Progress < 0.9f) yield return Wait.Frame;
            if (request.BeforeActivate is { } last) Log.Guard(last, this);
            load.AllowActivation = true;
            while (!load.IsDone) yield return Wait.Frame;

            for (var frame = 0; frame < FramesToSettle; frame++) yield return Wait.Frame;
            Screen.Complete();
        }
        isLoading = false;
        if (!IsFading) FadeIn(fadeIn); // a scene may open the curtain itself
    }

    private void StartFade(float from, float to, float duration, Action? onComplete)
    {
        fade?.Stop();
        fade = Start(Fade(from, to, duration < 0 ? DefaultDuration : duration, onComplete));
    }

    private Steps Fade(float from, float to, float duration, Action? onComplete)
    {
        catcher.Enabled = true;
        for (var t = Time.RealDelta; t < duration; t += Time.RealDelta)
        {
            curtain.Color = Color.Black.WithAlpha(float.Lerp(from, to, t / duration));
            yield return Wait.Frame;
        }
        curtain.Color = Color.Black.WithAlpha(to);
        catcher.Enabled = to > 0;
        onComplete?.Invoke();
    }

    private sealed record Request(string SceneName, float FadeIn, Action? BeforeActivate)
    {
        public bool Joins { get; init; }
        public bool Leaves { get; init; }
    }
}
