namespace Playtest;

/// <summary>How well somebody plays.</summary>
/// <param name="Lines">How many lines they look at before each shot.</param>
/// <param name="JudgesWards">They know what wards are worth. Others count them when they shoot, and take what comes.</param>
public sealed record Skill(int Lines, bool JudgesWards = true)
{
    public static readonly Skill Beginner = new(2, JudgesWards: false), Good = new(4), Careful = new(12);
}
