namespace Game;

/// <summary>Who learns in the first lesson, with what, from whom. None of it belongs to the run.</summary>
public sealed class Lesson : IHasTerms, IChecked
{
    public required PlayerCharacterSO CharacterSO { get; init; }

    /// <summary>Weak enough that wards are worth the trouble.</summary>
    public required WeaponSO WeaponSO { get; init; }

    /// <summary>The teacher. It has to live through the part without wards.</summary>
    public required EnemySO EnemySO { get; init; }

    /// <summary>The wards, and how many copies of each.</summary>
    public required Dictionary<SpawnableSO, int> SpawnableSOs { get; init; }

    /// <summary>The films: how to hit an enemy, and how to collect wards.</summary>
    public IReadOnlyList<string> TutorialVideoReferences { get; init; } = [];

    IEnumerable<string> IHasTerms.Terms => ["Tutorial/Phase_2_Guide_Drag", "Tutorial/Phase_2_Guide_Keys", "Tutorial/Phase_2_Guide_Press", "Tutorial/Phase_3_Guide"];

    IEnumerable<string> IChecked.Faults => IChecked.MissingFilms(TutorialVideoReferences);
}
