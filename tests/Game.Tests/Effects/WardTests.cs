using Engine;

namespace Game.Tests;

/// <summary>Every ward of the game once in a battle, at each of its levels: what its definition promises, against what happens.</summary>
public class WardTests
{
    private static readonly Trial[] trials =
    [
        new("InkDart", w => $"foes -{w[0]} 0 0"),
        new("PaperScreen", w => $"shield {w[0]}"),
        Of<BounceBonusAttackEffect>("KnockingReed after bounces", e => $"foes -{e.value + 3 * e.bounceBonusDamage} 0 0", (t, _) => t.TouchAfter(bounces: 3)),
        new("RaisedGuard", w => $"shield {w[0]}, Counter {w[1]}"),
        new("GreenVial", w => $"foe 1 Poison {w[0]}"),
        new("DeepBreath", w => $"shield {w[1]}, power {w[0]}"),

        Of<BounceBonusAttackEffect>("EchoingKnock after bounces", e => $"foes -{e.value + 3 * e.bounceBonusDamage} 0 0", (t, _) => t.TouchAfter(bounces: 3)),
        Of<BounceConfirmShieldEffect>("LongWayRound after enough bounces", e => $"shield {e.targetShieldAmount}", (t, e) => t.TouchAfter(e.requiredBounceCount)),
        Of<BounceConfirmShieldEffect>("LongWayRound a bounce too early", e => $"shield {e.value}", (t, e) => t.TouchAfter(e.requiredBounceCount - 1)),
        new("EveryWallAnswers after bounces", w => $"shield {4 * w[0]}", (t, _) => t.TouchAfter(bounces: 4)),

        Of<CollectCountBonusAttackEffect>("GatheredGale with enough wards", e => $"foes -{e.value + e.bonusDamage} 0 0", (t, e) => t.Fill(e.requiredCollectCount - 1)),
        Of<CollectCountBonusAttackEffect>("GatheredGale with a ward too few", e => $"foes -{e.value} 0 0", (t, e) => t.Fill(e.requiredCollectCount - 2)),
        Of<ShieldPerScrollCountEffect>("StackedLeaves with two others", e => $"shield {e.shieldValue + 3 * e.value}", (t, _) => t.Fill(2)),
        Of<AttackPerScrollCountEffect>("PageCount with two others", e => $"foes -{e.attackValue + 3 * e.value} 0 0", (t, _) => t.Fill(2)),
        new("ForkedFeather", w => $"shield {w[1]}, NextShotSplit {w[0]}"),
        new("FullSatchel with enough wards", w => $"foes -{w[0]} 0 0", (t, w) => t.Fill(w.The<ConditionalWrapperEffect>().requiredCount - 1)),
        new("FullSatchel with a ward too few", _ => "", (t, w) => t.Fill(w.The<ConditionalWrapperEffect>().requiredCount - 2)),
        Of<CollectCountBonusAttackAndShieldEffect>("SheafAndShutter with enough wards", e => $"foes -{e.value} 0 0, shield {e.bonusShield}", (t, e) => t.Fill(e.requiredCollectCount - 1)),
        Of<CollectCountBonusAttackAndShieldEffect>("SheafAndShutter with a ward too few", e => $"foes -{e.value} 0 0", (t, e) => t.Fill(e.requiredCollectCount - 2)),

        new("StillWater in the first turn", _ => ""),
        new("StillWater after a quiet turn", w => $"shield {w[0]}", (t, _) => t.PassTurn()),
        new("PatientHand after a quiet turn", w => $"foes -{w[0]} 0 0", (t, _) => t.PassTurn()),
        new("PatientHand after an attack", _ => "", (t, _) => { t.Use("InkDart"); t.PassTurn(); }),
        new("ThreadedNeedle", w => $"foes -{w[0]} -{w[0]} 0"),
        new("FeatherBody", w => $"Endurance {w[0]}"),

        new("CoiledReply", w => $"Counter {w[0]}"),
        new("AnsweringStance", w => $"shield {w[1]}, Counter {w[0]}"),
        new("BracedEdge without Counter", _ => ""),
        new("BracedEdge with Counter", w => $"foes -{w[0]} 0 0", (t, _) => t.Player.StatusMgr.AddBuff(eBuffType.Counter, 1)),

        new("FoldedScreen", w => $"shield {w[0]}"),
        new("TurnedShell behind a shield", w => $"foes -{w[1]} 0 0", (t, _) => t.Player.AddShield(100)),
        new("StandingWard", w => $"shield {w[0]}, ExtendShield {w[1]}"),
        new("TreeRing", w => $"shield {w[0]}"),
        new("SpoilsScreen against a shield", w => $"foes -{w[0] - 2} 0 0, shield {w[0] - 2}, foe 1 shield -2", (t, _) => t.Enemies[0].AddShield(2)),
        new("ThornMantle", w => $"shield {w[0]}, Retribution {w[1]}"),
        new("PatientWall", w => $"shield {w[0]}, CounterGainOnShield {w[1]}"),

        new("StungAwake", w => $"shield {w[0]}"),
        Of<BonusShieldIfDamagedOnMyTurnEffect>("StungAwake when hurt", e => $"shield {e.value + e.conditionalBonusShield}", (t, _) => t.Player.TakeDamage(3, t.Enemies[0])),

        new("NettleInk", w => $"foe 1 Poison {w[0]}"),
        new("BitterShell", w => $"foe 1 Poison {w[0]}"),
        Of<PoisonEffect>("BitterShell on old poison", e => $"shield {e.bonusShield}, foe 1 Poison {e.value + 1}", (t, _) => t.Enemies[0].ApplyPoisonDamage(1)),
        new("MarshVapour", w => $"foe 1 Poison {w[0]}, foe 2 Poison {w[0]}, foe 3 Poison {w[0]}"),

        new("LanternGuard with two lanterns", w => $"shield {w[0] + 2 * w[1]}", (t, _) => Light(t, 2)),
        new("LanternChorus with two lanterns", w => $"foes -{2 * w[0]} 0 0", (t, _) => Light(t, 2)),

        new("PowderRibbon", w => $"foes -{w[1]} 0 0, {ExplosionOf(w)} {w[0]}"),
        new("BareSky on an empty field", w => $"foes -{w[1]} -{w[1]} -{w[1]}"),
        new("BareSky with a ward left", _ => "", (t, _) => t.Battle.ScrollSpawner.SpawnedList.Add(new(new(t.WardNamed("InkDart"), 0)))),
        new("GatheringCloud", w => $"Storm {w[0]}"),
        new("DizzyDraught", w => $"foes -{w[0]} 0 0, {ExplosionOf(w)} {w[1]}, Disarray {w[2]}"),

        new("WhetstoneHymn", w => $"shield {w[1]}, power {w[0]}"),
        new("ClenchedFist with power", w => $"foes -{5 + 3 * w[0]} 0 0", (t, _) => t.Player.AddPower(3)), // as every hit it carries the power once more new("RisingDrum", w => $"power {w.The<StrengthAmplifyEffect>().multiplier * w[1]}, StrengthAmplify {w[0]} x{w.The<StrengthAmplifyEffect>().multiplier}"),
        Of<OnHitPowerDrainEffect>("StolenMuscle", e => $"foes -{e.value} 0 0, power {e.selfPowerGainValue}, foe 1 Suppression {e.targetPowerDrainValue}"),

        new("RubbleToll after two things broke", w => $"shield {w[0] + 2 * w[1]}", (_, _) => Break2()),
        Of<BounceObstacleBonusAttackEffect>("WallbreakerPsalm after bounces and rubble", e => $"foes -{e.value + e.bounceBonusDamage + e.obstacleDestroyBonusDamage} 0 0", (t, e) => { t.TouchAfter(e.bounceCountThreshold); Break2(); }),
        Of<BounceObstacleBonusShieldEffect>("ReboundWall after bounces and rubble", e => $"shield {e.value + 2 * e.bonusShieldValue}", (t, e) => { t.TouchAfter(e.bounceCountThreshold); Break2(); }),

        new("TwiceOver", w => $"foes -{w[0]} 0 0, shield {w[1]}"),

        new("SplinterBolt", w => $"foes -{w[0]} 0 0"),
        new("MercyNeedle", w => $"foes 0 -{w[0]} 0"),
        new("FadingInk", w => $"foes -{w[0]} 0 0"),
        new("PartingEmber", w => $"foes -{w[0]} 0 0"),
        new("KeenEye", w => $"shield {w[1]}, Critical {w[0] / 10}"),
        new("FrostBreath", w => $"foes 0 0 -{w[0]}, foe 1 Chills {w[1]}"),
        new("MeltingScreen", w => $"shield {w[0]}"),
        new("CorneredHare", w => $"shield {w[0]}"),
        Of<HealthThresholdShieldEffect>("CorneredHare with half of the HP", e => $"shield {e.increasedShieldValue}", (t, _) => t.Player.SetStat(new(50, 25))),
        new("FallingLanterns", w => $"foes -{w[0]} -{w[0]} -{w[0]}"),
        new("WornGroove", w => $"foes -{w[0]} 0 0"),
        new("HeavyPromise", w => $"foes -{w[0]} 0 0, Constraints {w[1]}"),
        new("SecondSnow", w => $"shield {w[1]}, foe 1 Chills {w[0]}"),
        new("CleanWater", w => $"shield {w[1]}, DebuffImmunity {w[0]}"),
        new("DrinkingSeal", w => $"foes -{w[0]} 0 0, hp {w[0]}", (t, _) => t.Player.SetStat(new(500, 20))),
        new("DoubleGlaze", w => $"shield {Rounding.RoundAway(w.The<ShieldAmplifyEffect>().multiplier * w[2])}, ShieldAmplify {w[1]} x{w.The<ShieldAmplifyEffect>().multiplier}"),
        new("BareNeck", w => $"foes -{w[1]} 0 0, ShieldBlock {w[2]}"),
        Of<OnHitHealEffect>("LeechScript", e => $"foes -{e.value} 0 0, hp {e.healAmount}", (t, _) => t.Player.SetStat(new(500, 20))),

        new("BlottedPage", _ => ""),
        new("KnottedString", w => $"Constraints {w[0]}"),
        new("CrookedFletching", w => $"Disarray {w[0]}"),
        new("ColdPorridge", w => $"Chills {w[0]}"),
        new("CrackedCup", w => $"Break {w[0]}"),
        new("PaperSparrow", w => $"foes -{w[0]} 0 0"),
        new("NaggingThought", _ => ""),
        new("WhetstoneSlip", _ => ""),
    ];

    public static TheoryData<string> Cases => [.. trials.Select(trial => trial.Case)];

    [Theory, MemberData(nameof(Cases))]
    public void AWardDoesWhatThePlayerMayExpect(string @case)
    {
        var (_, expected, given) = trials.Single(trial => trial.Case == @case);
        var name = @case.Split(' ')[0];
        var levels = 1;
        for (var level = 0; level < levels; level++)
        {
            using var trial = new WardTrial();
            var ward = trial.WardNamed(name);
            levels = ward.levelEffects.Count;
            var numbers = new WardNumbers(ward, level);
            given?.Invoke(trial, numbers);
            Assert.Equal($"{level}: {expected(numbers)}", $"{level}: {trial.Use(name, level)}");
        }
    }

    /// <summary>A case in which a single effect has all the numbers.</summary>
    private static Trial Of<T>(string @case, Func<T, string> expected, Action<WardTrial, T>? given = null) where T : BaseDeckEffect =>
        new(@case, ward => expected(ward.The<T>()), (trial, ward) => given?.Invoke(trial, ward.The<T>()));

    private static string ExplosionOf(WardNumbers ward) =>
        ward.The<GrantNextShotExplosionEffect>().upgradeStatus == eUpgradeStatus.Upgrade ? "NextShotExplosionUpgraded" : "NextShotExplosion";

    private static void Light(WardTrial trial, int lanterns)
    {
        for (var i = 0; i < lanterns; i++) trial.Player.DeckEffectManager!.SummonWisp(trial.Player, duration: 2, damage: 1);
    }

    private static void Break2()
    {
        BattleSystem.NotifyObstacleDestroyed();
        BattleSystem.NotifyObstacleDestroyed();
    }

    /// <param name="Case">The ward's name, and what is special about the moment.</param>
    /// <param name="Given">What has happened before.</param>
    private sealed record Trial(string Case, Func<WardNumbers, string> Expected, Action<WardTrial, WardNumbers>? Given = null);
}
