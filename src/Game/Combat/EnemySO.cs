namespace Game;

/// <summary>An enemy: who it is, what it can take, how it looks and sounds.</summary>
public sealed class EnemySO : Definition, IHasTerms, IChecked
{
    /// <summary>The clips that every enemy needs, whatever its plans.</summary>
    private static readonly string[] reactions = ["attack", "hurt", "skill", "cheer"];

    public string EnemyName { get => field.Length > 0 ? field : CodeName; init; } = "";
    public EnemyKind EnemyKind { get; init; }
    public int Id { get; init; }

    /// <summary>The name of the drawing that moves.</summary>
    public string Figure { get; init; } = "";

    /// <summary>The clips of the drawing that show the enemy at rest; the first is the usual one.</summary>
    public IReadOnlyList<string> IdleSpriteList { get; init; } = ["idle"];

    /// <summary>The clips that show it at work; the first is the attack.</summary>
    public IReadOnlyList<string> SkillSpriteList { get; init; } = ["attack"];

    /// <summary>What makes the enemy special, with its numbers and all that it brings onto the field. Each foe has a copy of its own.</summary>
    public EnemyAbilityBase? Ability { get; init; }

    /// <summary>The body, which may be of a class of its own. Each foe has a copy.</summary>
    public Enemy Body { get; init; } = new();

    /// <summary>Its attacks fly to the player, and the enemy stays where it is.</summary>
    public bool Shoots { get; init; }

    /// <summary>The enemy collects wards in a tray of its own.</summary>
    public bool HasTray { get; init; }

    /// <summary>The turns from which the enemy chooses.</summary>
    public IReadOnlyList<PatternList> PlanList { get; init; } = [];

    public int MinHp { get; init; }
    public int MaxHp { get; init; }

    /// <summary>Entry 0 is the ordinary hit.</summary>
    public IReadOnlyList<Template> SkillEffectObjList { get; init; } = [];

    /// <summary>Entry 0 is the ordinary hit.</summary>
    public IReadOnlyList<AudioClip> SkillSoundList { get; init; } = [];

    IEnumerable<string> IHasTerms.Terms =>
        [$"EnemyName/Name_{Id}", $"EnemyDesc/Desc_{Id}", .. EnemyKind == EnemyKind.Boss ? [$"EnemyDesc/BossDesc_{Id}"] : Array.Empty<string>()];

    IEnumerable<string> IChecked.Faults =>
    [
        .. IChecked.MissingLooks(Figure, reactions.Union(IdleSpriteList).Union(SkillSpriteList)),
        .. !Ability.Exists && PlanList.Any(static plan => plan.patternList.Exists(static step => step.patternName == EnemyPattern.Ability))
            ? ["A plan asks for the ability, but there is none."] : Array.Empty<string>(),
    ];

    IEnumerable<string> IChecked.FaultsAmong(Catalogue catalogue)
    {
        if (catalogue.Enemies.Find(other => other.Id == Id) is { } first && first != this) yield return $"{first.CodeName} has the number {Id}, and so its name and its line.";

        // Summons come by the ability of another foe.
        if (EnemyKind != EnemyKind.Summon && catalogue.Lesson.EnemySO != this && !catalogue.Stages.Exists(stage => stage.Encounters.Any(encounter => encounter.EnemyList.Contains(this))))
            yield return $"Nobody meets {CodeName}: it stands in no encounter of a stage.";
    }

    public int GetHp() => Rng.Range(MinHp, MaxHp + 1);
}

public enum EnemyKind { Normal, Elite, Boss, Summon }
