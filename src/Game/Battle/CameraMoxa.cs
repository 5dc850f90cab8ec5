namespace Game;

/// <summary>Shakes and zooms the camera, and brings it back to rest.</summary>
public sealed class CameraMoxa : Component
{
    /// <summary>The component of the current camera; it may have gone.</summary>
    public static CameraMoxa? Instance
    {
        get => Session.Current.State<Shared>().Instance;
        private set => Session.Current.State<Shared>().Instance = value;
    }

    /// <summary>The camera's present place and size are those it comes back to.</summary>
    public static void SetInit() => throw new NotImplementedException();

    public static void Shake(float duration = 0.3f, float strength = 0.2f, int vibrato = 10, float randomness = 90, bool fadeOut = true, bool onRealTime = false) => throw new NotImplementedException();

    /// <summary>Zooms to a multiple of the size at rest.</summary>
    public static void DOOrthoSize(float multiple, float time) => throw new NotImplementedException();

    private sealed class Shared
    {
        public CameraMoxa? Instance;
    }
}
