namespace Game;

/// <summary>The lines on a character's wards, plain and upgraded.</summary>
public sealed record CharacterLineSprites(Picture? BasicLine, Picture? UpgradedLine);

/// <summary>The lines by which one sees whose ward it is.</summary>
public sealed class CharacterLineDatabaseSO
{
    /// <summary>By the owner's number.</summary>
    public CharacterLineSprites[] CharacterLines { get; init; } = [];
}
