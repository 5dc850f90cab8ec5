namespace Game;

/// <summary>Lets enemies change places. Only ordinary ones can be pulled, pushed and mixed; others step aside.</summary>
public abstract class EnemyPlacesEffect : ActingEffect
{
    private bool hasRegrouped;

    protected override bool IsForPlayer => true;
    protected override Wait Pause => Wait.Seconds(hasRegrouped ? BattleSystem.RegroupTime : delay);

    protected sealed override void Act(WardUse use)
    {
        var battle = use.User.BattleSystem!;
        hasRegrouped = Regroup(battle);
        if (hasRegrouped)
        {
            AudioController.PlaySound(new("change"));
            battle.SortEnemiesByPlace();
            battle.ComputeEnemyState(); // others come before them now
        }
        else ShowNothing(use);
    }

    /// <summary>False when everybody stays.</summary>
    protected abstract bool Regroup(BattleSystem battle);

    protected static bool IsOrdinary(Enemy enemy) => enemy.EnemySO.EnemyKind == EnemyKind.Normal;
}
