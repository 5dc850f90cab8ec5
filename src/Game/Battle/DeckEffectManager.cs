namespace Game;

/// <summary>What ward effects leave behind in a battle: summons, mats, split shots, delayed attacks, counts of uses.</summary>
public sealed class DeckEffectManager : Component
{
    public BattleSystem? BattleSystem => BattleSystem.instance.Alive();
    public ScrollSpawner? ScrollSpawner => ScrollSpawner.instance.Alive();

    public Template? wisp { get; init; }
    public Template? wispSpawnEffect { get; init; }
    public AudioClip? wispSpawnSnd { get; init; }
    public Template? wispDestroyEffect { get; init; }
    public AudioClip? wispDestroySnd { get; init; }
    public SceneObject[] spawnPoints { get; init; } = [];
    public SceneObject[] spawnEnemyPoints { get; init; } = [];

    public Template? splitProjectile { get; init; }
    public float splitSpeed { get; init; } = 12;

    public Template? reflectMat { get; init; }
    public SceneObject[] topBottomSpawnPoints { get; init; } = [];
    public SceneObject[] leftRightSpawnPoints { get; init; } = [];
    public AudioClip? matSpawnSnd { get; init; }

    /// <summary>The summons of both sides, in the order in which they act.</summary>
    public List<SummonedEntity> ActiveSummons { get; } = [];
    public int ActiveReflectMatCount => throw new NotImplementedException();

    /// <summary>The player's turn begins.</summary>
    public void OnTurnStart() => throw new NotImplementedException();

    /// <summary>The summons have acted; those whose turns are over leave.</summary>
    public void EndAttack() => throw new NotImplementedException();

    public void SummonWisp(Player owner, int duration, int damage) => throw new NotImplementedException();
    public void SummonWisp(Enemy owner, int duration, int damage) => throw new NotImplementedException();
    public void UnregisterSummon(SummonedEntity summon) => throw new NotImplementedException();

    public void SpawnReflectMat(int count) => throw new NotImplementedException();

    /// <summary>Splits a shot at the ward it hit.</summary>
    public void OnProjectileHitScroll(Scroll hitScroll, DragProjSnapshot hitProjSnapshot, int splitCount) => throw new NotImplementedException();

    /// <summary>Lets the attack of a status that ended land in its turn.</summary>
    public void ExecuteDelayedAttack(BuffDelayAttack buff, Template? particle) => throw new NotImplementedException();

    /// <summary>How often a card was used in this battle.</summary>
    public int GetScrollUseCount(DeckData? deckData) => throw new NotImplementedException();
    public void IncrementScrollUseCount(DeckData? deckData) => throw new NotImplementedException();

    /// <summary>Runs the effects of wards that act when they are removed from the field.</summary>
    public Steps ProcessRemovedScrolls(Player user, List<DeckData> removedScrolls, bool isBattle) => throw new NotImplementedException();
    public Steps ProcessRemovedScrolls(Enemy enemy, List<DeckData> removedScrolls, bool isBattle) => throw new NotImplementedException();
}
