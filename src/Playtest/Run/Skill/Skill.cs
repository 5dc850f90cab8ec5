namespace Playtest;

/// <summary>How well somebody plays.</summary>
/// <param name="Lines">How many lines they look at before each shot.</param>
/// <param name="KnowsGame">They know what wards are worth and where a way leads. Others count wards when they shoot, take the rarest, and leave the rest to chance.</param>
public sealed record Skill(int Lines, bool KnowsGame = true)
{
    public static readonly Skill Beginner = new(2, KnowsGame: false), Good = new(4);
}
