namespace Game;

/// <summary>Collects the rent, and gets angry when there is none.</summary>
public sealed class GoldenBoarAbility : ThiefAbility
{
    /// <summary>The plan for those who cannot pay. The others come before it.</summary>
    private const int Eviction = 2;

    private const float CountingTime = 0.8f;

    private bool hasComplained;

    public int stealGold { get; init; } = 30;

    public override int SelectPatternIndex() => Coins.Coins == 0 ? Eviction : _selfEnemy.DrawPlan(0, Eviction);

    public override DescInfo GetDescInfo(int step) => Describe(eAbilityType.OinkOink, "OinkOink", stealGold);

    protected override void SetAbility()
    {
        base.SetAbility();
        _selfEnemy.OnAbilityHandler += CollectRent;
        _selfEnemy.OnPatternHandler += Complain;
    }

    private void CollectRent()
    {
        if (Coins.Coins == 0) return;
        ShowSkill(1, CountingTime);
        Steal(stealGold);
        if (Coins.Coins == 0) AchievementManager.Unlock(eAchievement.EnemyAbilities_GeumDwaeji_3);
    }

    private void Complain()
    {
        if (hasComplained || Coins.Coins > 0) return;
        hasComplained = true;
        Speak();
    }
}
