using System.Numerics;

namespace Engine;

/// <summary>
/// A figure that moves in parts, and is one sprite to everybody else: one colour, look, order and box. Alone it stands still;
/// an <see cref="Animator"/> on the same object moves it.
/// </summary>
public sealed class FigureSprite : Renderer
{
    /// <summary>How high the weapons are drawn to point.</summary>
    private const float DrawnAim = 42;

    private Figure figure = null!;
    private Pose[] poses = [];

    public FigureSprite(string drawing) => Drawing = drawing;

    /// <summary>The name of the drawing: <c>enemy-fox</c>.</summary>
    public string Drawing
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            figure = Running.Assets.Figure(value);
            poses = new Pose[figure.PoseCount];
            Object?.Get<Animator>()?.Forget();
            Stand();
        }
    }

    /// <summary>What the figure does of itself, by the name of one of its clips. Entries of sprite lists and motion labels are such names.</summary>
    public string Clip
    {
        get;
        set
        {
            if (field == value) return;
            if (!HasClip(value)) Running.Log.Warning($"[Figure] {Drawing} has no clip \"{value}\".");
            field = value;
            if (Mover is null) Stand();
        }
    } = "idle";

    /// <summary>Parts that are seen although the clips hide them.</summary>
    public HashSet<string> ShownParts { get; } = [];

    /// <summary>Colours of single parts, by which they are multiplied.</summary>
    public Dictionary<string, Color> Tints { get; } = [];

    /// <summary>The only parts that are seen; all when left out.</summary>
    public string[]? OnlyParts { get; init; }

    /// <summary>Where a figure with a weapon aims while it draws, in degrees, counter-clockwise from the right.</summary>
    public float AimAngle { get; set; }

    /// <summary>Looks the other way.</summary>
    public bool FlipX { get; set; }

    /// <summary>The box of the pose <c>idle</c>, whatever the figure does.</summary>
    public override Bounds Bounds => figure.Idle.Through(ToObject * Object.World);

    /// <summary>Moves the parts from frame to frame, or nobody does.</summary>
    internal Animator? Mover { get; set; }

    internal Dictionary<string, Clip> Clips => figure.Clips;

    /// <summary>How the whole figure (first) and its parts stand.</summary>
    internal Span<Pose> Poses
    {
        get
        {
            Mover?.Settle();
            return poses;
        }
    }

    /// <summary>The figure is drawn in pixels at 1080 lines; a canvas counts in them, the world in units of a hundred.</summary>
    private Matrix3x2 ToObject
    {
        get
        {
            var unit = Object.Rect is null ? 0.01f : 1;
            return Matrix3x2.CreateScale(FlipX ? -unit : unit, unit);
        }
    }

    public bool HasClip(string clip) => figure.Clips.ContainsKey(clip);

    /// <summary>Adds the aim to the arms and the head.</summary>
    internal void Aim(Span<Pose> to)
    {
        var turn = (FlipX ? Angle.Between(AimAngle, 180) : Angle.Between(0, AimAngle)) - DrawnAim;
        for (var i = 0; i < to.Length; i++) to[i] = to[i] with { Turn = to[i].Turn + turn * figure.AimShare(i) };
    }

    internal override void Draw(DrawList list)
    {
        list.BeginWhole();
        figure.Draw(list, Poses, ToObject, ShownParts, OnlyParts, Tints);
        list.EndWhole();
    }

    /// <summary>Takes the first pose of the clip.</summary>
    private void Stand()
    {
        poses.AsSpan().Fill(Pose.AsDrawn);
        if (figure.Clips.TryGetValue(Clip, out var clip)) clip.AddTo(poses, 0);
    }
}
