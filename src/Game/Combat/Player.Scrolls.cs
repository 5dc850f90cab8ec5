namespace Game;

// The use of the collected wards, one after another.
public sealed partial class Player
{
    /// <summary>The ward that runs now, or ran last.</summary>
    private ScrollSO? currentScrollSO;

    /// <summary>A collected ward begins to run.</summary>
    public event Action<ScrollUseContext>? OnScrollUseCountChanged;

    /// <summary>A collected ward, none made by a combo, has run.</summary>
    public event Action? OnUseDeck;

    /// <summary>Wards begun in this battle.</summary>
    public int ScrollUseCounter { get; private set; }

    /// <summary>Uses what lies in the tray. Over when nothing usable is left there and no action is in flight.</summary>
    public void UseDeck()
    {
        var quests = GameDataManager.instance.Saves.Run.expQuestData;
        quests.getMultipleDeck = Math.Max(quests.getMultipleDeck, ScrollCollector!.TotalCollectCount);
        if (IsBattleContext && ScrollCollector.TotalCollectCount > 10) AchievementManager.Unlock(eAchievement.Battle_Using_4);
        Act(UseCollectedScrolls());
    }

    private Steps UseCollectedScrolls()
    {
        yield return ActionsOver;
        while (ScrollCollector!.HasUsableScrolls)
        {
            ScrollCollector.Ripple();
            yield return Wait.Seconds(0.3f);
            if (!ScrollCollector.GetFirstCollectedScroll(out var collected)) yield break;
            var scroll = currentScrollSO = collected.scrollSO;
            (collected.DeckData.AmplifyDamage, collected.DeckData.AmplifyShield) = (collected.extraDamage, collected.extraShield);
            ScrollUseCounter++;
            OnScrollUseCountChanged?.Invoke(new(this, scroll, collected.DeckData, ScrollUseCounter));
            using (var use = UseWard(scroll, collected.EffectiveUpgradeLevel, collected.DeckData))
                while (use.MoveNext()) yield return use.Current;
            yield return Wait.While(static () => BuffDamageRandomEnemyOnHPLoss.IsProcessingQueue);
            if (collected.orbObject is not { IsComboOrb: true }) OnUseDeck?.Invoke();
            collected.isUsed = true;
            yield return ActionsOver;
        }
    }
}
