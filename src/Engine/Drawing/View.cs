using System.Numerics;

namespace Engine;

/// <summary>The window as the game knows it, and the way from its pixels to the world and back. Pixels count from the lower left corner.</summary>
public sealed class View
{
    /// <summary>Width to height of what is always in view.</summary>
    private const float Shape = 16f / 9;

    private readonly Session session;
    private readonly Composer composer;

    internal View(Session session) => (this.session, composer) = (session, new Composer(session));

    /// <summary>The window in pixels.</summary>
    public Vector2 Size => Vector2.Max(session.Platform.Window.Size, Vector2.One);

    /// <summary>The part of the window that nothing covers: in a window, all of it.</summary>
    public Bounds SafeArea => new(Vector2.Zero, Size);

    /// <summary>The camera that draws the world; the one made last.</summary>
    public Camera? Camera => Cameras.Count > 0 ? Cameras[^1] : null;

    /// <summary>The part of the world that is in view: at least 19.2 x 10.8 units, more where the window is wider or higher.</summary>
    public Bounds Visible => new(ToWorld(Vector2.Zero), ToWorld(Size));

    internal List<Camera> Cameras { get; } = [];

    public Vector2 ToWorld(Vector2 pixels)
    {
        var toPixels = ToPixels(Frame);
        return (pixels - toPixels.Translation) / toPixels.M11;
    }

    public Vector2 ToPixels(Vector2 world) => Vector2.Transform(world, ToPixels(Frame));

    /// <summary>Puts together what is to be seen. <paramref name="share"/> says how far the moment lies between the last two updates.</summary>
    public DrawList Compose(float share = 1) => composer.Compose(share);

    /// <summary>Waits until all that can now be seen has been read. Only for moments in which nobody sees that the game stands still.</summary>
    public void Complete()
    {
        if (session.Platform.Window is NoWindow) return;
        Compose();
        session.Assets.FinishReading();
    }

    internal Matrix3x2 WorldToPixels(float share) => ToPixels(Camera?.FrameAt(session.Time.Frame, share) ?? Frame);

    private Matrix3x2 Frame => Camera?.Frame ?? Matrix3x2.CreateScale(5.4f);

    private Matrix3x2 ToPixels(Matrix3x2 frame)
    {
        var size = Size;
        var scale = Math.Min(size.Y, size.X / Shape) / (2 * frame.M11);
        return Matrix3x2.CreateScale(scale) with { Translation = size / 2 - frame.Translation * scale };
    }
}
