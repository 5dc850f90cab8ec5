namespace Playtest;

/// <summary>Goes through what follows a won battle: the tale of a lord, and the rewards.</summary>
public static class RewardHands
{
    /// <summary>
    /// Takes this card of each offer, or the last one when there are fewer; nothing when it is negative. After the last lord it only sees the tale.
    /// False when the screen does not end.
    /// </summary>
    public static bool LeaveRewards(this PlayedGame game, int card = -1)
    {
        var battle = BattleSystem.instance!;
        var (rewards, tale) = (battle.RewardUI!, battle.endingCutsceneManager!);
        return game.RunUntil(() =>
        {
            if (!rewards.Exists || battle.CurrentResultState == eResultState.Clear) return true;
            Press(tale.nextStepBtn);
            Press(rewards.Opening.Press.Button);
            Press(rewards.uiResultDeckPanel.leaveBtn);
            var cards = rewards.Choice.Row.Object.GetAllInChildren<RewardCard>();
            if (cards is [.., { Box.Entrance.IsActive: false }] && rewards.Choice.Object.Active)
            {
                if (card < 0)
                {
                    Press(rewards.Choice.SkipBtn);
                }
                else
                {
                    cards[Math.Min(card, cards.Count - 1)].Slot.Toggle.IsOn = true;
                    Press(rewards.Choice.GetBtn);
                }
            }
            return false;
        });
    }

    private static void Press(Button button)
    {
        if (button is { Object.ActiveInTree: true, CanInteract: true }) button.Click();
    }
}
