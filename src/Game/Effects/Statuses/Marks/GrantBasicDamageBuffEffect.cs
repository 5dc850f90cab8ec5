/*
 * Marks one enemy, the one just hit or else the one in front, with BasicDamageUp for three turns
 * and an increase of two unless set otherwise. Without such an enemy nothing happens.
 */
namespace Game;

/// <summary>Basic wards strike the enemy in front harder.</summary>
public sealed class GrantBasicDamageBuffEffect : BuffEffect
{
    /// <summary>In turns.</summary>
    public int duration { get; init; } = 3;
    public int damageIncrease { get; init; } = 2;

    public override string? DeckDescKey => "Deck_GrantBasicDamageBuff";
    public override string description => Describe(duration, damageIncrease);

    protected override void Give(WardUse use) => use.Front?.StatusMgr.AddBuff(eDebuffType.BasicDamageUp, duration, damageIncrease);
}
