/*
 * Plays short battles against three foes whose attacks depend on what the player has piled up:
 * shield, dealt damage, collected wards, repeated shielding. Meet starts a battle with a fixed
 * deck and no relics, waits until the player may aim and hands out the foe. A test then forces a
 * plan or lets the foe choose, sets up the condition and lets the foes act with PlayFoes.
 * Thresholds are read from the foe's ability and tried exactly and one below, so the tests follow
 * when those numbers are tuned.
 */
namespace Game.Tests;

/// <summary>Foes that make the player pay for how the last turns went.</summary>
public class GrudgeAbilityTests
{
    /// <summary>
    /// A shield of exactly AdhereCount is lost before the blow and saves nothing; one point less
    /// still absorbs as usual.
    /// </summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(-1, false)]
    public void TheErrandBoyTakesALargeShield(int more, bool isTaken)
    {
        using var battle = Meet("TigersErrandBoy", out var boy);
        var hp = battle.Player.CurrentHp;
        battle.Plan(boy, 0);
        // The blow is the last step of plan 0, so SetPatternList may be read only after Plan has
        // filled it.
        var (shield, blow) = (((TigersCursedServantSpiritAbility)boy.AbilityBase!).AdhereCount + more, boy.EnemyComputeDamage(boy.SetPatternList[^1].value));
        battle.Player.AddShield(shield);
        Assert.True(battle.PlayFoes());
        // If the shield were 10 and the blow 12, the player would lose all 12; with a shield of 9
        // it would lose 3. Max covers a shield larger than the blow.
        Assert.Equal(isTaken ? blow : Math.Max(0, blow - shield), hp - battle.Player.CurrentHp);
        Assert.Empty(battle.Faults);
    }

    /// <summary>What its shield took hurt as well.</summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(-1, false)]
    public void TheErrandBoyStrikesBackAfterMuchDamage(int more, bool isReady)
    {
        using var battle = Meet("TigersErrandBoy", out var boy);
        var ability = (TigersCursedServantSpiritAbility)boy.AbilityBase!;
        battle.Plan(boy, 1);
        // The shield swallows the hit, so the counter can come only from damage that never reached
        // his HP.
        boy.AddShield(99);
        boy.TakeDamage(ability.PayWoundCount + more, battle.Player);
        Assert.True(battle.PlayFoes());
        Assert.Equal(isReady ? ability.PayWoundCounterValue : 0, boy.StatusMgr.GetBuffValue(eBuffType.Counter));
        Assert.Empty(battle.Faults);
    }

    /// <summary>The wards on the field are such as act when they are removed, and strike him for it.</summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(-1, false)]
    public void TheErrandBoyTakesWardsFromTheGreedy(int more, bool isGreedy)
    {
        using var battle = Meet("TigersErrandBoy", out var boy);
        var (field, ability) = (battle.Battle.ScrollSpawner, (TigersCursedServantSpiritAbility)boy.AbilityBase!);
        var ember = GameDataManager.instance.Catalogue.Wards.Find(static ward => ward.TriggerOnRemoval)!;
        battle.Collect("InkDart", ability.TrapCount + more);
        // Old wards must go first, or the count of 3 - taken below would include them.
        field.RemoveSpawnedObjects(-1);
        field.SpawnSpecificScroll(ember, 3);
        battle.Plan(boy, 2);
        var hp = boy.CurrentHp;
        Assert.True(battle.PlayFoes());

        var taken = isGreedy ? ability.TrapRemoveValue : 0;
        Assert.Equal(3 - taken, field.SpawnedList.Count);
        Assert.Equal(isGreedy ? ability.TrapConstraintsValue : 0, battle.Player.StatusMgr.GetDebuffValue(eDebuffType.Constraints));
        // The removed wards have struck him by the next aim, so his HP is compared after this
        // wait, while the count and the debuff are read before it.
        Assert.True(battle.UntilAim());
        Assert.Equal(taken * ember.GetEffectsByLevel(0)[0].value, hp - boy.CurrentHp);
        Assert.Empty(battle.Faults);
    }

    /// <summary>It shouts again only when nobody hears the last shout any more.</summary>
    [Fact]
    public void LoudFaceMakesLargeShotsDearForTwoTurns()
    {
        using var battle = Meet("LoudFace", out var face);
        var ability = (BigFacedOgreAbility)face.AbilityBase!;
        List<int> plans = [];
        // Turn by turn: he shouts, so many wards cost nothing yet; then the full count costs
        // AbuseDamage; then one ward fewer is free; then the sign has run out, he shouts again and
        // the full count is free once more.
        foreach (var (wards, price) in new[] { (ability.AbuseDeckCount, 0), (ability.AbuseDeckCount, ability.AbuseDamage), (ability.AbuseDeckCount - 1, 0), (ability.AbuseDeckCount, 0) })
        {
            Assert.True(battle.UntilAim());
            plans.Add(face.PlanIndex);
            Assert.All(battle.Player.BuffAbilityList, static sign => Assert.EndsWith($"Turns: {sign.GetValue()}.", sign.DescInfo.Description));
            battle.Collect("InkDart", wards);
            // This shield takes ordinary blows, so the HP that is still lost is the price for the
            // wards.
            battle.Player.AddShield(99);
            var hp = battle.Player.CurrentHp;
            Assert.True(battle.PlayFoes());
            Assert.Equal(price, hp - battle.Player.CurrentHp);
        }
        Assert.Equal([0, 1, 1, 0], plans);
        Assert.Empty(battle.Faults);
    }

    /// <summary>It takes the word from one ward for every time that it has asked for silence.</summary>
    [Fact]
    public void ThePlaintiffMakesShieldsDearAndThenSilencesTheFirstWardsOfShots()
    {
        using var battle = Meet("UnheardPlaintiff", out var plaintiff);
        var (me, ability) = (battle.Player, (SpiritOfBetrayedInnocenceAbility)plaintiff.AbilityBase!);
        me.AddShield(99);
        Assert.True(battle.PlayFoes());

        // The sign counts down as the turns pass: with a KarmaTurn of 3 its text ends in 3, 2 and
        // 1.
        for (var turn = 0; turn < ability.KarmaTurn; turn++)
        {
            Assert.True(battle.UntilAim());
            Assert.Contains(plaintiff.ActionIconList, static icon => icon.DescInfo.Title == "Hold Your Tongue");
            Assert.EndsWith($"Turns: {ability.KarmaTurn - turn}.", me.BuffAbilityList[0].DescInfo.Description);
            var hp = me.CurrentHp;
            // Two gains of different size show that the price is paid for each gain and not for
            // each point: 90 and 9 cost KarmaDamage twice.
            me.AddShield(90);
            me.AddShield(9);
            Assert.True(battle.PlayFoes());
            Assert.Equal(2 * ability.KarmaDamage, hp - me.CurrentHp);
        }

        plaintiff.Give(eDebuffType.Fainting, 9);
        // Runs one shot more than there are silences. With a KarmaTurn of 3, shots 0 to 2 each
        // leave one collected ward unused, and shot 3 uses them all.
        for (var shot = 0; shot <= ability.KarmaTurn; shot++)
        {
            Assert.True(battle.UntilAim());
            var used = 0;
            // A named function lets the same handler be taken off again before the next shot
            // starts its own count.
            void Count(ScrollUseContext use) => used++;
            me.OnScrollUseCountChanged += Count;
            battle.Collect("InkDart", 2);
            battle.Shoot(90);
            Assert.True(battle.Game.RunUntil(() => battle.Battle.TurnState == eTurnState.EnemyTurn, 60));
            me.OnScrollUseCountChanged -= Count;
            Assert.Equal(me.ScrollCollector!.TotalCollectCount - (shot < ability.KarmaTurn ? 1 : 0), used);
        }
        Assert.Empty(me.BuffAbilityList);
        Assert.Empty(battle.Faults);
    }

    private static PlayedBattle Meet(string enemy, out Enemy foe)
    {
        var battle = new PlayedBattle(new BattleSetup { Act = 2, Enemies = enemy, Deck = "InkDart*6", Relics = "" }).AtAim();
        foe = battle.Enemies[0];
        return battle;
    }
}
