/*
 * Brings about the end of a battle at awkward moments and checks that it is decided once and that
 * nothing acts afterwards. Most tests vary one small setup, play up to the moment in question, let
 * somebody fall, and run on until the battle is over. They then compare what a late action would
 * have changed, such as HP, shield, statuses or counters. Nearly all also require an empty list of
 * faults, so an action that fails without a visible effect is noticed too.
 */
namespace Game.Tests;

/// <summary>Whoever falls at whatever moment: the battle ends once, and nobody acts afterwards.</summary>
public sealed class DecisionTests
{
    /// <summary>
    /// One enemy and no relics, so that nothing else interferes. `with` makes a copy, which is why
    /// the tests can share this setup.
    /// </summary>
    private static readonly BattleSetup Alone = new() { Enemies = "BroomImp", Relics = "" };

    /// <summary>The answer comes between the steps of the enemy: it meets the shield that was just raised, and the next step waits for it.</summary>
    [Fact]
    public void ACounterStrikesBeforeTheEnemyGoesOn()
    {
        using var battle = new PlayedBattle(Alone with { EnemyStatuses = "Vulnerable*3" }).AtAim();
        battle.Player.Give(eBuffType.Counter, 5);
        var (enemy, hp) = (battle.Enemies[0], battle.Player.CurrentHp);
        enemy.Stats.SetMaxHp(20);
        enemy.Stats.SetCurrentHp(20);
        // The numbers differ so that each step can be told from the others: a shield of 2 stands
        // before the blow, and only the last step can raise 7.
        battle.Plan(enemy, (EnemyPattern.Shield, 2), (EnemyPattern.Attack, 4), (EnemyPattern.Shield, 7));
        battle.EndTurn();

        Assert.True(battle.Game.RunUntil(() => enemy.DidAttackThisTurn));
        // The attack has been made, but the counter is still to come: the shield is whole.
        Assert.Equal(2, enemy.ShieldPoint);
        battle.Game.Run(0.5f);
        Assert.Equal((20, hp - 4), (enemy.CurrentHp, battle.Player.CurrentHp));
        battle.Game.Run(0.15f);
        // The counter of 5 loses 2 to the shield and takes the other 3 from the HP, 20 - 3 = 17.
        // Vulnerable adds nothing to it.
        Assert.Equal((0, 17), (enemy.ShieldPoint, enemy.CurrentHp));
        battle.Game.Run(0.4f);
        // Still no new shield after another 0.4 seconds: the enemy pauses after the counter before
        // it takes its third step.
        Assert.Equal(0, enemy.ShieldPoint);
        Assert.True(battle.Game.RunUntil(() => enemy.ShieldPoint == 7, 1));
        Assert.True(battle.Game.RunUntil(() => enemy.isPatternEnd, 3));
        Assert.Empty(battle.Faults);
    }

    public enum Fall { ByAWard, ByACounter, ByPoison, InTheFirstPlaceOfTwo }

    [Theory]
    [InlineData(Fall.ByAWard)]
    [InlineData(Fall.ByACounter)]
    [InlineData(Fall.ByPoison)]
    [InlineData(Fall.InTheFirstPlaceOfTwo)]
    public void TheBattleIsWonWithTheLastMainEnemy(Fall fall)
    {
        // Poison and the counter work after the player's turn, so only the case of the ward needs
        // a deck that strikes. With two enemies the first alone is weakened, and its fall must
        // suffice.
        var setup = fall switch
        {
            Fall.ByPoison => Alone with { EnemyStatuses = "Poison*5" },
            Fall.InTheFirstPlaceOfTwo => Alone with { Enemies = "BroomImp SilkShroud", EnemyStatuses = "Poison*5" },
            _ => Alone with { Deck = "InkDart*12" },
        };
        using var battle = new PlayedBattle(setup).AtAim();
        // Less than the 5 of the poison and of the counter, so either fells the enemy with one
        // stroke.
        battle.Enemies[0].Stats.SetCurrentHp(3);
        // The first attack sets off the counter. The second is there to be left out: its 99 would
        // show in the player's HP if the fallen enemy went on.
        battle.Plan(battle.Enemies[0], (EnemyPattern.Attack, 1), (EnemyPattern.Attack, 99));
        if (fall == Fall.ByACounter) battle.Player.Give(eBuffType.Counter, 5);
        if (fall == Fall.ByAWard) battle.Shoot(60);
        else battle.EndTurn();

        Assert.True(battle.Game.RunUntil(() => battle.Battle.IsDecided));
        Assert.Equal(eTurnState.Won, battle.Battle.TurnState);
        // Taken at the decision and not at the start, since an attack before it may rightly have
        // cost HP.
        var hp = battle.Player.CurrentHp;
        Assert.True(battle.Game.RunUntil(() => battle.IsOver, 20));
        Assert.Equal(eResultState.Won, battle.Battle.CurrentResultState);
        Assert.Equal(hp, battle.Player.CurrentHp);
        // This includes the second enemy of the last case, which nobody had to strike down.
        Assert.All(battle.Enemies, enemy => Assert.False(enemy.Object.Active));
        // Counts the reports of the end, so a battle that ended twice would be found here even if
        // its result were the same.
        Assert.Equal(1, XeltAnalyticsManager.instance.Events.Count(e => e.Name == "vq_FinishedStage"));
        Assert.Empty(battle.Faults);
    }

    [Fact]
    public void WhoFallsTogetherWithTheLastEnemyHasLost()
    {
        using var battle = new PlayedBattle(Alone).AtAim();
        // Setting the HP does not yet decide the battle. The blow that follows finds both sides at
        // zero, and then the loss counts.
        battle.Enemies[0].Stats.SetCurrentHp(0);
        battle.Player.TakeDamage(999, battle.Enemies[0]);
        Assert.Equal(eTurnState.Lost, battle.Battle.TurnState);
        Assert.True(battle.Game.RunUntil(() => battle.IsOver, 20));
        Assert.Equal(eResultState.Lost, battle.Battle.CurrentResultState);
        Assert.Empty(battle.Faults);
    }

    /// <summary>The last enemy falls between two wards.</summary>
    [Fact]
    public void NoWardIsUsedAfterTheDecision()
    {
        using var battle = new PlayedBattle(Alone with { Deck = "PaperScreen*12" }).AtAim();
        battle.Shoot(60);
        Assert.True(battle.Game.RunUntil(() => battle.Player.ScrollUseCounter == 1));
        // Without a second ward in the tray there would be nothing left to hold back, and the test
        // would prove nothing.
        Assert.True(battle.Player.ScrollCollector!.TotalCollectCount > 1);
        // Half a second falls into the pause between two wards: the first has been used, and the
        // counter must stay at 1 from here on.
        battle.Game.Run(0.5f);
        battle.Enemies[0].ConsumeHP(999, attacker: null);
        Assert.True(battle.Game.RunUntil(() => battle.IsOver, 20));
        Assert.Equal(1, battle.Player.ScrollUseCounter);
        Assert.Empty(battle.Faults);
    }

    /// <summary>What the pupil has sent is still on its way.</summary>
    [Fact]
    public void TheFallenStrikeNobody()
    {
        using var battle = new PlayedBattle(Alone with { Deck = "OpenSeam*12" }).AtAim();
        battle.Shoot(60);
        // Waits until a projectile is under way, so that the player falls after sending it and
        // before it arrives.
        Assert.True(battle.Game.RunUntil(() => Scenes.FindFirst<DeckProjectile>().Exists));
        battle.Player.ConsumeHP(999, attacker: null);
        // Shield and statuses are offered to the fallen player directly, and both are refused: the
        // shield stays at 0 and no status is handed back.
        battle.Player.AddShield(5);
        Assert.Null(battle.Player.Give(eBuffType.Counter, 5));
        Assert.True(battle.Game.RunUntil(() => battle.IsOver, 20));
        Assert.Equal((true, false, 0), (battle.Enemies[0].IsFullHealth, battle.Enemies[0].StatusMgr.HasAnyStatus, battle.Player.ShieldPoint));
        Assert.Empty(battle.Faults);
    }

    /// <summary>The pupil pays for power with its last HP, or with one that also costs the last enemy's.</summary>
    [Theory]
    [InlineData(999, eTurnState.Lost)]
    [InlineData(1, eTurnState.Won)]
    public void ATurnThatBeginsWithTheDecisionGivesNothing(int price, eTurnState end)
    {
        using var battle = new PlayedBattle(Alone with { Relics = "BristlingSash" }).AtAim();
        // No steps are named for the enemy, so that its turn does not bring the decision before
        // the player's next turn begins.
        battle.Plan(battle.Enemies[0]);
        battle.Enemies[0].Give(eDebuffType.SharedSuffering, 3, 999);
        // The price is paid when the turn starts. At 999 the player falls; at 1 it survives, but
        // the shared suffering takes 999 from the enemy. In both cases the power and the shield
        // that the same start would bring must not come.
        battle.Player.Give(eBuffType.Overdose, 1, (price, 1));
        battle.Player.Give(eBuffType.ShieldOnTurnStart, 1, 5);
        battle.EndTurn();
        Assert.True(battle.Game.RunUntil(() => battle.IsOver, 20));
        Assert.Equal(end, battle.Battle.TurnState);
        Assert.Equal((0, 0, 0), (battle.Player.PowerPoint, battle.Player.ShieldPoint, battle.Player.StatusMgr.GetBuffValue(eBuffType.Counter)));
        Assert.Empty(battle.Faults);
    }

    /// <summary>The first blow costs the pupil's last HP.</summary>
    [Fact]
    public void TheFallenStrikeNoMore()
    {
        using var battle = new PlayedBattle(Alone with { Deck = "DoubleDrum*12", Relics = "IronDebt", Hp = 1 }).AtAim();
        var (enemy, blows) = (battle.Enemies[0], 0);
        // With 999 HP the enemy outlasts the blows, so only the player's single HP can end the
        // battle, and the handler can count the blows that landed.
        enemy.Stats.SetMaxHp(999);
        enemy.Stats.SetCurrentHp(999);
        enemy.OnHpDamagedHandler += _ => blows++;
        battle.Shoot(60);
        Assert.True(battle.Game.RunUntil(() => battle.IsOver, 30));
        Assert.Equal((eTurnState.Lost, 1), (battle.Battle.TurnState, blows));
        Assert.Empty(battle.Faults);
    }

    [Fact]
    public void AnAimEndsWithTheDecision()
    {
        using var battle = new PlayedBattle(Alone with { Pupil = "Clover" }).AtAim();
        battle.Player.GlobalClickHandler!.StartAiming();
        battle.Enemies[0].ConsumeHP(999, attacker: null);
        // One frame is all that the aim has to close its canvas.
        battle.Game.RunFrames(1);
        Assert.False(((PotionWeaponBehavior)battle.Player.WeaponBehavior!).canvas.Active);
        Assert.Empty(battle.Faults);
    }

    /// <summary>The youngest relic acts first, and wins.</summary>
    [Fact]
    public void NoRelicActsAfterTheDecision()
    {
        // The relic named last acts first. It fells the enemy, and the unchanged 10 HP show that
        // the other one no longer healed.
        using var battle = new PlayedBattle(Alone with { Relics = "WardensPoultice ThunderPebble", Hp = 10 });
        // Set before any frame is run here, since the relics act without waiting for the player.
        battle.Enemies[0].Stats.SetCurrentHp(1);
        Assert.True(battle.Game.RunUntil(() => battle.IsOver, 30));
        Assert.Equal((eResultState.Won, 10), (battle.Battle.CurrentResultState, battle.Player.CurrentHp));
        Assert.Empty(battle.Faults);
    }

    /// <summary>Whoever loses HP in its own turn would make an enemy vulnerable, if it still stood.</summary>
    [Fact]
    public void TheFallenDoNotAnswer()
    {
        using var battle = new PlayedBattle(Alone with { Relics = "SpitefulDoll", Statuses = "Poison*999" });
        // Runs straight to the end: the poison fells the player before it could aim, so waiting
        // for an aim would fail.
        Assert.True(battle.Game.RunUntil(() => battle.IsOver, 20));
        Assert.Equal((eTurnState.Lost, 0), (battle.Battle.TurnState, battle.Enemies[0].StatusMgr.GetDebuffValue(eDebuffType.Vulnerable)));
        Assert.Empty(battle.Faults);
    }

    /// <summary>The last enemy falls when the banner of a turn is up, or before the wards of the turn have come.</summary>
    [Theory]
    [InlineData(0.5f)]
    [InlineData(2)]
    public void NoTurnGoesOnAfterTheDecision(float moment)
    {
        using var battle = new PlayedBattle(Alone);
        // Both moments count from the start of the player's turn: at 0.5 seconds its banner is up,
        // at 2 the wards are still to come.
        Assert.True(battle.Game.RunUntil(() => battle.Battle.TurnState == eTurnState.PlayerTurn));
        battle.Game.Run(moment);
        battle.Enemies[0].ConsumeHP(999, attacker: null);
        battle.Game.Run(0.5f);
        Assert.False(battle.Battle.uiTurnPanel!.Object.Active);
        Assert.True(battle.Game.RunUntil(() => battle.IsOver, 20));
        Assert.Empty(battle.Battle.ScrollSpawner.SpawnedList);
        // The turn had its state and banner already, but it counts only once it has really begun,
        // which it never does here.
        Assert.Equal(0, battle.Player.PlayerTurnCount);
        Assert.Empty(battle.Faults);
    }

    /// <summary>While the guide is still to come, relics are not ready. Those that act at the end do so all the same.</summary>
    [Fact]
    public void ABattleCanBeWonBeforeItBegins()
    {
        using var battle = new PlayedBattle(Alone with { Relics = "FindersTongs", HasGuide = true });
        // A few frames let the battle set itself up, but it still waits for the guide when the
        // enemy falls.
        battle.Game.RunFrames(5);
        battle.Enemies[0].ConsumeHP(999, attacker: null);
        Assert.True(battle.Game.RunUntil(() => battle.IsOver, 20));
        Assert.Equal(1, battle.Battle.ExtraRewardCount);
        Assert.Empty(battle.Faults);
    }

    [Fact]
    public void TheRewardComesWhenTheLastEnemyHasGone()
    {
        using var battle = new PlayedBattle(Alone).AtAim();
        battle.Enemies[0].ConsumeHP(999, attacker: null);
        Assert.True(battle.Game.RunUntil(() => !battle.Enemies[0].Object.Active, 3));
        // Three frames are the whole delay allowed between the enemy's disappearance and the end.
        battle.Game.RunFrames(3);
        Assert.True(battle.IsOver);
    }

    /// <summary>Enemies that save themselves from the last blow keep nobody waiting.</summary>
    [Fact]
    public void TheEndDoesNotWaitForWhoCannotBeFelled()
    {
        using var battle = new PlayedBattle(Alone with { Enemies = "BroomImp SilkShroud" }).AtAim();
        var survivor = battle.Enemies[1];
        // Enough to dodge any number of last blows. The end has to take this enemy off the stage
        // without its HP ever reaching zero.
        survivor.Give(eBuffType.Avoidance, 99);
        battle.Enemies[0].TakeDamage(999, battle.Player);
        Assert.True(battle.Game.RunUntil(() => battle.IsOver, 20));
        Assert.Equal(eResultState.Won, battle.Battle.CurrentResultState);
        Assert.False(survivor.Object.Active);
        Assert.Empty(battle.Faults);
    }

    /// <summary>A counter of an enemy that is struck down at the end must not reach the winner.</summary>
    [Fact]
    public void NobodyHurtsTheWinner()
    {
        using var battle = new PlayedBattle(Alone with { Enemies = "BroomImp SilkShroud", Hp = 3 }).AtAim();
        // A counter of 10 would fell a winner with 3 HP. The single avoidance lets the enemy
        // outlive one blow, and so have a chance to answer.
        battle.Enemies[1].Give(eBuffType.Counter, 10);
        battle.Enemies[1].Give(eBuffType.Avoidance, 1);
        battle.Enemies[0].TakeDamage(999, battle.Player);
        Assert.True(battle.Game.RunUntil(() => battle.IsOver, 20));
        Assert.Equal(3, battle.Player.CurrentHp);
        Assert.Empty(battle.Faults);
    }

    [Fact]
    public void ThreeWhoCanOnlyAttackDoNotKeepTheGameBusy()
    {
        using var battle = new PlayedBattle(Alone with
        {
            Arrange = game =>
            {
                PatternList strike = new() { patternList = [new() { minValue = 2, maxValue = 2 }] };
                EnemySO brawler = new() { CodeName = "Brawler", Id = 30020, Figure = "enemy-broom", MinHp = 9, MaxHp = 9, PlanList = [strike] };
                // The encounter limits how many may attack, yet none of the three has another
                // choice. Planning has to give up with a warning instead of drawing anew without
                // end.
                BattleSetup.Meet(game, isAttackLimit: true, brawler, brawler, game.Catalogue.Enemies.Find(static foe => foe.CodeName == "EmptyBowl")!);
            },
        });
        Assert.True(battle.UntilAim());
        // All three attack despite the limit, so giving up means breaking it and not leaving an
        // enemy without a plan.
        Assert.Equal(3, battle.Enemies.Count(enemy => enemy.attackCount > 0));
        Assert.Equal(3, battle.Enemies[2].BuffAbilityList[0].GetValue()); // turns until it bursts: it has planned only once
        Assert.Contains(battle.Game.Session.Log.Lines, line => line.Level == LogLevel.Warning && line.Text.Contains("can only attack"));
        Assert.Empty(battle.Faults);
    }

    [Fact]
    public void AnotherLanguageRenamesEnemiesAndTheirPlansAtOnce()
    {
        using var battle = new PlayedBattle(Alone).AtAim();
        var enemy = battle.Enemies[0];
        battle.Plan(enemy);
        enemy.EnemyPatternSetup(battle.Player);
        var before = Plan();
        battle.Game.Session.Texts.Language = "de";
        // No frame has run since the language changed, and the plan was not set up again: the icon
        // must follow by itself.
        Assert.NotEqual(before, Plan());
        Assert.Equal(battle.Game.Session.Texts["PatternNameDesc/Keyword_" + enemy.SetPatternList[0].patternName], Plan());
        Assert.Empty(battle.Faults);

        // Reads the title anew at each call; a string kept from before the change could not show
        // it.
        string Plan() => enemy.ActionIconList[0].DescInfo.Title;
    }
}
