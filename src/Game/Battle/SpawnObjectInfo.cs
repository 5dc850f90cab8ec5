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

    /// <summary>Upgrades for this battle only.</summary>
    public int TemporaryUpgradeLevel { get; private set; }

    /// <summary>Turns taken off each new cooldown in this battle.</summary>
    public int BattleCooldownReduction { get; private set; }

    /// <summary>The item on the field; none while the card waits.</summary>
    public SpawnableItem? CurrentItem { get; set; }

    public int EffectiveUpgradeLevel => throw new NotImplementedException();
    public int MaxCooldown => throw new NotImplementedException();
    public bool IsWaitingCooldown => CurrentCooldown > 0;

    public void DecreaseCooldown() => throw new NotImplementedException();
    public void AddTemporaryUpgrade() => throw new NotImplementedException();
    public void ResetTemporaryUpgrade() => throw new NotImplementedException();
    public void AddBattleCooldownReduction(int amount) => throw new NotImplementedException();
    public void ResetBattleTemporaryStats() => throw new NotImplementedException();
    public void SetTemporaryDeckData(DeckData deckData) => throw new NotImplementedException();
    public void RestoreOriginalDeckData() => throw new NotImplementedException();

    /// <summary>The item has left the field: the card is itself again and waits.</summary>
    public void ResetCoolDown() => throw new NotImplementedException();
}
