/*
 * Plays one scenario for each status listed in a table from status type to action. The theory
 * receives the keys as names, opens a new battle at the aiming stage and runs the action found
 * under that name. Helpers measure effects as differences, in spawned wards or in the cooldowns of
 * waiting cards. A last test joins these keys with the cases of BuffTests and DebuffTests, so a
 * status in the game's data without a test fails there.
 */
namespace Game.Tests;

/// <summary>The statuses that reach beyond the combatants, to the field, the waiting cards and the purse: each once in a real battle.</summary>
public class FieldStatusTests
{
    /// <summary>
    /// Equality of boxed enums includes their type, so buffs and debuffs with equal numbers can
    /// share the table. Their names must differ all the same, because the theory looks them up by
    /// name with Single.
    /// </summary>
    private static readonly Dictionary<Enum, Action<PlayedBattle, Player, Enemy>> cases = new()
    {
        [eBuffType.Storm] = (battle, me, foe) =>
        {
            var before = battle.Enemies.Select(enemy => enemy.CurrentHp).ToArray();
            me.Give(eBuffType.Storm, 1);
            me.StatusMgr.OnMyTurnStart();
            battle.Game.Run(1);
            // Storm takes 20 from all enemies and stops at nothing: 12 HP would become 0, not -8.
            Assert.Equal(before.Select(hp => Math.Max(0, hp - 20)), battle.Enemies.Select(enemy => enemy.CurrentHp));
        },
        [eBuffType.NextShotExplosion] = (battle, me, foe) => ABlastForEachShot(battle, eBuffType.NextShotExplosion),
        [eBuffType.NextShotExplosionUpgraded] = (battle, me, foe) => ABlastForEachShot(battle, eBuffType.NextShotExplosionUpgraded),
        [eBuffType.NextShotSplit] = (battle, me, foe) =>
        {
            me.Give(eBuffType.NextShotSplit, 3);
            ShootAtAWard(battle);
            Assert.True(battle.Game.RunUntil(() => Scenes.FindAll<SplitProjectile>().Count == 3, 3));
            // One shot spends the whole value of 3 on three projectiles, unlike the explosions
            // below, which lose 1 per shot.
            Assert.False(me.StatusMgr.HasAnyStatus);
        },
        [eBuffType.DamageRandomEnemyOnHPLoss] = (battle, me, foe) =>
        {
            // Two hits of 3 and one of 5, all fired together.
            var before = battle.Enemies.Sum(enemy => enemy.CurrentHp);
            foreach (var damage in new[] { 3, 3, 5 }) me.Give(eBuffType.DamageRandomEnemyOnHPLoss, damage, 2);
            me.SelfConsumeHP(1);
            Assert.True(battle.Battle.HasPendingAutoAttacks);
            battle.Game.Run(4);
            // Summed over the enemies, since the target is random: 3 + 3 + 5 = 11, wherever the
            // hits land.
            Assert.Equal(before - 11, battle.Enemies.Sum(enemy => enemy.CurrentHp));
            Assert.False(battle.Battle.HasPendingAutoAttacks);
        },
        [eBuffType.DecreaseCooldownOnNoAttack] = (battle, me, foe) =>
        {
            me.Give(eBuffType.DecreaseCooldownOnNoAttack, 1);
            Assert.Equal([2, 2, 3], CooldownsAfter(battle, me.StatusMgr.OnMyTurnStart));
        },
        [eBuffType.OverloadCycle] = (battle, me, foe) =>
        {
            me.Give(eBuffType.OverloadCycle, 2, (2, 1));
            // No HP has been lost yet, so nothing is shortened. After the loss of 1 below, two
            // cards go from 3 to 2.
            Assert.Equal([3, 3, 3], CooldownsAfter(battle, me.StatusMgr.OnMyTurnEnd));
            me.SelfConsumeHP(1);
            Assert.Equal([2, 2, 3], CooldownsAfter(battle, me.StatusMgr.OnMyTurnEnd));
        },
        [eBuffType.HighAltitudeThrow] = (battle, me, foe) =>
        {
            me.Give(eBuffType.HighAltitudeThrow, 2);
            me.Give(eBuffType.HighAltitudeThrow, 1);
            Assert.Equal(0, NewWards(battle, me.StatusMgr.OnMyTurnEnd));
            // The two grants merge, 2 + 1 = 3, and come as wards at the second turn end, not at
            // the first.
            Assert.Equal(3, NewWards(battle, me.StatusMgr.OnMyTurnEnd));
        },
        [eBuffType.Dash] = (battle, me, foe) =>
        {
            me.Give(eBuffType.Dash, 1, 2);
            // The extra 2 is the number of wards for a destroyed obstacle. The value of 1 is used
            // up by the turn end, after which the same notice brings none.
            Assert.Equal(2, NewWards(battle, BattleSystem.NotifyObstacleDestroyed));
            me.StatusMgr.OnMyTurnEnd();
            Assert.Equal(0, NewWards(battle, BattleSystem.NotifyObstacleDestroyed));
        },
        [eBuffType.ConsumeHealthAndSpawnScrolls] = (battle, me, foe) =>
        {
            var hp = me.CurrentHp;
            me.Give(eBuffType.ConsumeHealthAndSpawnScrolls, 1, 2);
            Assert.Equal(2, NewWards(battle, me.StatusMgr.OnMyTurnStart));
            // The value of 1 is the HP paid, the extra 2 the wards received.
            Assert.Equal(hp - 1, me.CurrentHp);
        },
        [eBuffType.Savings] = (battle, me, foe) =>
        {
            var gold = GameDataManager.instance.Saves.Run.gold;
            me.Give(eBuffType.Savings, 15);
            me.StatusMgr.OnBeforeShieldDisappear();
            me.AddShield(1);
            me.Give(eBuffType.Savings, 15);
            me.StatusMgr.OnBeforeShieldDisappear();
            // Two grants of 15 bring 15 in all, not 30: only one of the two rounds pays, and they
            // differ by the 1 shield added before the second.
            Assert.Equal(gold + 15, GameDataManager.instance.Saves.Run.gold);
        },
        [eDebuffType.Constraints] = (battle, me, foe) =>
        {
            me.Give(eDebuffType.Constraints, 1);
            Assert.Equal(4, NewWards(battle, PlayATurn));
            Assert.Equal(5, NewWards(battle, PlayATurn));

            void PlayATurn()
            {
                battle.EndTurn();
                battle.UntilNext();
            }
        },
        [eDebuffType.ExposeWeakness] = (battle, me, foe) =>
        {
            foe.Give(eDebuffType.ExposeWeakness, 1, 2);
            Assert.Equal(4, NewWards(battle, () =>
            {
                // Two wards for each of the two hits make 4.
                me.Attack(foe, 1);
                me.Attack(foe, 1);
            }));
        },
    };

    public static TheoryData<string> Cases => [.. cases.Keys.Select(type => type.ToString())];

    [Theory, MemberData(nameof(Cases))]
    public void EveryStatusReachesTheField(string name)
    {
        using var battle = new PlayedBattle(new() { Deck = "InkDart*30" }).AtAim();
        cases.Single(one => one.Key.ToString() == name).Value(battle, battle.Player, battle.Enemies[0]);
        Assert.Empty(battle.Faults);
    }

    [Fact]
    public void NoStatusIsLeftOut()
    {
        using var duel = new Duel();
        var tested = cases.Keys.Select(type => type.ToString()).ToHashSet();
        foreach (var type in BuffTests.Cases) tested.Add($"{type}");
        foreach (var type in DebuffTests.Cases) tested.Add($"{type}");
        // An entry has a type of either kind, and StatusType tells which of them counts.
        var all = duel.Player.StatusMgr.statusDataList.Select(status => status.StatusType == eStatusType.Buff ? $"{status.BuffType}" : $"{status.DebuffType}");
        Assert.Empty(all.Except(tested));
    }

    private static void ABlastForEachShot(PlayedBattle battle, eBuffType type)
    {
        battle.Player.Give(type, 2);
        ShootAtAWard(battle);
        Assert.True(battle.Game.RunUntil(() => Scenes.FindFirst<Explosion>().Exists, 3));
        battle.UntilNext();
        // A shot takes one charge of the two, so 1 is left once the next turn has come.
        Assert.Equal(1, battle.Player.StatusMgr.GetBuffValue(type));
    }

    private static void ShootAtAWard(PlayedBattle battle)
    {
        // Needs a spawned ward in first place with an item in it. The direction runs from the
        // launch point, where the shot starts, not from the player's own position.
        var way = battle.Battle.ScrollSpawner.SpawnedList[0].CurrentItem!.Object.Position - battle.Player.LaunchPoint!.Position;
        battle.Shoot(Angle.Of(way));
    }

    /// <summary>
    /// Gives the net change: wards that vanish during the act are subtracted from those that
    /// appear.
    /// </summary>
    private static int NewWards(PlayedBattle battle, Action act)
    {
        var before = battle.Battle.ScrollSpawner.SpawnedList.Count;
        act();
        return battle.Battle.ScrollSpawner.SpawnedList.Count - before;
    }

    /// <summary>Lets three cards wait for three turns, and tells how long they wait afterwards.</summary>
    private static int[] CooldownsAfter(PlayedBattle battle, Action act)
    {
        // The array holds on to the same three cards, even if the act takes some of them out of
        // the waiting list.
        var cards = battle.Battle.ScrollSpawner.WaitingSpawnList.Take(3).ToArray();
        foreach (var card in cards) card.CurrentCooldown = 3;
        act();
        return [.. cards.Select(card => card.CurrentCooldown)];
    }
}
