/*
 * Plays a list of meetings page by page. OnStart wires the exit button and plays page 0; PlayScene
 * replaces the page and runs Reveal, which brings in picture, tale and answers. A pressed answer
 * runs Answer, which tells the result and then shows the exit button, and that leads to the next
 * page. Both sequences go through Play, so a new one stops the one before.
 */
namespace Playtest;

/// <summary>
/// The earlier player of strange meetings: shows one after another, with what each answer leads to, and nothing happens to the pupil. The answers can still be
/// pressed where they were: so all results can be read.
/// </summary>
internal sealed class MysterySceneManager : Component
{
    private SceneObject? page;
    private TalePaper tale = null!, result = null!;
    private MysteryAnswerBtn[] currentButtonGroup = [];
    /// <summary>
    /// The group size outlives a page, because a page with an unusual number of answers takes it
    /// over. The first page falls back on 2.
    /// </summary>
    private int currentSceneIndex, groupSize = 2;
    private Routine? playing;

    public required IReadOnlyList<MysterySceneData> sceneDataList { get; init; }
    public required Button exitBtn { get; init; }

    public static MysterySceneManager Make(IReadOnlyList<MysterySceneData> scenes)
    {
        var exit = WordButton.Red("CommonUI/Btn_Leave", UIRect.Box(1330, 560, 360, 108), letters: 36);
        exit.Object.Active = false;
        exit.Object.Add(new SlideInUI { direction = SlideDirection.LeftToRight, slideDistance = 250, duration = 0.5f });
        var manager = new MysterySceneManager { sceneDataList = scenes, exitBtn = exit };
        _ = new SceneObject("Meetings") { Rect = UIRect.Fill(), Components = [manager], Children = [exit.Object] };
        return manager;
    }

    public void PlayScene(int index)
    {
        // An index outside the list changes nothing, and the present page stays. An empty list
        // therefore never gets a page.
        if (index < 0 || index >= sceneDataList.Count) return;
        currentSceneIndex = index;
        page.Alive()?.Destroy();
        page = Object.Add(new SceneObject("Page") { Rect = UIRect.Fill() });
        // Puts the page before the exit button among the children, so that the button lies over it
        // when it is shown.
        page.SiblingIndex = 0;
        exitBtn.Object.Active = false;
        Play(Reveal(page, sceneDataList[index]));
    }

    protected override void OnStart()
    {
        exitBtn.Clicked = OnClickExit;
        PlayScene(0);
    }

    /// <summary>There are groups for two and for three answers. Any other number keeps the one that was there before.</summary>
    private MysteryAnswerBtn[] SetupAnswerPanel(MysterySceneData scene)
    {
        if (scene.AnswerCount is 2 or 3) groupSize = scene.AnswerCount;
        return [.. Enumerable.Range(0, groupSize).Select(i =>
        {
            // Buttons and answers may differ in number. One answer in a group of 2 leaves button 1
            // with the arrow and an empty text; four answers after a page of three get three
            // buttons, and the last answer cannot be chosen.
            var answer = MysteryAnswerBtn.Make(i < scene.AnswerCount ? scene.EventData.Choices[i].Sign : "hud-arrow", i, groupSize);
            answer.Text.Text = i < scene.Answers.Count ? scene.Answers[i].AnswerText : "";
            answer.Button.Clicked = () => OnClickChoice(i);
            return answer;
        })];
    }

    private Steps Reveal(SceneObject page, MysterySceneData scene)
    {
        (tale, result, currentButtonGroup) = (TalePaper.Make(), TalePaper.Make(), SetupAnswerPanel(scene));
        var (place, figures) = MeetingPicture.Make(scene.EventData);
        page.Add(new SceneObject("Frame") { Rect = UIRect.Box(30, 96, 1100, 760), Children = [place.Object, figures.Object] });
        yield return Start(MeetingPicture.Reveal(place, figures));
        yield return Wait.Seconds(0.15f);
        page.Add(tale.Object);
        page.Add(result.Object);
        tale.Tell(scene.DescriptionText, 1.4f);
        yield return Wait.Seconds(0.6f);
        foreach (var answer in currentButtonGroup)
        {
            page.Add(answer.Object);
            answer.Appear();
            answer.Open(true);
        }
    }

    /// <summary>
    /// A button without an answer of its own tells an empty result instead of failing.
    /// </summary>
    private void OnClickChoice(int choiceIndex) => Play(Answer(sceneDataList[currentSceneIndex].Answers.ElementAtOrDefault(choiceIndex)?.ResultText ?? ""));

    private Steps Answer(string resultText)
    {
        // The answers are opened again after sinking, so another can be pressed at once. That
        // press stops this sequence and starts it over with the other result.
        foreach (var answer in currentButtonGroup)
        {
            answer.Sink();
            answer.Open(true);
        }
        yield return Wait.Seconds(0.3f);
        tale.Sink();
        yield return Wait.Seconds(0.7f);
        // The exit hides the result after the last page, so an answer pressed there afterwards has
        // to wake it again.
        result.Object.Active = true;
        result.Tell(resultText, 0.5f);
        yield return Wait.Seconds(1);
        exitBtn.Object.Active = true;
    }

    private void OnClickExit()
    {
        if (currentSceneIndex + 1 < sceneDataList.Count)
        {
            PlayScene(currentSceneIndex + 1);
            return;
        }
        Log.Info("모든 미스테리 씬 종료됨.");
        exitBtn.Object.Active = result.Object.Active = false;
    }

    private void Play(Steps steps)
    {
        // Without the stop, an unfinished Reveal would go on adding its parts to a page that is
        // already destroyed, and two Answers would write on the same paper.
        playing?.Stop();
        playing = Start(steps);
    }
}
