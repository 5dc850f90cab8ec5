namespace Game;

/// <summary>The kinds of steps in an enemy's turn.</summary>
public enum EnemyPattern { Attack, Shield, Strength, Debuff, Ability }

/// <summary>One step of an enemy's turn.</summary>
public sealed record Pattern : IChecked
{
    public EnemyPattern patternName { get; init; }

    /// <summary>What a Debuff step gives.</summary>
    public eDebuffType debuffType { get; init; }

    /// <summary>The value is drawn between these two, both included. An attack that draws 0 repeats the step before it.</summary>
    public int minValue { get; init; }
    public int maxValue { get; init; }

    /// <summary>The value in the turn that is planned.</summary>
    public int value { get; set; }

    IEnumerable<string> IChecked.FaultsAmong(Catalogue catalogue) =>
        patternName == EnemyPattern.Debuff ? IChecked.WrongStatus(catalogue, eEntityControlType.Player, debuffType) : [];
}

/// <summary>One turn that an enemy may choose: its steps in order.</summary>
public sealed class PatternList : IChecked
{
    public List<Pattern> patternList { get; init; } = [];

    IEnumerable<string> IChecked.Faults =>
        patternList is [{ patternName: EnemyPattern.Attack, minValue: 0 }, ..] ? ["The attack repeats the step before it, and there is none."] : [];
}
