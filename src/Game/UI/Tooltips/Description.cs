namespace Game;

/// <summary>One row of a tooltip. The kind of status, intent or ability picks the picture before the title.</summary>
public sealed record Description(string descName, string descTxt, Enum? spriteType = null, string? spriteKey = null)
{
    public static Description Of(DescInfo info) => new(info.Title, info.Description, info.Type, info.SpriteKey);
}

/// <summary>The title and text that an icon keeps for its tooltip.</summary>
public readonly record struct DescInfo(string Title, string Description, Enum? Type = null, string? SpriteKey = null);
