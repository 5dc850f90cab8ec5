namespace Engine;

/// <summary>Where presses and movements come from: the devices, or a script.</summary>
public interface IInputSource;

/// <summary>A pointer, keys and a pad that a script moves.</summary>
public sealed class ScriptedInput : IInputSource;
