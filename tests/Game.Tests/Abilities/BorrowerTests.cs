/*
 * Plays battles against three lords that take the player's wards or turn them against the player,
 * and measures the result in shields, debuffs and the places where wards end up. Meet opens a
 * battle with a given deck, empty by default, and stops at the first aim; a test then usually
 * forces a plan and runs the foes' turn. Take spawns wards and collects them at once, as a shot
 * would. Expected amounts come mostly from the lord's ability, so they follow its data. Taken
 * wards leave the field's SpawnedList and come back through its WaitingSpawnList.
 */
namespace Game.Tests;

/// <summary>The lords who use the player's wards.</summary>
public class BorrowerTests
{
    /// <summary>The turn waits for the last word.</summary>
    [Theory]
    [InlineData(1, "PaperScreen")]
    [InlineData(3, "InkDart NettleInk PaperScreen")]
    public void TheVoiceSaysThePlayersWords(int plan, string expected)
    {
        using var battle = Meet("TheBorrowedVoice", out var voice);
        battle.Plan(voice, plan);
        // The shot must be in the air first; what Take collects then counts as its catch.
        battle.Shoot(60);
        Take(battle, "InkDart", "NettleInk", "PaperScreen");
        List<string> said = [];
        voice.OnEffectExecutedHandler += () =>
        {
            // Notes the wards used in the foes' turn, in order; effects of other phases, or
            // without a ward in use, are left out.
            if (battle.Battle.TurnState == eTurnState.EnemyTurn && GameDataManager.instance.Satchel.WardInUse is { } card) said.Add(card.SO.CodeName);
        };

        Assert.True(battle.Game.RunUntil(() => battle.Battle.TurnState == eTurnState.EnemyTurn, 60));
        Assert.True(battle.Game.RunUntil(() => battle.Battle.TurnState != eTurnState.EnemyTurn, 60));

        Assert.Equal(expected, string.Join(' ', said));
        Assert.True(voice.ShieldPoint > 0);
        // Plan 1 says a single word but confuses the player; plan 3 says all three, in the order
        // they were collected, and does not confuse.
        Assert.Equal(plan == 1 ? ((CopyTigerAbility)voice.AbilityBase!).MimicryDisarrayTurn : 0, battle.Player.StatusMgr.GetDebuffValue(eDebuffType.Disarray));
        Assert.Empty(battle.Faults);
    }

    /// <summary>Whoever lets the player's wards work from afar shows them first.</summary>
    [Fact]
    public void TheVoiceShowsWhatItMusters()
    {
        using var battle = Meet("TheBorrowedVoice", out var voice);
        // These two wait off the field. The muster uses them from there, so both must show up in
        // the lord's Borrowed display.
        for (var i = 0; i < 2; i++) battle.Battle.ScrollSpawner.WaitingSpawnList.Add(new(new(Ward("InkDart"), 0)));
        var muster = Ward("Muster");
        voice.Start(voice.UseWard(muster, 0, new(muster, 0)));
        battle.Game.Run(0.3f);
        Assert.Equal(2, ((BorrowerAbility)voice.AbilityBase!).Borrowed.layout.entries.Children.Length);
    }

    [Fact]
    public void TheVoicePlansEveryWordForTheConfusedOnly()
    {
        using var battle = Meet("TheBorrowedVoice", out var voice);
        // Plans 1 and 2 take turns with 0 and 3, so each pair of turns holds just one choice
        // between 0 and 3. The player is confused in the first pair of every four turns and clear
        // in the second. Over 12 turns the choice therefore falls on 3 three times and on 0 three
        // times, whatever the first plan was.
        for (var turn = 0; turn < 12; turn++)
        {
            var (before, isConfused) = (voice.PlanIndex, turn % 4 < 2);
            if (isConfused) battle.Player.Give(eDebuffType.Disarray, 1);
            else battle.Player.StatusMgr.RemoveSpecificDebuff(eDebuffType.Disarray);
            voice.PatternDelete();
            voice.EnemyPatternSetup(battle.Player);
            if (before is 1 or 2) Assert.Equal(isConfused ? 3 : 0, voice.PlanIndex);
            else Assert.InRange(voice.PlanIndex, 1, 2);
        }
    }

    /// <summary>Who takes a little, but not much, hears nothing behind him.</summary>
    [Theory]
    [InlineData(false, 0, true)]
    [InlineData(false, 1, false)]
    [InlineData(true, -1, false)]
    [InlineData(true, 0, true)]
    public void TheVoiceIsBehindTheGreedyAndTheIdle(bool isNearLimit, int wards, bool isHeard)
    {
        using var battle = Meet("TheBorrowedVoice", out var voice);
        // With a limit of 5 the four rows would mean 0, 1, 4 and 5 wards: the voice is heard at 0
        // and 5, but not at 1 and 4.
        if (isNearLimit) wards += ((CopyTigerAbility)voice.AbilityBase!).AuditoryHallucinationCount;
        battle.Plan(voice, 2);
        battle.Collect("InkDart", wards);
        Assert.True(battle.PlayFoes());
        Assert.Equal(isHeard, battle.Player.StatusMgr.HasDebuffType(eDebuffType.Disarray));
    }

    [Fact]
    public void ManyWardsOfAShotThatWentAstrayAreAFeat()
    {
        using var battle = Meet("TheBorrowedVoice", out var voice);
        var feats = new Feats();
        // Feats are recorded from here on, so this has to be in place before the shot.
        AchievementManager.Install(feats);
        battle.Plan(voice, (EnemyPattern.Shield, 1));
        battle.Player.Give(eDebuffType.Disarray, 2);
        battle.EndTurn();
        // The wards have to be taken after the shot has left and while the player is confused;
        // five of them in that one shot are the feat.
        Assert.True(battle.Game.RunUntil(() => battle.Player.PlayerShotCount > 0, 60));
        Take(battle, "PaperScreen", "PaperScreen", "PaperScreen", "PaperScreen", "PaperScreen");
        Assert.True(battle.Game.RunUntil(() => battle.Battle.TurnState == eTurnState.EnemyTurn, 60));
        Assert.Contains(eAchievement.BossAbilities_Jangsanbeom_4, feats.Unlocked);

        voice.ConsumeHP(voice.CurrentHp, battle.Player);
        Assert.Contains(eAchievement.BossBattle_Jangsanbeom_5, feats.Unlocked);
    }

    [Fact]
    public void BorrowedPaperSpeaksForAnotherWard()
    {
        using var battle = Meet("TheBorrowedVoice", out var voice, "InkDart*4 PaperScreen+");
        battle.Plan(voice, 0);
        Assert.True(battle.PlayFoes());
        var disguised = battle.Battle.ScrollSpawner.SpawnedList.ConvertAll(static card => (Scroll)card.CurrentItem!)
            .FindAll(static ward => ward.debuffTurn.ContainsKey(ScrollDebuff.Disguise));
        Assert.Equal(((CopyTigerAbility)voice.AbilityBase!).DisguiseCount, disguised.Count);
        // The mask bears the other ward's name but keeps the plus of the ward beneath: a plain Ink
        // Dart reads Paper Screen, and PaperScreen+ reads Ink Dart +.
        foreach (var ward in disguised)
            Assert.Equal(ward.ScrollSO.CodeName == "InkDart" ? "Paper Screen" : "Ink Dart +", ward.debuffParentObj![ScrollDebuff.Disguise].Mask?.descName);
        Assert.Empty(battle.Faults);
    }

    /// <summary>A hit that finds no shield makes the gate give back what it holds, and faint.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheGateDigestsUnlessItsShieldBreaks(bool isBroken)
    {
        using var battle = Meet("TheHungryGate", out var gate, "InkDart*2 PaperScreen*2");
        var field = battle.Battle.ScrollSpawner;
        battle.Plan(gate, 2);
        Assert.True(battle.PlayFoes());
        Assert.Single(field.SpawnedList);
        // Three of the four wards are swallowed; the sign lists them after a colon, parted by
        // commas.
        Assert.Equal(3, Assert.Single(gate.BuffAbilityList).DescInfo.Description.Split(':')[1].Split(", ").Length);

        Assert.True(battle.UntilAim());
        Assert.Equal("Swallowing", gate.ActionIconList[0].DescInfo.Title);
        // A hit of exactly its shield breaks it; one point less leaves 1 standing.
        gate.TakeDamage(gate.ShieldPoint - (isBroken ? 0 : 1), battle.Player);
        Assert.Equal(isBroken ? 3 : 0, field.WaitingSpawnList.Count);
        var hp = battle.Player.CurrentHp;
        Assert.True(battle.PlayFoes());
        // The fainting gate does nothing, so HP stays as it was; the digesting one costs the
        // player HP.
        Assert.Equal(isBroken, battle.Player.CurrentHp == hp);

        Assert.True(battle.UntilAim());
        // Digested wards are gone from the battle, so 4 - 3 leaves 1. The deck itself keeps all 4
        // either way.
        Assert.Equal(isBroken ? 4 : 1, field.SpawnedList.Count + field.WaitingSpawnList.Count);
        Assert.Equal(4, GameDataManager.instance.Satchel.Wards.DeckList.Count);
        Assert.Empty(gate.BuffAbilityList);
        Assert.False(gate.StatusMgr.HasDebuffType(eDebuffType.Fainting));
        Assert.Empty(battle.Faults);
    }

    [Fact]
    public void TheGateUsesWhatItChewsAndSpitsItOut()
    {
        using var battle = Meet("TheHungryGate", out var gate, "PaperScreen*2");
        battle.Plan(gate, 1);
        Assert.True(battle.PlayFoes());
        Assert.Equal(2 * BorrowedScreen(gate), gate.ShieldPoint);
        Assert.Equal(2, battle.Battle.ScrollSpawner.WaitingSpawnList.Count);
        Assert.Empty(battle.Faults);
    }

    [Fact]
    public void TheGateStarvesWhenNothingIsLeft()
    {
        using var battle = Meet("TheHungryGate", out var gate);
        // With an empty deck there is nothing to eat, so the gate has already picked plan 4 at the
        // first aim.
        Assert.Equal(4, gate.PlanIndex);
    }

    /// <summary>Three of them cost HP, and each of the others lays something on the player.</summary>
    [Fact]
    public void MasksWeepUntilAShotTouchesThem()
    {
        using var battle = Meet("TheOtherArcher", out var archer);
        var mask = (ObstructionSO)((SawToothedWitchAbility)archer.AbilityBase!).Mask;
        battle.Plan(archer, 1);
        Assert.True(battle.PlayFoes());
        Assert.True(battle.UntilAim());
        var masks = battle.Battle.ScrollSpawner.spawnedEnemyObs.ConvertAll(static mask => (SorrowAndJoyObstruction)mask);
        Assert.Equal("Damage Damage Damage Chills Break Vulnerable", string.Join(' ', masks.Select(static mask => mask.Face)));

        // The arrow is put right on the first mask, a Damage one, and gets 0.2 seconds to touch
        // it. Two of the three Damage masks are left to weep, hence twice the strength below.
        var shot = Shots.Arrow();
        Scenes.Add(shot, masks[0].Object.Position);
        battle.Game.Run(0.2f);
        var hp = battle.Player.CurrentHp;
        battle.UntilFoes();
        Assert.Equal(hp - 2 * mask.Strength, battle.Player.CurrentHp);
        Assert.All([eDebuffType.Chills, eDebuffType.Break, eDebuffType.Vulnerable], debuff => Assert.Equal(mask.Strength, battle.Player.StatusMgr.GetDebuffValue(debuff)));
        Assert.Empty(battle.Faults);
    }

    /// <summary>On the last watch a turn cycle ends before she strikes, and with it a turn of what the player has borne for longer.</summary>
    [Theory]
    [InlineData(19)]
    [InlineData(20)]
    public void TheTearsOfAMaskLastAsLongWhoeverMovesFirst(int watch)
    {
        using var battle = new PlayedBattle(new BattleSetup { Act = 2, Node = NodeType.Boss, Watch = watch, Enemies = "TheOtherArcher", Deck = "" }).AtAim();
        var archer = battle.Enemies[0];
        var mask = (ObstructionSO)((SawToothedWitchAbility)archer.AbilityBase!).Mask;
        // Clears any masks already on the field, so that the single Vulnerable one spawned next is
        // all that weeps. ToArray copies the list, because dissolving a mask may change it during
        // the loop.
        foreach (var old in battle.Battle.ScrollSpawner.spawnedEnemyObs.ToArray()) old.DissolveAnim();
        ((SorrowAndJoyObstruction)battle.Battle.ScrollSpawner.Spawn(new(new(mask, 0)))!).Face = eSorrowAndJoyType.Vulnerable;
        battle.Plan(archer, (EnemyPattern.Attack, 9));
        var vulnerable = 0;
        // Read at the moment of the blow, because the value may have run down by the time PassTurn
        // returns.
        battle.Player.OnDamagedValueHandler += _ => vulnerable = battle.Player.StatusMgr.GetDebuffValue(eDebuffType.Vulnerable);
        battle.PassTurn();
        Assert.Equal(mask.Strength, vulnerable);
        Assert.Empty(battle.Faults);
    }

    /// <summary>Masks weep before she strikes, and what she announces counts on it.</summary>
    [Theory]
    [InlineData(eSorrowAndJoyType.Damage, 1f)]
    [InlineData(eSorrowAndJoyType.Vulnerable, 1.3f)]
    public void TheArcherStrikesForEachMaskThatSheTakesBack(eSorrowAndJoyType face, float ratio)
    {
        using var battle = Meet("TheOtherArcher", out var archer);
        var ability = (SawToothedWitchAbility)archer.AbilityBase!;
        // With a damage of 10 for each mask, three would give 30, or 39 at the ratio of 1.3. The
        // icon has to announce that number before the masks have wept.
        var expected = Rounding.RoundAway(ratio * 3 * ability.VengefulShotDamage);
        for (var i = 0; i < 3; i++) ((SorrowAndJoyObstruction)battle.Battle.ScrollSpawner.Spawn(new(new(ability.Mask, 0)))!).Face = face;
        battle.Plan(archer, 3);
        battle.Game.RunFrames(1);
        Assert.Equal(expected, archer.ActionIconList[0].GetValue());
        battle.UntilFoes();
        // Read once the foes' turn has come and the masks have wept, so that what Damage masks
        // cost does not mix with her blow.
        var hp = battle.Player.CurrentHp;
        Assert.True(battle.Game.RunUntil(() => battle.Player.CurrentHp < hp, 20));
        Assert.Equal(expected, hp - battle.Player.CurrentHp);
        Assert.Empty(battle.Battle.ScrollSpawner.spawnedEnemyObs);
        Assert.True(battle.UntilAim());
        Assert.Empty(battle.Faults);
    }

    /// <summary>What she takes is gone from the field, is used against the player, and comes back like after any shot.</summary>
    [Fact]
    public void TheArcherUsesWhatHerShotTakes()
    {
        using var battle = Meet("TheOtherArcher", out var archer, "PaperScreen*8");
        List<CollectedScroll> taken = [];
        archer.ScrollCollector!.onScrollCollected += taken.Add;
        battle.Plan(archer, 0);
        Assert.True(battle.PlayFoes());
        Assert.NotEmpty(taken);
        Assert.All(taken, static ward => Assert.True(ward.isUsed));
        Assert.True(archer.ShieldPoint >= BorrowedScreen(archer) * taken.Count);
        Assert.Equal(taken.Count, battle.Battle.ScrollSpawner.WaitingSpawnList.Count);
        Assert.Empty(battle.Faults);
    }

    [Fact]
    public void TheArcherScattersMasksBeforeSheAvengesThem()
    {
        using var battle = Meet("TheOtherArcher", out var archer);
        var mask = ((SawToothedWitchAbility)archer.AbilityBase!).Mask;
        HashSet<int> plans = [];
        for (var i = 0; i < 80; i++)
        {
            // For the first 40 choices the test adds no mask, and plan 3 must not come up. Three
            // masks then make it possible, and by the end all four plans must have been seen.
            if (i == 40)
            {
                Assert.DoesNotContain(3, plans);
                for (var masks = 0; masks < 3; masks++) battle.Battle.ScrollSpawner.Spawn(new(new(mask, 0)));
            }
            var before = archer.PlanIndex;
            archer.PatternDelete();
            archer.EnemyPatternSetup(battle.Player);
            plans.Add(archer.PlanIndex);
            Assert.False((before, archer.PlanIndex) is (1, 1));
        }
        Assert.Equal(4, plans.Count);
    }

    /// <summary>The shield that a lord gets from a Paper Screen.</summary>
    private static int BorrowedScreen(Enemy lord) => Engine.Rounding.RoundEven(5 * ((BorrowerAbility)lord.AbilityBase!).BorrowedStrength / 100f);

    /// <summary>Takes wards as the shot that is in the air would.</summary>
    private static void Take(PlayedBattle battle, params string[] wards)
    {
        foreach (var name in wards)
        {
            // The new ward has to be the last in SpawnedList, since it is fetched by position. It
            // is hit first and collected afterwards, into the player's own collector.
            battle.Battle.ScrollSpawner.SpawnSpecificScroll(Ward(name), 1);
            var ward = (Scroll)battle.Battle.ScrollSpawner.SpawnedList[^1].CurrentItem!;
            ward.HitEvent(null, eCollectionSource.DirectProjectileHit);
            battle.Player.ScrollCollector!.Collect(ward);
        }
    }

    /// <summary>
    /// The name must be in the catalogue: Find gives null for an unknown one, and the exclamation
    /// mark only quiets the compiler.
    /// </summary>
    private static ScrollSO Ward(string name) => GameDataManager.instance.Catalogue.Wards.Find(ward => ward.CodeName == name)!;

    /// <summary>
    /// The caller disposes the battle. The lord is the first enemy, and it has already chosen its
    /// first plan when this returns.
    /// </summary>
    private static PlayedBattle Meet(string lord, out Enemy enemy, string deck = "")
    {
        var battle = new PlayedBattle(new BattleSetup { Enemies = lord, Deck = deck, Relics = "" }).AtAim();
        enemy = battle.Enemies[0];
        return battle;
    }
}
