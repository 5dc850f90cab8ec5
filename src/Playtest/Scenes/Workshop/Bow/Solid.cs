using System.Numerics;

namespace Playtest;

/// <summary>Something with a place in depth. It is drawn where the eye sees it: small when it is far away, and behind whatever is nearer.</summary>
public sealed class Solid : Component
{
    public const float Thickness = 0.5f;

    private readonly SortingGroup group = new();

    public Vector3 Place { get; set; }

    /// <summary>Width and height of what arrows can stick in. Like all drawings it stands upright before the eye.</summary>
    public Vector2 Body { get; init; }

    public bool Covers(Vector3 place)
    {
        var inside = Eye.See(place) - Eye.See(Place);
        return Math.Abs(inside.X) < Body.X / 2 && inside.Y >= 0 && inside.Y < Body.Y && Math.Abs(inside.Z) < Thickness / 2;
    }

    protected override void OnCreate()
    {
        Object.Add(group);
        Show();
    }

    protected override void OnLateUpdate() => Show();

    private void Show()
    {
        Object.Position = Eye.ToScreen(Place);
        Object.LocalScale = new(Eye.SizeAt(Place));
        group.Order = -(int)(100 * Eye.See(Place).Z);
    }
}
