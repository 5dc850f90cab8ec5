using System.Numerics;

namespace Engine;

/// <summary>Shows a part of something larger, moved by wheel and drag. Put a <see cref="Mask"/> beside it.</summary>
public sealed class ScrollView : Component
{
    /// <summary>What moves: a child that is larger than this rectangle.</summary>
    public required UIRect Content { get; init; }

    public bool IsHorizontal { get; set; }

    /// <summary>How far it has been scrolled, from 0 (top or left) to 1.</summary>
    public float Position { get; set; }

    /// <summary>Follows the position; dragging it scrolls.</summary>
    public Slider? Bar { get; set; }

    /// <summary>Hears every change of the position.</summary>
    public Action<float>? Changed { get; set; }

    public void JumpToTop() => Position = 0;

    /// <summary>Scrolls as little as needed to show something inside.</summary>
    public void Reveal(UIRect inside) => throw new NotImplementedException();
}
