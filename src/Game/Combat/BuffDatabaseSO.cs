namespace Game;

/// <summary>What an intent or a tooltip row is about, where that is no status.</summary>
public enum eEntityPattern { Attack, Shield, Buff, Debuff, Ability, HidePattern, Resilience, Critical }

/// <summary>The picture of an intent or a status; none in an empty icon.</summary>
public readonly record struct BuffIcon(Picture? colorIcon);

/// <summary>The icons of all intents, buffs and debuffs.</summary>
public sealed class BuffDatabaseSO
{
    public Dictionary<eEntityPattern, BuffIcon> patternIcons { get; init; } = [];
    public Dictionary<eBuffType, BuffIcon> buffSprite { get; init; } = [];
    public Dictionary<eDebuffType, BuffIcon> debuffSprite { get; init; } = [];

    /// <summary>The icon of an <see cref="eEntityPattern"/>, <see cref="eBuffType"/> or <see cref="eDebuffType"/>; an empty one when it is missing.</summary>
    public BuffIcon GetIcon<T>(T value) where T : struct, Enum
    {
        BuffIcon icon = default;
        var isKnown = value switch
        {
            eEntityPattern pattern => patternIcons.TryGetValue(pattern, out icon),
            eBuffType buff => buffSprite.TryGetValue(buff, out icon),
            eDebuffType debuff => debuffSprite.TryGetValue(debuff, out icon),
            _ => false,
        };
        if (!isKnown) Log.Warning($"Sprite not found for type: {value}");
        return icon;
    }
}
