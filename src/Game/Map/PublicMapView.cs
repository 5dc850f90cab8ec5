namespace Game;

/// <summary>The map that can be opened over any scene. There is no map yet.</summary>
public sealed class PublicMapView : Component;
