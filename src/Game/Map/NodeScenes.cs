namespace Game;

/// <summary>Where the places on the map lead.</summary>
public static class NodeScenes
{
    /// <summary>The scene of a place that is being entered. The run and its map note what they need to know there.</summary>
    public static string SceneOf(Node node)
    {
        var game = GameDataManager.instance;
        var (run, before) = (game.Run, game.Run.Node);
        run.Node = node.nodeType;
        if (node.nodeType == NodeType.Boss) run.LordIndex = LordOf(node.blueprintName) ?? run.LordIndex;
        return node.nodeType switch
        {
            NodeType.RestSite => RestSiteScene.Name,
            NodeType.Treasure => TreasureRoomScene.Name,
            NodeType.Merchant => SchoolShopScene.Name,
            NodeType.Upgrade => UpgradeRoomScene.Name,
            NodeType.Event => EventDraw.Draw(game.Saves.Run, game.Saves.Map!, before) switch
            {
                EventOutcome.Battle => BattleScene.Name,
                EventOutcome.Shop => SchoolShopScene.Name,
                EventOutcome.Treasure => TreasureRoomScene.Name,
                _ => MysteryEventScene.Name,
            },
            _ => BattleScene.Name,
        };
    }

    private static int? LordOf(string look)
    {
        for (var lord = 0; lord < 3; lord++)
            if (look.Contains($"Boss_{lord + 1}")) return lord;
        return null;
    }
}
