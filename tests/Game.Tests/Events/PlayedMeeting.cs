namespace Game.Tests;

/// <summary>A strange meeting in the middle of a run.</summary>
internal sealed class PlayedMeeting : IDisposable
{
    public PlayedMeeting(MeetingSetup setup, int seed = 1, string? storeFolder = null)
    {
        Game = new PlayedGame(() =>
        {
            Scenes.Define(GameDataManager.MapScene, () => []);
            setup.Open();
        }, seed, storeFolder);
        Game.RunFrames(2);
        Manager = Scenes.FindFirst<MysteryEventManager>()!;
    }

    public PlayedGame Game { get; }
    public MysteryEventManager Manager { get; }

    public bool IsLeft => Scenes.Active.Name != MysteryEventScene.Name;

    /// <summary>A later start of the game would find the node behind the player.</summary>
    public bool IsCleared => RecordText.Read<Map>(Game.Session.Store.Text("Map_0")).preClearCheck;

    /// <summary>Gives an answer, and tells what it has changed by the time the road goes on: <c>"hp -12, coins 40, upgraded 1"</c>.</summary>
    public string Answer(int answer) => WhatChanges(() => Assert.True(Game.AnswerMeeting(answer)));

    public void Leave()
    {
        Game.Run(0.5f);
        Game.Click(Manager.Onward!.Object.Position);
        Assert.True(Game.RunUntil(() => IsLeft, limit: 10));
    }

    /// <summary>Leaves out the relics that bring HP or wards with them: what changes would be a matter of chance.</summary>
    public void HideGifts() =>
        GameDataManager.instance.Satchel.OfferedRelics.AddRange(GameDataManager.instance.Finds.Relics.Where(static relic => relic.Effect.UsageScope == RelicEffectUsageScope.AcquireOnly));

    public static string WhatChanges(Action action)
    {
        var (game, run) = (GameDataManager.instance, GameDataManager.instance.Saves.Run);
        var (hp, max, coins, lent) = (run.saveStats!.CurrentHp, run.saveStats.MaxHp, run.gold, run.mysteryRelicList.Count);
        var wards = game.Satchel.Wards.DeckList.ToDictionary(static ward => ward, static ward => ward.UpgradeLevel);
        var relics = game.Satchel.Relics.Count;
        action();
        var now = game.Satchel.Wards.DeckList;
        var gained = now.Where(ward => !wards.ContainsKey(ward)).ToList();
        (string Name, int Change)[] changes =
        [
            ("hp", run.saveStats.CurrentHp - hp), ("max hp", run.saveStats.MaxHp - max), ("coins", run.gold - coins),
            ("upgraded", now.Count(ward => wards.TryGetValue(ward, out var level) && ward.UpgradeLevel > level)),
            ("removed", wards.Keys.Except(now).Count()), ("gained", gained.Count), ("gained sharp", gained.Count(static ward => ward.IsUpgraded)),
            ("curses", gained.Count(static ward => ward.SO.Rarity == eObjectRarity.Curses)),
            ("relics", game.Satchel.Relics.Count - relics), ("lent relics", run.mysteryRelicList.Count - lent),
        ];
        return string.Join(", ", changes.Where(static change => change.Change != 0).Select(static change => $"{change.Name} {change.Change}"));
    }

    public void Dispose()
    {
        Assert.Empty(Game.Faults);
        Game.Dispose();
    }
}
