/*
 * Plays wards in scripted battles and compares a short text of what changed with a text made from
 * the ward's own numbers. The table pairs a ward and a moment with the expected text and, where
 * needed, the steps leading to that moment. The main theory receives only the case text, finds its
 * row again and plays it at each level in a new WardTrial. A second theory uses one ward three
 * times in the same battle, and a last test looks for catalogue wards without a case. Static game
 * data is read only while a WardTrial is alive, so create one first.
 */
namespace Game.Tests;

/// <summary>Every ward of the game once in a battle, at each of its levels: what its definition promises, against what happens.</summary>
public class WardTests
{
    /// <summary>
    /// The first word of a case must be the ward's code name; the words behind it are free, but the
    /// whole text has to be unique. In the expected text "foes -6 0 0" is the change in HP of the
    /// first, second and third enemy, "foe 1" is Enemies[0], and an empty text means that no change
    /// was seen. The parts are compared as one string, so their order counts: "foes" leads, then
    /// come the player's own changes, such as shield before Counter. Take Of&lt;T&gt; where one
    /// effect's named fields hold all the numbers, and a plain row where they are read by index.
    /// </summary>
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
        new("SpringCoil", w => $"shield {w[1]}"),
        new("SkippingStone after bounces", w => $"foes -{3 * w[0]} 0 0", (t, _) => t.TouchAfter(bounces: 3)),
        new("SkippingStone without bounces", _ => ""),
        new("Drumskin", w => $"Reflect {w[1]}, mats {w[0]}"),
        new("BouncingLesson", w => $"shield {w[1]}, ReflectOnShot {w[0]}"),
        new("PaddedWalls", w => $"shield {w[0] * w[1]}, mats {w[0]}"),
        new("EchoWeave after bounces", w => $"foes -{w[1] + 4 * w.The<BounceBonusAttackEffect>().bounceBonusDamage} 0 0, mats {2 * w[0]}", (t, _) => t.TouchAfter(bounces: 4)),
        new("ThirdEcho after enough bounces", w => $"foes -{w[1]} 0 0, mats {w[0]}", (t, w) => t.TouchAfter(w.The<BounceConfirmSpawnReflectMatEffect>().requiredBounceCount)),
        new("ThirdEcho a bounce too early", w => $"foes -{w[1]} 0 0", (t, w) => t.TouchAfter(w.The<BounceConfirmSpawnReflectMatEffect>().requiredBounceCount - 1)),
        new("MatWeaver", w => $"shield {w[0]}, ExecuteDeckEffect {w.The<DurationWrapperEffect>().duration}"),

        Of<CollectCountBonusAttackEffect>("GatheredGale with enough wards", e => $"foes -{e.value + e.bonusDamage} 0 0", (t, e) => t.Fill(e.requiredCollectCount - 1)),
        Of<CollectCountBonusAttackEffect>("GatheredGale with a ward too few", e => $"foes -{e.value} 0 0", (t, e) => t.Fill(e.requiredCollectCount - 2)),
        Of<ShieldPerScrollCountEffect>("StackedLeaves with two others", e => $"shield {e.shieldValue + 3 * e.value}", (t, _) => t.Fill(2)),
        Of<AttackPerScrollCountEffect>("PageCount with two others", e => $"foes -{e.attackValue + 3 * e.value} 0 0", (t, _) => t.Fill(2)),
        new("ForkedFeather", w => $"shield {w[1]}, NextShotSplit {w[0]}"),
        new("FullSatchel with enough wards", w => $"foes -{w[0]} 0 0", (t, w) => t.Fill(w.The<ConditionalWrapperEffect>().requiredCount - 1)),
        new("FullSatchel with a ward too few", _ => "", (t, w) => t.Fill(w.The<ConditionalWrapperEffect>().requiredCount - 2)),
        Of<CollectCountBonusAttackAndShieldEffect>("SheafAndShutter with enough wards", e => $"foes -{e.value} 0 0, shield {e.bonusShield}", (t, e) => t.Fill(e.requiredCollectCount - 1)),
        Of<CollectCountBonusAttackAndShieldEffect>("SheafAndShutter with a ward too few", e => $"foes -{e.value} 0 0", (t, e) => t.Fill(e.requiredCollectCount - 2)),
        new("ShatteringBell", w => $"foes -{w[1]} 0 0"),
        Of<ConditionCollectAttackEffect>("BindingKnot with enough wards", e => $"foes -{e.value} 0 0, foe 1 Vulnerable {e.buffs[0].value}", (t, e) => t.Fill(e.requiredCount - 1)),
        Of<ConditionCollectAttackEffect>("BindingKnot with a ward too few", e => $"foes -{e.value} 0 0", (t, e) => t.Fill(e.requiredCount - 2)),
        Of<DoubleDamageIfCollectedScrollsEffect>("CrowdedPage with enough wards", e => $"foes -{e.multiplier * e.value} 0 0", (t, e) => t.Fill(e.requiredScrollCount - 1)),
        Of<DoubleDamageIfCollectedScrollsEffect>("CrowdedPage with a ward too few", e => $"foes -{e.value} 0 0", (t, e) => t.Fill(e.requiredScrollCount - 2)),
        Of<ConditionCollectRepeatAttackEffect>("RunningTally with others", e => $"foes -{3 * e.value} 0 0", (t, e) => t.Fill(2 * e.perCollectCount)),

        new("StillWater in the first turn", _ => ""),
        new("StillWater after a quiet turn", w => $"shield {w[0]}", (t, _) => t.PassTurn()),
        new("PatientHand after a quiet turn", w => $"foes -{w[0]} 0 0", (t, _) => t.PassTurn()),
        new("PatientHand after an attack", _ => "", (t, _) => { t.Use("InkDart"); t.PassTurn(); }),
        new("ThreadedNeedle", w => $"foes -{w[0]} -{w[0]} 0"),
        new("FeatherBody", w => $"Endurance {w[0]}"),
        new("HeldBreath", w => $"shield {w[1]}"),
        new("SureHand", w => $"foes -{2 * w[2]} 0 0, GuaranteedCritical {w[1] - 1}"),
        new("WoundSpring", w => $"DamageUpNext {w[1]}"),
        new("FirstWord", w => $"foes -{2 * w[1]} 0 0"),
        new("FirstWord after an attack", w => $"foes -{w[1]} 0 0", (t, _) => t.Use("InkDart")),
        new("NeedleWind", w => $"foes -{w[1]} -{w[1]} 0" + (w[0] > 1 ? $", Pierce {w[0] - 1}" : "")),
        new("QuietStudy", w => $"DecreaseCooldownOnNoAttack {w[0]}, GuaranteedCritical {w[1]}"),
        new("TidyDesk", w => $"shield {w[1]}"),
        new("TidyDesk over five wards", w => $"shield {w[1]}, turns to wait -{(w.The<DecreaseSpawnedScrollCooldownEffect>() is { targetAll: false } some ? some.targetCount : 5)}", (t, _) => t.Lay("KnockingReed", 5)),

        new("CoiledReply", w => $"Counter {w[0]}"),
        new("AnsweringStance", w => $"shield {w[1]}, Counter {w[0]}"),
        new("BracedEdge without Counter", _ => ""),
        new("BracedEdge with Counter", w => $"foes -{w[0]} 0 0", (t, _) => t.Player.StatusMgr.AddBuff(eBuffType.Counter, 1)),
        new("ReturnStroke", w => $"foes -{w[0]} 0 0"),
        new("ReturnStroke with Counter of the turn before", w => $"foes -{w[0]} 0 0", (t, _) => { t.Player.StatusMgr.AddBuff(eBuffType.Counter, 1); t.PassTurn(); }),
        new("ReturnStroke with new Counter", w => $"foes -{2 * w[0]} 0 0", (t, _) => t.Player.StatusMgr.AddBuff(eBuffType.Counter, 1)),
        new("BurrCoat", w => $"shield {w[1]}, CounterOnHit {w[0]}"),
        new("AnsweringHorn", w => $"Counter {w[1]}, wards {w[0]}", (t, _) => t.LetWait(5)),
        new("AnsweringHorn with Counter", w => $"Counter {w[1] + 1}, wards {w.The<SpawnScrollCounterBonusEffect>().conditionSpawnCount}", (t, _) => { t.Player.StatusMgr.AddBuff(eBuffType.Counter, 1); t.LetWait(5); }),
        Of<CounterOnTurnStartEffect>("DailyGrudge", e => $"CounterOnTurnStart {e.duration}"),
        new("LedgerOfBlows", w => $"foes -{w[0]} 0 0"),
        new("LedgerOfBlows after other Counter wards", w => $"foes -{3 * w[0]} 0 0, Counter 2", (t, _) => { for (var i = 0; i < 2; i++) t.Take(WardTrial.Card(eDeckType.Counter, new CounterAttackEffect { value = 1 })); }),
        new("BankedCoals", w => $"Counter {w[0]}, MaintainCounter {w[1]}"),
        new("LongMemory in the first turn", w => $"shield {w[1]}", (t, _) => t.Enemies[0].Attack(t.Player, 5)),
        new("LongMemory after a blow", w => $"shield {w[1]}, Counter {w[0] + 5}", (t, _) => { t.Enemies[0].Attack(t.Player, 5); t.PassTurn(); }),

        new("FoldedScreen", w => $"shield {w[0]}"),
        new("TurnedShell behind a shield", w => $"foes -{w[1]} 0 0", (t, _) => t.Player.AddShield(100)),
        new("StandingWard", w => $"shield {w[0]}, ExtendShield {w[1]}"),
        new("TreeRing", w => $"shield {w[0]}"),
        new("SpoilsScreen against a shield", w => $"foes -{w[0] - 2} 0 0, shield {w[0] - 2}, foe 1 shield -2", (t, _) => t.Enemies[0].AddShield(2)),
        new("ThornMantle", w => $"shield {w[0]}, Retribution {w[1]}"),
        new("PatientWall", w => $"shield {w[0]}, CounterGainOnShield {w[1]}"),
        new("SecondWall", w => $"shield {w[0]}, NextTurnShield {w[1]}"),
        new("MorningWard", w => $"ShieldOnTurnStart {w[0]}"),
        new("MirroredScreen behind a shield", _ => "shield 7", (t, _) => t.Player.AddShield(7)),
        new("ThickLacquer", w => $"shield {w[0]}, ProtectionAmplification {w.The<IncreaseShieldGainedEffect>().duration}"),
        new("HammeredShield behind a shield", w => $"shield {w[2] - 5}, Counter {w[1] + 5}", (t, _) => t.Player.AddShield(5)),

        new("StungAwake", w => $"shield {w[0]}"),
        Of<BonusShieldIfDamagedOnMyTurnEffect>("StungAwake when hurt", e => $"shield {e.value + e.conditionalBonusShield}", (t, _) => t.Player.TakeDamage(3, t.Enemies[0])),
        new("RedInk", w => $"foes -{w[1]} 0 0, hp -{w[0]}"),
        new("RedInk while Grit waits", w => $"foes -{w[1]} 0 0, hp -{w[0]}, turns to wait -1", (t, _) => t.LetWaitAgain("Grit")),
        new("SpiteMark", w => $"foes -{w[0]} 0 0"),
        new("SpiteMark when hurt", w => $"foes -{2 * w[0]} 0 0", (t, _) => t.Player.TakeDamage(3, t.Enemies[0])),
        new("AngryBlood against one", w => $"foes -{w[1]} 0 0, hp -{w[2]}, DamageRandomEnemyOnHPLoss {w.The<DamageRandomEnemyOnHPLossEffect>().durationTurn}", (t, _) => t.LeaveOne()),
        new("UndoTheCut when hurt", w => $"hp {w[1] + 4}", (t, _) => { t.Player.SetStat(new(50, 20)); t.Player.TakeDamage(4, t.Enemies[0]); }),
        new("SharedScar", w => $"foes -{w[1]} 0 0, hp -{w[2]}, foe 1 SharedSuffering {w.The<ApplyDamageOnPlayerHpLossEffect>().duration}"),
        new("Grit", w => $"foes -{w[1]} 0 0"),
        new("HeavyToll with two others", w => $"foes -{w[1]} -{w[1]} -{w[1]}, hp -{3 * w[0]}", (t, _) => t.Fill(2)),
        new("FeverPact", w => $"Overdose {w[0]}"),
        new("OpenHands behind a shield", w => $"foes -{w[1]} 0 0, shield -5", (t, _) => t.Player.AddShield(5)),
        new("Goad", w => $"foes -{w[2]} 0 0, hp -{w[0]}, OverloadCycle {w.The<DecreaseCooldownIfDamagedMyTurnEffect>().duration}"),
        new("LooseStitches", w => $"ConsumeHealthAndSpawnScrolls {w[0]}"),

        new("NettleInk", w => $"foe 1 Poison {w[0]}"),
        new("BitterShell", w => $"foe 1 Poison {w[0]}"),
        Of<PoisonEffect>("BitterShell on old poison", e => $"shield {e.bonusShield}, foe 1 Poison {e.value + 1}", (t, _) => t.Enemies[0].ApplyPoisonDamage(1)),
        new("MarshVapour", w => $"foe 1 Poison {w[0]}, foe 2 Poison {w[0]}, foe 3 Poison {w[0]}"),
        new("BitterFinish", w => $"foes -{w[0]} 0 0"),
        new("BitterFinish on poison", w => $"foes -{2 * w[0]} 0 0", (t, _) => t.Enemies[0].ApplyPoisonDamage(1)),
        new("DriftingRot", w => $"foe 1 Poison {w[0]}, foe 1 PoisonContagion {w[1]}"),
        Of<DoubleEnemyPoisonEffect>("CatalystMoss on poison", e => "foe 1 Poison 6" + (e.targetType == TargetType.AllEnemies ? ", foe 2 Poison 4" : ""),
            (t, _) => { t.Enemies[0].ApplyPoisonDamage(3); t.Enemies[1].ApplyPoisonDamage(2); }),
        new("DippedTip", w => $"foes -{w[1]} 0 0, foe 1 Poison {w[0]}"),
        new("VenomFletching", w => $"foes -{w[2]} 0 0, ApplyPoisonOnHit {w.The<ApplyPoisonOnHitEffect>().duration}, foe 1 Poison {w[1]}"),
        new("VenomVarnish on poison", w => $"shield {5 * w[1]}", (t, _) => { t.Enemies[2].ApplyPoisonDamage(3); t.Player.ApplyPoisonDamage(2); }),
        new("SickroomCurtain on poison", w => $"shield {2 * w[0]}", (t, _) => { t.Enemies[2].ApplyPoisonDamage(3); t.Player.ApplyPoisonDamage(2); }),
        new("RipePuffball", w => $"foe 1 Poison {w[0]}, foe 1 PoisonExplosion {w[1]}"),
        new("SourSympathy", w => $"foe 1 Poison {w[0]}, foe 1 PainRebound 2"),
        new("Ferment", w => $"foe 1 Poison {w[0]}"),

        new("LanternGuard with two lanterns", w => $"shield {w[0] + 2 * w[1]}", (t, _) => Light(t, 2)),
        new("LanternChorus with two lanterns", w => $"foes -{2 * w[0]} 0 0", (t, _) => Light(t, 2)),
        new("LittleLantern", _ => "lanterns 1"),
        new("TrimTheWick with two lanterns", w => $"foes -{2 * (1 + w[0])} 0 0", (t, _) => Light(t, 2)),
        new("LightTheRow", w => $"foes -{w[0]} 0 0, lanterns 1"),
        new("LanternProcession", _ => "lanterns 2"),
        new("WarmGlow", _ => "lanterns 1"),
        new("MothSwarm", w => $"foes -{w[1]} 0 0"),
        new("BurningOil", _ => "lanterns 1"),

        new("PowderRibbon", w => $"foes -{w[1]} 0 0, {ExplosionOf(w)} {w[0]}"),
        new("BareSky on an empty field", w => $"foes -{w[1]} -{w[1]} -{w[1]}"),
        new("BareSky with a ward left", _ => "", (t, _) => t.Battle.ScrollSpawner.SpawnedList.Add(new(new(t.WardNamed("InkDart"), 0)))),
        new("GatheringCloud", w => $"Storm {w[0]}"),
        new("Firepot", w => $"foes -{w[1]} 0 0"),
        new("CallWind", w => $"shield {w[1]}, wards {w[0]}", (t, _) => t.LetWait(5)),
        new("PaperFlock", w => $"foes -{w[1]} 0 0, wards {w[0]}"),
        new("WetCopy", w => $"wards {w[0]}", (t, _) => GameDataManager.instance.Satchel.Wards.AddDeck(t.WardNamed("InkDart"), 0)),
        new("KiteScatter", w => $"foes -{w[1]} 0 0, HighAltitudeThrow {w[0]}"),
        new("OpenAlmanac", w => $"shield {w[1]}, wards {w[0]}"),
        new("TornSatchel", w => $"foes -{w[2]} 0 0, foe 1 ExposeWeakness {w[1]}, wards {w.The<SpawnDeckOnTakeDamageEffect>().spawnDeckCount}", (t, _) => t.LetWait(5)),
        new("DizzyDraught", w => $"foes -{w[0]} 0 0, {ExplosionOf(w)} {w[1]}, Disarray {w[2]}"),

        new("WhetstoneHymn", w => $"shield {w[1]}, power {w[0]}"),
        new("ClenchedFist with power", w => $"foes -{5 + 3 * w[0]} 0 0", (t, _) => t.Player.AddPower(3)),
        new("RisingDrum", w => $"power {w.The<StrengthAmplifyEffect>().multiplier * w[1]}, StrengthAmplify {w[0]} x{w.The<StrengthAmplifyEffect>().multiplier}"),
        Of<OnHitPowerDrainEffect>("StolenMuscle", e => $"foes -{e.value} 0 0, power {e.selfPowerGainValue}, foe 1 Suppression {e.targetPowerDrainValue}"),
        new("BorrowedFury", w => $"power {w[1]}, StrengthDown {w[1]}"),
        Of<MultiAttackEffect>("TripleStitch", e => $"foes -{e.attackCount * e.value} 0 0"),
        Of<MultiAttackEffect>("DoubleDrum", e => $"foes -{e.attackCount * e.value} 0 0"),
        new("BarkSkin with power", w => $"shield {w[0] + 3 * w[1]}", (t, _) => t.Player.AddPower(3)),
        new("LeadKnot against one", w => $"foes -{w[1]} 0 0", (t, _) => t.LeaveOne()),

        new("RubbleToll after two things broke", w => $"shield {w[0] + 2 * w[1]}", (_, _) => Break2()),
        Of<BounceObstacleBonusAttackEffect>("WallbreakerPsalm after bounces and rubble", e => $"foes -{e.value + e.bounceBonusDamage + e.obstacleDestroyBonusDamage} 0 0", (t, e) => { t.TouchAfter(e.bounceCountThreshold); Break2(); }),
        Of<BounceObstacleBonusShieldEffect>("ReboundWall after bounces and rubble", e => $"shield {e.value + 2 * e.bonusShieldValue}", (t, e) => { t.TouchAfter(e.bounceCountThreshold); Break2(); }),
        new("ConjuredBramble", w => $"foes -{w[1]} 0 0, ghosts {w[0]}"),
        new("ShatteredEcho", w => $"foes -{w[1]} 0 0, ghosts {w[0]}"),
        new("Landslide after two things broke", w => $"foes -{2 * w[0]} -{2 * w[0]} -{2 * w[0]}, ghosts {w[1]}", (_, _) => Break2()),
        new("ShoulderCharge", w => $"foes -{w[0]} 0 0"),
        new("FartherStill without a throw", _ => ""),
        new("RuinRunner", w => $"shield {w[2]}, Dash {w[1]}, ghosts {w[0]}"),
        new("HookedLine", w => $"foes 0 0 -{w[1]}"),
        new("LastCurtain", w => $"shield {w[1]}, ghosts -{w[0]}", (t, _) => t.Battle.CreateObstacles(3)),

        Of<RandomAttackEffect>("FlockOfSparks on a lone foe", e => $"foes -{e.value * e.targetCount * e.targetCount} 0 0", (t, _) => { t.Enemies[1].Run(); t.Enemies[2].Run(); }), // as many hits a shot as there are shots

        new("TwiceOver", w => $"foes -{w[0]} 0 0, shield {w[1]}"),
        new("FirstLessons", w => $"wards {w[0]}"),
        new("PlainTarget", w => $"foes -{w[2]} 0 0, foe 1 BasicDamageUp {w.The<GrantBasicDamageBuffEffect>().duration}"),
        new("PolishedBucklers", w => $"shield {w[1]}"),
        new("ChippedGuard", w => $"foes -{w[1]} 0 0, foe 1 GrantBreakOnBasic {w.The<GrantBreakOnBasicAttackEffect>().duration}"),
        new("BackToLessons", w => $"shield {w[1]}"),
        new("Muster while two wait", w => $"foes -{w[1] + 2 * 6} 0 0", (t, _) => t.LetWait(2)),
        new("OldDrill", w => $"shield {w[1]}, BasicShieldUp {w[0]}"),
        new("ExamDay", w => $"wards {w[0]}, upgrades {w[0]}"),
        new("QuarrelSeeds", w => $"foes -{w[0]} 0 0, wards {w[1]}"),
        new("ShelterSeeds", w => $"shield {w[0]}, wards {w[1]}"),

        new("SplinterBolt", w => $"foes -{w[0]} 0 0"),
        new("MercyNeedle", w => $"foes 0 -{w[0]} 0"),
        new("FadingInk", w => $"foes -{w[0]} 0 0"),
        new("PartingEmber", w => $"foes -{w[0]} 0 0"),
        new("KeenEye", w => $"shield {w[1]}, Critical {w[0] / 10}"),
        Of<AttackEffect>("FrostBreath", e => $"foes 0 0 -{e.value}, foe 3 Chills {e.buffs[0].value}"),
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
        new("BareNeck for the second time in a turn", w => $"foes -{w[1]} 0 0", (t, _) => t.Player.StatusMgr.AddBuff(eDebuffType.ShieldBlock, 1)),
        Of<OnHitHealEffect>("LeechScript", e => $"foes -{e.value} 0 0, hp {e.healAmount}", (t, _) => t.Player.SetStat(new(500, 20))),
        Of<AttackEffect>("OpenSeam", e => $"foes -{e.value} 0 0, foe 1 Vulnerable {e.buffs[0].value}"),
        new("Hush", w => $"shield {w[1]}, foe 1 Suppression {w[0]}"),
        new("Callus", w => $"shield {w[0]}, ShieldOnHit {w[1]}"),
        new("Rinse", w => $"shield {w[1]}"),
        new("Rinse after two debuffs", w => $"shield {w[1]}, no Vulnerable", (t, _) => { t.Player.StatusMgr.AddBuff(eDebuffType.Vulnerable, 2); t.Player.StatusMgr.AddBuff(eDebuffType.Poison, 2); }),
        new("QuickHands", w => $"foes -{w[0]} 0 0"),
        new("CoinCharm", w => $"shield {w[1]}"),
        new("ThreeKnockCharge", _ => "foe 1 DelayedBlast 3"),
        Of<ShieldOnDamageDealtEffect>("SteadyBreath", e => $"BreathControl {e.duration}"),
        new("ReedStep", w => $"Avoidance {w[0]}"),
        new("SlowIncense", w => $"shield {w[0]}, ExecuteDeckEffect {w.The<DurationWrapperEffect>().duration}"),
        new("FreshInk", w => $"foes -{w[1]} 0 0"),
        new("FreshInk over five wards", w => $"foes -{w[1]} 0 0, upgrades {w[0]}", (t, _) => t.Lay("KnockingReed", 5)),
        new("Bonfire", w => $"foes -{w[1]} 0 0"),
        new("CleanSlate", w => $"foes -{Rounding.RoundAway(1.3f * w[1])} 0 0, foe 1 Vulnerable {w.The<ExtinctionScrollEffect>().buffs[0].value}"),
        new("TollGate", w => $"shield {w[0]}, Savings {w[1]}"),
        new("OneNightCandle", w => $"foes -{w[0]} 0 0"),
        new("LowTide", w => $"foes -{Rounding.RoundAway(1.3f * w[2])} -{w[2]} -{w[2]}, foe 1 Break {w.The<ExtinctionScrollEffect>().buffs[0].value}, foe 1 Vulnerable {w.The<ExtinctionScrollEffect>().buffs[1].value}, ghosts -3", (t, _) => t.Battle.CreateObstacles(3)),
        new("TheirOwnWeight against a shield", w => $"foes -{w[0] - 100 + w[2]} 0 0, foe 1 shield -100", (t, _) => t.Enemies[0].AddShield(100)),
        new("WhirlDance", w => $"foes -{w[1]} -{w[1]} -{w[1]}, foe 1 Break {w[2]}, foe 2 Break {w[2]}, foe 3 Break {w[2]}"),
        new("SappingThread", w => $"shield {w[1]}, foe 1 Suppression {w[0]}"),

        new("BlottedPage", _ => ""),
        new("KnottedString", w => $"Constraints {w[0]}"),
        new("CrookedFletching", w => $"Disarray {w[0]}"),
        new("ColdPorridge", w => $"Chills {w[0]}"),
        new("CrackedCup", w => $"Break {w[0]}"),
        new("LeakingInkpot", w => $"hp -{w[0]}"),
        new("OpenWindow", w => $"Vulnerable {w[0]}"),
        new("Sleepwalker", w => $"ghosts {w[0]}"),
        new("PaperSparrow", w => $"foes -{w[0]} 0 0"),
        new("NaggingThought", _ => ""),
        new("WhetstoneSlip", _ => ""),

        new("GingerTea", w => $"hp {w[0]}", (t, _) => t.Player.SetStat(new(100, 20))),
        new("SteamedBun", w => $"hp {w[0]}", (t, _) => t.Player.SetStat(new(100, 20))),
        new("MoonPeach", w => $"hp {w[0]}", (t, _) => t.Player.SetStat(new(100, 20))),
    ];

    /// <summary>
    /// Hands out the case texts alone, because xUnit cannot serialise the delegates of a row and
    /// needs that to list each case as a test of its own. The row type is private too, so a public
    /// test method could not take it as a parameter. The text is therefore the key by which the
    /// test finds its row again.
    /// </summary>
    public static TheoryData<string> Cases => [.. trials.Select(trial => trial.Case)];

    /// <summary>
    /// All levels of a ward run inside one test, so the first level that differs ends it and the
    /// higher ones are not tried. Each level goes through the same four steps: new battle, numbers
    /// of the level, the steps beforehand, then the use that is judged.
    /// </summary>
    [Theory, MemberData(nameof(Cases))]
    public void AWardDoesWhatThePlayerMayExpect(string @case)
    {
        // Single throws if two rows share the same text, so a second moment for a ward needs other
        // words behind its name, as in "FirstWord" and "FirstWord after an attack".
        var (_, expected, given) = trials.Single(trial => trial.Case == @case);
        // "KnockingReed after bounces" gives "KnockingReed", and a case without a space is the
        // name as it stands. This works only as long as a code name has no space in it and the
        // moment is set off by one.
        var name = @case.Split(' ')[0];
        // Only a start value that lets the loop in once: the true number of levels is known when
        // the ward has been looked up, and that takes a running trial.
        var levels = 1;
        // The condition reads the count anew on each pass. For a ward with two levels, pass 0
        // raises it from 1 to 2, pass 1 runs, and 2 < 2 ends the loop; with a single level it
        // stays at 1 and the loop ends after pass 0.
        for (var level = 0; level < levels; level++)
        {
            // A battle for each level, so that damage, statuses and wards left by level 0 cannot
            // colour the result of level 1. It is disposed at the end of each pass, also when the
            // assertion throws.
            using var trial = new WardTrial();
            var ward = trial.WardNamed(name);
            // Taken from the ward itself, so a level added to its data is tested without a change
            // here; the expectation of the row must then hold for that level too.
            levels = ward.levelEffects.Count;
            // Bound to one level, which lets a single expectation serve them all. The steps
            // beforehand need these numbers as well, to reach a threshold exactly. The tested ward
            // counts itself: where 5 are required, Fill(5 - 1) lays four others and meets the
            // condition, while Fill(5 - 2) stays one short. In the same way "StackedLeaves with
            // two others" expects three times the value, not twice.
            var numbers = new WardNumbers(ward, level);
            // Must come before the use, and is left out for wards that need no special moment.
            // What happens here does not show up in the compared text, which covers the last use
            // alone: "FirstWord after an attack" throws an InkDart first, yet expects only
            // FirstWord's own damage.
            given?.Invoke(trial, numbers);
            // The level stands on both sides merely to show up in the failure message. The
            // expected text is built first, as arguments are evaluated from left to right, so it
            // comes from the numbers before the use. HP and shield are told as differences, but a
            // status with its whole amount: with 3 poison on the first foe beforehand,
            // CatalystMoss doubles it and the text says "foe 1 Poison 6", not 3. Statuses which
            // the use leaves alone are not told.
            Assert.Equal($"{level}: {expected(numbers)}", $"{level}: {trial.Use(name, level)}");
        }
    }

    /// <summary>However many came before it: a ward that lasts neither lengthens nor strengthens another one.</summary>
    [Theory]
    [InlineData("AngryBlood", "DamageRandomEnemyOnHPLoss 3")]
    [InlineData("BouncingLesson", "ReflectOnShot 1")]
    [InlineData("ChippedGuard", "foe 1 GrantBreakOnBasic 3")]
    [InlineData("DailyGrudge", "CounterOnTurnStart 4")]
    [InlineData("FeverPact", "Overdose 3")]
    [InlineData("Goad", "OverloadCycle 2")]
    [InlineData("KiteScatter", "HighAltitudeThrow 3")]
    [InlineData("LooseStitches", "ConsumeHealthAndSpawnScrolls 3")]
    [InlineData("MorningWard", "ShieldOnTurnStart 3")]
    [InlineData("OldDrill", "BasicShieldUp 4")]
    [InlineData("PlainTarget", "foe 1 BasicDamageUp 3")]
    [InlineData("QuietStudy", "DecreaseCooldownOnNoAttack 4")]
    [InlineData("RuinRunner", "Dash 3")]
    [InlineData("SharedScar", "foe 1 SharedSuffering 4")]
    [InlineData("SourSympathy", "foe 1 PainRebound 2")]
    [InlineData("SteadyBreath", "BreathControl 1")]
    [InlineData("ThickLacquer", "ProtectionAmplification 2")]
    [InlineData("TornSatchel", "foe 1 ExposeWeakness 2")]
    [InlineData("VenomFletching", "ApplyPoisonOnHit 2")]
    public void EachUseHasTurnsOfItsOwn(string ward, string status)
    {
        // One battle for all three uses, unlike in the test above, since the status left by the
        // earlier uses is just what could disturb the later ones.
        using var trial = new WardTrial();
        // Looks only for the status within the text, so damage, shield or cards that come along do
        // not matter. The number is part of what is looked for: if a second FeverPact added its
        // turns to the first, the text would say "Overdose 6" and the test would fail. No turn is
        // passed between the uses, so nothing but the use itself may account for the number.
        for (var use = 0; use < 3; use++) Assert.Contains(status, trial.Use(ward));
    }

    /// <summary>
    /// Keeps the table complete: a ward added to the catalogue fails here until it gets a row above
    /// or an entry among the choruses.
    /// </summary>
    [Fact]
    public void NoWardIsLeftOut()
    {
        // The variable is not read below, but the trial stays alive while the catalogue is, as in
        // the other tests that read GameDataManager.instance.
        using var trial = new WardTrial();
        // Inside the lambda, trial is a row of the table and hides the battle of the same name. A
        // ward with several rows appears here several times, which does no harm, as Except treats
        // the names as a set. The keys of Choruses are compared as code names, so a ward tested
        // over there needs no row here.
        var tested = trials.Select(trial => trial.Case.Split(' ')[0]).Concat(ChorusTests.Choruses.Keys);
        // What remains are the names without any case, and Assert.Empty prints them, so the
        // failure says which rows to write.
        Assert.Empty(GameDataManager.instance.Catalogue.Wards.Select(ward => ward.CodeName).Except(tested));
    }

    /// <summary>A case in which a single effect has all the numbers.</summary>
    private static Trial Of<T>(string @case, Func<T, string> expected, Action<WardTrial, T>? given = null) where T : BaseDeckEffect =>
        new(@case, ward => expected(ward.The<T>()), (trial, ward) => given?.Invoke(trial, ward.The<T>()));

    /// <summary>
    /// The status has another name once the effect is marked as upgraded, so the name cannot be
    /// fixed in the row. It is asked for at each level, because the mark belongs to the effect of
    /// that level. The number is added by the caller: with w[0] at 2, PowderRibbon expects
    /// "NextShotExplosion 2" or "NextShotExplosionUpgraded 2".
    /// </summary>
    private static string ExplosionOf(WardNumbers ward) =>
        ward.The<GrantNextShotExplosionEffect>().upgradeStatus == eUpgradeStatus.Upgrade ? "NextShotExplosionUpgraded" : "NextShotExplosion";

    /// <summary>
    /// Gives the player lanterns before the ward is used, so they are part of the moment and not of
    /// the result: "lanterns 1" in a row counts only those the ward itself has lit.
    /// </summary>
    private static void Light(WardTrial trial, int lanterns)
    {
        // The damage of 1 is part of an expectation: TrimTheWick hits for 2 * (1 + w[0]), where
        // the 1 is this damage and the 2 the number of lanterns, so 3 for w[0] makes 8. Change it
        // here and that row has to change as well. The rows that call this pass no turn before the
        // use, so the duration of 2 does not run out. Without a DeckEffectManager the call throws.
        for (var i = 0; i < lanterns; i++) trial.Player.DeckEffectManager!.SummonWisp(trial.Player, duration: 2, damage: 1);
    }

    /// <summary>
    /// Reports broken things without breaking any, so no "ghosts" appear in the expected text. The
    /// report goes to a static method, which is why no trial is handed in and some rows ignore
    /// theirs; it is still called only as a step beforehand, when the battle of that level exists.
    /// </summary>
    private static void Break2()
    {
        // Two reports, so that a bonus for each broken thing differs from a bonus given once.
        // RubbleToll counts them: with 4 and 3 as its numbers it expects 4 + 2 * 3 = 10, where a
        // single report would give 7. WallbreakerPsalm expects its rubble bonus only once, in
        // spite of the two.
        BattleSystem.NotifyObstacleDestroyed();
        BattleSystem.NotifyObstacleDestroyed();
    }

    /// <param name="Case">The ward's name, and what is special about the moment.</param>
    /// <param name="Given">What has happened before.</param>
    private sealed record Trial(string Case, Func<WardNumbers, string> Expected, Action<WardTrial, WardNumbers>? Given = null);
}
