namespace Game;

// Bare names of subjects that are on their way. Whoever brings one deletes it here.

public sealed class ShotputWeaponBehavior : BaseWeaponBehavior
{
    public bool IsRecordUpdatedThisTurn { get; private set; }
    public override void ResetWeapon() => IsRecordUpdatedThisTurn = false;
}
