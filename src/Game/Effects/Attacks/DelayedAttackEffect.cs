namespace Game;

/// <summary>Sends a storm that strikes after some turns.</summary>
public sealed class DelayedAttackEffect : AttackEffect
{
    /// <summary>Shown in the text; the storm has its own.</summary>
    public int damage { get; init; }

    public override string? DeckDescKey => "Deck_DelayedDamage";
    public override string description => Describe(value, damage);
    public override bool AllowPierceBuff => false;

    public override Steps Execute(Player user, ScrollSO? scrollSO)
    {
        user.StatusMgr.AddBuff(eBuffType.Storm, value);
        user.PlayPositiveAnim(this);
        yield return Wait.Frame;
    }

    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold)
    {
        enemy.StatusMgr.AddBuff(eBuffType.Storm, value);
        yield return Wait.Frame;
    }
}
