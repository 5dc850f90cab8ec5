using System.Numerics;

namespace Engine;

/// <summary>What the pointer did, and where: in pixels of the window and in the world.</summary>
public sealed record PointerEvent(Vector2 Pixels, Vector2 World);

/// <summary>What can happen to an object under the pointer; each has its hook in <see cref="Component"/>.</summary>
public enum PointerAction { Enter, Exit, Down, Up, Click, Drag }
