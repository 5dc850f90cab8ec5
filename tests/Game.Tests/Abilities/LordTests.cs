/*
 * Plays fights against lords, and looks at wards that were won over and at the light that flies at
 * shots. Most tests begin with Meet, which returns a boss battle at aim, then force a plan or
 * wound the lord and read PlanIndex, HP and status to see which stage it has reached. Changes of
 * stage are animated over many frames, so Settle must run before the result is read. Expected
 * numbers come mostly from the lord's ability object.
 */
namespace Game.Tests;

public class LordTests
{
    /// <summary>
    /// PlanIndex tells his stage: 0 and 1 belong to the first life, 2 and 3 to the second, and 5 is
    /// the rage.
    /// </summary>
    [Fact]
    public void TheGoodSonHasASecondLifeAndRagesInItOnce()
    {
        using var battle = Meet("TheGoodSon");
        var (player, son) = (battle.Player, battle.Enemies[0]);
        var ability = (FoxborneShifterAbility)son.AbilityBase!;
        Assert.InRange(son.PlanIndex, 0, 1);

        // Leaves 5 HP so that the next hit of 40 overshoots by 35; the second life must still
        // begin full, with nothing carried over.
        son.ConsumeHP(son.CurrentHp - 5, player);
        son.TakeDamage(40, player);
        Assert.Equal((ability.beastHp, ability.beastHp), (son.CurrentHp, son.MaxHp));
        Assert.True(battle.Game.RunUntil(() => son.attackSpriteIndex == 1, 20));
        // The next hit has to fall while the bar is still being filled. The text checked below
        // shows that the animation does not write over the 40 points lost meanwhile.
        battle.Game.Run(0.3f); // his bar is filling
        son.TakeDamage(40, player);
        Settle(battle, son);
        Assert.Equal($"{ability.beastHp - 40}/{ability.beastHp}", son.UiEntityStatPanel!.StatHealthBar.hpValueTxt.Text);
        Assert.InRange(son.PlanIndex, 2, 3);
        Assert.Equal((0, 0), (son.PowerPoint, son.ShieldPoint));

        // Lands exactly on beastRageHp, so the limit itself already counts as rage. His shield is
        // 0 here, so the whole hit reaches his HP.
        son.TakeDamage(son.CurrentHp - ability.beastRageHp, player);
        Settle(battle, son);
        Assert.Equal((ability.beastRageHp, 4, 30), (son.CurrentHp, son.PowerPoint, son.ShieldPoint));
        Assert.Equal(5, son.PlanIndex);
        // Plans again at the same HP: he is still at the limit, but must go back to the usual
        // plans instead of raging twice.
        son.EnemyPatternSetup(player);
        Assert.InRange(son.PlanIndex, 2, 3);

        son.TakeDamage(1000, player);
        Assert.True(battle.UntilOver());
        Assert.Empty(battle.Faults);
    }

    /// <summary>What strikes him meanwhile counts afterwards.</summary>
    [Fact]
    public void NobodyKillsTheGoodSonWhileHeChanges()
    {
        using var battle = Meet("TheGoodSon");
        var (player, son) = (battle.Player, battle.Enemies[0]);
        son.ConsumeHP(1000, player);
        battle.Game.Run(1);
        // Strikes in the middle of the change, where HP stops at 1 instead of ending him.
        son.ConsumeHP(1000, player);
        Assert.Equal(1, son.CurrentHp);

        Settle(battle, son);
        // With 1 HP he is already below the rage limit, so he comes out of the change raging, with
        // no further hit needed.
        Assert.Equal((1, 5, 30), (son.CurrentHp, son.PlanIndex, son.ShieldPoint));
        Assert.Empty(battle.Faults);
    }

    /// <summary>The player could not know more when it ended its turn.</summary>
    [Fact]
    public void WhoWakesTheBeastWhenItsTurnBeginsGetsTheBlowOfTheSon()
    {
        using var battle = Meet("TheGoodSon");
        var (player, son) = (battle.Player, battle.Enemies[0]);
        battle.Plan(son, 0);
        son.ConsumeHP(son.CurrentHp - 5, player);
        // He has 5 HP left and 9 poison, so his first life ends as his own turn begins, after the
        // player can no longer react.
        son.ApplyPoisonDamage(9);
        // The blow is read from the icon now, because the change replaces his plan during the
        // turn.
        var (hp, blow) = (player.CurrentHp, son.ActionIconList[0].GetValue());
        battle.PassTurn();
        Assert.Equal((1, hp - blow), (son.attackSpriteIndex, player.CurrentHp));
        Assert.InRange(son.PlanIndex, 2, 3);
        Assert.Empty(battle.Faults);
    }

    /// <summary>Whoever misses a turn skips what was planned for it, but never the last plan; and the heads grow again also when nobody is dizzy.</summary>
    [Fact]
    public void TheQuarrellingKingPlaysHisPlansInOrderUntilAllHeadsHaveStruck()
    {
        using var battle = Meet("TheQuarrellingKing");
        var king = battle.Enemies[0];
        var last = king.EnemyPatternList.Count - 1;
        // Blows and debuffs must not end or disturb a fight that lasts as many turns as he has
        // plans, and two more.
        battle.Player.Give(eBuffType.Endurance, 99);
        battle.Player.Give(eBuffType.DebuffImmunity, 99);

        List<int> plans = [];
        for (var turn = 0; turn < last + 3; turn++)
        {
            plans.Add(king.PlanIndex);
            // The faint falls on the last plan, which he has to repeat. If last were 4, the plans
            // would run 0, 1, 2, 3, 4, 4, 0, which is why the loop takes last + 3 turns.
            if (turn == last) king.Give(eDebuffType.Fainting, 1);
            battle.PassTurn();
        }

        Assert.Equal([.. Enumerable.Range(0, last + 1), last, 0], plans);
        Assert.Empty(battle.Faults);
    }

    [Fact]
    public void TheLanternBrideEatsTheWardsThatSheHasWonOver()
    {
        using var battle = Meet("TheLanternBride");
        var (player, bride) = (battle.Player, battle.Enemies[0]);
        var ability = (NineTailedFoxAbility)bride.AbilityBase!;
        Assert.Equal(0, bride.PlanIndex);
        battle.PassTurn();
        Assert.True(player.IsBackwardControll);

        player.Give(eDebuffType.Disarray, 2);
        battle.EndTurn();
        // The shot is examined while it flies, before UntilNext lets the turn finish. Under
        // Disarray its angle must still lie between 0 and 90.
        Assert.True(battle.Game.RunUntil(() => player.WeaponBehavior!.AliveDragProjectiles.Count > 0));
        Assert.InRange(player.WeaponBehavior!.AliveDragProjectiles[0].Object.Rotation, 0, 90);
        Assert.True(battle.UntilNext());

        // Plan 2 wins wards over and must lead to plan 3, which eats them in the following turn.
        battle.Plan(bride, 2);
        battle.PassTurn();
        Assert.Equal(ability.seductionCount, WonOver());
        Assert.Equal(3, bride.PlanIndex);

        var (hp, wards) = (player.CurrentHp, battle.Battle.ScrollSpawner.WaitingSpawnList.Count);
        battle.PassTurn();
        // The price is paid per ward eaten: 3 wards at 4 damage would cost 12 HP.
        Assert.Equal(hp - ability.seductionCount * ability.spiritAbsorptionDamage, player.CurrentHp);
        Assert.Equal(0, WonOver());
        Assert.Empty(battle.Faults);

        int WonOver() => battle.Battle.ScrollSpawner.SpawnedList.Count(card => card.CurrentItem!.debuffTurn.ContainsKey(ScrollDebuff.Seduction));
    }

    /// <summary>Four wards fill this bead: three quarters give power, the whole gives her other face.</summary>
    [Fact]
    public void EveryUsedWardFillsTheNinthLantern()
    {
        using var battle = new PlayedBattle(new BattleSetup
        {
            Deck = "PaperScreen*12",
            Arrange = static game =>
            {
                var bride = game.Catalogue.Enemies.Find(static enemy => enemy.CodeName == "TheLanternBride")!;
                var light = game.Catalogue.FieldItems.Find(static item => item.CodeName == "WeddingLight")!;
                // Takes looks, plans and HP from the catalogue's bride but brings an ability of
                // its own, so that the size of the bead is fixed by this test and not by the
                // catalogue.
                BattleSetup.Meet(game, isAttackLimit: false, new EnemySO
                {
                    CodeName = "Bride",
                    Id = bride.Id,
                    Figure = bride.Figure,
                    IdleSpriteList = bride.IdleSpriteList,
                    SkillSpriteList = bride.SkillSpriteList,
                    PlanList = bride.PlanList,
                    MinHp = bride.MinHp,
                    MaxHp = bride.MaxHp,
                    Ability = new NineTailedFoxAbility { maxFoxBeadStack = 12, foxFireObstructionSO = light },
                });
            },
        });
        Assert.True(battle.UntilAim());
        var bride = battle.Enemies[0];
        var ability = (NineTailedFoxAbility)bride.AbilityBase!;
        var used = 0;
        battle.Player.OnUseDeck += () => used++;
        // How many wards a shot uses depends on its flight, so the loop counts uses and not shots.
        // At the top of each pass fewer than four are used, and the bead must still be the
        // unfinished one.
        while (used < 4)
        {
            Assert.Equal(eAbilityType.FoxBead, Assert.Single(bride.BuffAbilityList).DescInfo.Type);
            battle.Shoot(60);
            Assert.True(battle.UntilNext());
        }

        Assert.Equal(eAbilityType.PerfectFoxBead, Assert.Single(bride.BuffAbilityList).DescInfo.Type);
        // Three gains from the bead and one from the rage: a foxBeadPower of 1 and a ragePower of
        // 3 would make 6.
        Assert.Equal(3 * ability.foxBeadPower + ability.ragePower, bride.PowerPoint);
        Assert.Equal("lit", ((Engine.FigureSprite)bride.chracterRenderer!).Clip);
        Assert.Empty(battle.Faults);
    }

    /// <summary>The same shot twice, past wards that leave it alone and past wards that do not.</summary>
    [Fact]
    public void WardsThatWereWonOverPullShotsAside()
    {
        // Each call plays and disposes a battle of its own, so the charm is the intended
        // difference between the two flights.
        Assert.True(System.Numerics.Vector2.Distance(FirstContact(isCharmed: false), FirstContact(isCharmed: true)) > 0.2f);

        static System.Numerics.Vector2 FirstContact(bool isCharmed)
        {
            using var battle = Meet("JarImp");
            if (isCharmed)
                foreach (var card in battle.Battle.ScrollSpawner.SpawnedList) card.CurrentItem!.SetDebuff(ScrollDebuff.Seduction);
            // Both battles wait equally long, charmed or not, to keep the shots comparable.
            battle.Game.Run(0.5f);
            battle.Shoot(60);
            // The record has to be attached straight after the shot, before the projectile touches
            // anything, or Contacts[0] would not be the first contact.
            var flight = battle.Player.WeaponBehavior!.AliveDragProjectiles[0].Object.Add(new FlightRecord());
            battle.UntilNext();
            return flight.Contacts[0];
        }
    }

    [Fact]
    public void AWeddingLightFliesAtTheShotAndBursts()
    {
        using var battle = Meet("JarImp");
        var field = battle.Battle.ScrollSpawner;
        // ToArray copies the list first, because RemoveCards changes the one that is being walked
        // through.
        foreach (var card in field.SpawnedList.Skip(1).ToArray()) field.RemoveCards([card]);
        var light = field.Spawn(new(new(GameDataManager.instance.Catalogue.FieldItems.Find(static item => item.CodeName == "WeddingLight")!, 0)))!;
        // Stands 1.2 to the side of a shot that goes straight up, so the two meet only if the
        // light moves.
        var beside = battle.Player.LaunchPoint!.Position + new System.Numerics.Vector2(1.2f, 4.5f);
        light.SetTransform(beside, 0, 1);
        // Without a shot in the air it must keep its place.
        battle.Game.Run(0.5f);
        Assert.Equal(beside, light.Object.Position);

        battle.Shoot(90);
        battle.UntilNext();

        Assert.Empty(field.spawnedEnemyObs);
        Assert.Empty(battle.Faults);
    }

    /// <summary>
    /// The caller owns the battle and has to dispose it.
    /// </summary>
    private static PlayedBattle Meet(string lord) => new PlayedBattle(new BattleSetup { Enemies = lord, Node = NodeType.Boss, Relics = "" }).AtAim();

    /// <summary>Until the lord and the player may go on.</summary>
    private static void Settle(PlayedBattle battle, Enemy lord)
    {
        // Lets the hit start its action first; otherwise both times could still be 0 and the wait
        // would end at once.
        battle.Game.RunFrames(2);
        Assert.True(battle.Game.RunUntil(() => lord.enemyActionTime == 0 && battle.Player.enemyActionTime == 0, 20));
    }
}
