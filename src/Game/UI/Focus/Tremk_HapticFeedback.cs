namespace Game;

/// <summary>The vibration of a phone. On a desktop nothing is left of it but the switch, and every start turns that on.</summary>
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
