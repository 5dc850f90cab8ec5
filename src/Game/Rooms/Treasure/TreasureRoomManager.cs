namespace Game;

/// <summary>Runs the treasure room: draws relics, lets the player play for one of them in one of the games, and asks what shall become of it.</summary>
public sealed class TreasureRoomManager : Component
{
    /// <summary>Where the relic will live that is found.</summary>
    private Vector2 home;

    /// <summary>The games that a room may have. Saved maps know them by their place.</summary>
    public static IReadOnlyList<Func<TreasureGame>> Games { get; } = [CapsuleMachine.Make, FortuneSticks.Make, ThreeCups.Make];

    public required RelicManager Relics { get; init; }
    public required UIBattleTurnPanel Banner { get; init; }
    public required UIBattleInfoPanel InfoPanel { get; init; }

    /// <summary>Where the game stands.</summary>
    public required CanvasGroup Stone { get; init; }
    public required TreasureRewardPanel RewardPanel { get; init; }
    public required UIResultDeckListPanel WardsPanel { get; init; }

    /// <summary>None before the room has begun.</summary>
    public TreasureGame? Played { get; private set; }

    private static GameDataManager Game => GameDataManager.instance;

    /// <summary>Finds a relic, asks the player what shall become of it, and leaves the room.</summary>
    public Steps OpenResult(RelicSO relic) => OpenResult(Find(relic));

    protected override void OnStart()
    {
        var draw = RelicDraw.For(Game);
        if (draw.IsEmpty)
        {
            FadeSceneManager.Instance.LoadSceneWithFade(UpgradeRoomScene.Name); // who has found everything gets something to do
            return;
        }
        Played = Games[ChooseGame(Game.Saves.Map!)]();
        Game.Run.Save();
        AudioController.ChangeMusic(eMusicType.TreasureRoom, 0.5f); // the games make sounds enough
        InfoPanel.TakeFocus();
        Stone.Object.Add(Played.Object);
        Start(Visit(Played, draw.Take(Played.Places)));
    }

    /// <summary>A room that was left in the middle has the same game again.</summary>
    private static int ChooseGame(Map map)
    {
        if (map.preEnemyIndex < 0 || map.preEnemyIndex >= Games.Count) map.preEnemyIndex = Rng.Range(0, Games.Count);
        return map.preEnemyIndex;
    }

    private Steps Visit(TreasureGame game, List<RelicSO> relics)
    {
        FoundRelic? found = null;
        game.Decided = relic => found = Find(relic);
        yield return Start(Banner.Announce(game.Title));
        yield return Start(game.Play(relics));
        yield return Start(OpenResult(found!));
    }

    private Steps OpenResult(FoundRelic found)
    {
        Stone.FadeTo(0, 0.3f);
        yield return Start(RewardPanel.Offer(found.Relic));
        if (!RewardPanel.IsKept) found.GiveBack();
        yield return Start(RewardPanel.Leave(RewardPanel.IsKept ? home : null));
        if (RewardPanel.IsKept) yield return Start(Unpack(found.ChangedWards));
        FadeSceneManager.Instance.LoadSceneWithFade(GameDataManager.MapScene);
    }

    /// <summary>The strip says nothing yet: the player shall see the relic come out.</summary>
    private FoundRelic Find(RelicSO relic)
    {
        InfoUIEventDispatcher.Hold(this);
        home = Scenes.FindFirst<RelicRow>()!.End;
        return new FoundRelic(relic, Relics);
    }

    /// <summary>Now everybody may know what the relic has brought.</summary>
    private Steps Unpack(List<DeckData> wards)
    {
        InfoUIEventDispatcher.Release();
        if (wards.Count == 0) yield break;
        var isSeen = false;
        WardsPanel.ShowSpecialSequence(wards, () => isSeen = true);
        yield return Wait.Until(() => isSeen);
        WardsPanel.Hide();
    }
}
