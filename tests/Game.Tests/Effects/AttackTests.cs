/*
 * Plays single wards against three foes and checks damage, attached statuses, timing and targets.
 * WardTrial sets up the battle; Use plays a ward at once, while Take and UseTray split this in
 * two, so a gain from the field can be given in between. Their result is a line of text with the
 * HP change of each foe from front to back, followed by changes in statuses. Tests that need more
 * listen to the events of the foes or watch the running game.
 */
namespace Game.Tests;

public sealed class AttackTests : IDisposable
{
    private readonly WardTrial trial = new();

    public void Dispose() => trial.Dispose();

    /// <summary>Relic and field count before the doubling.</summary>
    [Fact]
    public void ACriticalHitDoublesAllThatTheWardBrings()
    {
        trial.Player.RelicMgr.AcquireRelic(new RelicSO
        {
            ID = 29999, CodeName = "SharpQuill", SpawnSprite = Assets.Picture("sym-attack"),
            Effect = new BasicDamageUpEffect { bonusDamage = 2 },
        });
        trial.Player.StatusMgr.AddBuff(eBuffType.GuaranteedCritical, 1);
        trial.Take(WardTrial.Strike(), damage: 3);
        // The strike brings 6, the relic 2 and the field 3, and 11 doubled is 22. The critical is
        // used up by this, so the next strike does only 6 + 2 = 8.
        Assert.Equal("foes -22 0 0, no GuaranteedCritical", trial.UseTray());
        Assert.Equal("foes -8 0 0", trial.Use(WardTrial.Strike()));
    }

    /// <summary>Each blow costs the player HP, and that hurts somebody else.</summary>
    [Fact]
    public void OnlyTheBlowsOfACriticalAttackAreCalledSo()
    {
        HashSet<string> numbers = [];
        // The number texts are gathered while the game runs, because they may be gone when the
        // ward is done. A set keeps one of each, however often it is seen.
        trial.Game.Onlooker = () => numbers.UnionWith(Scenes.FindAll<TextEventItem>().Select(static number => number.text.Text));
        trial.Player.StatusMgr.AddBuff(eBuffType.GuaranteedCritical, 1);
        trial.Enemies[1].Give(eDebuffType.SharedSuffering, 3, 4);
        trial.Player.OnAttackEntityHandler += () => trial.Player.SelfConsumeHP(2);
        trial.Use(WardTrial.Card(new AttackEffect { value = 5, hitCount = 2 }));
        // The 2 is the player's own loss, the 4 is what that loss costs the second foe, and only
        // the blow of 5 x 2 = 10 bears the sign.
        Assert.Equal(["2", "4", "<sprite name=Critical> 10"], numbers.Order());
    }

    /// <summary>The field changes the damage, and not how often power counts.</summary>
    [Theory]
    [InlineData(-1, 10)]
    [InlineData(0, 11)]
    [InlineData(3, 14)]
    public void AFistGainsOnTheFieldLikeAnyAttack(int gain, int damage)
    {
        // The power of 3 is already in the 11 that the fist does without a gain. Each point from
        // the field then moves the damage by exactly one: 11 - 1 = 10 and 11 + 3 = 14.
        trial.Player.AddPower(3);
        trial.Take(new(trial.WardNamed("ClenchedFist"), 0), gain);
        Assert.Equal($"foes -{damage} 0 0", trial.UseTray());
    }

    /// <summary>
    /// Two hits of 3 make 6, but the statuses come once for the whole attack: Break 2 and Chills 1,
    /// not 4 and 2.
    /// </summary>
    [Fact]
    public void WhatIsAttachedGoesToWhoeverWasHit() =>
        Assert.Equal("foes 0 0 -6, foe 3 Break 2, foe 3 Chills 1", trial.Use(WardTrial.Card(new AttackEffect
        {
            value = 3,
            hitCount = 2,
            targetSelectorType = AttackEffect.TargetSelectorType.LastAlive,
            buffs = [new BreakEffect { value = 2 }, new ChillEffect { value = 1 }],
        })));

    [Fact]
    public void SeveralHitsComeATenthOfASecondApart()
    {
        List<float> hits = [];
        trial.Enemies[0].OnDamaged += _ => hits.Add(trial.Game.Session.Time.Now);
        trial.Use(WardTrial.Card(new AttackEffect { value = 1, hitCount = 4 }));
        // Four hits leave three gaps. They are rounded to hundredths, as the times are sums of
        // floating-point frame steps.
        Assert.Equal([0.1f, 0.1f, 0.1f], hits.Zip(hits.Skip(1), static (one, next) => MathF.Round(next - one, 2)));
    }

    /// <summary>Two shots with two hits each: the first of a shot goes to the front, the other to anybody.</summary>
    [Fact]
    public void SparksFlyWhereChanceSendsThem()
    {
        var outcomes = Enumerable.Range(1, 12).Select(Sparks).ToList();
        // The same seed must give the same hits again.
        Assert.Equal(outcomes, Enumerable.Range(1, 12).Select(Sparks));
        // Two shots of two hits with 2 damage each make 8, wherever they land. The first hit of
        // each shot gives the front foe at least 4 of it.
        Assert.All(outcomes, hits => Assert.Equal(8, hits.Sum()));
        Assert.All(outcomes, hits => Assert.True(hits[0] >= 4));
        // Over the twelve seeds both foes at the back must be hit at some time; otherwise the
        // second hit would not be left to chance.
        Assert.True(outcomes.Exists(hits => hits[1] > 0) && outcomes.Exists(hits => hits[2] > 0));

        static List<int> Sparks(int seed)
        {
            using var trial = new WardTrial(seed);
            var before = trial.Enemies.ConvertAll(static enemy => enemy.CurrentHp);
            trial.Use(WardTrial.Card(new RandomAttackEffect { value = 2, targetCount = 2, shootPattern = new SequentialShootPattern() }));
            return [.. before.Zip(trial.Enemies, static (hp, enemy) => hp - enemy.CurrentHp)];
        }
    }

    /// <summary>The attack might go through more enemies than there are, or its target falls while it flies.</summary>
    [Theory]
    [InlineData(2, false, 2)]
    [InlineData(2, true, 1)]
    [InlineData(3, true, 1)]
    public void TheTurnGoesOnWhateverBecomesOfAPiercingAttack(int alive, bool targetFalls, int leastHits)
    {
        foreach (var enemy in trial.Enemies.Skip(alive)) enemy.Run();
        List<int> taken = [];
        foreach (var enemy in trial.Enemies) enemy.OnHpDamagedHandler += taken.Add;
        // The attack could reach three foes, passing through two. With two alive and none leaving,
        // both must be hit; if the target leaves, one hit is enough.
        trial.ShootAndTake(WardTrial.Card(new PiercingAttackEffect { value = 8, passThroughCount = 2 }));
        // The target may leave only once the projectile is in the air, since the test is about
        // losing it during the flight.
        Assert.True(trial.Game.RunUntil(() => trial.Game.Session.Scenes.FindAll<DeckProjectile>().Any(), 30));
        if (targetFalls) trial.Enemies[0].Run();
        // The enemies' turn must come in any case. An attack that waited for its lost target would
        // hold up the battle and fail here.
        Assert.True(trial.Game.RunUntil(() => trial.Battle.TurnState == eTurnState.EnemyTurn, 30));
        Assert.InRange(taken.Count, leastHits, alive);
    }
}
