namespace Game;

/// <summary>
/// Everything that <c>content/data</c> defines. Each member is read from the file of its name, or from all files in the folder
/// of its name; a new kind of content needs no more than a member here. Without what is required there is no game.
/// </summary>
public sealed class Catalogue
{
    public required List<PlayerCharacterSO> Characters { get; init; } = [];
    public required List<WeaponSO> Weapons { get; init; } = [];
    public required List<ScrollSO> Wards { get; init; } = [];

    /// <summary>How wards strike and what answers their gains. Of several answers for an effect the first counts.</summary>
    public required List<EffectSet> Families { get; init; } = [];

    /// <summary>How wards look, one for each rarity.</summary>
    public required List<ScrollVisualSO> Looks { get; init; } = [];

    /// <summary>What wanders onto the field by itself and stands in the way of shots.</summary>
    public required List<ObstructionSO> Obstacles { get; init; } = [];

    /// <summary>What else can lie on the field.</summary>
    public required List<SpawnableSO> FieldItems { get; init; } = [];
    public required List<RelicSO> Relics { get; init; } = [];
    public required List<BuffSO> Statuses { get; init; } = [];
    public required List<EnemySO> Enemies { get; init; } = [];
    public required List<StageSO> Stages { get; init; } = [];

    /// <summary>How places look on every map.</summary>
    public required List<NodeBlueprint> NodeBlueprints { get; init; } = [];

    /// <summary>What the map of each act is drawn from.</summary>
    public required List<MapConfig> Maps { get; init; } = [];
    public List<MysteryEventSO> Events { get; init; } = [];

    public required FloorSO Floors { get; init; }
    public required RoomItems Rooms { get; init; }
    public required Lesson Lesson { get; init; }
    public required Experience Experience { get; init; }
    public required AudioSettings Audio { get; init; }

    /// <summary>Reads a folder.</summary>
    /// <exception cref="ContentFaults">Something in it makes no sense.</exception>
    public static Catalogue Read(string folder)
    {
        var catalogue = ContentReader.ReadAll(folder);
        catalogue.Characters.Sort(static (a, b) => a.ID.CompareTo(b.ID));
        foreach (var character in catalogue.Characters) catalogue.HandOut(character);
        return catalogue;
    }

    /// <summary>The ward that a run of this rarity makes; not every rarity has one.</summary>
    public ScrollSO? ComboOf(eObjectRarity rarity) => Wards.Find(ward => ward.Rarity == rarity && ward.GetEffectsByLevel(0) is [IComboEffect, ..]);

    /// <summary>What is seen and heard when an effect of this kind gives something.</summary>
    public EffectSet? AnswerTo(BaseDeckEffect effect) => Families.Find(family => family.Answers.Any(kind => kind.IsInstanceOfType(effect)));

    /// <summary>The wards that a run can hold. Others exist only within a battle, and saves never name them.</summary>
    public List<ScrollSO> LastingWards => Wards.FindAll(ward => ward.Pool != ScrollPool.None);

    /// <summary>A ward by the id under which it is saved, or none.</summary>
    public ScrollSO? FindWard(int id)
    {
        var found = LastingWards.Find(ward => ward.ID == id);
        if (found is null) Log.Warning($"ID [{id}] 부적을 찾을 수 없습니다. (DB 미등록)");
        return found;
    }

    /// <summary>What a saved map was drawn from; the map of its stage when the game no longer knows the name.</summary>
    public MapConfig MapOf(Map map, StageSO stage)
    {
        if (Maps.Find(config => config.CodeName == map.configName) is { } known) return known;
        Log.Warning($"[Catalogue] There is no map named \"{map.configName}\".");
        return Maps[stage.Act];
    }

    /// <summary>The stage whose road a map shows. Behind a beaten lord the run is in the next act already, and has no map of it yet.</summary>
    public StageSO StageOf(Map? map, StageSO now)
    {
        var act = Maps.FindIndex(config => config.CodeName == map?.configName);
        return act < 0 || act == now.Act ? now : Floors.StagesOf(act)[0];
    }

    /// <summary>A pupil's definition as a copy that a run may change, or none.</summary>
    public PlayerCharacterSO? CopyPupil(int id)
    {
        if (id >= 0 && id < Characters.Count) return (PlayerCharacterSO)Characters[id].Clone();
        Log.Error($"Invalid character index: {id}");
        return null;
    }

    public List<ScrollSO> WardsOf(params ScrollPool[] pools) => Wards.FindAll(ward => pools.Contains(ward.Pool));
    public List<RelicSO> RelicsOf(params RelicPool[] pools) => Relics.FindAll(relic => pools.Contains(relic.Pool));
    public List<TemporaryRelicSO> LentRelicsOf(params RelicPool[] pools) => [.. RelicsOf(pools).OfType<TemporaryRelicSO>()];

    /// <summary>A relic that strange meetings lend, by the id under which it is saved, or none.</summary>
    public TemporaryRelicSO? FindLentRelic(int id) => LentRelicsOf(RelicPool.EventChallenge, RelicPool.EventReward).Find(relic => relic.ID == id);

    /// <summary>The templates of all statuses that one side can bear. Of several for one type the first counts.</summary>
    public List<StatusBase> StatusesOf(eEntityControlType side) =>
        [.. Statuses.Where(status => status.Bearer is null || status.Bearer == side).OrderBy(status => status.Bearer is null).Select(status => status.Status).OfType<StatusBase>()];

    /// <summary>Gives a character the wards and relics that name it.</summary>
    private void HandOut(PlayerCharacterSO character)
    {
        character.DedicatedScrollList = [.. OwnWards(ScrollPool.Own), .. OwnWards(ScrollPool.Neutral)];
        character.Level1Reward = OwnWards(ScrollPool.Level1);
        character.Level3Reward = OwnWards(ScrollPool.Level3);
        character.Level5Reward = OwnWards(ScrollPool.Level5);
        character.DedicatedLockedScrollList = [.. character.Level1Reward, .. character.Level3Reward, .. character.Level5Reward];
        character.StartRelicSO = OwnRelics(RelicPool.Start).FirstOrDefault();
        character.Level2Reward = OwnRelics(RelicPool.Level2);
        character.Level4Reward = OwnRelics(RelicPool.Level4);

        List<ScrollSO> OwnWards(ScrollPool pool) => Wards.FindAll(ward => ward.Pool == pool && ward.Character == character);
        List<RelicSO> OwnRelics(RelicPool pool) => Relics.FindAll(relic => relic.Pool == pool && relic.Character == character);
    }
}

/// <summary>What earns experience, and how much a character needs.</summary>
public sealed class Experience
{
    /// <summary>From each level to the next.</summary>
    public IReadOnlyList<int> LevelNeedExp { get; init; } = [];

    /// <summary>What it takes in all to reach a level.</summary>
    public int NeededFor(int level) => LevelNeedExp.Take(level).Sum();

    /// <summary>The level that somebody with this experience has reached, and what is there for the next one.</summary>
    public (int Level, int Gained) At(int experience)
    {
        for (var level = 0; level < LevelNeedExp.Count; level++)
        {
            if (experience < LevelNeedExp[level]) return (level, Math.Max(0, experience));
            experience -= LevelNeedExp[level];
        }
        return (LevelNeedExp.Count, 0);
    }

    /// <summary>In the order of <see cref="eExpQuest"/>.</summary>
    public IReadOnlyList<QuestSO> Quests { get; init; } = [];
}
