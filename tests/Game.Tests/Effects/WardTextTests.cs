/*
 * Checks the texts a player reads on wards: how effects become sentences, what an upgrade marks,
 * and which numbers grow on the field or with each use. Most tests hand effects made on the spot
 * to a local function that wraps them in a card or a ScrollSO, asks for one kind of description
 * and compares it word for word. Another goes through the whole catalogue in each language. The
 * language is a static setting, so in tests that change it the order of the lines matters.
 */
using System.Text.RegularExpressions;

namespace Game.Tests;

public sealed class WardTextTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance of the class for each test and each row of a theory, so each
    /// starts with a battle of its own, already running before its first line.
    /// </summary>
    private readonly WardTrial trial = new();

    public void Dispose() => trial.Dispose();

    [Fact]
    public void EachEffectIsASentence()
    {
        // shieldValue is the fixed part and value the step for each ward; mixed up, the text would
        // promise 1 shield and +3.
        Tells("Gain 3 shield, +1 for each ward in the shot.", new ShieldPerScrollCountEffect { shieldValue = 3, value = 1 });
        Tells("Attack the last enemy for 7.", new AttackEffect { value = 7, targetSelectorType = AttackEffect.TargetSelectorType.LastAlive });
        Tells("Give 6 <link=\"Poison\">Poison</link>.", new PoisonEffect { value = 6 });
        // A targetCount of -1 is told as "every enemy", not as a number.
        Tells("Give every enemy 4 <link=\"Poison\">Poison</link>.", new PoisonEffect { value = 4, targetCount = -1 });
        // The nested sentence follows a colon, so its first letter turns small.
        Tells("With 5 wards or more in the shot: attack for 21.", new ConditionalWrapperEffect { requiredCount = 5, nestedEffects = [new AttackEffect { value = 21 }] });
        Tells("If you did not attack last turn: attack for 25.", new PreTurnNoAttackConditionEffect { nestedEffects = [new AttackEffect { value = 25 }] });
        // Two equal effects in a row become one sentence with a count, while the attack after them
        // starts a new one.
        Tells("Light a <link=\"Lantern\">lantern</link> (3 turns, 7 damage), 2 times. Attack for 5.", new SummonEffect { value = 7 }, new SummonEffect { value = 7 }, new AttackEffect { value = 5 });
        Tells("Attack for 6, give 2 <link=\"Vulnerable\">Vulnerable</link>. Gain 5 shield.", new AttackEffect { value = 6, buffs = [new VulnerableEffect { value = 2 }] }, new ShieldEffect { value = 5 });
        // The comma keeps both nested effects under "for each bounce"; the heal stands outside the
        // wrapper and gets its own sentence, as it is not repeated.
        Tells("For each bounce this turn: attack for 6, gain 5 shield. Heal 2 HP.",
            new CountMultiplierWrapperEffect { source = CountMultiplierWrapperEffect.eMultiplierSource.TurnBounceCount, nestedEffects = [new AttackEffect { value = 6 }, new ShieldEffect { value = 5 }] }, new HealEffect { value = 2 });
        Tells("Used last. Attack for 18. Gain no more shield this turn.", new ApplyLastEffect(), new AttackEffect { value = 18 }, new AddShieldBlockEffect { value = 1 });

        static void Tells(string text, params BaseDeckEffect[] effects) => Assert.Equal(text, WardTrial.Card(effects).SO.EffectDesc(0));
    }

    /// <summary>A slip in a text must not stop the game.</summary>
    [Theory]
    [InlineData("<b>gain</b> 5", "<b>Gain</b> 5.")]
    [InlineData("<b gain 5", "<b gain 5.")]
    [InlineData("<b>", "")]
    public void ASentenceBeginsBehindItsMarks(string text, string expected) =>
        Assert.Equal(expected, new ScrollSO { levelEffects = [new() { Effects = [new Saying(text)] }] }.EffectDesc(0));

    /// <summary>No place may stay open, and every number of the master must be told.</summary>
    [Fact]
    public void EveryLanguageTellsTheSameNumbers()
    {
        var wards = GameDataManager.instance.Catalogue.Wards;
        // Taken before the loop touches the language, as the measure for all the others.
        var english = wards.ConvertAll(NumbersOf);
        foreach (var (language, _) in Localisation.Languages)
        {
            // Must be set before the texts are asked for, because EffectDesc is not told the
            // language.
            Texts.Language = language;
            Assert.Equal(english, wards.ConvertAll(NumbersOf));
            Assert.All(wards, ward => Assert.DoesNotContain('{', ward.EffectDesc(0)));
        }

        // The ward stands in front so that a failure names it. Both the first level and its
        // upgrade are read.
        static string NumbersOf(ScrollSO ward) => $"{ward}: {NumbersIn(ward.EffectDesc(0))}, then {NumbersIn(ward.EffectDesc(1))}";
        // Sorted, because languages may put the numbers in another order, and sorted as text,
        // which is enough for comparing. "2.5" and "2,5" both give 2 and 5. Numbers written as
        // words are not seen.
        static string NumbersIn(string text) => string.Join(' ', Regex.Matches(text, "[0-9]+").Select(static number => number.Value).Order());
    }

    [Fact]
    public void AnUpgradeMarksWhatItChanges()
    {
        Marks("Attack for 9<color=#00FF00>(▲2)</color>, +7<color=#00FF00>(▲2)</color> with five wards or more in the shot.",
            new CollectCountBonusAttackEffect { value = 7, bonusDamage = 5 }, new CollectCountBonusAttackEffect { value = 9, bonusDamage = 7 });
        // Fewer turns are an improvement, so the falling number gets the same green, with ▼. The
        // damage is 20 at both levels and stays unmarked.
        Marks("A storm strikes every enemy for 20 (turns until then: 1<color=#00FF00>(▼1)</color>).",
            new DelayedAttackEffect { value = 2, damage = 20 }, new DelayedAttackEffect { value = 1, damage = 20 });
        Marks("Shield you gain this turn ×2<color=#00FF00>(▲0.5)</color>.", new ShieldAmplifyEffect { multiplier = 1.5f }, new ShieldAmplifyEffect { multiplier = 2 });
        Marks("Until your next turn every hit on you deals only a single point.", new DamageToOneFrameEffect { value = 1 }, new DamageToOneFrameEffect { value = 1 });
        Marks("Does nothing.", new EmptyEffect { emptyDeckDescKey = "Deck_Empty" });
        // Stays last, since whatever follows is told in German, here with a decimal comma.
        Texts.Language = "de";
        Marks("Schildgewinne in diesem Zug mal 2,5<color=#00FF00>(▲1)</color>.", new ShieldAmplifyEffect { multiplier = 1.5f }, new ShieldAmplifyEffect { multiplier = 2.5f });

        // Each effect is a level of its own here, not part of one card, and UpgradeDesc(0)
        // compares the first with the second.
        static void Marks(string text, params BaseDeckEffect[] levels) =>
            Assert.Equal(text, new ScrollSO { levelEffects = [.. levels.Select(static effect => new LevelEffect { Effects = [effect] })] }.UpgradeDesc(0));
    }

    /// <summary>Only the damage grows, even where another number of the text is the same.</summary>
    [Fact]
    public void AWardOnTheFieldTellsWhatItHasGainedThere()
    {
        // OnField grants 3 damage: the attack goes from 5 to 8, the bonus of 5 stays.
        Assert.Equal("Attack for 8, +5 with five wards or more in the shot.", OnField(new CollectCountBonusAttackEffect { value = 5, bonusDamage = 5 }));
        Assert.Equal("Attack for 9.", OnField(new BasicAttackEffect { value = 6 }));
        // Two uses bring 6 to 2 and then to 0, not to -2; the 3 of the field come on top.
        Assert.Equal("Attack for 3, 4 less after each use.", OnField(new DecayingAttackEffect { value = 6, decrementValue = 4 }, uses: 2));
        Assert.Equal("Attack for 6, +2 for each ward in the shot.", OnField(new AttackPerScrollCountEffect { attackValue = 3, value = 2 }));
        Assert.Equal("Attack for 9; if something broke this turn, strike a random enemy for 9 too.", OnField(new ObstacleDestroyBonusAttackEffect { value = 6, bonusDamage = 6 }));
        // A percentage cannot take up the 3, so they are told beside it.
        Assert.Equal("Attack for 90% of your shield (+3).", OnField(new ShieldDamageBurstEffect { value = 90 }));
        Assert.Equal("For each of your <link=\"Lantern\">lanterns</link>: attack for 11.", OnField(new CountMultiplierWrapperEffect { source = CountMultiplierWrapperEffect.eMultiplierSource.WispCount, nestedEffects = [new AttackEffect { value = 8 }] }));
        Assert.Equal("Attack for 8; your <link=\"Power\">Power</link> counts 2 times.", OnField(new PowerBurstAttackEffect { value = 2 }));
        Assert.Equal("Gain 7 shield.", OnField(new ShieldEffect { value = 5 }));
        Assert.Equal("Gain 7 shield, or 14 if the shot has bounced three times.", OnField(new BounceConfirmShieldEffect { value = 5, targetShieldAmount = 12 }));
        Assert.Equal("Gain 6 shield for each mat (+2).", OnField(new ShieldByReflectMatEffect { value = 6 }));
        // Comes after the other texts, so that it touches only the next one: 5 + 2 from the field
        // + 4 from this status = 11.
        trial.Player.StatusMgr.AddBuff(eBuffType.BasicShieldUp, 2, 4);
        Assert.Equal("Gain 11 shield.", OnField(new BasicShieldEffect { value = 5 }));

        string OnField(BaseDeckEffect effect, int uses = 0)
        {
            var card = WardTrial.Card(effect);
            // The uses come before the spawn and on the same card, which carries its changed
            // numbers into the ward.
            for (; uses > 0; uses--) trial.Use(card);
            var ward = (Scroll)trial.Battle.ScrollSpawner.Spawn(new SpawnObjectInfo(card))!;
            // 3 for damage and 2 for shield differ, so a text shows which of them it took.
            ward.AddAmplifyDamage(3);
            ward.ForceAddAmplifyShield(2);
            return ward.ScrollSO.GetFieldEffectDesc(ward);
        }
    }

    /// <summary>What changes with every use: some uses, and what the card tells after them.</summary>
    [Fact]
    public void ACardRemembersItsUses()
    {
        // 10, 6, 2, then nothing: the damage stops at 0, and the fourth use changes nothing.
        Remembers(new DecayingAttackEffect { value = 10, decrementValue = 4 }, ["foes -10 0 0", "foes -6 0 0", "foes -2 0 0", ""], "Attack for 0, 4 less after each use.");
        Remembers(new StackingDamageEffect { value = 8, increaseValue = 4 }, ["foes -8 0 0", "foes -12 0 0", "foes -16 0 0"], "Attack for 20, 4 more after each use.");
        Remembers(new DecayingShieldEffect { value = 6, decrementValue = 4 }, ["shield 6", "shield 2", ""], "Gain 0 shield, 4 less after each use.");
        Remembers(new ImmortalShieldEffect { value = 6, addShieldValue = 1 }, ["shield 6", "shield 7", "shield 8"], "Gain 9 shield, 1 more after each use, for good.");

        void Remembers(BaseDeckEffect effect, string[] uses, string text)
        {
            var card = WardTrial.Card(effect);
            // Kept from before the first use, to show at the end that the static text has not
            // moved along with the card's own.
            var fresh = card.SO.EffectDesc(0);
            foreach (var expected in uses) Assert.Equal(expected, trial.Use(card));
            Assert.Equal(text, card.SO.GetDynamicEffectDesc(card));
            Assert.Equal(fresh, card.SO.GetStaticEffectDesc(0));
        }
    }

    /// <summary>
    /// Says just what it is given, so that broken marks can be tried without a real effect.
    /// </summary>
    private sealed class Saying(string text) : BaseDeckEffect
    {
        public override string description => text;
    }
}
