/*
 * Plays battles against foes whose abilities change damage or end their own lives, and compares
 * the outcome with the amounts that the abilities carry. Meet opens a battle and brings it to the
 * aiming phase; from there a test sets wards, shields and plans, PlayFoes runs the foes' turn, and
 * UntilAim leads to the next round. UntilPlan lets rounds pass until the first foe picks a wanted
 * plan by itself. Shields of 99 keep the player alive where the blow is not the point.
 */
namespace Game.Tests;

/// <summary>Foes that change blows, and those that burst.</summary>
public class BlowAbilityTests
{
    [Fact]
    public void TheStarerGrowsWhenAShotHeldAnythingButAttacks()
    {
        using var battle = Meet("TheStarer");
        var starer = battle.Enemies[0];
        Assert.Equal("Fair Fight", Assert.Single(starer.ActionIconList).DescInfo.Title);
        battle.Collect("PaperScreen", 1);
        Assert.True(battle.PlayFoes());
        Assert.Equal(0, starer.PowerPoint); // he has only asked

        // The rows are played one after another in the same battle, so power adds up. One attack
        // with two shields gives 1 point, not 2; an empty shot gives none and leaves it at 1; a
        // single shield brings it to 2.
        foreach (var (attacks, shields, power) in new[] { (2, 0, 0), (1, 2, 1), (0, 0, 1), (0, 1, 2) })
        {
            Assert.True(battle.UntilAim());
            Assert.DoesNotContain(starer.SetPatternList, static step => step.patternName == EnemyPattern.Ability);
            battle.Collect("InkDart", attacks);
            battle.Collect("PaperScreen", shields);
            battle.Player.AddShield(99);
            Assert.True(battle.PlayFoes());
            Assert.Equal(power, starer.PowerPoint);
        }
        Assert.Empty(battle.Faults);
    }

    /// <summary>The shield takes a part of the first blow and all of the second.</summary>
    [Fact]
    public void TheVixenDrinksAndTheCarpWoundsWhereABlowCostsHp()
    {
        using var battle = Meet("LappingVixen StitchCarp");
        var (vixen, carp) = (battle.Enemies[0], battle.Enemies[1]);
        vixen.ReduceHp(20);
        // Shield 2 against her 6 lets 4 through, which she drinks; both of the carp's blows of 3
        // then cost HP, for one wound each. Shield 30 takes all 12, so she gains nothing and
        // nobody bleeds.
        foreach (var (shield, drunk, wounds) in new[] { (2, 4, 2), (30, 0, 0) })
        {
            Assert.True(battle.UntilAim());
            // Wounds of the round before would otherwise be counted again.
            battle.Player.StatusMgr.RemoveSpecificDebuff(eDebuffType.Bleeding);
            battle.Player.AddShield(shield);
            battle.Plan(vixen, (EnemyPattern.Attack, 6));
            battle.Plan(carp, (EnemyPattern.Attack, 3), (EnemyPattern.Attack, 3));
            var hp = vixen.CurrentHp;
            Assert.True(battle.PlayFoes());
            Assert.Equal((drunk, wounds), (vixen.CurrentHp - hp, battle.Player.StatusMgr.GetDebuffValue(eDebuffType.Bleeding)));
        }
        Assert.Empty(battle.Faults);
    }

    [Theory]
    [InlineData("OneShoeFever")]
    [InlineData("EmptyBowl")]
    public void WhoCountsItsTurnsBurstsInTheLastOneAndIsGone(string name)
    {
        using var battle = Meet(name);
        var (foe, me) = (battle.Enemies[0], battle.Player);
        var turns = ((BurstingAbility)foe.AbilityBase!).Turns;
        for (var turn = 1; turn <= turns; turn++)
        {
            Assert.True(battle.UntilAim());
            Assert.Equal(turn == turns, foe.SetPatternList.Exists(static step => step.patternName == EnemyPattern.Ability));
            // With 3 turns the sign would show 2, then 1, and in the last turn there is none.
            Assert.Equal(turn == turns ? [] : [turns - turn], foe.BuffAbilityList.Select(static sign => sign.GetValue()));
            me.AddShield(99);
            // The last turn is left unplayed here, so that shield and HP can be read just before
            // the burst.
            if (turn < turns) Assert.True(battle.PlayFoes());
        }
        var (shield, hp) = (me.ShieldPoint, foe.CurrentHp);
        if (foe.AbilityBase is StarvingDemonAbility bowl) Assert.Equal(bowl.BombDamage, foe.ActionIconList[0].GetValue());
        // False because the battle ends within the foes' turn: the burst kills the foe itself.
        Assert.False(battle.PlayFoes());
        Assert.Equal((true, eTurnState.Won), (foe.IsDead, battle.Battle.TurnState));
        Assert.Contains(TextEventManager.instance.itemParent!.GetAllInChildren<TextEventItem>(includeInactive: true), number => number.text.Text == $"{hp}");
        Assert.Equal((foe.AbilityBase as StarvingDemonAbility)?.BombDamage ?? 0, shield - me.ShieldPoint);
        Assert.Equal((foe.AbilityBase as OneLeggedPlaguePhantomAbility)?.ToxicCount ?? 0, me.StatusMgr.GetDebuffValue(eDebuffType.Poison));
        Assert.Empty(battle.Faults);
    }

    /// <summary>The sign that it counted on has long been given to another.</summary>
    [Fact]
    public void AfterAMissedBurstNobodyCountsOn()
    {
        using var battle = Meet("OneShoeFever");
        var (foe, me) = (battle.Enemies[0], battle.Player);
        while (foe.BuffAbilityList.Count > 0)
        {
            me.AddShield(99);
            battle.PassTurn();
        }
        // The countdown is over, so the next turn would bring the burst; fainting makes the foe
        // miss it.
        foe.Give(eDebuffType.Fainting, 1);
        battle.PassTurn();
        me.Give(eBuffType.Critical, 7);
        battle.PassTurn();
        // A foe still counting on its old sign would have lowered this 7.
        Assert.Equal(7, Assert.Single(me.StatusMgr.statusParent!.GetAllInChildren<UIEntityBuffItem>(), static sign => sign.DescInfo.Type is eBuffType.Critical).GetValue());
        Assert.Empty(battle.Faults);
    }

    [Fact]
    public void APupilWhomTheBowlKillsHasLostAlthoughItIsGoneToo()
    {
        using var battle = Meet("EmptyBowl", hp: 20);
        battle.Plan(battle.Enemies[0], 1);
        battle.PlayFoes();
        Assert.True(battle.UntilOver());
        Assert.Equal((true, eResultState.Lost), (battle.Enemies[0].IsDead, battle.Battle.CurrentResultState));
        Assert.Empty(battle.Faults);
    }

    [Fact]
    public void EveryShieldMakesTheNailEatersHammerHeavier()
    {
        using var battle = Meet("NailEater");
        var (eater, me) = (battle.Enemies[0], battle.Player);
        var ability = (UnkillableIronEatingBeastAbility)eater.AbilityBase!;
        UntilPlan(battle, 0);
        // The bonus goes by how often shield is gained, not by how much: 90, 1 and 1 count as
        // three.
        me.AddShield(90);
        me.AddShield(1);
        me.AddShield(1);
        var heavy = ability.IronSmashDamage + 3 * ability.IronSmashIncrease;
        Assert.Equal(heavy, eater.ActionIconList[0].GetValue());
        Assert.True(battle.PlayFoes());
        Assert.Equal(92 - heavy, me.ShieldPoint);

        UntilPlan(battle, 0);
        // The blow used up the bonus, so the next one starts from the plain damage again.
        Assert.Equal(ability.IronSmashDamage, eater.ActionIconList[0].GetValue());
        eater.Give(eDebuffType.Fainting, 1);
        me.AddShield(1);
        Assert.Equal(0, me.enemyActionTime); // who plans no blow eats no iron
        Assert.Empty(battle.Faults);
    }

    [Fact]
    public void TheNailEatersCoatSoftensBlowsForItsTurns()
    {
        // The second foe keeps the battle going once the eater has died further down.
        using var battle = Meet("NailEater BroomImp");
        var eater = battle.Enemies[0];
        var ability = (UnkillableIronEatingBeastAbility)eater.AbilityBase!;
        UntilPlan(battle, 1);
        Assert.Equal(10, eater.TakeDamage(10, battle.Player));
        Assert.True(battle.PlayFoes());
        for (var turn = 0; turn < ability.HardScalesTurn; turn++)
        {
            Assert.True(battle.UntilAim());
            Assert.EndsWith($"Turns: {ability.HardScalesTurn - turn}.", eater.BuffAbilityList[0].DescInfo.Description);
            // The coat takes a fixed amount off a blow, but a blow of 1 still costs 1.
            Assert.Equal((10 - ability.HardScalesDecrease, 1), (eater.TakeDamage(10, battle.Player), eater.TakeDamage(1, battle.Player)));
            // Plan 1 would put the coat on anew and spoil the countdown.
            battle.Plan(eater, 2);
            battle.Player.AddShield(99);
            Assert.True(battle.PlayFoes());
        }
        Assert.Equal((10, 0), (eater.TakeDamage(10, battle.Player), eater.BuffAbilityList.Count));

        UntilPlan(battle, 1);
        Assert.True(battle.PlayFoes());
        eater.ConsumeHP(eater.CurrentHp, battle.Player);
        for (var turn = 0; turn < ability.HardScalesTurn; turn++) // who died in the coat need not take it off
        {
            Assert.True(battle.UntilAim());
            Assert.True(battle.PlayFoes());
        }
        Assert.Empty(battle.Faults);
    }

    /// <summary>
    /// Lets rounds pass, with the first foe's own plan replaced by a shield of 0, until it picks
    /// the wanted plan by itself, and stops in the aiming phase with that plan standing. It also
    /// stops when UntilAim returns false, so the plan is not certain to have been reached when this
    /// returns.
    /// </summary>
    private static void UntilPlan(PlayedBattle battle, int plan)
    {
        while (battle.UntilAim() && battle.Enemies[0].PlanIndex != plan)
        {
            battle.Plan(battle.Enemies[0], (EnemyPattern.Shield, 0));
            Assert.True(battle.PlayFoes());
        }
    }

    private static PlayedBattle Meet(string enemies, int? hp = null) => new PlayedBattle(new BattleSetup { Enemies = enemies, Deck = "InkDart*6", Relics = "", Hp = hp }).AtAim();
}
