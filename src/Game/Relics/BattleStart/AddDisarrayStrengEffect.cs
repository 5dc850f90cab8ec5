namespace Game;

/// <summary>Power for a whole battle, whose first shots go astray.</summary>
public sealed class AddDisarrayStrengEffect : BaseStartBattleEffect
{
    /// <summary>The shots that go astray.</summary>
    public int disarrayTurn { get; init; }
    public int addStrength { get; init; }

    public override void ApplyEffect() => player!.StatusMgr.AddBuff(eBuffType.Strength, addStrength);

    protected override void Join(Player player) => player.StatusMgr.AddBuff(eDebuffType.Disarray, disarrayTurn);
}
