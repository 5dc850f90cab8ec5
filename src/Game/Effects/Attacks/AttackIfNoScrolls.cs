namespace Game;

/// <summary>Strikes every enemy, but only when the field is bare.</summary>
public sealed class AttackIfNoScrolls : AttackEffect
{
    public override string? DeckDescKey => "Deck_AttackIfNoScroll";
    public override bool AllowPierceBuff => false;

    public override void Initialise(Entity entity, ScrollSO? scrollSO)
    {
        HitPattern = new MultiTargetHit();
        base.Initialise(entity, scrollSO);
    }

    public override Steps Execute(Player user, ScrollSO? scrollSO)
    {
        if (IsFieldBare(user)) yield return user.Start(base.Execute(user, scrollSO));
    }

    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold)
    {
        if (!IsFieldBare(enemy)) yield break;
        enemy.Attack(enemy.BattleSystem!.Player, Fold(value, fold));
        yield return Wait.Seconds(0.5f);
    }

    public override void OnHit(Player user, Entity target, int damage) => HitPattern.Hit(user, EnemiesOf(user), damage, hitCount);

    private static bool IsFieldBare(Entity user) => user.BattleSystem is { ScrollSpawner.SpawnedList.Count: 0 };
}
