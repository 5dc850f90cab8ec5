namespace Engine;

/// <summary>Keeps the pointer from everything behind its rectangle, as a panel does. What listens to the pointer catches it anyway.</summary>
public sealed class Catcher : Component;
