/*
 * Shows a meeting and plays out the answer that the player picks. Make builds the sheet inactive,
 * and ShowEventUI fills it for one meeting and opens it. A click on an answer starts Choose, which
 * waits for the manager to carry out the consequences and then swaps the tale for the result. Only
 * then does the leave button appear; it leads to the battle if the run is an elite challenge at
 * that moment, otherwise to the map.
 */
namespace Playtest;

/// <summary>The earlier face of a strange meeting: a sheet with its name, its tale, and the answers in a list. What comes of them is real.</summary>
internal sealed class UIMysteryEventPanel : Component
{
    /// <summary>Lets the answers happen, and tells no meeting of its own.</summary>
    public required MysteryEventManager mysteryEventUIMgr { get; init; }
    public required Label titleTxt { get; init; }
    public required Label contentTxt { get; init; }
    public required Button leaveBtn { get; init; }

    /// <summary>Holds the answers.</summary>
    public required SceneObject choiceParent { get; init; }

    public static UIMysteryEventPanel Make(MysteryEventManager manager)
    {
        var (title, content) = (new Label { Style = TextStyles.CardName with { Size = 52 } }, new Label { Style = TextStyles.Tale });
        var leave = WordButton.Red("CommonUI/Btn_Leave", UIRect.At(0, -280, 340, 104));
        var choices = new SceneObject("Answers") { Rect = UIRect.At(0, -190, 960, 370), Components = [new ColumnLayout(18)] };
        var panel = new UIMysteryEventPanel { mysteryEventUIMgr = manager, titleTxt = title, contentTxt = content, leaveBtn = leave, choiceParent = choices };
        _ = new SceneObject("Meeting")
        {
            Active = false,
            Rect = UIRect.Box(60, 130, 1120, 850),
            Components = [new Image("hud-panel-paper"), panel],
            Children =
            [
                new("Title") { Rect = UIRect.At(0, 340, 960, 80), Components = [title] },
                new("Tale") { Rect = UIRect.At(0, 150, 960, 270), Components = [content] },
                choices, leave.Object,
            ],
        };
        return panel;
    }

    public void ShowEventUI(MysteryEventSO meeting)
    {
        titleTxt.Text = Texts[meeting.Title];
        contentTxt.Text = meeting.Tell(mysteryEventUIMgr.Relics);
        // Answers of an earlier meeting are merely inactive after a choice, so they have to be
        // destroyed here before new ones are listed.
        foreach (var old in choiceParent.Children) old.Destroy();
        for (var answer = 0; answer < meeting.Choices.Count; answer++) CreateOptionButton(meeting, answer);
        leaveBtn.Object.Active = false;
        Object.Active = true;
    }

    /// <summary>Whoever has called a champion does not get around him.</summary>
    protected override void OnCreate() =>
        leaveBtn.Clicked = static () => FadeSceneManager.Instance.LoadSceneWithFade(GameDataManager.instance.Run.IsEliteChallenge ? BattleScene.Name : GameDataManager.MapScene);

    private void CreateOptionButton(MysteryEventSO meeting, int answer)
    {
        var choice = UIMysteryEventChoice.Make();
        // The answer arrives as a parameter, so each handler holds its own number; capturing the
        // loop variable of ShowEventUI would leave them all with its final value.
        choice.Init(meeting.TellAnswer(answer, mysteryEventUIMgr.Relics), () => Start(Choose(meeting, answer)));
        choiceParent.Add(choice.Object);
    }

    private Steps Choose(MysteryEventSO meeting, int answer)
    {
        // Hidden before the first wait, so no second answer can be clicked while the first is
        // taking effect.
        foreach (var choice in choiceParent.Children) choice.Active = false;
        yield return Start(mysteryEventUIMgr.LetHappen(meeting, answer));
        // After a fall the steps end here: the tale stays as it was and the leave button remains
        // hidden.
        if (mysteryEventUIMgr.HasFallen) yield break;
        // The manager's Ending is read only after LetHappen has finished, since the term depends
        // on it as well as on the answer.
        contentTxt.Text = Texts[meeting.ResultTerm(answer, mysteryEventUIMgr.Ending)];
        leaveBtn.Object.Active = true;
    }
}
