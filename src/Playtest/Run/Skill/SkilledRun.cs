namespace Playtest;

/// <summary>How a run went that somebody played who knows the game.</summary>
public sealed record SkilledRun(Hand Hand, int Watch)
{
    public bool IsWon { get; set; }
    public List<FoughtBattle> Battles { get; } = [];

    /// <summary>What lay in the satchel when the first lord was beaten; nothing when he never was.</summary>
    public List<string> Wards { get; } = [];
    public List<string> Relics { get; } = [];

    /// <summary>What was answered in strange meetings: the code name of the meeting and the number of the answer.</summary>
    public List<string> Answers { get; } = [];

    /// <summary>Everything that went wrong.</summary>
    public List<string> Faults { get; } = [];
}

/// <param name="Act">From 0.</param>
/// <param name="Foes">The code name of the encounter.</param>
/// <param name="LostHp">As a share of all that the pupil can have.</param>
public sealed record FoughtBattle(int Act, eEnemyGroup Group, string Foes, int Turns, int Wards, float LostHp, bool IsWon);
