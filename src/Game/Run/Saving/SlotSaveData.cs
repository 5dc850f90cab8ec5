namespace Game;

/// <summary>What a slot keeps from run to run.</summary>
public sealed class SlotSaveData
{
    public string gameVersion = "0.0.0";
    public bool isClearTutorial;
    public int speedIndex;

    /// <summary>Every ward and relic of the game by its id, and whether the player has held it.</summary>
    public Dictionary<int, bool> deckCollection = [];
    public Dictionary<int, bool> relicCollection = [];

    public Dictionary<int, bool> characterUnlock = [];

    /// <summary>The highest watch cleared with each character; -1 for none.</summary>
    public Dictionary<int, int> clearLevel = [];
    public Dictionary<int, int> characterExp = [];
    public Dictionary<int, bool> characterTutorial = [];

    /// <summary>What shields that never end have gathered, by the id of the ward's copy.</summary>
    public Dictionary<string, int> immortalShieldStackDic = [];
    public int immortalShieldStacks;

    private static int CurrentCharacter => GameDataManager.instance.Saves.Run.selectCharacter;

    /// <summary>Makes this the record of a slot that is used for the first time.</summary>
    public void CreateInitData()
    {
        gameVersion = GameVersion.Text;
        InitData();
        characterUnlock[0] = true;
    }

    public void InitData()
    {
        AddNewContent();
        var count = GameDataManager.instance.Catalogue.Characters.Count;
        for (var id = 0; id <= count; id++)
        {
            AddCharacter(id);
            characterTutorial.TryAdd(id, false);
        }
    }

    /// <summary>Notes what a run shows of its slot, which may have lost its own record.</summary>
    public void LearnFrom(StageProgressData run)
    {
        foreach (var ward in run.playerDecks) deckCollection[ward.id] = true;
        foreach (var relic in run.ownedRelicIDs) relicCollection[relic] = true;
        characterUnlock[run.selectCharacter] = true;
        clearLevel[run.selectCharacter] = Math.Max(HighestWatch(run.selectCharacter), run.selectLevel - 1);
        isClearTutorial |= run.currentFloor > 0 || run.currentNodeIndex > 0;
    }

    /// <summary>Makes room for wards, relics and characters that the record has never heard of.</summary>
    public void AddNewContent()
    {
        var catalogue = GameDataManager.instance.Catalogue;
        foreach (var ward in catalogue.LastingWards) deckCollection.TryAdd(ward.ID, false);
        foreach (var relic in catalogue.Relics) relicCollection.TryAdd(relic.ID, false);
        foreach (var character in catalogue.Characters) AddCharacter(character.ID);
    }

    /// <summary>What the slot knows of a character, also of one that came into the game later.</summary>
    public bool IsUnlocked(int character) => characterUnlock.GetValueOrDefault(character);
    public int HighestWatch(int character) => clearLevel.GetValueOrDefault(character, -1);
    public int Experience(int character) => characterExp.GetValueOrDefault(character);

    public int GetDeckProgress() => ShareOfTrue(deckCollection);
    public int GetRelicProgress() => ShareOfTrue(relicCollection);

    public void SaveCollectionByDeckId(int id) => MarkKnown(deckCollection, id);
    public void SaveCollectionByRelicId(int id) => MarkKnown(relicCollection, id);

    public int GetCurrentCharacterExp() => Experience(CurrentCharacter);

    /// <summary>Unlocks the character that this end of a run earns and answers its id, or 0.</summary>
    public int UnlockCharacterCheck(eResultType result)
    {
        if (!IsUnlocked(1)) return Unlock(1);
        if (result == eResultType.Clear && CurrentCharacter == 1 && !IsUnlocked(2)) return Unlock(2);
        if (CurrentCharacter == 2 && GameDataManager.instance.Catalogue.Characters.Count > 3 && !IsUnlocked(3)) return Unlock(3);
        return 0;

        int Unlock(int id)
        {
            characterUnlock[id] = true;
            return id;
        }
    }

    /// <summary>Adds to what a ward's shield has gathered over all its uses.</summary>
    public void GatherShield(string wardInstance, int value) => immortalShieldStackDic[wardInstance] = GatheredShield(wardInstance) + value;

    /// <summary>A record that somebody has edited gives no more than any run could.</summary>
    public int GatheredShield(string wardInstance) => Math.Clamp(immortalShieldStackDic.GetValueOrDefault(wardInstance), 0, 9999);

    public bool IsCharacterTutorialChecked() => characterTutorial.GetValueOrDefault(CurrentCharacter);
    public void SetCharacterTutorialCompleted() => characterTutorial[CurrentCharacter] = true;

    private void AddCharacter(int id)
    {
        characterUnlock.TryAdd(id, false);
        clearLevel.TryAdd(id, -1);
        characterExp.TryAdd(id, 0);
    }

    private static void MarkKnown(Dictionary<int, bool> collection, int id)
    {
        if (collection.ContainsKey(id)) collection[id] = true;
    }

    /// <summary>In whole percent.</summary>
    private static int ShareOfTrue(Dictionary<int, bool> collection) =>
        collection.Count == 0 ? 0 : Rounding.RoundEven((float)collection.Values.Count(known => known) / collection.Count * 100);
}

/// <summary>How a run ended.</summary>
public enum eResultType { Fail, Clear, Restart }
