namespace Game;

/// <summary>Basic wards break the guard of the enemy in front.</summary>
public sealed class GrantBreakOnBasicAttackEffect : BuffEffect
{
    /// <summary>In turns.</summary>
    public int duration { get; init; } = 1;
    public int breakValue { get; init; } = 1;

    public override string? DeckDescKey => "Deck_GrantBreakOnBasic";
    public override string description => Describe(duration, breakValue);

    protected override void Give(WardUse use) => use.Front?.StatusMgr.AddBuff(eDebuffType.GrantBreakOnBasic, duration, breakValue);
}
