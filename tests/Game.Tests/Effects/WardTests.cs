namespace Game.Tests;

/// <summary>Every ward of the game once in a battle, plain and upgraded: what the player may expect of it, against what happens.</summary>
public class WardTests
{
    private static readonly Trial[] trials =
    [
        new("InkDart", "foes -6 0 0", "foes -9 0 0"),
        new("PaperScreen", "shield 5", "shield 8"),
        new("KnockingReed", "foes -7 0 0", "foes -9 0 0", t => t.TouchAfter(bounces: 3)),
        new("RaisedGuard", "shield 4, Counter 4", "shield 6, Counter 6"),
        new("GreenVial", "foe 1 Poison 4", "foe 1 Poison 6"),
        new("DeepBreath", "shield 2, power 1", "shield 5, power 1"),

        new("EchoingKnock", "foes -8 0 0", "foes -12 0 0", t => t.TouchAfter(bounces: 3)),
        new("LongWayRound", "shield 12", "shield 16", t => t.TouchAfter(bounces: 3)),
        new("LongWayRound", "shield 5", "shield 7", t => t.TouchAfter(bounces: 2)),
        new("EveryWallAnswers", "shield 8", "shield 12", t => t.TouchAfter(bounces: 4)),

        new("GatheredGale", "foes -12 0 0", "foes -16 0 0", t => t.Fill(4)),
        new("GatheredGale", "foes -7 0 0", "foes -9 0 0", t => t.Fill(3)),
        new("StackedLeaves", "shield 6", "shield 9", t => t.Fill(2)),
        new("PageCount", "foes -9 0 0", "foes -12 0 0", t => t.Fill(2)),
        new("ForkedFeather", "shield 6, NextShotSplit 2", "shield 8, NextShotSplit 3"),
        new("FullSatchel", "", "foes -27 0 0", t => t.Fill(3)),
        new("FullSatchel", "foes -21 0 0", "foes -27 0 0", t => t.Fill(4)),
        new("SheafAndShutter", "foes -6 0 0, shield 6", "foes -8 0 0, shield 8", t => t.Fill(3)),
        new("SheafAndShutter", "foes -6 0 0", "foes -8 0 0", t => t.Fill(2)),

        new("StillWater", "", ""),
        new("StillWater", "shield 18", "shield 23", t => t.PassTurn()),
        new("PatientHand", "foes -25 0 0", "foes -32 0 0", t => t.PassTurn()),
        new("PatientHand", "", "", t => { t.Use("InkDart"); t.PassTurn(); }),
        new("ThreadedNeedle", "foes -8 -8 0", "foes -11 -11 0"),
        new("FeatherBody", "Endurance 1", "Endurance 1"),

        new("CoiledReply", "Counter 8", "Counter 11"),
        new("AnsweringStance", "shield 8, Counter 2", "shield 11, Counter 3"),
        new("BracedEdge", "", ""),
        new("BracedEdge", "foes -14 0 0", "foes -18 0 0", t => t.Player.StatusMgr.AddBuff(eBuffType.Counter, 1)),

        new("FoldedScreen", "shield 9", "shield 12"),
        new("TurnedShell", "foes -9 0 0", "foes -12 0 0", t => t.Player.AddShield(10)),
        new("StandingWard", "shield 9, ExtendShield 1", "shield 11, ExtendShield 1"),
        new("TreeRing", "shield 6", "shield 8"),
        new("SpoilsScreen", "foes -4 0 0, shield 4, foe 1 shield -2", "foes -6 0 0, shield 6, foe 1 shield -2", t => t.Enemies[0].AddShield(2)),
        new("ThornMantle", "shield 10, Retribution 1", "shield 13, Retribution 1"),
        new("PatientWall", "shield 10, CounterGainOnShield 9", "shield 13, CounterGainOnShield 12"),

        new("StungAwake", "shield 6", "shield 8"),
        new("StungAwake", "shield 14", "shield 18", t => t.Player.TakeDamage(3, t.Enemies[0])),

        new("NettleInk", "foe 1 Poison 4", "foe 1 Poison 6"),
        new("BitterShell", "foe 1 Poison 2", "foe 1 Poison 3"),
        new("BitterShell", "shield 7, foe 1 Poison 3", "shield 9, foe 1 Poison 4", t => t.Enemies[0].ApplyPoisonDamage(1)),
        new("MarshVapour", "foe 1 Poison 4, foe 2 Poison 4, foe 3 Poison 4", "foe 1 Poison 6, foe 2 Poison 6, foe 3 Poison 6"),

        new("LanternGuard", "shield 12", "shield 14", t => Light(t, 2)),
        new("LanternChorus", "foes -16 0 0", "foes -20 0 0", t => Light(t, 2)),

        new("PowderRibbon", "foes -6 0 0, NextShotExplosion 1", "foes -8 0 0, NextShotExplosionUpgraded 1"),
        new("BareSky", "foes -30 -30 -30", "foes -40 -40 -40"),
        new("BareSky", "", "", t => t.Battle.ScrollSpawner.SpawnedList.Add(new(new(t.WardNamed("InkDart"), 0)))),
        new("GatheringCloud", "Storm 2", "Storm 1"),
        new("DizzyDraught", "foes -15 0 0, NextShotExplosionUpgraded 1, Disarray 1", "foes -19 0 0, NextShotExplosionUpgraded 1, Disarray 1"),

        new("WhetstoneHymn", "shield 5, power 1", "shield 8, power 1"),
        new("ClenchedFist", "foes -11 0 0", "foes -14 0 0", t => t.Player.AddPower(3)), // as every hit it carries the Power once more
        new("RisingDrum", "power 2, StrengthAmplify 1 x2", "power 4, StrengthAmplify 1 x2"),
        new("StolenMuscle", "foes -8 0 0, power 1, foe 1 Suppression 1", "foes -10 0 0, power 1, foe 1 Suppression 1"),

        new("RubbleToll", "shield 15", "shield 20", Break2),
        new("WallbreakerPsalm", "foes -15 0 0", "foes -19 0 0", t => { t.TouchAfter(bounces: 3); Break2(t); }),
        new("ReboundWall", "shield 17", "shield 19", t => { t.TouchAfter(bounces: 3); Break2(t); }),

        new("TwiceOver", "foes -5 0 0, shield 4", "foes -7 0 0, shield 6"),

        new("SplinterBolt", "foes -11 0 0", "foes -14 0 0"),
        new("MercyNeedle", "foes 0 -10 0", "foes 0 -14 0"),
        new("FadingInk", "foes -16 0 0", "foes -20 0 0"),
        new("PartingEmber", "foes -10 0 0", "foes -13 0 0"),
        new("KeenEye", "shield 6, Critical 10", "shield 6, Critical 15"),
        new("FrostBreath", "foes 0 0 -7, foe 1 Chills 1", "foes 0 0 -9, foe 1 Chills 2"),
        new("MeltingScreen", "shield 14", "shield 18"),
        new("CorneredHare", "shield 8", "shield 10"),
        new("CorneredHare", "shield 13", "shield 17", t => t.Player.SetStat(new(50, 25))),
        new("FallingLanterns", "foes -9 -9 -9", "foes -12 -12 -12"),
        new("WornGroove", "foes -8 0 0", "foes -9 0 0"),
        new("HeavyPromise", "foes -19 0 0, Constraints 1", "foes -25 0 0, Constraints 1"),
        new("SecondSnow", "shield 8, foe 1 Chills 2", "shield 10, foe 1 Chills 2"),
        new("CleanWater", "shield 9, DebuffImmunity 1", "shield 11, DebuffImmunity 2"),
        new("DrinkingSeal", "foes -6 0 0, hp 6", "foes -9 0 0, hp 9", t => t.Player.SetStat(new(50, 20))),
        new("DoubleGlaze", "shield 11, ShieldAmplify 1 x1.5", "shield 14, ShieldAmplify 1 x2"),
        new("BareNeck", "foes -18 0 0, ShieldBlock 1", "foes -23 0 0, ShieldBlock 1"),
        new("LeechScript", "foes -12 0 0, hp 2", "foes -15 0 0, hp 3", t => t.Player.SetStat(new(50, 20))),

        new("BlottedPage", ""),
        new("KnottedString", "Constraints 1"),
        new("CrookedFletching", "Disarray 1"),
        new("ColdPorridge", "Chills 1"),
        new("CrackedCup", "Break 1"),
        new("PaperSparrow", "foes -5 0 0"),
        new("NaggingThought", ""),
        new("WhetstoneSlip", ""),
    ];

    public static TheoryData<int> Trials => [.. Enumerable.Range(0, trials.Length)];

    [Theory, MemberData(nameof(Trials))]
    public void AWardDoesWhatThePlayerMayExpect(int index)
    {
        var (ward, plain, upgraded, given) = trials[index];
        foreach (var (level, expected) in new[] { plain, upgraded }.OfType<string>().Index())
        {
            using var trial = new WardTrial();
            given?.Invoke(trial);
            Assert.Equal($"{ward} {level}: {expected}", $"{ward} {level}: {trial.Use(ward, level)}");
        }
    }

    private static void Light(WardTrial trial, int lanterns)
    {
        for (var i = 0; i < lanterns; i++) trial.Player.DeckEffectManager!.SummonWisp(trial.Player, duration: 2, damage: 1);
    }

    private static void Break2(WardTrial trial)
    {
        BattleSystem.NotifyObstacleDestroyed();
        BattleSystem.NotifyObstacleDestroyed();
    }

    /// <param name="Given">What has happened before.</param>
    private sealed record Trial(string Ward, string Plain, string? Upgraded = null, Action<WardTrial>? Given = null);
}
