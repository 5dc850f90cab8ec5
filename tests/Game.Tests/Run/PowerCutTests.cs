/*
 * Plays one run after another on a single folder, kills the game after a few steps and cuts the
 * save file written last at a random length. Step makes the next move that the saved state allows,
 * and Steps turns that state into one running number. After each cut the number must be that of
 * the last step or of the one before it.
 */
namespace Game.Tests;

/// <summary>Plays runs from node to node and pulls the plug again and again while the disk is being written to.</summary>
public class PowerCutTests
{
    private const int NodesInAct = 3;

    private static GameDataManager Manager => GameDataManager.instance;

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void NoNodeIsLostAndNoneIsPaidTwice(int seed)
    {
        using var folder = new StoreFolder();
        var chance = new Random(seed);
        var (before, after) = (0, 0);
        for (var cut = 0; cut < 30; cut++)
        {
            using var game = new PlayedGame(() => { }, storeFolder: folder.Path);
            Manager.Saves.LoadSlots();
            Manager.Saves.Select(0);
            if (Manager.Saves.Runs.ContainsKey(0)) Assert.True(Manager.Run.Resume());
            // Only the youngest file is cut, so at most one step may be missing. Any other number
            // means a step lost or made twice.
            Assert.Contains(Steps(), new[] { before, after });
            for (var steps = chance.Next(1, 8); steps > 0; steps--)
            {
                before = Steps();
                Step();
                after = Steps();
            }
            game.Kill();
            CutYoungest(folder.Path, chance);
        }
        Assert.InRange(after, 60, 200); // several runs
    }

    /// <summary>One thing that a player can do, with all that it brings.</summary>
    private static void Step()
    {
        if (!Manager.Saves.Runs.ContainsKey(0)) Manager.Run.Restart(0, watch: 0);
        else if (Manager.Saves.OpenMap() is not { } map) Manager.Run.TakeMap(NewMap());
        else if (map.path.Count == 0 || map.preClearCheck) Manager.Run.EnterNode(map.nodes.Single(map.IsOpen));
        else WinBattle(isLord: map.path.Count == NodesInAct);
    }

    private static void WinBattle(bool isLord)
    {
        // Asked before EndAct, which moves the run on to the next act.
        var isEnd = isLord && Manager.Run.IsInLastAct;
        BattleSetup.Meet(Manager, isAttackLimit: false, Manager.Catalogue.Enemies[0]);
        Manager.Run.MeetEnemies();
        Manager.Purse.Add(10);
        // Saves in the midst of the battle. If the ten coins were kept here, a cut before
        // ClearNode would let them be earned again.
        Manager.Run.Save();
        if (isLord) Manager.Run.EndAct();
        Manager.Satchel.Add(Manager.Finds.NeutralWards[0], 0);
        if (isEnd) Manager.Saves.Slot.characterExp[0]++;
        if (isEnd) Manager.Run.End();
        else Manager.Run.ClearNode();
    }

    /// <summary>The steps that the player has made in all runs, after a check that coins and wards tell the same of this one.</summary>
    private static int Steps()
    {
        const int StepsInAct = 1 + 2 * NodesInAct;
        var finished = Manager.Saves.Slot.characterExp[0] * (1 + 3 * StepsInAct);
        if (!Manager.Saves.Runs.TryGetValue(0, out var run)) return finished;
        // Without an open map entered is -1, which takes back the 1 that the return below adds for
        // a taken map. With two nodes entered and the second not cleared, it is 2 and 1.
        var (entered, cleared) = Manager.Saves.OpenMap() is { path.Count: var count } map ? (count, map.preClearCheck || count == 0 ? count : count - 1) : (-1, 0);
        Assert.Equal((100 + 10 * (run.currentFloor * NodesInAct + cleared), 10 + run.currentFloor * NodesInAct + cleared), (run.gold, run.playerDecks.Count));
        return finished + 1 + run.currentFloor * StepsInAct + 1 + entered + cleared;
    }

    private static Map NewMap()
    {
        var map = new Map();
        for (var layer = 0; layer < NodesInAct; layer++)
            map.nodes.Add(new() { point = new(0, layer), outgoing = [new(0, layer + 1)], nodeType = layer == NodesInAct - 1 ? NodeType.Boss : NodeType.Enemy });
        return map;
    }

    /// <summary>Leaves any part of what was written last.</summary>
    private static void CutYoungest(string folder, Random chance)
    {
        var file = Directory.GetFiles(folder, "*.save").MaxBy(path => int.Parse(Path.GetFileNameWithoutExtension(path)))!;
        using var stream = File.OpenWrite(file);
        // The upper bound is exclusive, so the length runs from an empty file to the whole one.
        stream.SetLength(chance.NextInt64(stream.Length + 1));
    }
}
