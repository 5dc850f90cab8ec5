using System.Numerics;

namespace Engine;

/// <summary>Pointer, keys and pad, as they are in this frame. A press is new for exactly one update, whoever asks.</summary>
public sealed class InputState
{
    private readonly IInputSource source;

    internal InputState(IInputSource source) => this.source = source;

    /// <summary>The pointer in pixels from the lower left corner of the window.</summary>
    public Vector2 Pointer => throw new NotImplementedException();

    internal void Read() { }
}
