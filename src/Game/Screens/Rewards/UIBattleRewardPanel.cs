namespace Game;

/// <summary>
/// The rewards of a won battle. They begin when the object is shown, and lead back to the map. Nothing is saved before: who stops here fights the battle again.
/// </summary>
public sealed class UIBattleRewardPanel : Component
{
    private const int baseRewardCount = 3;

    private bool isPaid;

    /// <summary>Dims the place of the fight.</summary>
    public required Image Dark { get; init; }
    public required RewardOpening Opening { get; init; }
    public required RewardChoice Choice { get; init; }
    public required UIResultDeckListPanel uiResultDeckPanel { get; init; }

    /// <summary>The coins that this battle pays.</summary>
    public int brpGoldVal { get; set; }

    private static GameDataManager Game => GameDataManager.instance;
    private static BattleSystem Battle => BattleSystem.instance!;
    private static bool IsForLord => Game.Run.Node == NodeType.Boss;

    protected override void OnEnable()
    {
        AudioController.ReleaseMusic(0.8f);
        Dark.Color = Dark.Color.WithAlpha(0);
        Dark.FadeTo(0.62f, 0.5f);
        Start(Play());
    }

    private Steps Play()
    {
        var (run, wonChallenge) = (Game.Run, Battle.isChallengeSuccessful);
        var isForChampion = run.IsEliteChallenge || run.Node == NodeType.EliteEnemy;
        List<RelicSO> relics = isForChampion || IsForLord ? RewardCalculator.PickRelics(isForChampion ? 1 : 3, isChallengeSuccess: false) : [];

        yield return Start(Opening.Play(brpGoldVal, hasRelic: relics.Count > 0 || wonChallenge, Scenes.FindFirst<UIStageInfoPanel>()!.goldDescObj.Object.Position, Pay));
        Pay();
        yield return Start(OfferWards());
        yield return Start(OfferRelics(isForChampion ? "Battle/RewardPanel_Relic_Title_Elite" : "Battle/RewardPanel_Relic_Title_Boss", relics, isNoted: run.Node != NodeType.EliteEnemy));
        if (wonChallenge)
        {
            yield return Start(OfferRelics("Battle/RewardPanel_Challenge_Title", RewardCalculator.PickRelics(1, isChallengeSuccess: true), isNoted: false));
            Battle.isChallengeSuccessful = run.IsEliteChallenge = false;
        }
        Battle.Player.RelicMgr.ClearAllRelics();
        run.ClearNode(Battle.Player.CurrentHp);
        yield return Wait.Seconds(0.3f);
        FadeSceneManager.Instance.LoadSceneWithFade(GameDataManager.MapScene);
    }

    /// <summary>The coins reach the purse once, whoever is first: they or the player.</summary>
    private void Pay()
    {
        if (!isPaid) Game.Purse.Add(brpGoldVal);
        isPaid = true;
    }

    private Steps OfferWards()
    {
        var wards = RewardCalculator.PickDecks(baseRewardCount + Math.Min(Battle.ExtraRewardCount, 1));
        if (wards.Count == 0) yield break;
        yield return Start(Choice.Offer("Battle/RewardPanel_Deck_Title", wards.ConvertAll(CardOf), isGiven: false, static () => Scenes.FindFirst<UIShowOnlyDeck>()!.Object.Position));
        if (Choice.Taken < 0) yield break;
        var ward = wards[Choice.Taken];
        var taken = Game.Satchel.Add((ScrollSO)ward.SO, ward.UpgradeLevel);
        XeltAnalyticsManager.instance.RecordLog_DeckEvent(taken, eItemEvent.Select, Game.Run.Node, eScene.Battle, mysteryId: -1);
    }

    /// <param name="isNoted">The choice is of interest to those who balance the game.</param>
    private Steps OfferRelics(string heading, List<RelicSO> relics, bool isNoted)
    {
        if (relics.Count == 0) yield break;
        yield return Start(Choice.Offer(heading, relics.ConvertAll(CardOf), isGiven: !IsForLord || relics.Count == 1, static () => Scenes.FindFirst<RelicRow>()!.End));
        if (Choice.Taken < 0) yield break;
        var relic = relics[Choice.Taken];
        Battle.Player.RelicMgr.AcquireRelic(relic);
        if (isNoted) XeltAnalyticsManager.instance.RecordLog_RelicEvent(relic, eItemEvent.Select, Game.Run.Node, eScene.Battle, mysteryId: -1);

        if (GainAndUpgradeScrollsEffect.Unfold(relic) is not { Count: > 0 } changed) yield break;
        var isSeen = false;
        uiResultDeckPanel.ShowSpecialSequence(changed, () => isSeen = true);
        yield return Wait.Until(() => isSeen);
        uiResultDeckPanel.Hide();
    }

    private static SceneObject CardOf(DeckData ward)
    {
        var card = WardCard.Make();
        var slot = card.Get<UIDeckItemSlot>()!;
        slot.HasUpgradeHint = false;
        slot.Setup(ward, (ward.SO as ScrollSO)?.VisualSO, DeckListMode.Select);
        return card;
    }

    private static SceneObject CardOf(RelicSO relic)
    {
        var card = RelicCard.Make();
        card.Get<UIRelicItemSlot>()!.Setup(relic);
        return card;
    }
}
