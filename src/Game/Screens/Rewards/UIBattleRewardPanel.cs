/*
 * Runs the rewards as one sequence that OnEnable starts, so brpGoldVal must be set before the
 * object is shown. Play waits for each step to end before the next begins: the opening, the wards,
 * the relics, one offer for each prize, and last the change to the map scene. All offers share the
 * one RewardChoice, whose Taken is an index into the list just offered and is reset by the next
 * offer, so it is read directly after the wait.
 */
namespace Game;

/// <summary>Hands out the rewards of a won battle. They begin when the object is shown, and lead back to the map.</summary>
public sealed class UIBattleRewardPanel : Component
{
    /// <summary>Dims the place of the fight. It lies in the scene by itself.</summary>
    public required Image Dark { get; init; }
    public required RewardOpening Opening { get; init; }
    public required RewardChoice Choice { get; init; }
    public required UIResultDeckListPanel uiResultDeckPanel { get; init; }

    /// <summary>The coins that this battle pays.</summary>
    public int brpGoldVal { get; set; }

    /// <summary>None before the panel is shown.</summary>
    public BattleRewards? Rewards { get; private set; }

    protected override void OnEnable()
    {
        AudioController.ReleaseMusic();
        ListUIFocusManager.CloseLists();
        Dark.Object.Active = true;
        // Starts the fade from clear, whatever alpha the image was made with or left at.
        Dark.Color = Dark.Color.WithAlpha(0);
        Dark.FadeTo(0.62f, 0.5f);
        Rewards = new BattleRewards(BattleSystem.instance!, brpGoldVal);
        Start(Play(Rewards));
    }

    private Steps Play(BattleRewards rewards)
    {
        // Prizes are relics as well, so the opening announces one even when Relics is empty but a
        // prize is due.
        yield return Start(Opening.Play(rewards.Coins, hasRelic: rewards.Relics.Count > 0 || rewards.Prizes > 0, Scenes.FindFirst<UIStageInfoPanel>()!.goldDescObj.Object.Position, rewards.Pay));
        rewards.Pay(); // whoever is first: the coins that fly, or the player
        yield return Start(OfferWards(rewards));
        yield return Start(OfferRelics(rewards, rewards.IsForLord ? "Battle/RewardPanel_Relic_Title_Boss" : "Battle/RewardPanel_Relic_Title_Elite", rewards.Relics));
        // Each prize is drawn only after the one before it has been taken or left.
        for (var prize = 0; prize < rewards.Prizes; prize++) yield return Start(OfferRelics(rewards, "Battle/RewardPanel_Challenge_Title", rewards.DrawPrize()));
        rewards.Leave();
        yield return Wait.Seconds(0.3f);
        FadeSceneManager.Instance.LoadSceneWithFade(GameDataManager.MapScene);
    }

    private Steps OfferWards(BattleRewards rewards)
    {
        var wards = rewards.DrawWards();
        // An empty offer must not reach RewardChoice.Offer, which reads the first and the last
        // card and would throw.
        if (wards.Count == 0) yield break;
        yield return Start(Choice.Offer("Battle/RewardPanel_Deck_Title", wards.ConvertAll(CardOf), isGiven: false, static () => Scenes.FindFirst<UIShowOnlyDeck>()!.Object.Position));
        // Cards are laid in the order of the list, so the place of the card is also the place of
        // the ward; -1 means that the player skipped.
        if (Choice.Taken >= 0) rewards.Take(wards[Choice.Taken]);
    }

    private Steps OfferRelics(BattleRewards rewards, string heading, List<RelicSO> relics)
    {
        if (relics.Count == 0) yield break;
        // Only a lord with several relics leaves a free choice. In the other cases the first card
        // is chosen beforehand, and the player takes or leaves it.
        yield return Start(Choice.Offer(heading, relics.ConvertAll(CardOf), isGiven: !rewards.IsForLord || relics.Count == 1, static () => Scenes.FindFirst<RelicRow>()!.End));
        if (Choice.Taken < 0) yield break;

        // The relic is taken in any case; only a list with at least one changed ward leads on to
        // the result panel.
        if (rewards.Take(relics[Choice.Taken]) is not { Count: > 0 } changed) yield break;
        var isSeen = false;
        // The sequence stands still until the panel calls back, and only then hides it.
        uiResultDeckPanel.ShowSpecialSequence(changed, () => isSeen = true);
        yield return Wait.Until(() => isSeen);
        uiResultDeckPanel.Hide();
    }

    private static SceneObject CardOf(DeckData ward)
    {
        var card = WardCard.Make();
        card.Get<UIDeckItemSlot>()!.Setup(ward, DeckListMode.Select);
        return card;
    }

    private static SceneObject CardOf(RelicSO relic)
    {
        var card = RelicCard.Make();
        card.Get<UIRelicItemSlot>()!.Setup(relic);
        return card;
    }
}
