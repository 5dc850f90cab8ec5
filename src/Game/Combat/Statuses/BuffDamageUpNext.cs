namespace Game;

/// <summary>Adds its value to the bearer's next attack.</summary>
public sealed class BuffDamageUpNext : StatusBase
{
    public override int ModifyDamage(int damage, Entity? target) => target == Owner ? damage : damage + BaseValue;
}
