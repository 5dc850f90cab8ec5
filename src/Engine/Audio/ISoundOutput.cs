namespace Engine;

/// <summary>What makes the sound heard.</summary>
public interface ISoundOutput;

/// <summary>No sound device: everything plays as long as it would, and nobody hears it.</summary>
public sealed class SilentOutput : ISoundOutput;
