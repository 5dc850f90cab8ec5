namespace Game;

/// <summary>The vibration of a phone. This game runs on none, so only the player's choice is kept.</summary>
public static class Tremk_HapticFeedback
{
    private const string Key = "Tremk Haptic Toggle";

    public static bool HapticsEnabled
    {
        get => Store.Number(Key, 1) == 1;
        set
        {
            Store.Set(Key, value ? 1 : 0);
            Store.Flush();
        }
    }
}
