namespace Game.Tests;

/// <summary>A room where one shot decides, entered in the middle of a run.</summary>
internal sealed class PlayedRoom : IDisposable
{
    public PlayedRoom(string scene, NodeType node, int hp = 40, int watch = 0, string pupil = "Wren", Action<GameDataManager>? arrange = null)
    {
        Game = new PlayedGame(new BattleSetup
        {
            Scene = scene,
            Node = node,
            Hp = hp,
            Watch = watch,
            Pupil = pupil,
            Arrange = game =>
            {
                game.Saves.Run.saveStats = new SaveStats(80, hp);
                arrange?.Invoke(game);
                Scenes.Define(GameDataManager.MapScene, () => []);
            },
        }.Open);
        Game.RunFrames(2);
        Room = Scenes.FindFirst<ShotRoom>()!;
    }

    public PlayedGame Game { get; }
    public ShotRoom Room { get; }
    public Player Player => Room.Player;
    public List<SpawnObjectInfo> Field => Room.ScrollSpawner.SpawnedList;
    public bool IsLeft => Scenes.Active.Name == GameDataManager.MapScene;

    /// <summary>A later start of the game would find the node behind the player.</summary>
    public bool IsCleared => Game.Session.Store.Has("Map_0") && RecordText.Read<Map>(Game.Session.Store.Text("Map_0")).preClearCheck;
    public StageProgressData SavedRun => RecordText.Read<StageProgressData>(Game.Session.Store.Text("Progress_0"));

    public bool UntilAim() => Game.RunUntil(() => Player.CanAim, limit: 10);
    public bool UntilLeft(float limit = 30) => Game.RunUntil(() => IsLeft, limit);

    /// <summary>Shoots straight up, where as many items of the field hang in a row; the others are out of the way.</summary>
    public void Hit(int count)
    {
        Assert.True(UntilAim());
        var hand = Player.GlobalClickHandler!.shootTrs.Position;
        for (var i = 0; i < Field.Count; i++) Field[i].CurrentItem!.SetTransform(i < count ? new(hand.X, 0.6f + 0.4f * i) : new(5, 2), 0, 1);
        Game.RunFrames(5);
        var aim = Player.GlobalClickHandler;
        aim.StartAiming();
        aim.AimingKeyBoard(angle: 270, power: 1);
        aim.ReleaseAiming();
        Game.RunFrames(1);
        Assert.True(Game.RunUntil(() => Player.IsShootingActionFinished && Player.ScrollCollector!.IsFinishedDeckMove));
        Assert.Equal(count, Player.ScrollCollector!.TotalCollectCount);
    }

    public void Dispose()
    {
        Assert.Empty(Game.Faults);
        Game.Dispose();
    }
}
