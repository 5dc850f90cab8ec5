using Playtest;

namespace Game.Tests;

/// <summary>Every answer of every strange meeting: what it changes, early in the night and from watch 18 on.</summary>
public sealed class AnswerTests
{
    private const string Deck = "InkDart*4 PaperScreen*3 InkDart+ BlottedPage";

    /// <summary>Event, answer, what it changes, and what it changes late. Chance has the ways between the bars.</summary>
    public static TheoryData<int, int, string, string> Answers => new()
    {
        { 103, 0, "coins -30 | coins 30 | coins 170", "coins -30 | coins 20 | coins 70" },
        { 103, 1, "", "" },
        { 109, 0, "coins -60, removed 1", "coins -80, removed 1" },
        { 109, 1, "", "" },
    };

    [Theory, MemberData(nameof(Answers))]
    public void AnswersDoWhatTheySay(int id, int answer, string early, string late)
    {
        foreach (var (watch, expected) in new[] { (0, early), (18, late) })
        {
            using var meeting = new PlayedMeeting(new MeetingSetup(id) { Watch = watch, Coins = 300, Hp = 50, Deck = Deck });
            Assert.Equal(id, meeting.Manager.Event!.ID);
            Assert.Contains(meeting.Answer(answer), expected.Split(" | "));
            Assert.True(meeting.IsCleared);
            Assert.DoesNotContain('{', string.Concat(meeting.Manager.Answers.Select(static a => a.Text.PlainText)));
            meeting.Leave();
        }
    }

    /// <summary>Whoever adds a meeting, or an answer, says here what it does.</summary>
    [Fact]
    public void NoAnswerIsLeftOut()
    {
        using var game = new PlayedGame(static () => { });
        var catalogue = Catalogue.Read(Path.Combine(game.Session.Platform.ContentFolder, "data"));
        Assert.Equal(
            catalogue.Events.SelectMany(static meeting => meeting.Choices.Select((_, answer) => (meeting.ID, answer))).Order(),
            Answers.Select(static row => ((int)row[0], (int)row[1])).Order());
    }
}
