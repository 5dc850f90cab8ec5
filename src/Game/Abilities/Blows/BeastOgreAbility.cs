namespace Game;

/// <summary>Asks for a fair fight, and from then on gains power whenever the player's last shot held anything but attacks.</summary>
public sealed class BeastOgreAbility : EnemyAbilityBase
{
    private bool hasAsked;
    private UIEntityBuffItem? sign;

    protected override void SetAbility()
    {
        _selfEnemy.OnAbilityHandler += Ask;
        _selfEnemy.OnMyStartHandler += Judge;
    }

    /// <summary>The first turn is for asking.</summary>
    public override bool SetPatternAbility()
    {
        if (hasAsked) return false;
        hasAsked = true;
        PlanDeed();
        return true;
    }

    public override DescInfo GetDescInfo(int step) => Describe(eAbilityType.HeadToHead, "Faceoff");

    private void Ask()
    {
        ShowSkill(1, 0.8f);
        AudioController.PlaySound(new("voice-3"));
        sign = _selfEnemy.ShowAbility(0, () => GetDescInfo(0));
    }

    private void Judge()
    {
        if (!sign.Exists || _selfEnemy.IsDead) return;
        if (Player.ScrollCollector!.CollectedScrolls.TrueForAll(static entry => entry.scrollSO.IsAttack)) return;
        sign.UseBuffItem(0);
        _selfEnemy.PlayPositiveAnim();
        _selfEnemy.AddPower(1);
        if (_selfEnemy.PowerPoint > 4) AchievementManager.Unlock(eAchievement.EnemyAbilities_Nati_5);
    }
}
