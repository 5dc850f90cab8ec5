using System.Text.Json.Serialization;

namespace Game;

/// <summary>The HP of a combatant. The player's outlive the battle and are saved with the run.</summary>
[method: JsonConstructor]
public sealed class SaveStats(int maxHp, int currentHp)
{
    public int CurrentHp { get; private set; } = currentHp;
    public int MaxHp { get; private set; } = maxHp;

    /// <summary>The current HP stay, even above the new maximum.</summary>
    public void SetMaxHp(int value) => MaxHp = Math.Max(0, value);

    /// <summary>Gained HP come filled; of lost ones only those above the new maximum are taken.</summary>
    public int AddMaxHp(int value)
    {
        SetMaxHp(MaxHp + value);
        if (value > 0) AddCurrentHp(value);
        else if (CurrentHp > MaxHp) CurrentHp = MaxHp;
        return MaxHp;
    }

    public int AddCurrentHp(int value)
    {
        SetCurrentHp(CurrentHp + value);
        return CurrentHp;
    }

    public void SetCurrentHp(int value) => CurrentHp = Math.Clamp(value, 0, MaxHp);

    /// <summary>May go beyond the maximum.</summary>
    public int AddCurrentHpOverMax(int value) => CurrentHp += value;
}
