namespace Playtest;

/// <summary>A page of <see cref="MysterySceneManager"/>: a meeting with its texts as they were written, whatever the player's language.</summary>
internal sealed record MysterySceneData(MysteryEventSO EventData, string DescriptionText, IReadOnlyList<MysterySceneData.AnswerBlock> Answers)
{
    public int AnswerCount => EventData.Choices.Count;

    /// <summary>The texts that the meeting has now.</summary>
    public static MysterySceneData Of(MysteryEventSO meeting, RelicManager relics) => new(
        meeting,
        meeting.Tell(relics),
        [.. meeting.Choices.Select((_, i) => new AnswerBlock(meeting.TellAnswer(i, relics), Texts[meeting.ResultTerm(i, ending: 0)]))]);

    public sealed record AnswerBlock(string AnswerText, string ResultText);
}
