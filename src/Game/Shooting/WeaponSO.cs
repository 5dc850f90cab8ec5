namespace Game;

/// <summary>A pupil's weapon: how it acts, its numbers, and how the aim looks with it.</summary>
public sealed class WeaponSO : IdentifiedObject
{
    public BaseWeaponBehavior? weaponBehavior { get; init; }
    public BaseWeaponData? WeaponData { get; init; }
    public Dictionary<eReticlePointType, Picture> ReticleSprites { get; init; } = [];
}
