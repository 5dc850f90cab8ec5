namespace Game;

/// <summary>A card of the satchel in one stage: waiting for its turn, or on the field as an item.</summary>
public sealed class SpawnObjectInfo(DeckData deck, int cooldown = 0)
{
    public DeckData originalDeckData { get; } = deck;

    /// <summary>What the card shows now; an effect may change it while its item lies on the field.</summary>
    public DeckData deckData { get; private set; } = deck;

    /// <summary>Turns to wait, never below 0.</summary>
    public int CurrentCooldown { get; set => field = Math.Max(0, value); } = cooldown;

    /// <summary>The item has left the field at least once.</summary>
    public bool IsUsedAtLeastOnce { get; private set; }

    /// <summary>The card has left the run: once its item has gone, it comes back no more.</summary>
    public bool HasLeftRun { get; set; }

    /// <summary>Upgrades for this battle only.</summary>
    public int TemporaryUpgradeLevel { get; private set; }

    /// <summary>Turns taken off each new cooldown in this battle.</summary>
    public int BattleCooldownReduction { get; private set; }

    /// <summary>The item on the field; none while the card waits.</summary>
    public SpawnableItem? CurrentItem { get; set; }

    public int EffectiveUpgradeLevel => deckData.UpgradeLevel + TemporaryUpgradeLevel;
    public int MaxCooldown => deckData.SO.GetCooldown(EffectiveUpgradeLevel);
    public bool IsWaitingCooldown => CurrentCooldown > 0;

    public void DecreaseCooldown() => CurrentCooldown--;
    public void AddTemporaryUpgrade() => TemporaryUpgradeLevel++;
    public void ResetTemporaryUpgrade() => TemporaryUpgradeLevel = 0;
    public void AddBattleCooldownReduction(int amount) => BattleCooldownReduction += amount;

    public void ResetBattleTemporaryStats()
    {
        TemporaryUpgradeLevel = BattleCooldownReduction = 0;
        IsUsedAtLeastOnce = false;
    }

    public void SetTemporaryDeckData(DeckData deckData) => this.deckData = deckData;
    public void RestoreOriginalDeckData() => deckData = originalDeckData;

    /// <summary>The item has left the field: the card is itself again and waits.</summary>
    public void ResetCoolDown()
    {
        IsUsedAtLeastOnce = true;
        RestoreOriginalDeckData();
        CurrentCooldown = MaxCooldown - BattleCooldownReduction;
    }
}
