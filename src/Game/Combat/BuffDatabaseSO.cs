using System.Text.Json;

namespace Game;

/// <summary>What an intent or a tooltip row is about, where that is no status.</summary>
public enum eEntityPattern { Attack, Shield, Buff, Debuff, Ability, HidePattern, Resilience, Critical }

/// <summary>The picture of an intent or a status; none in an empty icon.</summary>
public readonly record struct BuffIcon(Picture? colorIcon);

/// <summary>The icons of all intents, buffs and debuffs. Their drawings bear the names of the types.</summary>
public static class BuffDatabaseSO
{
    /// <summary>The icon of an <see cref="eEntityPattern"/>, <see cref="eBuffType"/> or <see cref="eDebuffType"/>; an empty one when it is missing.</summary>
    public static BuffIcon GetIcon<T>(T value) where T : struct, Enum
    {
        var drawing = (value is eEntityPattern ? "intent-" : "status-") + JsonNamingPolicy.KebabCaseLower.ConvertName(value.ToString());
        if (Assets.HasPicture(drawing)) return new(Assets.Picture(drawing));
        Log.Warning($"Sprite not found for type: {value}");
        return default;
    }
}
