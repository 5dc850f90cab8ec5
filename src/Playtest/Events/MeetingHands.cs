namespace Playtest;

/// <summary>Goes through a strange meeting.</summary>
public static class MeetingHands
{
    /// <summary>Gives an answer, and the first wards of every list that it opens. False when the road does not go on.</summary>
    public static bool AnswerMeeting(this PlayedGame game, int answer)
    {
        var meeting = Scenes.FindFirst<MysteryEventManager>()!;
        if (!game.RunUntil(() => meeting.Answers.Count > answer && meeting.Answers[answer].Button.CanInteract, limit: 10)) return false;
        game.Click(meeting.Answers[answer].Object.Position);
        return game.RunUntil(() =>
        {
            if (meeting.WardList.IsOpen) meeting.WardList.Choose();
            if (meeting.WardsPanel.leaveBtn.CanInteract) meeting.WardsPanel.leaveBtn.Click();
            if (meeting.WardsPanel.Press.Object.ActiveInTree) meeting.WardsPanel.Press.Button.Click();
            return meeting.Onward.Exists;
        });
    }
}
