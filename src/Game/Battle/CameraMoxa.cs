namespace Game;

/// <summary>Shakes and zooms the camera beside it, and brings it back to rest.</summary>
public sealed class CameraMoxa : Component
{
    private Camera target = null!;
    private Vector2 originalLocalPos;
    private float originalOrthographicSize;
    private Tween? shakeTween, orthoSizeTween;

    /// <summary>The component of the current camera; it may have gone.</summary>
    public static CameraMoxa? Instance
    {
        get => Session.Current.State<Shared>().Instance;
        private set => Session.Current.State<Shared>().Instance = value;
    }

    /// <summary>The camera's present place and size become those that it comes back to.</summary>
    public static void SetInit() => Instance.Alive()?.Remember();

    /// <summary>Shakes the camera, if the player likes that.</summary>
    /// <param name="onRealTime">Bullet time does not slow the shake.</param>
    public static void Shake(float duration = 0.3f, float strength = 0.2f, int vibrato = 10, float randomness = 90, bool fadeOut = true, bool onRealTime = false)
    {
        if (!Instance.Exists || !GameSettingManager.instance.SettingData.screenShakeToggleIsOn) return;
        Instance.Rest();
        Instance.shakeTween = Instance.Object.ShakePosition(duration, new(strength), vibrato, randomness, fadeOut).OnComplete(Instance.Rest);
        if (onRealTime) Instance.shakeTween.OnRealTime();
    }

    /// <summary>Zooms to a multiple of the size at rest.</summary>
    public static void DOOrthoSize(float multiple, float time)
    {
        if (!Instance.Exists) return;
        Instance.orthoSizeTween?.Kill();
        Instance.orthoSizeTween = Instance.target.SizeTo(Instance.originalOrthographicSize * multiple, time);
    }

    protected override void OnCreate()
    {
        if (Instance.Exists && Instance != this)
        {
            Destroy();
            return;
        }
        Instance = this;
        target = Object.Get<Camera>()!;
        Remember();
    }

    private void Remember() => (originalLocalPos, originalOrthographicSize) = (Object.LocalPosition, target.Size);

    private void Rest()
    {
        shakeTween?.Kill();
        Object.LocalPosition = originalLocalPos;
    }

    private sealed class Shared
    {
        public CameraMoxa? Instance;
    }
}
