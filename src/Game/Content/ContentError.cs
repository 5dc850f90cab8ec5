namespace Game;

/// <summary>A fault in <c>content/data</c>, with its place.</summary>
public sealed class ContentError(string file, int line, string message) : Exception($"{file}({line}): {message}");
