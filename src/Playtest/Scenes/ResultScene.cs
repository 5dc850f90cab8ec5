namespace Playtest;

/// <summary>The end of a long run, as Wren or Clover lives through it.</summary>
internal static class ResultScene
{
    /// <param name="experience">What the pupil had before.</param>
    public static IEnumerable<SceneObject> Build(eResultType ending, int pupil, int experience)
    {
        var game = GameDataManager.instance;
        game.Saves.Select(0);
        game.Saves.Slot.characterExp[pupil] = experience;
        for (var known = 0; known <= pupil; known++) game.Saves.Slot.characterUnlock[known] = true;
        game.Run.Begin(game.Catalogue.Characters[pupil], watch: 2);
        foreach (var ward in game.Catalogue.WardsOf(ScrollPool.Neutral).Chunk(7).Take(9)) game.Satchel.Add(ward[0], ward[0].ID % 2);
        game.Satchel.Add(game.Catalogue.WardsOf(ScrollPool.Curse)[0]);
        foreach (var relic in game.Catalogue.RelicsOf(RelicPool.Ordinary).Take(5)) game.Satchel.Add(relic);
        var run = game.Saves.Run;
        (run.currentFloor, run.currentNodeIndex) = ending == eResultType.Clear ? (2, 16) : (1, 9);
        var counts = run.expQuestData;
        (counts.killEnemyCount, counts.getGold, counts.eventNode) = (new() { [0] = 7, [1] = 2, [2] = run.currentFloor }, 640, 4);

        var result = ResultScreen.Make();
        yield return TestScene.Camera();
        yield return UIFocusManager.Make(eSceneType.MysteryEvent);
        yield return result.Object;
        yield return new("Beginning") { Components = [new Beginning(() => result.Open(RunResult.Book(ending)))] };
    }
}
