namespace Game;

/// <summary>Flint's sword: it throws a wide slash that does not last.</summary>
public sealed class SwordWeaponBehavior : BaseWeaponBehavior
{
    public override void ResetWeapon() { }
}

/// <summary>The numbers of the sword; size and lifetime of the slash grow with the power.</summary>
public sealed class SwordWeaponData : BaseWeaponData
{
    public float minLifetime { get; init; }
    public float maxLifetime { get; init; }
    public float minSize { get; init; }
    public float maxSize { get; init; }

    public override float GetReach(float power) => GetSpeed(power) * GetLifeTime(power);
    public float GetSize(float power) => float.Lerp(minSize, maxSize, Math.Clamp(power, 0, 1));
    public float GetLifeTime(float power) => float.Lerp(minLifetime, maxLifetime, Math.Clamp(power, 0, 1));
}
