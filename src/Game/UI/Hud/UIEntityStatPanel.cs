/*
 * Gathers the parts that show a combatant's HP, shield and power. The two badges are built alike:
 * each has an object, an icon, a number, two colours and a tooltip handler, and each has the same
 * four calls. A change to one badge usually needs its twin in the other.
 */
namespace Game;

/// <summary>A combatant's HP, with the badges of shield and power.</summary>
public sealed class UIEntityStatPanel : Component
{
    public required HealthBar StatHealthBar { get; init; }

    public required SceneObject shieldObj { get; init; }
    public required Image shieldIconImg { get; init; }
    public required Label shieldTxt { get; init; }
    /// <summary>
    /// Stays white unless the creator sets it, like the other colours here.
    /// </summary>
    public Color shieldColor { get; init; } = Color.White;
    /// <summary>
    /// Creators set this colour by name, so the spelling must match theirs.
    /// </summary>
    public Color shiedlBuffColor { get; init; } = Color.White;
    /// <summary>
    /// Separate from the handler for power, so each badge can have its own tooltip.
    /// </summary>
    public required DescriptionHandler descShieldHandler { get; init; }

    public required SceneObject powerObj { get; init; }
    public required Image powerIconImg { get; init; }
    public required Label powerTxt { get; init; }
    public Color powerColor { get; init; } = Color.White;
    public Color powerBuffColor { get; init; } = Color.White;
    public required DescriptionHandler descPowerHandler { get; init; }

    public void ShowShield(int value) => throw new NotImplementedException();
    public void BuffShield(int value) => throw new NotImplementedException();
    public void WeakenShield(int value) => throw new NotImplementedException();
    public void HideShield() => throw new NotImplementedException();

    public void ShowPower(int value) => throw new NotImplementedException();
    public void BuffPower(int value) => throw new NotImplementedException();
    public void WeakenPower(int value) => throw new NotImplementedException();
    public void HidePower() => throw new NotImplementedException();
}
