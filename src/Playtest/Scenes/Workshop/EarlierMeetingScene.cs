namespace Playtest;

/// <summary>Strange meetings as they were shown before.</summary>
internal static class EarlierMeetingScene
{
    /// <summary>Three meetings one after another, only to be read.</summary>
    public static IEnumerable<SceneObject> Tales()
    {
        Begin();
        var (relics, meetings) = (new RelicManager(), GameDataManager.instance.Catalogue.Events);
        return
        [
            TestScene.Camera(),
            new("Meetings")
            {
                Rect = new(),
                Components = [new Canvas(CanvasKind.Camera)],
                Children = [MysterySceneManager.Make([.. meetings.Take(3).Select(meeting => MysterySceneData.Of(meeting, relics))]).Object],
            },
        ];
    }

    /// <summary>One meeting as a list of answers, in the scene of today's meetings. Another seed brings another one.</summary>
    public static IEnumerable<SceneObject> Answers()
    {
        Begin();
        SceneObject[] objects = [.. MysteryEventScene.Build()];
        var manager = objects.Select(static root => root.GetInChildren<MysteryEventManager>()).OfType<MysteryEventManager>().First();
        manager.Enabled = false; // it would begin to tell
        manager.ExitBtn.Object.Active = manager.ChallengeBtn.Object.Active = false;
        var panel = UIMysteryEventPanel.Make(manager);
        manager.Desk.Add(panel.Object);
        var meetings = GameDataManager.instance.Catalogue.Events;
        manager.Desk.Add(new Beginning(() => panel.ShowEventUI(Rng.Pick(meetings.FindAll(meeting => meeting.CanHappen(act: 0, manager.Relics))))));
        return objects;
    }

    private static void Begin()
    {
        new MapSetup { Steps = 1, IsCleared = false }.Begin();
        GameDataManager.instance.Run.Node = NodeType.Event;
    }
}
