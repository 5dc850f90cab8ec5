namespace Game;

/// <summary>A pupil's weapon: how it acts, its numbers, and how the aim looks with it.</summary>
public sealed class WeaponSO : IdentifiedObject, IChecked
{
    /// <summary>Makes the object with the weapon's <see cref="BaseWeaponBehavior"/>.</summary>
    public Template? weaponBehavior { get; init; }
    public BaseWeaponData? WeaponData { get; init; }
    public Dictionary<eReticlePointType, Picture> ReticleSprites { get; init; } = [];

    IEnumerable<string> IChecked.Faults =>
        Icon is not null && ReticleSprites.ContainsKey(eReticlePointType.Head) ? [] : ["The keys of an aim show what shoots and how strongly: that takes an icon and the picture of a Head."];
}
