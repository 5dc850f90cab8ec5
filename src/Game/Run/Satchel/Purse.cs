namespace Game;

/// <summary>The coins of the run.</summary>
public sealed class Purse(Saves saves, Satchel satchel)
{
    /// <summary>Whoever owns it pays nothing more once coins are spent.</summary>
    private const int MisersCandle = 21015;

    public int Coins => saves.Run.gold;

    /// <summary>Adds coins, and counts them for the quests.</summary>
    public void Add(int amount)
    {
        if (amount == 0) return;
        Change(amount);
        saves.Run.expQuestData.getGold += amount;
        Log.Info($"얻은 골드 : {amount} / 보너스 + 얻은 골드:{amount} / 총 골드 : {Coins}");
    }

    /// <summary>What a battle's coins become with the player's relics. Adds nothing.</summary>
    public int Raise(int amount, RelicManager relics)
    {
        var raised = Rounding.RoundEven((relics.GetGoldBonusRate() + 1) * amount);
        Log.Info($"25% 추가 유물 계산 : 기존 골드 : {amount} / 보너스 + 얻은 골드:{raised} / 총 골드 : {Coins}");
        return raised;
    }

    /// <summary>Pays, or answers false and changes nothing.</summary>
    public bool TrySpend(int amount)
    {
        if (Coins < amount) return false;
        if (amount > 0 && satchel.Relics.Exists(relic => relic.ID == MisersCandle)) saves.Run.isSpiritIncenseBurnerUsed = true;
        Change(-amount);
        return true;
    }

    /// <summary>A thief takes up to so many coins; gives back how many there were.</summary>
    public int BeRobbed(int most)
    {
        var taken = Math.Min(most, Coins);
        Change(-taken);
        return taken;
    }

    /// <summary>Stolen coins come home. They have been earned before, so no quest counts them again.</summary>
    public void TakeBack(int stolen) => Change(stolen);

    /// <summary>Coins for those who try the game out; no quest counts them.</summary>
    public void Cheat(int amount)
    {
        if (!Session.Current.Platform.IsDevelopment) return;
        Change(amount);
        Log.Info($"[치트] 골드 {amount} 추가됨. 현재 골드: {Coins}");
    }

    private void Change(int amount)
    {
        saves.Run.gold += amount;
        InfoUIEventDispatcher.NotifyGoldChanged();
    }
}
