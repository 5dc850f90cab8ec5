/*
 * Plays whole battles against foes that split, leave something behind, rise again, change their
 * form or change places. A test gets its battle from Meet, already at the aiming phase and with a
 * player of 999 hit points, then sets the foes' hit points, fixes plans with Plan, deals damage
 * and lets the game run. The order of the line matters: index 0 of Enemies is the front, and the
 * fallen can keep a place there while AliveEnemies leaves them out. Most tests end by checking
 * that Faults is empty, so whatever the game records there during play fails them too.
 */
namespace Game.Tests;

/// <summary>Foes that come apart, get up again or become something else.</summary>
public sealed class ChangingFoesTests
{
    /// <summary>What is too much for one part counts for the next; the first free place is taken, also where somebody fell.</summary>
    [Fact]
    public void TheSunderedDancerComesApartThreeTimes()
    {
        using var battle = Meet("SunderedDancer");
        var dancer = battle.Enemies[0];
        var ability = (DisjointedCourtesanGhostAbility)dancer.AbilityBase!;
        // The sign on her shows how much damage is left until the next part, so before the first
        // hit it equals the full splitValue.
        Assert.Equal((ability.startPower, "Coming Apart", ability.splitValue), (dancer.PowerPoint, Sign().DescInfo.Title, Sign().GetValue()));

        // She takes a little over four times splitValue in this test and has to live through it,
        // hence the 999 hit points.
        dancer.Stats.SetMaxHp(999);
        dancer.Stats.SetCurrentHp(999);
        // One point short of a part: the count is down to 1 and the line is still hers alone.
        dancer.TakeDamage(ability.splitValue - 1, battle.Player);
        battle.Game.Run(2);
        Assert.Equal([dancer], battle.Enemies);
        // Both hits together make 2 * splitValue + 10. That pays for two parts, and the 10 left
        // over already count for the third, so the sign then reads splitValue - 10.
        dancer.TakeDamage(ability.splitValue + 11, battle.Player);
        battle.Game.Run(3);
        Assert.Equal(["LeftSleeve", "RightSleeve", "SunderedDancer"], Names());
        Assert.Equal(ability.splitValue - 10, Sign().GetValue());

        // This is LeftSleeve at the front. It is kept in a variable because index 0 of the line
        // belongs to somebody else after the next split.
        var fallen = battle.Enemies[0];
        fallen.ConsumeHP(999, battle.Player);
        battle.Game.Run(2);
        // With the 10 points carried over this is enough for the third part, LooseMask. It must
        // stand under the same parent object as the fallen sleeve, which shows that the place is
        // used again and the line does not grow.
        dancer.TakeDamage(ability.splitValue, battle.Player);
        battle.Game.Run(3);
        Assert.Equal(["LooseMask", "RightSleeve", "SunderedDancer"], battle.Battle.AliveEnemies.Select(enemy => enemy.EnemySO.CodeName));
        Assert.Equal(fallen.Object.Parent, battle.Enemies[0].Object.Parent);
        // Three parts are all she has, so the sign goes with the last one. Sign() would fail from
        // here on, as it reads the first entry of this list.
        Assert.Empty(dancer.BuffAbilityList);
        // A fourth full portion of damage must bring nobody new: two living parts and the dancer
        // remain.
        dancer.TakeDamage(ability.splitValue, battle.Player);
        battle.Game.Run(3);
        Assert.Equal(3, battle.Battle.AliveEnemies.Count);
        Assert.Empty(battle.Faults);

        // Sign and Names look at the battle anew at each call, so the same words give the state
        // before and after a hit.
        UIEntityBuffItem Sign() => dancer.BuffAbilityList[0];
        IEnumerable<string> Names() => battle.Enemies.Select(enemy => enemy.EnemySO.CodeName);
    }

    /// <summary>Her parts have no plan yet: the first thing that happens in her turn is her blow, whether there are parts or not.</summary>
    [Fact]
    public void WhoHasJustJoinedKeepsNobodyWaiting()
    {
        using var battle = Meet("SunderedDancer");
        var dancer = battle.Enemies[0];
        dancer.Stats.SetMaxHp(999);
        dancer.Stats.SetCurrentHp(999);
        // The time to her blow while she is alone is the measure for the second round, so it has
        // to be taken before she is split.
        var whole = UntilBlow();
        Assert.True(battle.UntilAim());
        // One hit worth three portions brings out all three parts at once, which makes four foes
        // with her.
        dancer.TakeDamage(3 * ((DisjointedCourtesanGhostAbility)dancer.AbilityBase!).splitValue, battle.Player);
        battle.Game.Run(5);
        Assert.Equal(4, battle.Battle.AliveEnemies.Count);
        List<Enemy> turns = [];
        // The handlers are added after the first round, so the list holds only the turns of the
        // round with parts, in the order in which they were carried out.
        foreach (var foe in battle.Enemies) foe.OnEffectExecutedHandler += () => turns.Add(foe);
        // The parts stand before her in the line, yet her blow may come at most 0.1 later than
        // without them, or earlier by as much.
        Assert.Equal(whole, UntilBlow(), 0.1f);
        Assert.True(battle.UntilAim());
        Assert.Equal(battle.Enemies, turns); // each has its turn all the same
        Assert.Empty(battle.Faults);

        float UntilBlow()
        {
            // A blow of 1 is enough, because only the moment at which the player's hit points drop
            // is measured. The clock starts once UntilFoes has returned, so the end of the
            // player's own turn does not count.
            battle.Plan(dancer, (EnemyPattern.Attack, 1));
            battle.UntilFoes();
            var (hp, begin) = (battle.Player.CurrentHp, Time.Now);
            Assert.True(battle.Game.RunUntil(() => battle.Player.CurrentHp < hp, 30));
            return Time.Now - begin;
        }
    }

    [Fact]
    public void ThePartsOfTheDancerShareHerDanceAndHerStumbles()
    {
        using var battle = Meet("SunderedDancer");
        var dancer = battle.Enemies[0];
        dancer.Stats.SetMaxHp(999);
        dancer.Stats.SetCurrentHp(999);
        dancer.TakeDamage(3 * ((DisjointedCourtesanGhostAbility)dancer.AbilityBase!).splitValue, battle.Player);
        battle.Game.Run(5);
        // The three parts are picked out while they are alive and stand in front; the dancer is
        // the fourth and last.
        var parts = battle.Enemies[..3];
        battle.Plan(dancer, 0);
        foreach (var part in parts) battle.Plan(part, 0);
        // Read before the turn is played, since the plan belongs to the turn to come and the
        // shield is compared after it.
        var shield = dancer.SetPatternList[0].value;
        battle.PassTurn();
        Assert.All(parts, part => Assert.Equal((shield, 1), (part.ShieldPoint, part.PowerPoint)));

        foreach (var part in parts)
        {
            // The power is read anew for each part, because the fall of the one before may have
            // lowered it already.
            var (power, stumble) = (dancer.PowerPoint, (DisjointedCourtesanGhostSplitAbility)part.AbilityBase!);
            Assert.Contains(stumble.debuffValue.ToString(), part.BuffAbilityList[0].DescInfo.Description);
            var before = battle.Player.StatusMgr.GetDebuffValue(stumble.debuffType);
            part.ConsumeHP(999, battle.Player);
            Assert.Equal(before + stumble.debuffValue, battle.Player.StatusMgr.GetDebuffValue(stumble.debuffType));
            // powerDownValue is added, so a loss is a negative number, and power stops at 0: with
            // 1 power and a value of -2 she is left with 0, not -1.
            Assert.Equal(Math.Max(0, power + stumble.powerDownValue), dancer.PowerPoint);
        }
        Assert.Equal([eDebuffType.Break, eDebuffType.Chills, eDebuffType.Constraints], parts.Select(part => ((DisjointedCourtesanGhostSplitAbility)part.AbilityBase!).debuffType));
        Assert.Empty(battle.Faults);
    }

    /// <summary>
    /// The shroud gets a third of the worm's greatest hit points, rounded to the nearest whole: 100
    /// gives 33 and 50 gives 17.
    /// </summary>
    [Theory]
    [InlineData(100, 33)]
    [InlineData(50, 17)]
    public void TheShroudWormLeavesItsShroudWhereItDies(int hp, int shroudHp)
    {
        using var battle = Meet("ShroudWorm BroomImp");
        var (worm, imp) = (battle.Enemies[0], battle.Enemies[1]);
        worm.Stats.SetMaxHp(hp);
        worm.ConsumeHP(999, battle.Player);
        // The shroud takes index 0 and the dead worm moves to index 1, so the shroud has to be
        // fetched from the line again after the death.
        var shroud = battle.Enemies[0];
        Assert.Equal(["SilkShroud", "ShroudWorm", "BroomImp"], battle.Enemies.Select(enemy => enemy.EnemySO.CodeName));
        Assert.Equal((shroudHp, shroudHp), (shroud.CurrentHp, shroud.MaxHp));
        Assert.Equal(shroud, battle.Battle.GetFrontmostAliveEnemy());

        battle.PassTurn();
        // The shroud has not been struck when the imp dies, and the battle is won all the same: a
        // shroud does not count among those who must be beaten.
        imp.ConsumeHP(999, battle.Player);
        Assert.True(battle.UntilOver());
        Assert.Equal(eResultState.Won, battle.Battle.CurrentResultState);
        Assert.Empty(battle.Faults);
    }

    /// <summary>Otherwise the end would wait for a shroud that nobody has to beat.</summary>
    [Fact]
    public void NobodyLeavesAnythingWhenTheBattleIsOver()
    {
        using var battle = Meet("ShroudWorm TwiceCalledSoldier");
        var count = battle.Enemies.Count;
        foreach (var enemy in battle.Enemies.ToArray()) enemy.Stats.SetCurrentHp(1);
        // The soldier goes first while the worm still stands. The worm's death then ends the
        // battle, so neither a shroud nor a risen soldier may be added to the line.
        battle.Enemies[1].ConsumeHP(1, battle.Player);
        battle.Enemies[0].ConsumeHP(1, battle.Player);
        Assert.True(battle.UntilOver(10));
        Assert.Equal(count, battle.Enemies.Count);
        Assert.Empty(battle.Faults);
    }

    [Fact]
    public void TheTwiceCalledSoldierGetsUpOnce()
    {
        using var battle = Meet("TwiceCalledSoldier BroomImp");
        var (soldier, imp) = (battle.Enemies[0], battle.Enemies[1]);
        var ability = (CorpseSoldierAbility)soldier.AbilityBase!;
        // An odd number shows what happens to the half: 45 gives 22 when he rises.
        soldier.Stats.SetMaxHp(45);
        battle.Plan(soldier, 0);
        Assert.Contains(ability.counterValue.ToString(), soldier.ActionIconList[0].DescInfo.Description);
        battle.EndTurn();
        Assert.True(battle.Game.RunUntil(() => soldier.StatusMgr.GetBuffValue(eBuffType.Counter) == ability.counterValue));
        Assert.True(battle.UntilNext());

        soldier.ConsumeHP(999, battle.Player);
        // For immortalTurn turns the imp is alone, and the soldier is back after one more. If the
        // value were 2, two turns would pass without him and the third would bring him.
        for (var turn = 0; turn < ability.immortalTurn; turn++)
        {
            battle.PassTurn();
            Assert.Equal([imp], battle.Battle.AliveEnemies);
        }
        battle.PassTurn();
        // He is fetched from the living and compared by EnemySO, so the test does not ask whether
        // the risen soldier is the same object as the fallen one.
        var risen = battle.Battle.AliveEnemies[0];
        Assert.Equal((soldier.EnemySO, 45, 22), (risen.EnemySO, risen.MaxHp, risen.CurrentHp));
        // No sign is left on him that promises another return, but he does have a plan for the
        // coming turn.
        Assert.Empty(risen.BuffAbilityList);
        Assert.NotEmpty(risen.SetPatternList);
        Assert.False(battle.Battle.AreAllMainEnemiesDead);

        risen.ConsumeHP(999, battle.Player);
        // The same number of turns that brought him back the first time, immortalTurn + 1, must
        // now leave the imp alone.
        for (var turn = 0; turn <= ability.immortalTurn; turn++) battle.PassTurn();
        Assert.Equal([imp], battle.Battle.AliveEnemies);
        Assert.Empty(battle.Faults);
    }

    /// <summary>Who falls while he strikes lies there. His remains are drawn to the place where he will get up.</summary>
    [Fact]
    public void TheTwiceCalledSoldierComesHomeToBeCalled()
    {
        using var battle = Meet("TwiceCalledSoldier BroomImp");
        var soldier = battle.Enemies[0];
        battle.Plan(soldier, (EnemyPattern.Attack, 3));
        battle.EndTurn();
        // The player starts at 999 of 999, so the first lost hit point tells that the soldier is
        // in the middle of his strike.
        Assert.True(battle.Game.RunUntil(() => !battle.Player.IsFullHealth));
        var (body, place) = (soldier.SpriteController!.Object, soldier.SpriteController.Object.Position);
        soldier.ConsumeHP(999, battle.Player);
        // Single also demands that there is just one corpse; a second one would fail the test
        // here.
        var remains = Scenes.FindAll<FigureSprite>().Single(static figure => figure.Drawing.EndsWith("corpse")).Object;
        Assert.Equal(place, remains.Position);
        battle.Game.Run(1.1f);
        // After 1.1 the remains lie at the soldier's own place in the line, while the body's
        // sprite has stayed where he fell.
        Assert.Equal((place, soldier.Object.Position), (body.Position, remains.Position));
    }

    [Fact]
    public void WhoeverStandsOnTheTwiceCalledSoldierIsNotThrownOver()
    {
        using var battle = Meet("TwiceCalledSoldier BroomImp");
        var (soldier, imp) = (battle.Enemies[0], battle.Enemies[1]);
        var place = battle.Battle.LivingPlaces()[0];
        soldier.ConsumeHP(999, battle.Player);
        // The imp is put on the dead soldier's place before he is due to rise, so the two would
        // claim the same spot.
        battle.Battle.MoveEnemy(imp, place);
        battle.Battle.isEnemyChangedPos = true;
        for (var turn = 0; turn <= ((CorpseSoldierAbility)soldier.AbilityBase!).immortalTurn; turn++) battle.PassTurn();
        // Two living foes on two places, with the imp still on his, means that the soldier got up
        // somewhere else.
        Assert.Equal(2, battle.Battle.LivingPlaces().Count);
        Assert.Equal(imp, battle.Battle.EnemyAt(place));
        Assert.Equal(2, battle.Battle.AliveEnemies.Count);
        Assert.Empty(battle.Faults);
    }

    [Fact]
    public void TheSubstituteTutorKeepsTheOthersInOrder()
    {
        using var battle = Meet("SubstituteTutor UmbrellaImp");
        var (tutor, imp) = (battle.Enemies[0], battle.Enemies[1]);
        battle.Plan(tutor, 0);
        battle.Plan(imp, 0);
        // The announced blow is read before the turn. The player must lose just that much,
        // although the imp's power has changed by the end of it.
        var left = battle.Player.CurrentHp - imp.ActionIconList[0].GetValue(); // the number counts on the tutor
        battle.PassTurn();
        Assert.Equal((1, 1, left), (tutor.PowerPoint, imp.PowerPoint, battle.Player.CurrentHp));

        imp.Stats.SetCurrentHp(1);
        battle.Plan(tutor, 1);
        var promise = tutor.ActionIconList[0].DescInfo.Description;
        battle.PassTurn();
        // The promise was read before the turn and is compared with what the imp gained from 1 hit
        // point: at 8 afterwards the text must hold " 7.". The space and the full stop keep 17
        // from passing for 7.
        Assert.Contains($" {imp.CurrentHp - 1}.", promise);
        Assert.Empty(battle.Faults);
    }

    [Fact]
    public void TheSubstituteTutorSlipsOutOfItsRobeAtHalfItsHp()
    {
        using var battle = Meet("SubstituteTutor UmbrellaImp");
        var (tutor, imp) = (battle.Enemies[0], battle.Enemies[1]);
        battle.Plan(tutor, 0);
        battle.Plan(imp, (EnemyPattern.Attack, 7));
        tutor.Stats.SetMaxHp(100);
        tutor.Stats.SetCurrentHp(60);
        // 60 - 9 leaves 51 of 100, one point above half, so nothing may start yet. The next point
        // makes it 50, and half itself is enough.
        tutor.TakeDamage(9, battle.Player);
        Assert.Equal(0, tutor.enemyActionTime);
        tutor.TakeDamage(1, battle.Player);
        Assert.Equal((1, 1), (tutor.enemyActionTime, battle.Player.enemyActionTime));
        Assert.True(battle.Game.RunUntil(() => battle.Player.enemyActionTime == 0, 10));
        Assert.Equal("true-form", ((FigureSprite)tutor.chracterRenderer!).Clip);
        Assert.Equal(7, imp.ActionIconList[0].GetValue()); // it can count on the tutor no more
        // The plan is checked before each of three turns, as a new one is made every time and none
        // may hold anything but attacks.
        for (var turn = 0; turn < 3; turn++)
        {
            Assert.All(tutor.SetPatternList, step => Assert.Equal(EnemyPattern.Attack, step.patternName));
            battle.PassTurn();
        }
        Assert.Empty(battle.Faults);
    }

    /// <summary>What it has planned it still does, but nobody puts the robe on again for that.</summary>
    [Fact]
    public void TheTutorThatChangesInItsOwnTurnStaysWhatItHasBecome()
    {
        using var battle = Meet("SubstituteTutor UmbrellaImp");
        var (tutor, imp) = (battle.Enemies[0], battle.Enemies[1]);
        battle.Plan(tutor, 0);
        tutor.Stats.SetMaxHp(100);
        // At 51 of 100 a single point of poison brings it to half, so the change falls into the
        // foes' turn, with plan 0 still to be carried out.
        tutor.Stats.SetCurrentHp(51);
        tutor.StatusMgr.AddBuff(eDebuffType.Poison, 5);
        battle.EndTurn();
        Assert.True(battle.Game.RunUntil(() => imp.PowerPoint > 0, 30));
        Assert.Equal(tutor.attackSpriteIndex, tutor.SpriteController!.skillIndex);
        // Without this the comparison before it could also hold with both numbers at 0.
        Assert.True(tutor.attackSpriteIndex > 0);
        Assert.Empty(battle.Faults);
    }

    /// <summary>Who falls while it changes keeps nobody waiting.</summary>
    [Fact]
    public void TheWardAfterTheOneThatKillsTheChangingTutorIsUsed()
    {
        using var battle = Meet("SubstituteTutor UmbrellaImp", "TripleStitch*12");
        var (tutor, imp) = (battle.Enemies[0], battle.Enemies[1]);
        // With 6 of 10 hit points one point starts the change, and few more kill the tutor while
        // it is going on.
        tutor.Stats.SetMaxHp(10);
        tutor.Stats.SetCurrentHp(6);
        var hp = imp.CurrentHp;
        battle.Shoot(60);
        Assert.True(battle.Game.RunUntil(() => tutor.IsDead, 30));
        // There must be wards left to use at the moment of death, or the imp's loss afterwards
        // would prove nothing about them.
        Assert.True(battle.Player.ScrollCollector!.HasUsableScrolls);
        Assert.True(battle.Game.RunUntil(() => imp.CurrentHp < hp, 10));
        Assert.True(battle.UntilNext());
        Assert.Empty(battle.Faults);
    }

    /// <summary>It changes its plan at once, but not when it is about to act; whoever stands in its way takes a step forward.</summary>
    [Fact]
    public void TheVeiledHundredfootRunsToTheBackOnce()
    {
        using var battle = Meet("BroomImp VeiledHundredfoot CandleRat DrumImp");
        var (first, runner, third, last) = (battle.Enemies[0], battle.Enemies[1], battle.Enemies[2], battle.Enemies[3]);
        runner.Stats.SetMaxHp(100);
        // The limit is 30 of 100. The first point leaves 31 and the plan without an ability; the
        // second leaves 30 and puts Make Way in its place.
        runner.Stats.SetCurrentHp(32);
        runner.TakeDamage(1, battle.Player);
        Assert.DoesNotContain(runner.SetPatternList, step => step.patternName == EnemyPattern.Ability);
        runner.TakeDamage(1, battle.Player);
        Assert.Equal("Make Way", Assert.Single(runner.ActionIconList).DescInfo.Title);
        battle.PassTurn();

        Assert.Equal([first, third, last, runner], battle.Enemies);
        // The list and the places must agree: those behind the runner have moved up by one, and it
        // stands on the last.
        Assert.Equal(battle.Enemies, Enumerable.Range(0, 4).Select(battle.Battle.EnemyAt));
        // It is still below the limit when it is hit again, but it has had its one run.
        runner.TakeDamage(1, battle.Player);
        Assert.DoesNotContain(runner.SetPatternList, step => step.patternName == EnemyPattern.Ability);
        Assert.Empty(battle.Faults);
    }

    private static PlayedBattle Meet(string enemies, string? deck = null)
    {
        // Arrange raises the saved maximum to 999, and the current hit points are filled up once
        // the battle stands at the aiming phase. The caller owns the battle and has to dispose of
        // it.
        var battle = new PlayedBattle(new BattleSetup { Enemies = enemies, Deck = deck, Relics = "", Arrange = static game => game.Saves.Run.saveStats!.SetMaxHp(999) }).AtAim();
        battle.Player.Stats.SetCurrentHp(999);
        return battle;
    }
}
