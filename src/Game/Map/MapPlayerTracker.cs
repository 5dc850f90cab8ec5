namespace Game;

/// <summary>Leads the pupil into the place that the player chooses. The scene of the map ends with that, so it happens once.</summary>
public sealed class MapPlayerTracker : Component
{
    /// <summary>Seconds for the pupil to get there.</summary>
    private const float enterNodeDelay = 1;

    /// <summary>The node of an act from which a run counts as one that was really played.</summary>
    private const int StartOfStage = 3;

    /// <summary>A place has been chosen. There is no way back now.</summary>
    public bool IsEntering { get; private set; }

    private static PublicMapView Map => GameDataManager.instance.publicMapView;

    public void SelectNode(MapNode chosen)
    {
        var (game, node) = (GameDataManager.instance, chosen.Node);
        if (IsEntering || game.Saves.Map is not { } map || Map.ScrollNonUi.EndJourney()) return;
        if (!map.IsOpen(node))
        {
            Log.Info("Selected node cannot be accessed");
            Map.View.Refuse(chosen);
            return;
        }
        IsEntering = true;
        Map.MapBackBtn.IsInteractable = false;
        var scene = NodeScenes.SceneOf(node);
        game.Run.EnterNode(node);
        var run = game.Saves.Run;
        if (run.currentNodeIndex == StartOfStage) XeltAnalyticsManager.instance.RecordLog_StartStage(run.selectCharacter, run);
        Map.View.Enter(map, chosen);
        After(enterNodeDelay, () =>
        {
            if (game.Saves.Map != map) return; // the player has left the run meanwhile
            Log.Info($"Entering node: {node.blueprintName} of type: {node.nodeType}");
            FadeSceneManager.Instance.LoadSceneWithFade(scene);
        });
    }

    protected override void OnEnable() => Map.View.NodeSelected = SelectNode;
    protected override void OnDisable() => Map.View.NodeSelected = null;
}
