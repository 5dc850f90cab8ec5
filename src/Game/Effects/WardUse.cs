namespace Game;

/// <summary>
/// One use of a ward: by whom, against whom, and what share of its numbers counts. Some lords use the player's wards, for themselves
/// and against the player: so an effect asks for the user and its rivals, and seldom who they are.
/// </summary>
public readonly record struct WardUse(Entity User, ScrollSO? Ward = null, float Share = 1)
{
    /// <summary>Whom an attack of this use has just hit.</summary>
    public Entity? Target { get; init; }

    /// <summary>Those alive on the other side, front to back.</summary>
    public IReadOnlyList<Entity> Rivals => User.IsPlayer ? User.BaseStageManager?.AliveEnemies ?? [] : [User.BaseStageManager!.Player];

    /// <summary>Whoever was hit, else the rival in front.</summary>
    public Entity? Front => Target ?? Rivals.FirstOrDefault();

    /// <summary>All who are alive in the battle.</summary>
    public IEnumerable<Entity> Everyone => User.BaseStageManager is { } stage ? [stage.Player, .. stage.AliveEnemies] : [];

    /// <summary>What effects have left behind in the battle: lanterns, mats, counts.</summary>
    public DeckEffectManager? Effects => User.BattleSystem?.Player.DeckEffectManager;

    /// <summary>The card that is being used, when it is a card of this ward.</summary>
    public DeckData? Card => GameDataManager.instance.Satchel.WardInUse is { } card && card.SO == Ward ? card : null;

    /// <summary>What the ward has gained on the field.</summary>
    public int GainedDamage => User.IsPlayer ? Card?.AmplifyDamage ?? 0 : 0;
    public int GainedShield => Card?.AmplifyShield ?? 0;

    /// <summary>How often the user's shots have bounced this turn.</summary>
    public int Bounces => (User as Player)?.TurnBounceCount ?? 0;

    /// <summary>The wards of this shot. An enemy without a tray counts those of the player.</summary>
    public int WardsInTray => (User.ScrollCollector ?? User.BattleSystem?.Player.ScrollCollector)?.TotalCollectCount ?? 0;

    /// <summary>What the user itself has taken with this shot, choruses included.</summary>
    public IReadOnlyList<CollectedScroll> Taken => User.ScrollCollector?.CollectedScrolls ?? [];

    /// <summary>The shot that took the ward had done what the ward asks of it.</summary>
    public bool IsConfirmed
    {
        get
        {
            var ward = Ward;
            return Taken.FirstOrDefault(entry => entry.scrollSO == ward && !entry.isUsed) is { extraCount: > 0 };
        }
    }

    /// <summary>What a number of the ward is worth in this use.</summary>
    public int ShareOf(int number) => Rounding.RoundEven(Share * number);

    /// <summary>Calls waiting wards for the player; an enemy puts ghosts in their way.</summary>
    public void FillField(int count)
    {
        if (User.IsPlayer) User.BattleSystem?.ScrollSpawner.RequestSpawn(count);
        else User.BattleSystem?.CreateObstacles(count);
    }

    /// <summary>Who is meant.</summary>
    public IEnumerable<Entity> Recipients(TargetType type) => type switch
    {
        TargetType.Player => [User],
        TargetType.AllEnemies => Rivals,
        _ => Front is { } one ? [one] : [],
    };
}

/// <summary>Who gets something from a ward, seen from its user: <see cref="Player"/> is the user itself.</summary>
public enum TargetType { SingleEnemy, AllEnemies, Player }
