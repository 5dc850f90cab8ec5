/*
 * Checks the JSON form that RecordText gives to records and how it reads them back. The private
 * types below gather the shapes that matter: public fields, computed and privately set properties,
 * a struct, an enum and a dictionary with number keys. The tests write a Run and compare the whole
 * text, or read short texts and look at which members changed.
 */
using System.Text.Json;

namespace Engine.Tests;

public class RecordTextTests
{
    private enum Kind { None, First }

    /// <summary>
    /// CurrentHp has no setter and its field bears another name, so the constructor parameter is
    /// the way the class offers for a value to get in.
    /// </summary>
    private sealed class Health(int maxHp, int currentHp)
    {
        private readonly int current = currentHp;
        public int CurrentHp => current;
        public int MaxHp { get; private set; } = maxHp;
    }

    private struct Entry(string id, int level)
    {
        public string id = id;
        public int level = level;
    }

    /// <summary>
    /// The initial values double as defaults: a member that a text leaves out keeps the one given
    /// here.
    /// </summary>
    private sealed class Run
    {
        /// <summary>
        /// Follows from entries, so it is written but cannot be read back.
        /// </summary>
        public int Count => entries?.Count ?? 0;
        public float rate = 0.1f;
        public Kind kind = Kind.First;
        public Dictionary<int, bool> seen = new() { [10000] = true };
        public List<Entry>? entries = [new("a", 2)];
        public Health? health = new(50, 30);
        public string? name = null;
        private readonly int hidden = 5;
        public int Hidden() => hidden;
    }

    [Fact]
    public void FieldsStandBeforePropertiesAndEverythingHasItsPlainForm()
    {
        // Count is declared first but comes last, after the fields. The enum is written as its
        // number, the dictionary key as a string, and the private field hidden not at all.
        Assert.Equal("""
            {
              "rate": 0.1,
              "kind": 1,
              "seen": {
                "10000": true
              },
              "entries": [
                {
                  "id": "a",
                  "level": 2
                }
              ],
              "health": {
                "CurrentHp": 30,
                "MaxHp": 50
              },
              "name": null,
              "Count": 1
            }
            """, RecordText.Write(new Run()));
    }

    [Fact]
    public void ReadingIsLenientAboutMembersAndStrictAboutValues()
    {
        // "RATE" and "maxhp" match despite their case, and "unknown" is skipped. Count stays 1,
        // the length of entries, and not 9; the null for seen leaves the initial dictionary in
        // place.
        var run = RecordText.Read<Run>("""{ "RATE": 2, "unknown": [1], "Count": 9, "health": { "maxhp": 8, "CurrentHp": 3 }, "entries": [{ "id": "b" }], "seen": null }""");
        Assert.Equal((2f, Kind.First, 1, "b"), (run.rate, run.kind, run.Count, run.entries![0].id));
        Assert.Equal((8, 3), (run.health!.MaxHp, run.health.CurrentHp));
        Assert.True(run.seen![10000]);
        // A wrong value is an error, and its path names the entry and the member.
        Assert.Equal("$.entries[0].level", Assert.Throws<JsonException>(() => RecordText.Read<Run>("""{ "entries": [{ "level": "x" }] }""")).Path);
    }

    /// <summary>
    /// "null" is valid JSON but holds no record. ThrowsAny also accepts the subclass of
    /// JsonException that the JSON reader throws for broken text.
    /// </summary>
    [Theory]
    [InlineData("null")]
    [InlineData("")]
    [InlineData("{")]
    [InlineData("[]")]
    public void ATextWithoutARecordIsAFault(string text) => Assert.ThrowsAny<JsonException>(() => RecordText.Read<Run>(text));

    /// <summary>
    /// System.Text.Json refuses to write NaN by default, so RecordText has to give it a form of its
    /// own. Assert.Equal takes NaN as equal to NaN, which the == operator would not.
    /// </summary>
    [Fact]
    public void AValueThatIsNoNumberDoesNotCostTheRecord() =>
        Assert.Equal(float.NaN, RecordText.Read<Run>(RecordText.Write(new Run { rate = float.NaN })).rate);
}
