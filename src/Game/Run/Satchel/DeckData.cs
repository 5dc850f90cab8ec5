namespace Game;

/// <summary>One ward in the satchel, with a definition of its own that battles may change.</summary>
public sealed class DeckData(SpawnableSO template, int initialUpgradeLevel, string? instanceId = null)
{
    /// <summary>Stays the ward's own through the whole run, saves included.</summary>
    public string InstanceId { get; } = string.IsNullOrEmpty(instanceId) ? Guid.NewGuid().ToString() : instanceId;

    public SpawnableSO SO { get; } = (SpawnableSO)template.Clone();

    /// <summary>0 for a ward that was never upgraded.</summary>
    public int UpgradeLevel { get; private set; } = initialUpgradeLevel;

    /// <summary>Added while this ward is used.</summary>
    public int AmplifyDamage { get; set; }
    public int AmplifyShield { get; set; }

    public bool CanUpgrade => SO.CanUpgrade(UpgradeLevel);
    public bool IsUpgraded => SO.IsUpgraded(UpgradeLevel);

    public bool Upgrade()
    {
        if (!CanUpgrade) return false;
        Log.Info($"업그레이드 성공: {SO.DisplayName} (현재 레벨: {UpgradeLevel})");
        UpgradeLevel++;
        return true;
    }

    public void Downgrade() => UpgradeLevel = Math.Max(0, UpgradeLevel - 1);
}
