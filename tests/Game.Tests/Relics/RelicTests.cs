namespace Game.Tests;

/// <summary>Every relic that acts in battles: what it promises, against what happens.</summary>
public class RelicTests
{
    private static readonly Trial[] trials =
    [
        new("NotchedBracer", "", t => t.WhatChanges(() => t.Shoot(2))),
        new("NotchedBracer", "power 1", t => t.WhatChanges(() => t.Shoot(3))),
        new("BristlingSash", "Counter 3", t => t.Statuses),
        new("PaperBulwark", "", t => t.WhatChanges(() => t.Fill(8))),
        new("PaperBulwark", "shield 4", t => t.WhatChanges(() => t.Fill(9))),

        new("WellWornGrip", "foes -9 0 0", t => t.Use("InkDart")),
        new("BitterLozenge", "hp -2", t => t.WhatChanges(() => t.Player.SelfConsumeHP(3))),
        new("StitchedCollar", "hp -12, Vulnerable 2", t => t.WhatChanges(() => Suffer(t, eDebuffType.Vulnerable))),
        new("SparkingClasp", "0 lost", t => Losses(t, 5)),
        new("SparkingClasp", "6 lost", t => Losses(t, 6)),
        new("SecondBell", "shield 12", t => t.WhatChanges(t.PassTurn)),
        new("StraightRuler", "hp -10", t => t.WhatChanges(() => Suffer(t, eDebuffType.Disarray))),
        new("TourniquetRing", "hp -10", t => t.WhatChanges(() => Suffer(t, eDebuffType.Bleeding))),

        new("FifthPage", "0 wards", t => Wards(t, t => FinishShots(t, 4))),
        new("FifthPage", "4 wards", t => Wards(t, t => FinishShots(t, 5))),
        new("FencersFootnote", "", t => t.WhatChanges(() => UseBlanks(t, 4))),
        new("FencersFootnote", "Counter 4", t => t.WhatChanges(() => UseBlanks(t, 5))),
        new("CopyistsAwl", "foes -6 0 0", t => { UseBlanks(t, 1); return t.Use("InkDart"); }),
        new("CopyistsAwl", "foes -6 -6 0", t => { UseBlanks(t, 2); return t.Use("InkDart"); }),
        new("WanderingPedlar", "0 wards", t => Wards(t, t => t.PassTurn())),
        new("WanderingPedlar", "2 wards", t => Wards(t, t => { t.PassTurn(); t.PassTurn(); })),
        new("MonksPause", "power 2", t => t.WhatChanges(t.PassTurn)),
        new("MonksPause", "", t => { t.Use("InkDart"); return t.WhatChanges(t.PassTurn); }),
        new("StrawShoes", "Reflect 1", t => t.Statuses),

        new("TwoFacedRazor", "foes -12 0 0, hp -2", t => t.Use("InkDart")),
        new("LastBreathWhistle", "foes -6 0 0", t => t.Use("InkDart")),
        new("LastBreathWhistle", "foes -12 0 0", t => { t.Player.ConsumeHP(25, null); return t.Use("InkDart"); }),
        new("BorrowedTomorrow", "", t => t.WhatChanges(() => t.Player.TakeDamage(99, t.Enemies[0]))),
        new("BrassBookend", "", t => t.WhatChanges(() => t.Fill(5))),
        new("BrassBookend", "power 1", t => t.WhatChanges(() => t.Fill(6))),
        new("ThirdArm", "0 shots", t => { t.Shoot(2); return $"{t.Player.RelicMgr.GetTotalExtraShots()} shots"; }),
        new("ThirdArm", "1 shots", t => { t.Shoot(3); return $"{t.Player.RelicMgr.GetTotalExtraShots()} shots"; }),
        new("SecondInkwell", "6 wards", t => Wards(t, t => { Wait(t, 9); t.PassTurn(); })),

        new("SparrowBell", "14 lost", t => Losses(t, 10)),
        new("FrostbittenGlove", "hp -6", t => { t.Use("SecondSnow"); t.PassTurn(); return t.WhatChanges(() => t.Enemies[0].Attack(t.Player, 10)); }),
        new("ThirdFeather", "GuaranteedCritical 2", t => t.WhatChanges(() => t.Shoot(3))),
        new("FourthBell", "shield 24", t => { t.Shoot(2); return t.WhatChanges(t.PassTurn); }),
        new("BlackMortar", "foe 1 Poison 5", t => t.Use("NettleInk")),
        new("SlowBurningWick", "3 turns", t => { t.Player.DeckEffectManager!.SummonWisp(t.Player, duration: 1, damage: 1); return $"{t.Player.DeckEffectManager.ActiveSummons[0].RemainingTurns} turns"; }),
        new("SeedDrum", "2 wards", t => Wards(t, t => t.PassTurn())),
        new("FourthStone", "power 2", t => t.WhatChanges(() => t.Shoot(4))),

        new("OathOfBareSkin", "shield 4", t => t.WhatChanges(() => t.Player.AddShield(7))),
    ];

    public static TheoryData<int> Trials => [.. Enumerable.Range(0, trials.Length)];

    [Theory, MemberData(nameof(Trials))]
    public void ARelicKeepsItsPromise(int index)
    {
        var (relic, expected, play) = trials[index];
        using var trial = new WardTrial(relics: relic);
        Assert.Equal($"{relic}: {expected}", $"{relic}: {play(trial)}");
    }

    private static void UseBlanks(WardTrial trial, int count)
    {
        for (; count > 0; count--) trial.Use(WardTrial.Blank(eObjectRarity.Event));
    }

    private static string Losses(WardTrial trial, int wards)
    {
        var before = trial.Enemies.Sum(enemy => enemy.CurrentHp);
        trial.Fill(wards);
        return $"{before - trial.Enemies.Sum(enemy => enemy.CurrentHp)} lost";
    }

    private static string Wards(WardTrial trial, Action<WardTrial> play)
    {
        play(trial);
        return $"{trial.Battle.ScrollSpawner.SpawnedList.Count} wards";
    }

    /// <summary>Lets cards wait that are ready to come.</summary>
    private static void Wait(WardTrial trial, int cards)
    {
        for (; cards > 0; cards--) trial.Battle.ScrollSpawner.WaitingSpawnList.Add(new(WardTrial.Blank(eObjectRarity.Event)));
    }

    private static void FinishShots(WardTrial trial, int count)
    {
        Wait(trial, 9);
        for (; count > 0; count--) trial.Player.RelicMgr.Trigger(RelicEffectTrigger.AfterScrollCollectPhase, trial.Player);
    }

    private static void Suffer(WardTrial trial, eDebuffType debuff)
    {
        trial.Player.StatusMgr.AddBuff(debuff, 2);
        trial.Player.TakeDamage(10, trial.Enemies[0]);
    }

    private sealed record Trial(string Relic, string Expected, Func<WardTrial, string> Play);
}
