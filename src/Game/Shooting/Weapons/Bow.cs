namespace Game;

/// <summary>Wren's bow: nobody's shots bounce more often.</summary>
public sealed class BowWeaponBehavior : BaseWeaponBehavior
{
    public override void ResetWeapon() { }
}

/// <summary>The numbers of the bow.</summary>
public sealed class BowWeaponData : BaseWeaponData;
