namespace Game;

/// <summary>The gap through which a shot enters the fog, to bounce off its inner walls from then on.</summary>
public sealed class FogEntrance : Component
{
    public Template? hitFX { get; init; }
}
