namespace Game;

/// <summary>A pupil's weapon: how it acts, and its numbers.</summary>
public sealed class WeaponSO : IdentifiedObject
{
    /// <summary>Makes the object with the weapon's <see cref="BaseWeaponBehavior"/>.</summary>
    public Template? weaponBehavior { get; init; }
    public BaseWeaponData? WeaponData { get; init; }
}
