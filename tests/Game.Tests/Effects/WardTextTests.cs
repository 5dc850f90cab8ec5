using System.Text.RegularExpressions;
using Engine;
using static Engine.Running;

namespace Game.Tests;

public sealed class WardTextTests : IDisposable
{
    private readonly WardTrial trial = new();

    public void Dispose() => trial.Dispose();

    [Theory]
    [InlineData("StackedLeaves", 0, "Gain 3 shield, +1 for each ward in the shot.")]
    [InlineData("GreenVial", 1, "6 <link=\"Poison\">Poison</link>.")]
    [InlineData("FullSatchel", 0, "With 5 wards in the shot: attack for 21.")]
    [InlineData("PatientHand", 0, "If you did not attack last turn: attack for 25.")]
    [InlineData("BareNeck", 0, "Used last, attack for 18, no more shield this turn.")]
    [InlineData("MarshVapour", 0, "4 <link=\"Poison\">Poison</link> on every enemy.")]
    public void AWardTellsWhatItDoesInOneSentence(string ward, int level, string expected) => Assert.Equal(expected, trial.WardNamed(ward).EffectDesc(level));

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
        var english = wards.ConvertAll(NumbersOf);
        foreach (var (language, _) in Localisation.Languages)
        {
            Texts.Language = language;
            Assert.Equal(english, wards.ConvertAll(NumbersOf));
            Assert.All(wards, ward => Assert.DoesNotContain('{', ward.EffectDesc(0)));
        }

        static string NumbersOf(ScrollSO ward) => $"{ward}: {NumbersIn(ward.EffectDesc(0))}, then {NumbersIn(ward.EffectDesc(1))}";
        static string NumbersIn(string text) => string.Join(' ', Regex.Matches(text, "[0-9]+").Select(static number => number.Value).Order());
    }

    [Theory]
    [InlineData("GatheredGale", "Attack for 9<color=#00FF00>(▲2)</color>, +7<color=#00FF00>(▲2)</color> with five wards in the shot.")]
    [InlineData("GatheringCloud", "A storm strikes every enemy for 20 (turns: 1<color=#00FF00>(▼1)</color>).")]
    [InlineData("FeatherBody", "Every hit on you deals a single point until your next turn.")]
    [InlineData("BlottedPage", "Does nothing.")]
    public void AnUpgradeMarksWhatItChanges(string ward, string expected) => Assert.Equal(expected, trial.WardNamed(ward).UpgradeDesc(0));

    /// <summary>Only the damage grows, even where another number of the text is the same.</summary>
    [Fact]
    public void AWardOnTheFieldTellsWhatItHasGainedThere()
    {
        Assert.Equal("Attack for 8, +5 with five wards in the shot.", OnField(new CollectCountBonusAttackEffect { value = 5, bonusDamage = 5 }));
        Assert.Equal("Attack for 9.", OnField(new BasicAttackEffect { value = 6 }));
        trial.Player.StatusMgr.AddBuff(eBuffType.BasicShieldUp, 2, 4);
        Assert.Equal("Gain 11 shield.", OnField(new BasicShieldEffect { value = 5 }));

        string OnField(BaseDeckEffect effect)
        {
            var ward = (Scroll)trial.Battle.ScrollSpawner.Spawn(new SpawnObjectInfo(WardTrial.Card(effect)))!;
            ward.AddAmplifyDamage(3);
            ward.ForceAddAmplifyShield(2);
            return ward.ScrollSO.GetFieldEffectDesc(ward);
        }
    }

    /// <summary>What changes with every use: four uses, and what the card tells after them.</summary>
    [Theory]
    [InlineData("FadingInk", "foes -16 0 0|foes -12 0 0|foes -8 0 0|foes -4 0 0|", "Attack for 0, 4 less after each use.")]
    [InlineData("WornGroove", "foes -8 0 0|foes -12 0 0|foes -16 0 0|foes -20 0 0|foes -24 0 0", "Attack for 28, 4 more after each use.")]
    [InlineData("MeltingScreen", "shield 14|shield 10|shield 6|shield 2|", "Gain 0 shield, 4 less after each use.")]
    [InlineData("TreeRing", "shield 6|shield 7|shield 8|shield 9|shield 10", "Gain 11 shield, 1 more after each use, for good.")]
    public void ACardRemembersItsUses(string ward, string changes, string text)
    {
        var card = new DeckData(trial.WardNamed(ward), 0);
        foreach (var expected in changes.Split('|')) Assert.Equal(expected, trial.Use(card));
        Assert.Equal(text, card.SO.GetDynamicEffectDesc(card));
        Assert.Equal(trial.WardNamed(ward).EffectDesc(0), card.SO.GetStaticEffectDesc(0));
    }

    private sealed class Saying(string text) : BaseDeckEffect
    {
        public override string description => text;
    }
}
