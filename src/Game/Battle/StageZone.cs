namespace Game;

/// <summary>The part of the world that must be in view.</summary>
public sealed class StageZone : Component
{
    public void ControlCameraToStageZone() => throw new NotImplementedException();
}
