/*
 * Lets an enemy use wards made for the player and checks who is hurt and who gains. A table names
 * each case and holds the factor for the ward's values, its effects and the expected change; the
 * theory receives only the names and looks up the rest. A second test sends the catalogue's wards
 * through the same copying to show that none of them gets stuck or throws.
 */
namespace Game.Tests;

/// <summary>Some lords use the player's wards: for themselves, and against the player.</summary>
public sealed class EnemyCopyTests : IDisposable
{
    private readonly WardTrial trial = new(new BasicDamageUpEffect { bonusDamage = 2 });

    public void Dispose() => trial.Dispose();

    /// <summary>
    /// Fold multiplies the values of the effects, while Expected is told from the player's side: a
    /// bare "hp" or status is the player's, and "foe 1" is the enemy that copies. Each value is
    /// rounded by itself, before it is repeated or added up: three hits of 5 at 0.5 are 3 * 2 = 6,
    /// and a price of 3 with a healing of 1 at 1.5 is -4 + 2 = -2. Counts need not follow the
    /// factor: DelayedBlast stays at 3 when it is 2. Another multiplier comes on top: 7 * 2 * 1.5 =
    /// 21 shield.
    /// </summary>
    private static readonly Dictionary<string, (float Fold, BaseDeckEffect[] Effects, string Expected)> copies = new()
    {
        ["an attack"] = (1, [new AttackEffect { value = 5 }], "hp -5"),
        ["half an attack"] = (0.5f, [new AttackEffect { value = 5 }], "hp -2"),
        ["more shield"] = (1.5f, [new BasicShieldEffect { value = 5 }], "foe 1 shield 8"),
        ["more power"] = (2.5f, [new StrengthEffect { value = 1 }, new ShieldEffect { value = 2 }], "foe 1 shield 5, foe 1 power 2"),
        ["more poison"] = (1.5f, [new PoisonEffect { value = 4 }], "Poison 6"),
        ["an attack on everybody"] = (1, [new AllEnemyAttackEffect { value = 9 }], "hp -9"),
        ["HP as shield"] = (2, [new OffensiveGuardEffect { value = 6 }], "hp -12, foe 1 shield 12"),
        ["stolen power"] = (1.5f, [new OnHitPowerDrainEffect { value = 8 }], "hp -12, Suppression 2, foe 1 power 2"),
        ["too little power"] = (0.5f, [new OnHitPowerDrainEffect { value = 8 }], "hp -4"),
        ["a curse on its user"] = (1, [new ChillEffect { value = 1, targetType = TargetType.Player }], "foe 1 Chills 1"),
        ["an attack from behind"] = (1, [new AttackEffect { value = 7, targetSelectorType = AttackEffect.TargetSelectorType.LastAlive }, new ChillEffect { value = 1 }], "hp -7, Chills 1"),
        ["a price"] = (2.5f, [new ApplyLastEffect(), new AttackEffect { value = 18 }, new AddShieldBlockEffect { value = 1 }], "hp -45, foe 1 ShieldBlock 2"),
        ["luck"] = (1.5f, [new CriticalEffect { value = 100 }, new ShieldEffect { value = 6 }], "foe 1 shield 9, foe 1 Critical 15"),
        ["a price that only players pay"] = (1, [new AttackEffect { value = 19 }, new ConstraintsDebuffEffect { value = 1 }], "hp -19"),
        ["repeated attacks"] = (0.5f, [new MultiAttackEffect { value = 5, attackCount = 3 }], "hp -6"),
        ["an attack for each bounce of nobody"] = (1, [new DamagePerBounceEffect { value = 5 }], ""),
        ["HP"] = (1.5f, [new ConsumeEffect { value = 3 }, new HealEffect { value = 1 }], "foes -2 0 0"),
        ["coins"] = (1, [new GetGoldEffect { value = 5, maxValue = 9 }, new GetGoldOnHaveShieldEffect { value = 5 }], ""),
        ["a lantern"] = (1, [new SummonEffect { value = 5 }, new WispImmediateAttackEffect()], "hp -5, lanterns 1"),
        ["marks"] = (2, [new VulnerableEffect { value = 1 }, new AttackAllOnAttackingTriple { value = 8 }, new PowerDrainEffect { value = 3 }], "Vulnerable 2, DelayedBlast 3, Suppression 3"),
        ["power for a turn"] = (1.5f, [new StrengthDownOnTurnEndEffect { value = 3 }], "foe 1 power 4, foe 1 StrengthDown 4"),
        ["sure hits"] = (2.5f, [new ForceCriticalEffect { value = 7 }], "foe 1 GuaranteedCritical 2"),
        ["mats and calls"] = (1.5f, [new SpawnReflectMatEffect { value = 1 }, new SpawnScrollEffect { value = 1 }, new SpawnAttackScrollEffect { value = 1 }], "ghosts 6"),
        ["wards for everybody"] = (1, [new SpawnBasicAttackShieldScrollEffect { value = 2 }], "wards 2"),
        ["a sure basic attack"] = (1, [new ForceCriticalEffect(), new BasicAttackEffect { value = 6 }], "hp -14, foe 1 GuaranteedCritical 1"),
        ["what the player has broken"] = (1, [new BounceObstacleBonusAttackEffect { value = 5 }, new BounceObstacleBonusShieldEffect { value = 7 }], "hp -5, foe 1 shield 7"),
        ["a factor"] = (2, [new ShieldAmplifyEffect { value = 1, multiplier = 1.5f }, new ShieldEffect { value = 7 }], "foe 1 shield 21, foe 1 ShieldAmplify 1 x1.5"),
    };

    public static TheoryData<string> Copies => [.. copies.Keys];

    /// <summary>Halves go to the even neighbour.</summary>
    [Theory, MemberData(nameof(Copies))]
    public void AnEnemyTakesThePlayersPlace(string what)
    {
        var (fold, effects, expected) = copies[what];
        // One obstacle is broken before each case, for the entry about what the player has broken:
        // there it yields 5 damage and 7 shield.
        BattleSystem.NotifyObstacleDestroyed();
        Assert.Equal(expected, trial.Copy((ScrollSO)WardTrial.Card(effects).SO, fold));
    }

    /// <summary>Whatever the player did with the same ward before, and whether anything is hit.</summary>
    [Fact]
    public void EveryCopyComesToAnEnd()
    {
        // The copies follow one another in a single battle, so the player needs HP enough to
        // outlive them all.
        trial.Player.SetStat(new(100_000, 100_000));
        // There is no assertion: the test passes if each copy returns. Wards whose first effect is
        // a combo effect are left out; a ward without effects does not match the pattern and is
        // copied too.
        foreach (var ward in GameDataManager.instance.Catalogue.Wards)
            if (ward.GetEffectsByLevel(0) is not [IComboEffect, ..]) trial.Copy(ward);
    }
}
