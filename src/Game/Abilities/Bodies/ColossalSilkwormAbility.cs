namespace Game;

/// <summary>It has always been working on its own funeral. When it dies, the shroud stands in its place.</summary>
public sealed class ColossalSilkwormAbility : EnemyAbilityBase
{
    /// <summary>The share of its HP that went into the silk.</summary>
    private const float Share = 1 / 3f;

    public required EnemySO silkWallSO { get; init; }

    protected override void SetAbility()
    {
        _selfEnemy.ShowAbility(0, static () => Describe(eAbilityType.Wall, "CorpseWall", "SpawnCorpseWall", []));
        _selfEnemy.OnDeadHandler += LeaveShroud;
    }

    private void LeaveShroud()
    {
        var hp = Rounding.RoundEven(_selfEnemy.MaxHp * Share);
        var place = _selfEnemy.Object.Parent!;
        if (!_battleSystem.LetJoin(Foes.Make(silkWallSO), _battleSystem.EnemyParent.IndexOf(place), new SaveStats(hp, hp))) return;
        AudioController.PlaySound(new("change"));
        PlayEffect(Changes.Threads, place, 2);
    }
}
