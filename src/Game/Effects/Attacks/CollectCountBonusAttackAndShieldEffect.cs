namespace Game;

/// <summary>Gives shield as well, with enough wards in the tray.</summary>
public sealed class CollectCountBonusAttackAndShieldEffect : AttackEffect
{
    public int requiredCollectCount { get; init; }
    public int bonusShield { get; init; }

    public override string? DeckDescKey => "Deck_CollectCountBonusAttackAndShield";
    public override string description => Describe(value, bonusShield);

    public override Steps Execute(Player user, ScrollSO? scrollSO)
    {
        yield return user.Start(base.Execute(user, scrollSO));
        if (HasEnoughWards(user)) user.AddShield(bonusShield);
    }

    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold)
    {
        yield return enemy.Start(base.Execute(enemy, scrollSO, fold));
        if (HasEnoughWards(enemy)) enemy.AddShield(Fold(bonusShield, fold));
    }

    private bool HasEnoughWards(Entity user) => user.ScrollCollector?.TotalCollectCount >= requiredCollectCount;
}
