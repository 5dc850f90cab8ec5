namespace Playtest;

/// <summary>Puts another pupil with another weapon on the stage of its scene, whenever the player switches a toggle on.</summary>
internal sealed class WeaponChangeTest : Component
{
    private Player player = null!;

    public required Dictionary<PlayerCharacterSO, Toggle> characterDictionary { get; init; }

    protected override void OnStart()
    {
        if (Scenes.FindFirst<Player>() is not { } found)
        {
            Log.Error("Player not found in the scene.");
            Object.Destroy();
            return;
        }
        player = found;
        foreach (var (character, toggle) in characterDictionary) toggle.Changed += isOn => SetCharacterWeapon(character, isOn);
        characterDictionary.First(entry => entry.Key.ID == GameDataManager.instance.Run.Pupil!.ID).Value.IsOn = true;
    }

    /// <summary>The HP stay, as far as the new pupil can have so many.</summary>
    private void SetCharacterWeapon(PlayerCharacterSO character, bool isOn)
    {
        if (!isOn || player.Stats is null) return;
        player.GlobalClickHandler?.CancelAiming();
        var maxHp = character.DefaultStats.MaxHp;
        var stats = GameDataManager.instance.Saves.Run.saveStats = new(maxHp, Math.Min(player.CurrentHp, maxHp));
        InfoUIEventDispatcher.NotifyHpChanged();
        player.SetStat(stats);
        player.SetCharacter(character);
        player.SetWeapon(character.WeaponSO!);
        if (player.CanAim) player.WeaponBehavior?.ResetWeapon();
    }
}
