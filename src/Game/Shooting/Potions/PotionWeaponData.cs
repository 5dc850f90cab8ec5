namespace Game;

/// <summary>The numbers of the potions, and the spare flask that can lie on the field.</summary>
public sealed class PotionWeaponData : BaseWeaponData
{
    public SpawnableSO? supportPotionSO { get; init; }

    /// <summary>Puts a spare flask of any kind on a free place of the field.</summary>
    public void SpawnSupportPotion()
    {
        if (supportPotionSO is null || ScrollSpawner.instance.Alive() is not { } spawner) return;
        var type = (ePotionType)Rng.Range(0, 3);
        var item = spawner.Spawn(new(new(supportPotionSO, 0)));
        if (!item.Exists) Log.Warning($"Failed to spawn support potion of type {type}.");
        else if (item is SupportPotion potion) potion.SetPotionType(type);
    }
}
