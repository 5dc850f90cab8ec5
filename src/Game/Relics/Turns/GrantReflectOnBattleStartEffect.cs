namespace Game;

/// <summary>More bounces in every turn.</summary>
public sealed class GrantReflectOnBattleStartEffect : BaseRelicEffect, IPostTurnStartHandler, IMysteryRelicCounter
{
    public int buffAmount { get; init; }

    public int RelicID { get; set; }
    public bool IsMysteryRelic { get; set; }
    public override int DisplayCount => throw new NotImplementedException();
    public override bool ShowCounterText => throw new NotImplementedException();

    public bool OnPostTurnStart() => throw new NotImplementedException();
}
