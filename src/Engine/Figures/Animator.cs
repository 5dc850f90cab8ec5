namespace Engine;

/// <summary>
/// Plays the clips of the sprite beside it. What the sprite does of itself runs all the time; over it lies the clip of a state, which
/// a trigger, a flag or a value starts. Asking for something that no clip answers to is a line in the log and nothing else.
/// </summary>
public sealed class Animator : Component
{
    public Animator() { }

    /// <param name="clips">The name of a clip file, in place of the one beside the drawing.</param>
    public Animator(string clips) => Clips = clips;

    /// <summary>The clip file: that of the drawing, unless another one is set.</summary>
    public string? Clips { get; set; }

    /// <summary>1 is as drawn, 0 stands still.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>The state that lies over the sprite's own clip; empty when there is none.</summary>
    public string State => throw new NotImplementedException();

    /// <summary>Plays a state once.</summary>
    public void SetTrigger(string name) => throw new NotImplementedException();

    /// <summary>Plays a state for as long as the flag is set.</summary>
    public void SetBool(string name, bool value) => throw new NotImplementedException();

    /// <summary>Plays the state that belongs to this value, for as long as it stays.</summary>
    public void SetInt(string name, int value) => throw new NotImplementedException();

    /// <summary>True in the state of this name; <c>Enemy_Idle</c> is that of a foe that does nothing else.</summary>
    public bool IsInState(string name) => throw new NotImplementedException();

    public bool HasState(string name) => throw new NotImplementedException();

    /// <summary>Says what happens when a clip calls this operation. Clips can call nothing that has not been named here.</summary>
    public void On(string call, Action operation) => On(call, _ => operation());

    /// <summary>The same for an operation that takes the number written beside the call.</summary>
    public void On(string call, Action<int> operation) => throw new NotImplementedException();
}
