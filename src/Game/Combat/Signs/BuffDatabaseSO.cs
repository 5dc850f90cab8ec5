using System.Text.Json;

namespace Game;

/// <summary>What an intent or a tooltip row is about, where that is no status.</summary>
[DrawnAs("intent-")]
public enum eEntityPattern { Attack, Shield, Buff, Debuff, Ability, HidePattern, Resilience, Critical }

/// <summary>The picture of an intent or a status; none in an empty icon.</summary>
public readonly record struct BuffIcon(Picture? colorIcon);

/// <summary>The icons of all intents, statuses and abilities. Their drawings bear the names of the types.</summary>
public static class BuffDatabaseSO
{
    /// <summary>The icon of a kind of intent, status or ability; an empty one when it is missing.</summary>
    public static BuffIcon GetIcon(Enum? type)
    {
        if (type is null) return default;
        var drawing = DrawingOf(type);
        if (Assets.HasPicture(drawing)) return new(Assets.Picture(drawing));
        Log.Error(Missing(type));
        return default;
    }

    /// <summary>Says that the icon of this type is missing.</summary>
    internal static string Missing(Enum type) => $"Nobody has drawn the sign of {type}: there is no \"{DrawingOf(type)}\".";

    private static string DrawingOf(Enum type) => DrawnAsAttribute.BeginningOf(type) + JsonNamingPolicy.KebabCaseLower.ConvertName(type.ToString());
}
