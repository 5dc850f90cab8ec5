namespace Game;

/// <summary>Turns the player's press, drag and release into an aim, and lends keyboard and pad the same way in.</summary>
public sealed class GlobalClickHandler : Component
{
    /// <summary>The place on the player's figure from which shots leave; a drag always counts from here.</summary>
    public required SceneObject shootTrs { get; init; }
    public required Reticle reticle { get; init; }
    public required ExpectedPathLine expectedPathLine { get; init; }
    public DragAnimationTimer? dragAnimationTimer { get; init; }

    /// <summary>A press on a canvas element with this tag still starts to aim.</summary>
    public string DesHandlerTag { get; init; } = Tags.Obj;

    /// <summary>True from the press to the release.</summary>
    public bool IsAiming => throw new NotImplementedException();

    /// <summary>Makes the reticle show the weapon of its owner.</summary>
    public void Init(Entity owner) => throw new NotImplementedException();

    /// <summary>Allows or forbids to aim; the hint for idle players runs while it is allowed.</summary>
    public void SetActiveDrag(bool activeDrag, bool immediatelyActive) => throw new NotImplementedException();

    public void StartAiming() => throw new NotImplementedException();

    /// <summary>Aims in the direction of a stick.</summary>
    public void Aiming(Vector2 pos, float power) => throw new NotImplementedException();

    /// <summary>Aims at an angle in degrees.</summary>
    public void AimingKeyBoard(float angle, float power) => throw new NotImplementedException();

    public void CancelAiming() => throw new NotImplementedException();

    public void ReleaseAiming() => throw new NotImplementedException();

    /// <summary>Lets a disarrayed player shoot somewhere by itself.</summary>
    public void AutoAiming() => throw new NotImplementedException();
}
