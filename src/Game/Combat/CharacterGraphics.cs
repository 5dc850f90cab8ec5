/*
 * Holds what the player's figure is drawn with and the distance of its launch effect, all given at
 * construction, and names the poses that a battle can ask for. Each method here throws
 * NotImplementedException when called.
 */
namespace Game;

/// <summary>The player's figure and its poses.</summary>
public sealed class CharacterGraphics : Component
{
    /// <summary>
    /// This and the shadow are optional and cannot be replaced after construction, so code that
    /// reads them has to allow for null.
    /// </summary>
    public Animator? Animator { get; init; }
    public Sprite? shadow { get; init; }

    /// <summary>How far before the figure the weapon's launch effect appears.</summary>
    public float LaunchFxOffsetX { get; init; } = 1;

    public void OnIdle() => throw new NotImplementedException();
    public void SetupAiming(float aimThreshold, float powerThreshold) => throw new NotImplementedException();
    public void OnStartAiming() => throw new NotImplementedException();
    public void OnUpdateAiming(float power) => throw new NotImplementedException();
    public void OnRelease() => throw new NotImplementedException();
    public void OnCounterAttack() => throw new NotImplementedException();
    public void OnBlock() => throw new NotImplementedException();
    public void OnDeath() => throw new NotImplementedException();
    public void OnSuccess() => throw new NotImplementedException();
    public void ShowGraphics(bool on, float fadeTime) => throw new NotImplementedException();

    public Picture? GetSprite(string label) => throw new NotImplementedException();
    public void SetSprite(string label) => throw new NotImplementedException();
}
