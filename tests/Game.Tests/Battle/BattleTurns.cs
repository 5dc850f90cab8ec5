namespace Game.Tests;

/// <summary>What tests do with a played battle from turn to turn.</summary>
internal static class BattleTurns
{
    /// <summary>Waits until the player may aim for the first time.</summary>
    public static PlayedBattle AtAim(this PlayedBattle battle)
    {
        Assert.True(battle.UntilAim());
        return battle;
    }

    /// <summary>Ends the player's turn without a shot, and waits for the next one.</summary>
    public static void PassTurn(this PlayedBattle battle)
    {
        battle.EndTurn();
        Assert.True(battle.UntilNext());
    }

    /// <summary>Ends the player's turn and lets the foes play theirs; false when that decides the battle.</summary>
    public static bool PlayFoes(this PlayedBattle battle)
    {
        battle.UntilFoes();
        battle.Game.RunUntil(() => battle.Battle.TurnState != eTurnState.EnemyTurn, 30);
        return !battle.Battle.IsDecided;
    }

    public static void UntilFoes(this PlayedBattle battle)
    {
        battle.EndTurn();
        Assert.True(battle.Game.RunUntil(() => battle.Battle.TurnState != eTurnState.PlayerTurn, 30));
    }

    /// <summary>Puts wards into the player's tray as if the last shot had collected them.</summary>
    public static void Collect(this PlayedBattle battle, string ward, int count)
    {
        var (field, kind) = (battle.Battle.ScrollSpawner, GameDataManager.instance.Catalogue.Wards.Find(entry => entry.CodeName == ward)!);
        for (var i = 0; i < count; i++)
        {
            field.SpawnSpecificScroll(kind, 1);
            var taken = (Scroll)field.SpawnedList[^1].CurrentItem!;
            taken.HitEvent(null, eCollectionSource.DirectProjectileHit);
            battle.Player.ScrollCollector!.Collect(taken);
        }
    }
}
