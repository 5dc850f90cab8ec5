/*
 * Adds ReflectOnShot to the user with the value as its first number and the turns as its second,
 * while the text takes the turns first.
 */
namespace Game;

/// <summary>Every shot bounces more often for a while.</summary>
public sealed class ReflectOnShotEffect : BuffEffect
{
    /// <summary>In turns.</summary>
    public int duration { get; init; } = 2;

    public override string? DeckDescKey => "Deck_ReflectOnShot";
    public override string description => Describe(duration, value);
    protected override bool IsForPlayer => true;
    protected override Wait Pause => Wait.Frame;

    protected override void Give(WardUse use) => use.User.StatusMgr.AddBuff(eBuffType.ReflectOnShot, value, duration);
}
