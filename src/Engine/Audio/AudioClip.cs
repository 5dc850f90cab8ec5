namespace Engine;

/// <summary>A piece of sound, known by its name.</summary>
public sealed record AudioClip(string Name);
