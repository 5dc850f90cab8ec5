/*
 * Checks in each language that a relic's description names the non-zero whole numbers set on its
 * effect. Relics whose effect is an IRelicValueProvider are left out.
 */
using System.Text.RegularExpressions;

namespace Game.Tests;

/// <summary>What relics tell the player of themselves.</summary>
public class RelicTextTests
{
    /// <summary>The texts name literal numbers, which must change together with the data.</summary>
    [Fact]
    public void EveryLanguageTellsTheNumbersOfTheData()
    {
        using var game = new PlayedGame(() => { });
        var relics = GameDataManager.instance.Catalogue.Relics.Where(relic => relic.Effect is not IRelicValueProvider);
        foreach (var (code, _) in Localisation.Languages)
        {
            Texts.Language = code;
            // Subset takes the larger set first: the text may hold further numbers, but may lack
            // none of the effect's.
            Assert.All(relics, relic => Assert.Subset(NumbersIn(Texts[$"RelicDesc/Relic_Desc_{relic.ID}"]), NumbersOf(relic.Effect)));
        }
    }

    /// <summary>
    /// Tags go first, so that digits inside them do not count as told.
    /// </summary>
    private static HashSet<int> NumbersIn(string text) => [.. Regex.Matches(Regex.Replace(text, "<[^>]*>", ""), @"\d+").Select(match => int.Parse(match.Value))];

    /// <summary>
    /// A compound effect gives the numbers of its parts. A 0 demands no mention.
    /// </summary>
    private static HashSet<int> NumbersOf(BaseRelicEffect effect) => effect is CompoundRelicEffect { subEffects: var parts }
        ? [.. parts.SelectMany(NumbersOf)]
        : [.. effect.GetType().GetProperties().Where(member => member.CanWrite).Select(member => member.GetValue(effect)).OfType<int>().Where(number => number != 0)];
}
