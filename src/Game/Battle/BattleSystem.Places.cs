namespace Game;

// Where the enemies stand, how they come there, and how they change places.
public sealed partial class BattleSystem
{
    /// <summary>The time in which everybody has found the new place.</summary>
    public const float RegroupTime = 0.4f;

    private const float StepTime = 0.25f, LeapHeight = 0.7f;

    /// <summary>Who holds a place: the living enemy there, else the first that stood there.</summary>
    public Enemy? EnemyAt(int place)
    {
        var slot = EnemyParent[place];
        foreach (var child in slot.Children)
            if (child.Get<Enemy>() is { IsDead: false } living) return living;
        return slot.Children is [var first, ..] ? first.Get<Enemy>() : null;
    }

    /// <summary>The places of the living, front to back.</summary>
    public List<int> LivingPlaces(Predicate<Enemy>? of = null) =>
        [.. Enumerable.Range(0, EnemyParent.Count).Where(place => EnemyAt(place) is { IsDead: false } enemy && of?.Invoke(enemy) != false)];

    /// <summary>The place nearest to this one where nobody stands who lives.</summary>
    public int FreePlaceNear(int place) =>
        Enumerable.Range(0, EnemyParent.Count).Where(free => EnemyAt(free) is not { IsDead: false }).MinBy(free => Math.Abs(free - place));

    /// <summary>
    /// Lets somebody new into the battle, who grows out of the ground. Nobody joins any more when the battle is decided, or is about to be.
    /// </summary>
    /// <param name="hp">In place of those of its definition.</param>
    public bool LetJoin(Enemy enemy, int place, SaveStats? hp = null)
    {
        if (IsDecided || AreAllMainEnemiesDead) return false;
        Join(enemy, place, hp);
        WatchOver(enemy);
        enemy.Appear();
        return true;
    }

    /// <summary>Lets an enemy go to another place: on foot, or with a leap over the others.</summary>
    public void MoveEnemy(Enemy enemy, int place, bool leaps = false, float time = StepTime)
    {
        var body = enemy.Object;
        body.SetParent(EnemyParent[place], keepPlace: true);
        body.SiblingIndex = 0;
        body.MoveLocalXTo(0, leaps ? RegroupTime : time).Ease(leaps ? Ease.OutBack : Ease.OutQuad);
        if (!leaps || enemy.SpriteController?.Object is not { } figure) return;
        TweenKinds.Number(figure, RegroupTime, () => 0, Rise, 1).Ease(Ease.Linear).OnComplete(() => Pools.Show(Flares.Footfall, body.Position, 1));

        void Rise(float time) => figure.LocalPosition = figure.LocalPosition with { Y = 4 * LeapHeight * time * (1 - time) };
    }

    /// <summary>Puts the list of the enemies into the order in which they stand.</summary>
    public void SortEnemiesByPlace()
    {
        Enemies.Clear();
        for (var place = 0; place < EnemyParent.Count; place++)
            if (EnemyAt(place) is { } enemy) Enemies.Add(enemy);
        isEnemyChangedPos = false;
    }

    /// <summary>Who comes to a place where others lie stands before them, there and in the lists.</summary>
    private void Join(Enemy enemy, int place, SaveStats? hp = null)
    {
        EnemyParent[place].Add(enemy.Object);
        enemy.Object.SiblingIndex = 0;
        enemy.SetEnemyData(this, enemy.EnemySO, 10 * (place - EnemyParent.Count));
        place = EnemyParent.IndexOf(enemy.Object.Parent!); // some have a place of their own
        enemy.SetStat(hp ?? HpOf(enemy.EnemySO));
        Insert(Enemies);
        if (enemy.IsMainEnemy) Insert(MainEnemies);

        void Insert(List<Enemy> enemies)
        {
            var behind = enemies.FindIndex(other => EnemyParent.IndexOf(other.Object.Parent!) >= place);
            enemies.Insert(behind < 0 ? enemies.Count : behind, enemy);
        }
    }

    private static SaveStats HpOf(EnemySO foe)
    {
        var abyss = GameDataManager.instance.Run.Watch;
        var hp = foe.GetHp();
        hp = foe.EnemyKind switch
        {
            EnemyKind.Normal => abyss.NormalEnemyHp(hp),
            EnemyKind.Elite => abyss.EliteEnemyHp(hp),
            EnemyKind.Boss => abyss.BossEnemyHp(hp),
            _ => hp,
        };
        return new SaveStats(hp, hp);
    }
}
