/*
 * Checks foes that put blots, hearts, ghosts, boulders or eddies on the field, or whose deeds
 * depend on wards or shields. Begin gives a battle at the aiming phase and a player with 900 hit
 * points. A test then reads what a foe announces, plays the foes' turn with PlayFoes and compares
 * the outcome; UntilAim has to bring the battle back to aiming before the next round is examined.
 * TurnsUntilGone repeats these two steps to measure how long a thing stays.
 */
namespace Game.Tests;

/// <summary>Foes that leave things on the field, or count what lies there.</summary>
public sealed class FieldAbilityTests
{
    [Fact]
    public void TheLampThiefTakesTheLineFirstAndThenSpillsInk()
    {
        using var battle = Begin("TheLampThief");
        var thief = battle.Enemies[0];
        // No plan is set here on purpose: the thief itself must open with plan 0.
        Assert.Equal((0, Texts["PatternNameDesc/Keyword_Loss"]), (thief.PlanIndex, thief.ActionIconList[0].DescInfo.Title));
        Assert.True(battle.PlayFoes());
        Assert.True(battle.Player.IsTransparentExpectedPathLine);
        Assert.Equal(Texts["PatternNameDesc/Keyword_Loss"], Assert.Single(battle.Player.BuffAbilityList).DescInfo.Title);

        battle.UntilAim();
        Assert.NotEqual(0, thief.PlanIndex);
        battle.Plan(thief, 1);
        Assert.True(battle.PlayFoes());
        // A copy is needed, because the field's own list changes as blots vanish and the first one
        // is still asked for afterwards.
        var blots = battle.Battle.ScrollSpawner.spawnedEnemyObs.ToArray();
        Assert.Equal(((ManifestationOfShadowsAbility)thief.AbilityBase!).DarknessCount, blots.Length);
        battle.Battle.ScrollSpawner.RemoveSpawnedScrolls(-1);
        Assert.True(battle.Battle.ScrollSpawner.IsBare); // no shot can meet a blot
        Assert.Equal(((ObstructionSO)blots[0].DeckData.SO).Turns, TurnsUntilGone(battle, blots[0]));
        Assert.Empty(battle.Faults);
    }

    [Fact]
    public void TheRootlessPenitentLeavesAsManyHeartsAsItSays()
    {
        using var battle = Begin("RootlessPenitent");
        var penitent = battle.Enemies[0];
        battle.Plan(penitent, 1);
        // The second icon carries the number of hearts. It is read before the turn, while this
        // plan is still the current one.
        var announced = penitent.ActionIconList[1].GetValue();
        Assert.True(battle.PlayFoes());
        var hearts = battle.Battle.ScrollSpawner.spawnedEnemyObs.ToArray();
        Assert.Equal(announced, hearts.Length);
        battle.Plan(penitent, (EnemyPattern.Shield, 1));
        Assert.Equal(((ObstructionSO)hearts[0].DeckData.SO).Turns, TurnsUntilGone(battle, hearts[0]));
        // The hearts have gone by waiting alone, and that must not have left any poison on the
        // player.
        Assert.Equal(0, battle.Player.StatusMgr.GetDebuffValue(eDebuffType.Poison));
        Assert.Empty(battle.Faults);
    }

    [Fact]
    public void GhostsStayWhereAnEmptyCradleWas()
    {
        using var battle = Begin("EmptyCradle JarImp");
        var cradle = battle.Enemies[0];
        Assert.Single(cradle.BuffAbilityList);
        // The imp behind it keeps the battle going, so there is still a field for the ghosts to
        // appear on.
        cradle.TakeDamage(999, battle.Player);
        battle.Game.Run(1);
        Assert.Equal(((MothersGriefAbility)cradle.AbilityBase!).CreateGhostCount, battle.Battle.ScrollSpawner.spawnedGhosts.Count);
        Assert.Empty(battle.Faults);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    public void TheTallyCrowChargesForEveryWardOnTheField(int wards)
    {
        using var battle = Begin("TallyCrow");
        var (crow, field) = (battle.Enemies[0], battle.Battle.ScrollSpawner);
        // Takes away as many as are too many: with 6 on the field and 3 wanted, 3 go.
        field.RemoveSpawnedScrolls(field.SpawnedList.Count - wards);
        battle.Plan(crow, 0);
        // The number on the icon depends on the field and needs a moment to follow the removal.
        battle.Game.RunFrames(2);
        var (bill, hp) = (crow.ActionIconList[0].GetValue(), battle.Player.CurrentHp);
        // An empty field still costs 1; otherwise each ward costs DamagePerWard.
        Assert.Equal(Math.Max(1, wards * ((SinfulBirdAbility)crow.AbilityBase!).DamagePerWard), bill);
        Assert.True(battle.PlayFoes());
        Assert.Equal(bill, hp - battle.Player.CurrentHp);
        Assert.Empty(battle.Faults);
    }

    [Fact]
    public void TheQuarryChiefBuildsUntilThereIsAWall()
    {
        using var battle = Begin("TheQuarryChief");
        var (chief, field) = (battle.Enemies[0], battle.Battle.ScrollSpawner);
        Assert.Equal(0, chief.PlanIndex);
        Assert.True(battle.PlayFoes());
        Assert.Equal(3, field.spawnedEnemyObs.OfType<RockObstruction>().Count());
        // Thirty picks stand for what he may choose at all. Plan 0 must be missing from them as
        // long as the three boulders lie there.
        Assert.DoesNotContain(0, Enumerable.Range(0, 30).Select(_ => chief.AbilityBase!.SelectPatternIndex()));
        // One boulder less is enough to open plan 0 again, and it counts as gone at once, without
        // any time passing.
        field.spawnedEnemyObs[0].DissolveAnim();
        Assert.Contains(0, Enumerable.Range(0, 30).Select(_ => chief.AbilityBase!.SelectPatternIndex()));
        Assert.Empty(battle.Faults);
    }

    [Fact]
    public void TheTurnGoesOnWhenThereIsNoRoomForABoulder()
    {
        using var battle = Begin("TheQuarryChief");
        var (field, ward) = (battle.Battle.ScrollSpawner, battle.Battle.ScrollSpawner.SpawnedList[0].deckData);
        // Copies of a ward are added until five attempts have found no place. Only failures are
        // counted, so the loop runs as long as the field takes more.
        for (var misses = 0; misses < 5;)
            if (!field.Spawn(new(ward)).Exists) misses++;
        Assert.True(battle.PlayFoes());
        Assert.True(battle.UntilAim());
        Assert.Empty(battle.Faults);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheQuarryChiefFindsALooseBrickOnlyBehindTheShield(bool hasShield)
    {
        using var battle = Begin("TheQuarryChief");
        var chief = battle.Enemies[0];
        battle.Plan(chief, 2);
        // The shield has to be there before the foes' turn; with it the player must not become
        // Vulnerable.
        if (hasShield) battle.Player.AddShield(100);
        Assert.True(battle.PlayFoes());
        Assert.Equal(!hasShield, battle.Player.StatusMgr.HasDebuffType(eDebuffType.Vulnerable));
        Assert.Empty(battle.Faults);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheQuarryChiefGrowsBehindAShieldThatNobodyBreaks(bool isBroken)
    {
        using var battle = Begin("TheQuarryChief");
        var chief = battle.Enemies[0];
        battle.Plan(chief, 3);
        Assert.True(battle.PlayFoes());
        Assert.Single(chief.BuffAbilityList);
        battle.UntilAim();
        battle.Plan(chief, (EnemyPattern.Attack, 10));
        // The state is computed again after the plan was changed by hand, so that the icon read
        // below fits the new attack.
        battle.Battle.ComputeEnemyState();
        // Just as much damage as he has shield, so the shield is used up exactly.
        if (isBroken) chief.TakeDamage(chief.ShieldPoint, battle.Player);
        var (announced, hp) = (chief.ActionIconList[0].GetValue(), battle.Player.CurrentHp);
        Assert.True(battle.PlayFoes());
        // The blow costs what was announced in both cases, whether he gains power in this turn or
        // not. The sign has done its work after it and is gone either way.
        Assert.Equal(announced, hp - battle.Player.CurrentHp);
        Assert.Equal(isBroken ? 0 : ((OgreChiefAbility)chief.AbilityBase!).PowerPoint, chief.PowerPoint);
        Assert.Empty(chief.BuffAbilityList);
        Assert.Empty(battle.Faults);
    }

    /// <summary>Flood and eddy take turns; with the last flood the giant rises, and stirs two eddies from then on.</summary>
    [Fact]
    public void TheFordGiantRisesWithTheRiver()
    {
        using var battle = Begin("TheFordGiant");
        var (giant, field) = (battle.Enemies[0], battle.Battle.ScrollSpawner);
        var ability = (SubmergedRiverGiantAbility)giant.AbilityBase!;
        // One round is two turns of the foes: first the flood with a shield, then the eddies.
        for (var flood = 1; flood <= ability.AbilityCount; flood++)
        {
            Assert.Equal([EnemyPattern.Shield, EnemyPattern.Ability], giant.SetPatternList.Select(step => step.patternName));
            Assert.True(battle.PlayFoes());
            battle.UntilAim();
            // Each flood lifts the water by 0.1, so after the third it would stand at 0.3.
            Assert.Equal(0.1f * flood, field.waterZone!.LocalScale.Y, 0.001f);
            Assert.InRange(giant.ShieldPoint, ability.MinShield, ability.MaxShield);
            Assert.Equal(flood == ability.AbilityCount ? ability.AscensionAddPower : 0, giant.PowerPoint);

            var eddies = field.spawnedEnemyObs.Count;
            Assert.True(battle.PlayFoes());
            // Only eddies with two turns left are counted, which leaves out older ones that have
            // run down further.
            Assert.Equal(flood == ability.AbilityCount ? 2 : 1, field.spawnedEnemyObs.Count(item => item is SwirlObstruction { TurnsLeft: 2 }));
            battle.UntilAim();
        }
        // After the last flood the plan no longer begins with a shield, as it did in the flood
        // turns.
        Assert.Equal(EnemyPattern.Ability, giant.SetPatternList[0].patternName);
        Assert.Empty(battle.Faults);
    }

    private static PlayedBattle Begin(string enemies)
    {
        var battle = new PlayedBattle(new BattleSetup { Deck = "PaperScreen*6", Relics = "", Enemies = enemies }).AtAim();
        // Set after the battle has reached the aiming phase; tests compare hit points from here
        // on.
        battle.Player.SetStat(new SaveStats(900, 900));
        return battle;
    }

    /// <summary>How many more of the player's turns it lies there.</summary>
    private static int TurnsUntilGone(PlayedBattle battle, SpawnableItem item)
    {
        var turns = 0;
        // The item is looked for at each aiming phase, and a turn counts only if it is still
        // there. Found twice and missing the third time gives 2; gone before the first look gives
        // 0.
        for (battle.UntilAim(); battle.Battle.ScrollSpawner.spawnedEnemyObs.Contains(item); battle.UntilAim())
        {
            turns++;
            Assert.True(battle.PlayFoes());
        }
        return turns;
    }
}
