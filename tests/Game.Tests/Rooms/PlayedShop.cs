namespace Game.Tests;

/// <summary>A shop, entered in the middle of a run, or entered again after the game was closed in it.</summary>
internal sealed class PlayedShop : IDisposable
{
    private PlayedShop(PlayedGame game)
    {
        Game = game;
        Game.RunFrames(2);
        Panel = Scenes.FindFirst<UISchoolShopPanel>()!;
    }

    public PlayedGame Game { get; }
    public UISchoolShopPanel Panel { get; }
    public UIShopItemSlot[] Slots => [.. Panel.Slots.Where(static slot => slot.Object.Active)];
    public bool IsLeft => Scenes.Active.Name == GameDataManager.MapScene;

    /// <summary>What another start of the game would find.</summary>
    public StageProgressData SavedRun => RecordText.Read<StageProgressData>(Game.Session.Store.Text("Progress_0"));

    /// <summary>Everything about the wares that the player sees.</summary>
    public string[] Wares =>
        [.. Slots.Select(static slot => $"{slot.Offer.Item?.Id} {slot.Price.Figure.Text} {slot.Offer.IsHalfPrice} {slot.Offer.IsSold}"), Panel.RerollPrice.Figure.Text];

    public static PlayedShop Enter(int coins = 1000, string relics = "", int watch = 0, int seed = 1, string? store = null, Action<GameDataManager>? arrange = null) => new(new PlayedGame(new BattleSetup
    {
        Scene = SchoolShopScene.Name,
        Node = NodeType.Merchant,
        Relics = relics,
        Watch = watch,
        Arrange = game =>
        {
            game.Saves.Run.gold = coins;
            arrange?.Invoke(game);
            Scenes.Define(GameDataManager.MapScene, () => []);
        },
    }.Open, seed, store));

    /// <summary>Starts the game anew where it was closed or killed.</summary>
    public static PlayedShop Return(string store) => new(new PlayedGame(() =>
    {
        var game = GameDataManager.instance;
        game.Saves.LoadSlots();
        game.Run.Resume();
        game.Saves.OpenMap();
        Scenes.Define(GameDataManager.MapScene, () => []);
        Scenes.Load(SchoolShopScene.Name);
    }, seed: 99, store));

    public PlayedShop UntilOpen()
    {
        Assert.True(Game.RunUntil(() => Slots.Length > 0));
        Game.Run(1.5f);
        return this;
    }

    public void Press(Component control) => Game.Click(control.Object.Position);

    public void Buy(UIShopItemSlot slot)
    {
        Press(slot.Price);
        Game.Run(1);
    }

    /// <summary>Has the first ward of the satchel removed, up to the moment in which it is paid.</summary>
    public void Remove()
    {
        var list = Panel.RemovalList;
        Press(Panel.RemovalSlot);
        Game.Run(1);
        Press(list.Object.GetAllInChildren<UIDeckItemSlot>()[0]);
        Press(list.selectedBtn);
        Game.Run(0.5f);
        Press(list.confirmPopup.confirmBtn);
    }

    public void Leave()
    {
        Press(Panel.LeaveBtn);
        Assert.True(Game.RunUntil(() => IsLeft, limit: 5));
    }

    public void Dispose()
    {
        Assert.Empty(Game.Faults);
        Game.Dispose();
    }
}
