/*
 * Holds a table of trials, each pairing a moment in a battle with the text that its relic should
 * bring about there, and runs them as one theory. ARelicKeepsItsPromise looks a trial up by its
 * name, opens a battle with that relic, works the expected text out from the live effect's fields
 * and compares it with what the play returns. The helpers below the table stage a moment (Pass,
 * Call, Suffer, Kill) or turn a measured difference into such a text (Losses, Healing, Wards).
 * Their figures rest on the trial's battle: three enemies, a player with 50 HP and a Strike of 6.
 */
namespace Game.Tests;

/// <summary>Every relic that acts in battles: what its definition promises, against what happens.</summary>
public class RelicTests
{
    /// <summary>
    /// The first word of a case is the relic's CodeName and the rest tells the moment, so a relic
    /// can have several cases, but no two cases may read the same. Relics with a threshold often
    /// come in pairs: with a targetShot of 3, two shots must change nothing (an empty text) and
    /// three must pay. Amounts are read from the definition where possible, so a new balance value
    /// needs no change here; written-out numbers do.
    /// </summary>
    private static readonly Trial[] trials =
    [
        Of<GrantBuffOnNthShotEffect>("NotchedBracer a shot too early", _ => "", (t, r) => t.WhatChanges(() => t.Shoot(r.targetShot - 1))),
        Of<GrantBuffOnNthShotEffect>("NotchedBracer", r => $"power {r.buffAmount}", (t, r) => t.WhatChanges(() => t.Shoot(r.targetShot))),
        Of<StartReflectBuffEffect>("BristlingSash", r => $"Counter {r.counterStack}", (t, _) => t.Statuses),
        Of<ScrollHitShieldEffect>("PaperBulwark a ward too early", _ => "", (t, r) => t.WhatChanges(() => t.Fill(r.hitThreshold - 1))),
        Of<ScrollHitShieldEffect>("PaperBulwark", r => $"shield {r.shieldAmount}", (t, r) => t.WhatChanges(() => t.Fill(r.hitThreshold))),

        Of<SupportPotionSpawnEffect>("ApprenticesTray", _ => "1 flasks", (t, _) =>
        {
            // The weapon is changed when the battle already runs, so a turn has to pass before the
            // flasks are counted.
            t.Player.SetWeapon(GameDataManager.instance.Catalogue.Weapons.Single(weapon => weapon.CodeName == "Potion"));
            t.PassTurn();
            return $"{Scenes.FindAll<SupportPotion>().Count} flasks";
        }),

        Of<BasicDamageUpEffect>("WellWornGrip", r => $"foes -{6 + r.bonusDamage} 0 0", (t, _) => t.Use(WardTrial.Strike())),
        Of<FirstDamageReductionEffect>("GlassBuckler", _ => "hp -7", (t, _) => t.WhatChanges(() => Suffer(t, 6, 6))),
        Of<FirstDamageReductionEffect>("GlassBuckler after the player hurt itself", _ => "hp -1", (t, r) =>
        {
            // A blow the player deals itself must not use up the reduction. If it did, the enemy's
            // blow would cost reductionAmount + 1 instead of 1. In the case above, blows of 6 and
            // 6 cost 1 and 6.
            t.Player.TakeDamage(2, t.Player);
            return t.WhatChanges(() => Suffer(t, r.reductionAmount + 1));
        }),
        Of<SelfDamageReduceEffect>("BitterLozenge", r => $"hp -{Rounding.RoundAway(20 * (1 - r.reduceRate))}", (t, _) => t.WhatChanges(() => t.Player.SelfConsumeHP(20))),
        Of<SelfDamageReduceEffect>("BitterLozenge in a fever", _ => "hp -1, power 1, no Overdose", (t, _) =>
        {
            // Here the HP are lost through a status while the turn passes, where the case above
            // calls SelfConsumeHP itself. The status runs out in the same moment, so its end
            // belongs to the expected text.
            t.Player.Give(eBuffType.Overdose, 1, (2, 1));
            return t.WhatChanges(t.PassTurn);
        }),
        Of<WeakenVulnerableEffect>("StitchedCollar", _ => "hp -12, Vulnerable 2", (t, _) => t.WhatChanges(() => Suffer(t, eDebuffType.Vulnerable))),
        Of<FullHPWeakenEffect>("HeraldsGlove", r => $"foes -8 0 0, foe 1 Vulnerable {r.debuffAmount}", (t, _) => t.Use(WardTrial.Strike())),
        Of<FullHPWeakenEffect>("HeraldsGlove on a scratched one", _ => "foes -6 0 0", (t, _) => { t.Enemies[0].ConsumeHP(1, null); return t.Use(WardTrial.Strike()); }),
        Of<SpawnScrollsOnFirstHitEffect>("StartledInkpot", r => $"{r.spawnCount} wards", (t, _) => Wards(t, t => Suffer(t, 1, 1))),
        Of<SpawnScrollOnKill>("LetterOpener", r => $"{2 * r.spawnCount} wards", (t, _) => Wards(t, t => { Wait(t, 9); Kill(t, 2); })),
        Of<ScrollHitTriggerDamageEffect>("SparkingClasp a ward too early", _ => "0 lost", (t, r) => Losses(t, r.hitThreshold - 1)),
        Of<ScrollHitTriggerDamageEffect>("SparkingClasp", r => $"{r.damage} lost", (t, r) => Losses(t, r.hitThreshold)),
        Of<TurnTimedShieldEffect>("SecondBell", r => $"shield {r.shieldAmount}", LiveUntilTheBell),
        Of<SpawnScrollCounterAttackEffect>("LooseLeafImp a ward too early", _ => "0 lost", (t, r) => Losses(t, () => Call(t, r.threshold - 1))),
        Of<SpawnScrollCounterAttackEffect>("LooseLeafImp", r => $"{r.damage} lost", (t, r) => Losses(t, () => Call(t, r.threshold))),
        Of<SpawnScrollCounterShieldEffect>("DryingRack", r => $"shield {2 * r.shieldAmount}", (t, r) => { Call(t, 2 * r.threshold); return t.WhatChanges(t.PassTurn); }),
        Of<SpecificDebuffImmunityEffect>("StraightRuler", _ => "hp -10", (t, r) => t.WhatChanges(() => Suffer(t, r.debuffToBlock))),
        Of<SpecificDebuffImmunityEffect>("HotChestnut", _ => "hp -10", (t, r) => t.WhatChanges(() => Suffer(t, r.debuffToBlock))),
        Of<ApplyBleedOnHpDamageEffect>("BarbedInk on a shield", _ => "foe 1 shield -6", (t, _) => { t.Enemies[0].AddShield(9); return t.Use(WardTrial.Strike()); }),
        Of<ApplyBleedOnHpDamageEffect>("BarbedInk", r => $"foes -6 0 0, foe 1 Bleeding {r.debuffAmount}", (t, _) => t.Use(WardTrial.Strike())),
        Of<HealOnHighDamageEffect>("TrophyHook a point too low", _ => "0 healed", (t, r) => Healing(t, () => t.Player.Attack(t.Enemies[0], r.damageThreshold - 1))),
        Of<HealOnHighDamageEffect>("TrophyHook", r => $"{r.healAmount} healed", (t, r) => Healing(t, () => t.Player.Attack(t.Enemies[0], r.damageThreshold))),
        Of<ApplyVulnerableOnDamagedEffect>("SpitefulDoll in the enemies' turn", _ => "hp -3", (t, _) => t.WhatChanges(() => PayLater(t, 3))),
        Of<ApplyVulnerableOnDamagedEffect>("SpitefulDoll", r => $"hp -3, foe 1 Vulnerable {r.debuffAmount}", (t, _) => Pay(t, 3)),
        Of<ApplyDebuffOnPerfectBlockEffect>("RimeBoss behind too little shield", _ => "hp -2, shield -4", (t, _) => { t.Player.AddShield(4); return t.WhatChanges(() => Suffer(t, 6)); }),
        Of<ApplyDebuffOnPerfectBlockEffect>("RimeBoss", r => $"shield -12, foe 1 {r.debuffToApply} {r.debuffAmount}", (t, _) => { t.Player.AddShield(15); return t.WhatChanges(() => Suffer(t, 6, 6)); }),
        Of<ApplyDebuffOnPerfectBlockEffect>("RimeBoss when the one who struck strikes again", _ => "hp -8", (t, _) =>
        {
            // The 9 shield hold off the 6, which puts the debuff on the first enemy. What is left
            // of the shield is gone after the turn, so the text names no shield, and the weakened
            // blow of 10 costs 8 HP. It has to be the enemy's own Attack, in which its debuff can
            // count.
            t.Player.AddShield(9);
            Suffer(t, 6);
            t.PassTurn();
            return t.WhatChanges(() => t.Enemies[0].Attack(t.Player, 10));
        }),
        Of<DamageAllOnKillEffect>("ChainFirecracker", r => $"{2 * r.damageAmount} lost", (t, _) => { Kill(t, 1); return Losses(t, () => t.Game.Run(1)); }),
        Of<ScrollOnSeventhEffect>("FifthPage a shot too early", _ => "0 wards", (t, r) => Wards(t, t => FinishShots(t, r.shotInterval - 1))),
        Of<ScrollOnSeventhEffect>("FifthPage", r => $"{r.scrollSpawnCount} wards", (t, r) => Wards(t, t => FinishShots(t, r.shotInterval))),
        Of<GrantCounterOnNthScrollEffect>("FencersFootnote a ward too early", _ => "", (t, r) => t.WhatChanges(() => UseBlanks(t, r.targetCount - 1))),
        Of<GrantCounterOnNthScrollEffect>("FencersFootnote", r => $"Counter {r.buffAmount}", (t, r) => t.WhatChanges(() => UseBlanks(t, r.targetCount))),
        Of<GrantPierceOnNthScrollEffect>("CopyistsAwl a ward too early", _ => "foes -6 0 0", (t, r) => { UseBlanks(t, r.targetCount - 2); return t.Use(WardTrial.Strike()); }),
        Of<GrantPierceOnNthScrollEffect>("CopyistsAwl", _ => "foes -6 -6 0", (t, r) => { UseBlanks(t, r.targetCount - 1); return t.Use(WardTrial.Strike()); }),
        Of<SpawnScrollOnNthTurnEffect>("WanderingPedlar a turn too early", _ => "0 wards", (t, r) => Wards(t, t => Pass(t, r.turnInterval - 2))),
        Of<SpawnScrollOnNthTurnEffect>("WanderingPedlar", r => $"{r.spawnCount} wards", (t, r) => Wards(t, t => Pass(t, r.turnInterval - 1))),
        Of<NoAttackStrengthEffect>("MonksPause", r => $"power {r.strengthBonus}", (t, _) => t.WhatChanges(t.PassTurn)),
        Of<NoAttackStrengthEffect>("MonksPause after an attack", _ => "", (t, _) => { t.Use(WardTrial.Strike()); return t.WhatChanges(t.PassTurn); }),
        Of<GrantReflectOnBattleStartEffect>("StrawShoes", r => $"Reflect {r.buffAmount}", (t, _) => t.Statuses),

        Of<SpawnScrollCounterHealEffect>("DewCatcher a ward too early", _ => "0 healed", (t, r) => Healing(t, () => Call(t, r.threshold - 1))),
        Of<SpawnScrollCounterHealEffect>("DewCatcher", r => $"{r.healAmount} healed", (t, r) => Healing(t, () => Call(t, r.threshold))),

        Of<DoubleEdgedBladeEffect>("TwoFacedRazor", r => $"foes -12 0 0, hp -{r.selfDamageAmount}", (t, _) => t.Use(WardTrial.Strike())),
        Of<DoubleEdgedBladeEffect>("TwoFacedRazor when its edge is gone", _ => "foes -6 0 0", (t, _) => { t.Player.StatusMgr.RemoveAllBuff(); return t.Use(WardTrial.Strike()); }),
        Of<CriticalOnLowHealthEffect>("LastBreathWhistle in good health", _ => "foes -6 0 0", (t, _) => t.Use(WardTrial.Strike())),
        Of<CriticalOnLowHealthEffect>("LastBreathWhistle", _ => "foes -12 0 0, no GuaranteedCritical", (t, r) => { t.Player.ConsumeHP(50 - (int)(50 * r.healthThreshold), null); return t.Use(WardTrial.Strike()); }),
        Of<CriticalOnLowHealthEffect>("LastBreathWhistle with few HP, after its charge is gone", _ => "foes -6 0 0, then foes -12 0 0, then foes -12 0 0", (t, _) =>
        {
            // The losses leave 25 and then 12 of the 50 HP. The first strike is not part of the
            // text; it takes with it whatever charge the first loss brought, so that the second
            // does the plain 6. At 12 HP two strikes in a row are doubled, for which a single
            // charge would not be enough.
            t.Player.ConsumeHP(25, null);
            t.Use(WardTrial.Strike());
            var low = t.Use(WardTrial.Strike());
            t.Player.ConsumeHP(13, null);
            return $"{low}, then {t.Use(WardTrial.Strike())}, then {t.Use(WardTrial.Strike())}";
        }),
        Of<IncomingDamageReduceEffect>("QuiltedUnderlay", r => $"hp -{5 - r.reduceAmount}", (t, _) => t.WhatChanges(() => Suffer(t, 5))),
        Of<SurviveLethalDamageEffect>("BorrowedTomorrow", _ => "", (t, _) => t.WhatChanges(() => t.Player.TakeDamage(99, t.Enemies[0]))),
        Of<ReflectDamageOnMyTurnEffect>("BellMirror in the enemies' turn", _ => "hp -3", (t, _) => t.WhatChanges(() => PayLater(t, 3))),
        Of<ReflectDamageOnMyTurnEffect>("BellMirror", _ => "foes -3 0 0, hp -3", (t, _) => Pay(t, 3)),
        Of<IncreaseStrengthOnHitCountEffect>("BrassBookend a ward too early", _ => "", (t, r) => t.WhatChanges(() => t.Fill(r.conditionCount - 1))),
        Of<IncreaseStrengthOnHitCountEffect>("BrassBookend", r => $"power {r.strengthAmount}", (t, r) => t.WhatChanges(() => t.Fill(r.conditionCount))),
        Of<ExtraShotRelicEffect>("ThirdArm a turn too early", _ => "0 shots", (t, r) => ExtraShots(t, turn: r.turnInterval - 1)),
        Of<ExtraShotRelicEffect>("ThirdArm", r => $"{r.extraShotAmount} shots", (t, r) => ExtraShots(t, turn: r.turnInterval)),
        Of<AllScrollDamageUpEffect>("HeavyNib", r => $"power {r.addStrength}, {5 - r.spawnReduce} wards", (t, _) => $"power {t.Player.PowerPoint}, {Wards(t, t => { Wait(t, 15); t.PassTurn(); })}"),
        Of<GainAndUpgradeScrollsEffect>("LostFolio", r => $"{r.scrollsToGain} wards", (_, _) => $"{GainAndUpgradeScrollsEffect.Unfold(GameDataManager.instance.Satchel.Relics.Single()).Count} wards"),
        Of<IncreaseSpawnCountEffect>("SecondInkwell", r => $"{5 + r.bonusAmount} wards", (t, _) => Wards(t, t => { Wait(t, 15); t.PassTurn(); })),

        Of<ScrollHitTriggerDamageEffect>("SparrowBell", r => $"{r.damage} lost", (t, r) => Losses(t, r.hitThreshold)),
        Of<EnhanceDebuffEffect>("FrostbittenGlove", r => $"hp -{Rounding.RoundAway(10 * r.newRatio)}", (t, _) =>
        {
            // The chill comes from a card in the player's turn and must still be there after the
            // turn has passed, when the chilled enemy strikes. With a newRatio of 0.7 its blow of
            // 10 would cost 7 HP.
            t.Use(WardTrial.Card(new ChillEffect { value = 2 }));
            t.PassTurn();
            return t.WhatChanges(() => t.Enemies[0].Attack(t.Player, 10));
        }),
        Of<GrantBuffOnNthShotEffect>("ThirdFeather", r => $"GuaranteedCritical {r.buffAmount}", (t, r) => t.WhatChanges(() => t.Shoot(r.targetShot))),
        Of<TurnTimedShieldEffect>("FourthBell", r => $"shield {r.shieldAmount}", LiveUntilTheBell),
        Of<CompoundRelicEffect>("UsurersHand", _ => "foes -6 0 0, hp -1, costs x2", (t, _) => $"{t.Use(WardTrial.Strike())}, costs x{t.Player.RelicMgr.GetGoldCostMultiplier()}"),
        Of<CompoundRelicEffect>("UsurersHand in the second turn", _ => "1 shots", (t, _) => ExtraShots(t, turn: 2)),
        Of<CompoundRelicEffect>("RedThread", _ => "foes -4 0 0, hp -3, foe 1 Vulnerable 2", (t, _) => Pay(t, 3)),
        Of<EnhanceDebuffEffect>("BlackMortar", r => $"foe 1 Poison {4 + r.additionalValue}", (t, _) => t.Use(WardTrial.Card(new PoisonEffect { value = 4 }))),
        Of<EnhanceDebuffEffect>("BlackMortar with sympathy", r => $"hp -2, foe 1 Poison {3 + r.additionalValue}", (t, _) =>
        {
            // The poison comes by way of another status: the 3 of PainRebound set its amount, not
            // the 2 HP that are lost, and the relic's addition comes on top.
            t.Enemies[0].Give(eDebuffType.PainRebound, 3, t.Player);
            return t.WhatChanges(() => t.Player.SelfConsumeHP(2));
        }),
        Of<EnhanceDebuffEffect>("BlackMortar with poisoned hits", r => $"foes -6 0 0, foe 1 Poison {1 + r.additionalValue}", (t, _) =>
        {
            // The 2 given here is not the amount of poison. A hit poisons for 1, to which the
            // relic adds its value.
            t.Player.StatusMgr.AddBuff(eBuffType.ApplyPoisonOnHit, 2);
            return t.Use(WardTrial.Strike());
        }),
        Of<ExtendWispDurationEffect>("SlowBurningWick", r => $"{1 + r.value} turns", (t, _) =>
        {
            // The relic lengthens the duration while the wisp is summoned, so the turns can be
            // read at once: 1 asked for, 1 + value left.
            t.Player.DeckEffectManager!.SummonWisp(t.Player, duration: 1, damage: 1);
            return $"{t.Player.DeckEffectManager.ActiveSummons[0].RemainingTurns} turns";
        }),
        Of<SpawnScrollOnNthTurnEffect>("SeedDrum", r => $"{2 * r.spawnCount} wards", (t, r) => Wards(t, t => Pass(t, 2 * r.turnInterval - 1))),
        Of<GrantBuffOnNthShotEffect>("FourthStone", r => $"power {r.buffAmount}", (t, r) => t.WhatChanges(() => t.Shoot(r.targetShot))),
        Of<IncomingDamageReduceEffect>("MountainRoot", r => $"hp -{5 - r.reduceAmount}", (t, _) => t.WhatChanges(() => Suffer(t, 5))),

        Of<EnhanceSplitProjectileEffect>("TwinSeedPod", _ => "flies on", (t, _) => TakeOneWithAFeather(t)),
        Of<CollectScroll>("RubberSeal a ward too early", _ => "0 bounces", (t, r) => Bounces(t, r.conditionCount - 1)),
        Of<CollectScroll>("RubberSeal", _ => "1 bounces", (t, r) => Bounces(t, r.conditionCount)),
        Of<TemporaryGoldOnWinEffect>("MisersCandle", r => $"{r.goldAmount} coins", (t, _) => CoinsAtTheEnd(t)),
        Of<TemporaryGoldOnWinEffect>("MisersCandle once a coin is spent", _ => "0 coins", (t, _) => { GameDataManager.instance.Purse.TrySpend(1); return CoinsAtTheEnd(t); }),
        Of<FixedGoldOnWinEffect>("TitheBowl", r => $"{r.goldAmount} coins", (t, _) => CoinsAtTheEnd(t)),
        Of<FixedGoldOnWinEffect>("HarvestBasket", r => $"{r.goldAmount} coins", (t, _) => CoinsAtTheEnd(t)),
        Of<ShopDiscountEffect>("HagglersCoin", r => $"{Rounding.RoundEven(100 * (1 - r.discountRate))} coins", (t, _) => $"{t.Player.RelicMgr.GetShopPrice(100)} coins"),
        Of<HealOnShopVisitEffect>("InnkeepersToken in a battle", _ => "0/0 HP", (t, _) => HpOfTheRun(() => t.PassTurn())),
        Of<HealOnShopVisitEffect>("InnkeepersToken", r => $"{r.healAmount}/0 HP", (t, _) => HpOfTheRun(() =>
        {
            // The trial has set its relics up for a battle, so they are set up for the shop before
            // the visit is announced. The case above shows that a turn of battle alone heals
            // nothing.
            t.Player.RelicMgr.SetupForShop();
            t.Player.RelicMgr.Trigger(RelicEffectTrigger.OnShopVisit, null);
        })),
        Of<MaxHpUpEffect>("MedicineGourd in a later battle", _ => "0/0 HP", (t, _) => HpOfTheRun(t.Player.RelicMgr.SetupForBattle)),
        Of<MaxHpUpEffect>("MedicineGourd", r => $"{r.bonusMaxHp}/{r.bonusMaxHp} HP", (t, _) => HpOfTheRun(() =>
        {
            // The relic was owned before HpOfTheRun takes its first measure, so it has to be
            // gained once more within the play. Its definition must be fetched before the list is
            // cleared, or Single would find nothing.
            var relic = t.Player.RelicMgr.relics.Single().RelicSO;
            t.Player.RelicMgr.ClearAllRelics();
            t.Player.RelicMgr.AcquireRelic(relic);
        })),
        Of<RewardCountControlEffect>("FindersTongs", r => $"{r.addRewardCount} wards", (t, _) => MoreOffers(t)),
        Of<RewardCountControlEffect>("OpenDrawer", r => $"{r.addRewardCount} wards", (t, _) => MoreOffers(t)),
        Of<GoldBonusEffect>("HonestScale", r => $"{Rounding.RoundEven(100 * (1 + r.bonusRate))} coins", (t, _) => $"{GameDataManager.instance.Purse.Raise(100, t.Player.RelicMgr)} coins"),
        Of<GrantReflectOnBattleStartEffect>("SpringHeel", r => $"Reflect {r.buffAmount}", (t, _) => t.Statuses),
        Of<ReduceProtectionEffect>("OathOfBareSkin", r => $"shield {Rounding.RoundAway(100 * (1 - r.normalReduction))}", (t, _) => t.WhatChanges(() => t.Player.AddShield(100))),

        // What acts at the start of a battle: Start is what the first turn changes before the first shot.
        Of<StartHealEffect>("WardensPoultice", r => $"hp {r.healAmount}", (t, _) => t.Start),
        Of<StartHealEffect>("NightSoup", r => $"hp {r.healAmount}", (t, _) => t.Start),
        Of<StartShieldEffect>("FoldingPavise", r => $"shield {r.shieldAmount}", (t, _) => t.Start),
        Of<StartShieldEffect>("IronApron", r => $"shield {r.shieldAmount}", (t, _) => t.Start),
        Of<StartShieldEffect>("CarriedDoor", r => $"shield {r.shieldAmount}", (t, _) => t.Start),
        Of<StrengthOnBattleEffect>("GoblinClub", r => $"power {r.addStrength}", (t, _) => t.Start),
        Of<StrengthOnBattleEffect>("OxBlessing", r => $"power {r.addStrength}", (t, _) => t.Start),
        Of<CompoundRelicEffect>("IronDebt", _ => "power 4, then foes -10 0 0, hp -1", (t, _) => $"{t.Start}, then {t.Use(WardTrial.Strike())}"),
        Of<FirstTurnStrengthEffect>("ShortFuse", r => $"power {r.strengthAmount}, then power -{r.strengthAmount}", (t, _) => $"{t.Start}, then {t.WhatChanges(t.PassTurn)}"),
        Of<FirstTurnStrengthEffect>("RunningStart", r => $"power {r.strengthAmount}, then power -{r.strengthAmount}", (t, _) => $"{t.Start}, then {t.WhatChanges(t.PassTurn)}"),
        Of<AddDisarrayStrengEffect>("DrunkardsCompass", r => $"Disarray {r.disarrayTurn}, power {r.addStrength}", (t, _) => $"{t.Statuses}, {t.Start}"),
        Of<SpawnScrollsOnBattleStart>("OverstuffedSatchel", r => $"wards {r.spawnCount}", (t, r) => BringWards(t, r)),
        Of<CompoundRelicEffect>("BlindfoldOfPlenty", _ => "wards 2, ??? 6, ??? 6", (t, r) =>
        {
            // The enemy's own plans are deleted so that just the two made here are read. Equal
            // bounds fix the first value at 6; the second plan names no bounds and is expected at
            // 6 as well. The titles are hidden as ???, while the steps behind them keep their
            // values. Zip pairs each icon with its step.
            var foe = t.Enemies[0];
            foe.PatternDelete();
            foe.Plan(new Pattern { patternName = EnemyPattern.Attack, minValue = 6, maxValue = 6 });
            foe.Plan(new Pattern { patternName = EnemyPattern.Attack });
            var plans = foe.ActionIconList.Zip(foe.SetPatternList, static (icon, step) => $"{icon.DescInfo.Title} {step.value}");
            return $"{BringWards(t, r.subEffects.OfType<SpawnScrollsOnBattleStart>().Single())}, {string.Join(", ", plans)}";
        }),
        Of<SummonWispOnBattleStartEffect>("BottledEmber", r => $"{r.summonDuration} turns, foes -{r.damage} 0 0", LightUp),
        Of<SummonWispOnBattleStartEffect>("LamplightersPole", r => $"{r.summonDuration} turns, foes -{r.damage} 0 0", LightUp),
        Of<DamageAllOnBattleStartEffect>("ThunderPebble", r => $"foes -{r.damageAmount} -{r.damageAmount} -{r.damageAmount}", (t, _) => t.Start),
        Of<DamageAllOnBattleStartEffect>("MeteorButton", r => $"foes -{r.damageAmount} -{r.damageAmount} -{r.damageAmount}", (t, _) => t.Start),
        Of<DamageAllOnBattleStartEffect>("PaperStorm", r => $"foes -{r.damageAmount} -{r.damageAmount} -{r.damageAmount}", (t, _) => t.Start),
        Of<DebuffAllEnemiesOnFirstTurnEffect>("IceSpoon", r => EveryFoe($"{r.debuffTypeToApply} {r.debuffAmount}"), (t, _) => t.Start),
        Of<DebuffAllEnemiesOnFirstTurnEffect>("CrackedBell", r => EveryFoe($"{r.debuffTypeToApply} {r.debuffAmount}"), (t, _) => t.Start),
        Of<DebuffAllEnemiesOnFirstTurnEffect>("HushedChoir", r => $"hp -{10 - r.debuffAmount}", (t, _) => { Pass(t, 3); return t.WhatChanges(() => t.Enemies[0].Attack(t.Player, 10)); }),
        Of<ApplyPoisonToAllOnFirstTurnEffect>("FenCenser", r => EveryFoe($"Poison {r.baseAmount}"), (t, _) => t.Start),
        Of<EnemyStrengthEffect>("OathOfHardRoad", r => EveryFoe($"power {r.baseStrengthAmount}"), (t, _) => t.Start),
        Of<WeakenEliteBossEffect>("KingsbaneNail", _ => "foes 0 -120 -160", (t, _) => t.WhatChanges(() =>
        {
            // The trigger is sent by hand, once for each enemy with a definition of another kind.
            // The relic goes by that definition, so the first enemy loses nothing, the second 120
            // and the third 160.
            foreach (var (enemy, kind) in t.Enemies.Zip([EnemyKind.Normal, EnemyKind.Elite, EnemyKind.Boss]))
                t.Player.RelicMgr.Trigger(RelicEffectTrigger.OnBattleStart, enemy, GameDataManager.instance.Catalogue.Enemies.First(foe => foe.EnemyKind == kind));
        })),

        // Statuses that last from the start of the battle
        Of<GrantBuffOnBattleStartEffect>("PinCushion", r => $"Counter {r.buffAmount}", (t, _) => t.Start),
        Of<GrantBuffOnBattleStartEffect>("CraneFan", r => $"Avoidance {r.buffAmount}", (t, _) => t.Start),
        Of<GrantBuffOnBattleStartEffect>("LongString", r => $"Reflect {r.buffAmount}, then Reflect {r.buffAmount - 1}", (t, _) => $"{t.Start}, then {t.WhatChanges(() => t.Shoot())}"),
        Of<GrantBuffOnBattleStartEffect>("PowderHorn", r => $"NextShotExplosionUpgraded {r.buffAmount}", (t, _) => t.Start),
        Of<GrantBuffOnBattleStartEffect>("GreenThumb", _ => "foes -6 0 0, foe 1 Poison 1", (t, _) => t.Use(WardTrial.Strike())),
        Of<GrantBuffOnBattleStartEffect>("StonePillow", _ => "hp -1, then hp -10", SufferInTwoTurns),
        Of<GrantBuffOnBattleStartEffect>("TurtleBlessing", _ => "hp -1, then hp -10", SufferInTwoTurns),
        Of<GrantBuffOnBattleStartEffect>("SlowSunrise", r => $"hp -10, Counter {r.buffAmount}, then hp -10", SufferInTwoTurns),
        Of<GrantBuffOnBattleStartEffect>("OldScar without shield", _ => "no CounterGainOnShield", (t, _) => t.WhatChanges(t.PassTurn)),
        Of<GrantBuffOnBattleStartEffect>("OldScar", r => $"shield -9, Counter {r.buffAmount}, no CounterGainOnShield", (t, _) => { t.Player.AddShield(9); return t.WhatChanges(t.PassTurn); }),
        Of<GrantBuffOnBattleStartEffect>("MirrorGuard", _ => "foes -20 0 0, shield -10", (t, _) => { t.Player.AddShield(30); return t.WhatChanges(() => Bear(t)); }),
        Of<GrantBuffOnBattleStartEffect>("MortarAndLime", r => $"{r.buffAmount} turns", (t, _) =>
        {
            // The first pass happens before counting starts, then each turn that still finds a
            // shield adds one. With a buffAmount of 2 the shield stands after the first and second
            // pass and is gone after the third, which gives 2. The loop ends only when the shield
            // is gone.
            t.Player.AddShield(9);
            var turns = 0;
            for (t.PassTurn(); t.Player.ShieldPoint > 0; t.PassTurn()) turns++;
            return $"{turns} turns";
        }),

        // Stronger attacks
        Of<BonusDamage>("PatientThorn", r => $"foes -6 0 0, then foes -{6 + r.bonusDamage} 0 0, then foes -6 0 0", (t, _) =>
        {
            // A strike in the first turn has no bonus yet; after three more turns one strike has
            // it and the next is plain again. The parts of the text are evaluated from left to
            // right, so the order of the strikes is the order in which they are written.
            var early = t.Use(WardTrial.Strike());
            Pass(t, 3);
            return $"{early}, then {t.Use(WardTrial.Strike())}, then {t.Use(WardTrial.Strike())}";
        }),
        Of<FirstAttackBonusEffect>("OpeningArgument", r => $"foes -{6 + r.bonusDamage} 0 0, then foes -6 0 0", (t, _) => $"{t.Use(WardTrial.Strike())}, then {t.Use(WardTrial.Strike())}"),
        Of<FirstAttackBonusEffect>("OpeningArgument only shown", r => $"{6 + r.bonusDamage} {6 + r.bonusDamage}", (t, _) => $"{t.Player.ComputeAttackDamage(null, 6)} {t.Player.ComputeAttackDamage(null, 6)}"),
        Of<IncreaseCritChanceEffect>("HawksEyelid", r => $"{r.value}%", (t, _) => $"{t.Player.CriticalChance}%"),
        Of<DynamicStrengthOnLowHealthEffect>("CorneredRatCharm", r => $"hp -24, then hp -1, power {r.strengthBonus}, then hp 1, power -{r.strengthBonus}", (t, _) =>
            $"{t.WhatChanges(() => t.Player.ConsumeHP(24, null))}, then {t.WhatChanges(() => t.Player.ConsumeHP(1, null))}, then {t.WhatChanges(() => t.Player.Heal(t.Player, 1))}"),
        Of<CompoundRelicEffect>("ClockworkSight with a single scratch", _ => "hp -1, power 3", (t, _) =>
        {
            // With 150 HP a loss of 1 leaves 149, more than 99 percent, and must still count as a
            // wound. The heal beforehand makes the relic look at the full HP and take its power
            // back, so that the 3 can be seen to come.
            t.Player.SetStat(new(150, 150));
            t.Player.Heal(t.Player, 1);
            return t.WhatChanges(() => t.Player.ConsumeHP(1, null));
        }),
        Of<CompoundRelicEffect>("ClockworkSight", _ => "power -3, aims elsewhere", (t, _) =>
        {
            // The heal finds full HP and so changes none, but it makes the relic drop its power.
            // Then an arrow is launched at this angle and its true direction read from its
            // velocity: less than 1 off would be "freely", and the relic is expected to turn it
            // further than that.
            const float Unmarked = 100;
            var healthy = t.WhatChanges(() => t.Player.Heal(t.Player, 1));
            var aim = Angle.Of(t.Launch(Unmarked).Object.Get<Body>()!.Velocity);
            return $"{healthy}, aims {(Math.Abs(Angle.Between(aim, Unmarked)) < 1 ? "freely" : "elsewhere")}";
        }),
    ];

    /// <summary>
    /// xUnit gets the names alone, since the delegates of a trial cannot be serialised as test
    /// data. Each name shows up as a test of its own and is the key by which the trial is found
    /// again.
    /// </summary>
    public static TheoryData<string> Cases => [.. trials.Select(trial => trial.Case)];

    /// <summary>
    /// The expected text is the first argument and is therefore worked out before the play, from
    /// fields that the play has not touched yet.
    /// </summary>
    [Theory, MemberData(nameof(Cases))]
    public void ARelicKeepsItsPromise(string @case)
    {
        // Single throws when two trials share a name. The battle is then opened with the first
        // word, so "BarbedInk on a shield" starts with BarbedInk.
        var (_, expected, play) = trials.Single(trial => trial.Case == @case);
        using var trial = new WardTrial(relics: @case.Split(' ')[0]);
        var relic = trial.Player.RelicMgr.relics.Single().Effect;
        Assert.Equal(expected(relic), play(trial, relic));
    }

    /// <summary>
    /// Fails with the names of those relics in the catalogue that no case begins with, so a new
    /// relic needs a trial. The other direction is not asked here: a case with an unknown relic has
    /// to fail in the theory.
    /// </summary>
    [Fact]
    public void NoRelicIsLeftOut()
    {
        // Nothing is played in this trial; it is there so that GameDataManager.instance has its
        // catalogue while the names are read.
        using var trial = new WardTrial();
        Assert.Empty(GameDataManager.instance.Catalogue.Relics.Select(relic => relic.CodeName).Except(trials.Select(trial => trial.Case.Split(' ')[0])));
    }

    /// <summary>
    /// Lets a case name the type of its effect and read its fields without casts of its own. The
    /// casts made here also check the definition: a relic whose effect is not a T ends its case
    /// with an InvalidCastException.
    /// </summary>
    private static Trial Of<T>(string @case, Func<T, string> expected, Func<WardTrial, T, string> play) where T : BaseRelicEffect =>
        new(@case, relic => expected((T)relic), (trial, relic) => play(trial, (T)relic));

    /// <summary>
    /// Uses up wards without an attack, to bring a count close to its goal. With a targetCount of
    /// 3, two blanks make the strike after them the third ward.
    /// </summary>
    private static void UseBlanks(WardTrial trial, int count)
    {
        for (; count > 0; count--) trial.Use(WardTrial.Blank(eObjectRarity.Event));
    }

    /// <summary>
    /// A trial stands in its first turn, so passing n turns leads into turn n + 1: turnInterval - 1
    /// passes reach the turn that pays, and 2 * turnInterval - 1 the second such turn. With 0
    /// nothing happens.
    /// </summary>
    private static void Pass(WardTrial trial, int turns)
    {
        for (; turns > 0; turns--) trial.PassTurn();
    }

    /// <summary>
    /// Writes a change that meets the three enemies alike as WhatChanges lists it: "Poison 3"
    /// becomes "foe 1 Poison 3, foe 2 Poison 3, foe 3 Poison 3".
    /// </summary>
    private static string EveryFoe(string change) => string.Join(", ", Enumerable.Range(1, 3).Select(foe => $"foe {foe} {change}"));

    private static string BringWards(WardTrial trial, SpawnScrollsOnBattleStart relic)
    {
        // One ward more is waiting than the relic calls, so the number that comes is set by the
        // relic and not by the supply. The effect is then applied directly, within the measure.
        trial.LetWait(relic.spawnCount + 1);
        return trial.WhatChanges(relic.ApplyEffect);
    }

    /// <summary>How long the lantern of such a relic burns, and what it does in its first turn.</summary>
    private static string LightUp(WardTrial trial, SummonWispOnBattleStartEffect relic) =>
        $"{trial.Player.DeckEffectManager!.ActiveSummons.Single().RemainingTurns} turns, {trial.WhatChanges(trial.PassTurn)}";

    /// <summary>An enemy strikes, and has to live with the answer.</summary>
    private static void Bear(WardTrial trial)
    {
        // The blow lands at once, but its answer needs time. The two seconds let it arrive before
        // WhatChanges compares, as with the 20 that MirrorGuard sends back.
        trial.Player.TakeDamage(10, trial.Enemies[0]);
        trial.Game.Run(2);
    }

    /// <summary>
    /// Measures the same blow in the first and in the second turn, which shows whether a protection
    /// ends: "hp -1, then hp -10" means that it held for one turn. The relic is not read; it is a
    /// parameter so that the method fits a trial's play.
    /// </summary>
    private static string SufferInTwoTurns(WardTrial trial, BaseRelicEffect relic)
    {
        var first = trial.WhatChanges(() => Bear(trial));
        trial.PassTurn();
        return $"{first}, then {trial.WhatChanges(() => Bear(trial))}";
    }

    /// <summary>What changes when the turn of such a relic comes.</summary>
    private static string LiveUntilTheBell(WardTrial trial, TurnTimedShieldEffect relic)
    {
        // Stops one turn short of the goal and measures the last pass alone. For a targetTurn of
        // 4, two passes lead to turn 3 and the measured one to turn 4; for 2 the first step passes
        // none.
        Pass(trial, relic.targetTurn - 2);
        return trial.WhatChanges(trial.PassTurn);
    }

    /// <summary>
    /// Each shot ends a turn here, so turn - 1 shots lead into the wanted turn. The extra shots are
    /// asked of the relics and not fired.
    /// </summary>
    private static string ExtraShots(WardTrial trial, int turn)
    {
        trial.Shoot(turn - 1);
        return $"{trial.Player.RelicMgr.GetTotalExtraShots()} shots";
    }

    /// <summary>What becomes of a part of a split shot that takes a ward.</summary>
    private static string TakeOneWithAFeather(WardTrial trial)
    {
        // The part is placed and shot slowly by hand, and the hit is reported to its trigger
        // directly, so no flight has to meet the ward. Without the assertion "flies on" could also
        // mean that nothing was hit. Existence is asked a few frames later, when a part that was
        // used up would be gone.
        var feather = Scenes.Add(Shots.Splinter());
        feather.Get<SplitProjectile>()!.InitAndShoot(new() { Owner = trial.Player, WeaponData = trial.Player.WeaponBehavior!.WeaponData }, shootSpeed: 1);
        var ward = (Scroll)trial.Battle.ScrollSpawner.Spawn(new SpawnObjectInfo(WardTrial.Blank(eObjectRarity.Event)))!;
        Assert.True(feather.GetInChildren<CollectTrigger>()!.OnHit(ward.collider2d!));
        trial.Game.RunFrames(3);
        return feather.Exists ? "flies on" : "is gone";
    }

    /// <summary>The bounces that an arrow in the air gains while wards are taken.</summary>
    private static string Bounces(WardTrial trial, int wards)
    {
        // The arrow has to be in the air before wards are taken, since the gain is read from this
        // very arrow. One ward below conditionCount must give 0 bounces, the full count 1.
        var arrow = trial.Launch();
        var before = arrow.MaxCollisions;
        trial.Fill(wards);
        return $"{arrow.MaxCollisions - before} bounces";
    }

    /// <summary>
    /// The common case, in which taking this many wards is what makes the relic strike.
    /// </summary>
    private static string Losses(WardTrial trial, int wards) => Losses(trial, () => trial.Fill(wards));

    /// <summary>
    /// Adds up the HP of the enemies, so the text stays the same whichever of them is struck. A
    /// relic that hits two enemies shows twice its damage, as with ChainFirecracker.
    /// </summary>
    private static string Losses(WardTrial trial, Action play)
    {
        var before = trial.Enemies.Sum(enemy => enemy.CurrentHp);
        play();
        return $"{before - trial.Enemies.Sum(enemy => enemy.CurrentHp)} lost";
    }

    private static string Healing(WardTrial trial, Action play)
    {
        // The player starts with full HP, where a heal would show nothing. The 9 lost here make
        // room, and the measure starts after them; a heal of more than 9 would be cut off and fail
        // the case.
        trial.Player.SelfConsumeHP(9);
        var before = trial.Player.CurrentHp;
        play();
        return $"{trial.Player.CurrentHp - before} healed";
    }

    /// <summary>
    /// Gives the number of wards on the field after the play, not a difference. The cases that
    /// expect 0 show that a trial starts with none.
    /// </summary>
    private static string Wards(WardTrial trial, Action<WardTrial> play)
    {
        play(trial);
        return $"{trial.Battle.ScrollSpawner.SpawnedList.Count} wards";
    }

    /// <summary>
    /// Announces the end of the battle to the relics without winning it, so the difference holds
    /// what they pay and no other reward. A coin spent before the call is already missing from the
    /// first measure.
    /// </summary>
    private static string CoinsAtTheEnd(WardTrial trial)
    {
        var before = GameDataManager.instance.Purse.Coins;
        trial.Player.RelicMgr.Trigger(RelicEffectTrigger.OnBattleEnd, trial.Player);
        return $"{GameDataManager.instance.Purse.Coins - before} coins";
    }

    /// <summary>
    /// Reads what the relics have added to the battle's offers once its end is announced; the
    /// battle itself goes on.
    /// </summary>
    private static string MoreOffers(WardTrial trial)
    {
        trial.Player.RelicMgr.Trigger(RelicEffectTrigger.OnBattleEnd, trial.Player);
        return $"{trial.Battle.ExtraRewardCount} wards";
    }

    /// <summary>By how much the HP of the run rise, and how many it can have.</summary>
    private static string HpOfTheRun(Action play)
    {
        // These are the stats kept for the run, not those of the player in the battle. Current HP
        // are set to 20 so that a heal has room below the maximum. A gourd worth 5 would give "5/5
        // HP", a heal of 5 "5/0 HP".
        var stats = GameDataManager.instance.Saves.Run.saveStats!;
        stats.SetCurrentHp(20);
        var most = stats.MaxHp;
        play();
        return $"{stats.CurrentHp - 20}/{stats.MaxHp - most} HP";
    }

    /// <summary>Lets cards wait that are ready to come.</summary>
    private static void Wait(WardTrial trial, int cards)
    {
        // Callers that test how many wards a relic brings queue more than they expect, such as 15
        // where about five come. The count then shows what was called and not how many cards there
        // were.
        for (; cards > 0; cards--) trial.Battle.ScrollSpawner.WaitingSpawnList.Add(new(WardTrial.Blank(eObjectRarity.Event)));
    }

    /// <summary>Lets wards come in the midst of a turn.</summary>
    private static void Call(WardTrial trial, int wards)
    {
        // As many cards are queued as are requested, and half a second lets them arrive and be
        // counted by the relics. Twice a threshold therefore pays twice, as DryingRack expects.
        Wait(trial, wards);
        trial.Battle.ScrollSpawner.RequestSpawn(wards);
        trial.Game.Run(0.5f);
    }

    /// <summary>
    /// Tells the relics that the phase after a shot has come, once per shot, without an arrow.
    /// Other effects of shooting stay out of the measure.
    /// </summary>
    private static void FinishShots(WardTrial trial, int count)
    {
        // Nine blanks wait beforehand, because a relic that calls wards needs cards to draw from.
        Wait(trial, 9);
        for (; count > 0; count--) trial.Player.RelicMgr.Trigger(RelicEffectTrigger.AfterScrollCollectPhase, trial.Player);
    }

    /// <summary>
    /// Gives the player the debuff and then strikes once for 10. A relic that blocks the debuff
    /// leaves "hp -10" with no status; a weakened Vulnerable shows as "hp -12, Vulnerable 2".
    /// </summary>
    private static void Suffer(WardTrial trial, eDebuffType debuff)
    {
        trial.Player.StatusMgr.AddBuff(debuff, 2);
        Suffer(trial, 10);
    }

    /// <summary>
    /// Each number is a blow of its own by the first enemy, because relics can treat the first blow
    /// differently from the next. It returns without letting time pass, so what needs frames to
    /// arrive is not seen yet; Bear waits for that.
    /// </summary>
    private static void Suffer(WardTrial trial, params int[] blows)
    {
        foreach (var damage in blows) trial.Player.TakeDamage(damage, trial.Enemies[0]);
    }

    /// <summary>What comes of a loss of HP in the player's turn, for the only enemy that is left.</summary>
    private static string Pay(WardTrial trial, int hp)
    {
        // The other enemies go before the measure starts, so their end is not part of the text and
        // an answer can only meet the first. The two seconds inside the measure give it time to
        // land.
        trial.LeaveOne();
        return trial.WhatChanges(() =>
        {
            trial.Player.SelfConsumeHP(hp);
            trial.Game.Run(2);
        });
    }

    /// <summary>
    /// Makes the loss fall into the enemies' turn, where relics that answer in the player's turn
    /// must keep still.
    /// </summary>
    private static void PayLater(WardTrial trial, int hp)
    {
        // The handler has to be added before the turn is passed, as it is called during that pass.
        // It stays on the battle, so a further turn would cost HP again.
        trial.Battle.OnEnemyStartHandler += () => trial.Player.SelfConsumeHP(hp);
        trial.PassTurn();
    }

    /// <summary>
    /// Kills the first enemies in the list by taking exactly the HP they have left. The player is
    /// named as the cause, so the kill is the player's own for relics that wait for one.
    /// </summary>
    private static void Kill(WardTrial trial, int enemies)
    {
        foreach (var enemy in trial.Enemies.Take(enemies)) enemy.ConsumeHP(enemy.CurrentHp, trial.Player);
    }

    /// <param name="Case">The relic's name, and what is special about the moment.</param>
    private sealed record Trial(string Case, Func<BaseRelicEffect, string> Expected, Func<WardTrial, BaseRelicEffect, string> Play);
}
