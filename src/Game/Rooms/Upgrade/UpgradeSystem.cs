/*
 * Counts the hits on whetstones and turns them into upgraded wards when the shot is over.
 * OnGainDeck adds up the hits from the player's event, and EndSceneFlow limits the earned upgrades
 * to the wards that can take one. It then either opens the choice, which goes on in Upgrade, or
 * saves an empty result and leaves. Both ways pass through SaveResult before NextScene.
 */
namespace Game;

/// <summary>Runs the upgrade room: every few whetstones that the shot hits sharpen a ward of the player's choice.</summary>
public sealed class UpgradeSystem : ShotRoom
{
    /// <summary>Whetstones for each upgrade.</summary>
    private const int upgradeUnit = 3;

    /// <summary>Upgrades of one visit that are a feat.</summary>
    private const int ThreeStrokes = 3;

    /// <summary>
    /// upgradeCount follows the hits until EndSceneFlow caps it; SaveResult relies on the capped
    /// value.
    /// </summary>
    private int getDeckCount, upgradeCount;
    private bool isGoingOn;
    public required UpgradeCountPanel upgradeCountPanel { get; init; }

    /// <summary>Belongs to the choice alone: nothing else may close it.</summary>
    public required UIDeckListPanel uiDeckListPanel { get; init; }
    public required UIResultDeckListPanel uiResultDeckListPanel { get; init; }

    /// <summary>Tells those who have earned an upgrade that no ward can take it.</summary>
    public required UIConfirmPopup Refusal { get; init; }

    protected override float BannerTime => 0.5f;
    protected override eMusicType Music => eMusicType.UpgradeRoom;

    protected override void SetupEntities()
    {
        base.SetupEntities();
        Player.OnEffectExecutedHandler += OnGainDeck;
    }

    protected override Steps EndSceneFlow()
    {
        if (!TryLeave()) yield break;
        Log.Info($"총 획득한 업그레이드 횟수 : {upgradeCount}");
        // Keeps the uncapped number, so that "nothing earned" and "nothing to upgrade" can be told
        // apart below. Seven hits earn 2; with one candidate upgradeCount becomes 1, with none 0,
        // and only then does the refusal open.
        var (earned, candidates) = (upgradeCount, GameDataManager.instance.Satchel.Wards.GetUpgradeableDecks());
        upgradeCount = Math.Min(earned, candidates.Count);
        if (upgradeCount > 0)
        {
            uiDeckListPanel.OpenPanelMultiForUpgrade(candidates, upgradeCount, Upgrade);
            // The flow ends while the choice is open; Upgrade carries on as its callback.
            yield break;
        }
        SaveResult([]);
        if (earned > 0)
        {
            Refusal.Open(Texts["CommonUI/UpgradePanel_NothingToUpgrade"], onConfirm: null);
            yield return Wait.While(() => Refusal.panel.Active);
        }
        NextScene();
    }

    private void OnGainDeck()
    {
        getDeckCount++;
        // Whole division drops the rest: 2 hits give 0, 3 give 1, 8 give 2.
        upgradeCount = getDeckCount / upgradeUnit;
        Player.PlayPositiveAnim();
        upgradeCountPanel.AddStep();
        upgradeCountPanel.SetCountText(upgradeCount);
        Log.Info($"강화 아이템 획득 수 : {getDeckCount}");
    }

    private void Upgrade(List<DeckData> selects)
    {
        // Comes before saving, because the analytics note reads each ward's IsUpgraded.
        foreach (var ward in selects) ward.Upgrade();
        SaveResult(selects);
        uiResultDeckListPanel.SetupForUpgradeResult(selects, NextScene);
    }

    private void SaveResult(List<DeckData> selects)
    {
        Log.Info("강화 저장");
        var (game, notes) = (GameDataManager.instance, XeltAnalyticsManager.instance);
        var quests = game.Saves.Run.expQuestData;
        // Keeps the best visit of the run; a poorer one leaves it as it is.
        quests.upgradeCount = Math.Max(quests.upgradeCount, upgradeCount);
        game.Run.ClearNode(Player.CurrentHp);
        foreach (var ward in selects) notes.RecordLog_DeckEvent(ward, eItemEvent.Upgrade, game.Run.Node, eScene.UpgradeRoom, mysteryId: -1);
        notes.RecordLog_HitDeckCount(NodeType.Upgrade, getDeckCount, game.Saves.Run.selectCharacter);
        if (upgradeCount >= ThreeStrokes) AchievementManager.Unlock(eAchievement.Stage_Enhance_7);
    }

    private void NextScene()
    {
        // Lets only the first call load the map, however often the result panel calls back.
        if (isGoingOn) return;
        isGoingOn = true;
        FadeSceneManager.Instance.LoadSceneWithFade(GameDataManager.MapScene);
    }
}
