namespace Game;

/// <summary>The numbers of the shot-put.</summary>
public sealed class ShotputWeaponData : BaseWeaponData;
