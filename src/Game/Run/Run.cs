namespace Game;

/// <summary>The run being played: how it begins, goes on from node to node and from act to act, and ends.</summary>
public sealed class Run(Catalogue catalogue, Saves saves, Satchel satchel)
{
    /// <summary>Whoever stands before the first lord within this time has achieved a feat.</summary>
    private const float QuickActSeconds = 900;

    /// <summary>None before the first battle of the act, and of a run that has been taken up.</summary>
    private Picture[]? lastPlace;

    public PlayerCharacterSO? Pupil { get; private set; }
    public AbyssManager Watch { get; } = new();

    /// <summary>The node being played, its stage, and which of the act's lords waits at the end.</summary>
    public NodeType Node { get; set; }
    public StageSO? Stage { get; set; }
    public int LordIndex { get; set; }

    /// <summary>The landscape of the last battle; before the first one, that of the act's beginning.</summary>
    public Picture[] Place => lastPlace ?? Stage!.BackgroundSpriteList[1];

    /// <summary>From the sight of the enemies until their node is cleared. Whoever stops meanwhile fights them again, so nothing is saved.</summary>
    public bool IsFighting { get; private set; }

    /// <summary>The battle is the challenge of a strange meeting.</summary>
    public bool IsEliteChallenge { get; set; }

    public bool IsAtLord => Node == NodeType.Boss;
    public bool IsInLastAct => saves.Run.currentFloor >= catalogue.Floors.TopFloor;

    public void SetPupil(int id) => Pupil = catalogue.CopyPupil(id);

    /// <summary>Begins a run in the selected slot, which must have none. It is saved once, when it is complete.</summary>
    public void Begin(PlayerCharacterSO pupil, int watch = 0)
    {
        var run = new StageProgressData { selectCharacter = pupil.ID, selectLevel = watch };
        run.InitData();
        saves.AddRun(run);
        EnterAct();
        SetPupil(pupil.ID);
        saves.Slot.immortalShieldStackDic.Clear(); // of wards that are gone
        satchel.Pack(Pupil!);
        Watch.SetAbyssLevel(watch);
        Watch.CurseDeck();
        var hp = Watch.PlayerHp(pupil.DefaultStats.MaxHp);
        run.saveStats = new SaveStats(hp, hp);
        var reached = catalogue.Experience.At(saves.Slot.Experience(pupil.ID)).Level;
        for (var level = 1; level <= reached; level++) run.UnlockReward(pupil, level);
        IsFighting = IsEliteChallenge = false;
        satchel.Note();
        saves.WriteNewRun();
    }

    /// <summary>Begins a run in the place of the one in the selected slot.</summary>
    public void Restart(int pupil, int watch)
    {
        if (saves.Runs.ContainsKey(saves.Selected)) End();
        Begin(catalogue.Characters[pupil], watch);
    }

    /// <summary>
    /// The very first start: a run with the first pupil, straight into the first lesson. False when the first slot has a run already: it
    /// stays as it is, and the title goes on.
    /// </summary>
    public bool BeginFirst()
    {
        if (saves.Runs.ContainsKey(0))
        {
            MarkIntroSeen();
            return false;
        }
        saves.Select(0);
        Begin(catalogue.Characters[0]);
        FadeSceneManager.Instance.FadeOut(0.5f, () =>
        {
            MarkIntroSeen();
            Scenes.Load(GameDataManager.TutorialScene);
        });
        return true;
    }

    /// <summary>Takes up the saved run of the selected slot. False when the game no longer has its pupil: then the run stays as it is.</summary>
    public bool Resume()
    {
        saves.LoadSlots(); // whatever a scene did to the run after the player had left it does not count
        SetPupil(saves.Run.selectCharacter);
        if (Pupil is null) return false;
        saves.Run.SetStartTime();
        (Stage, lastPlace) = (catalogue.Floors.GetFloorStageList()[saves.Run.currentStageIndex], null);
        satchel.Unpack();
        Watch.SetAbyssLevel(saves.Run.selectLevel);
        IsFighting = IsEliteChallenge = false;
        Save();
        return true;
    }

    /// <summary>Back to the title. The run waits as it was saved last.</summary>
    public void Leave()
    {
        IsFighting = IsEliteChallenge = false;
        saves.LoadSlots();
    }

    /// <summary>Takes a map that has just been drawn for the act.</summary>
    public void TakeMap(Map map)
    {
        saves.Map = map;
        saves.Run.InitFloor(Stage!.WeaklyCount, Stage.NormalCount);
        Save();
    }

    /// <summary>Enters a node of the map that is open.</summary>
    public void EnterNode(Node node)
    {
        saves.Map!.Enter(node);
        saves.Run.currentNodeIndex = saves.Map.path.Count;
        Save();
    }

    /// <summary>The enemies of the node being played. They are saved at once, so that a battle begun again meets the same ones.</summary>
    public StageEnemyData MeetEnemies()
    {
        var enemies = Stage!.GetStageData(Node);
        Save();
        IsFighting = true;
        return enemies;
    }

    /// <summary>A background for the battle at this node: the first and the last of an act have their own.</summary>
    public Picture[] ChooseBackground()
    {
        var backgrounds = Stage!.BackgroundSpriteList;
        if (IsAtLord) return lastPlace = backgrounds[^1];
        return lastPlace = saves.Run.currentNodeIndex == 1 ? backgrounds[1] : backgrounds[Rng.Range(2, backgrounds.Count - 1)];
    }

    /// <summary>Saves all that the player has gained so far. What follows has to allow that the node is begun anew.</summary>
    public void Save()
    {
        GameDataManager.instance.DescManager.ClosePopup();
        if (IsFighting) return;
        satchel.Note();
        saves.WriteRun();
    }

    /// <summary>
    /// The player has done with the node: its HP, run, slot and map are saved in one stroke, so that nobody can play it or be paid for it
    /// again. Every battle and every room ends with this, and with nothing else.
    /// </summary>
    /// <param name="hp">The player's HP; those of the run when left out.</param>
    public void ClearNode(int? hp = null)
    {
        if (hp is { } left) saves.Run.saveStats!.SetCurrentHp(left);
        if (saves.Map is null)
        {
            Log.Warning("[Run] There is no map on which the node could be marked as cleared.");
            return;
        }
        IsFighting = false;
        saves.Map.Clear();
        saves.Run.CloseShop();
        Save();
    }

    /// <summary>A lord has fallen: on to the next act as soon as his node is cleared, or to the last words of the run.</summary>
    public void EndAct()
    {
        var run = saves.Run;
        if (IsInLastAct)
        {
            saves.Map?.Clear(); // it counts; the end of the run is saved with its result
            AchievementManager.CheckDeckOnClearAllStage(satchel.Wards.DeckList);
            AchievementManager.CheckRelicOnClearAllStage(satchel.Relics);
            return;
        }
        if (run is { currentFloor: 0, playTime: <= QuickActSeconds }) AchievementManager.Unlock(eAchievement.Clear_15m_9);
        run.currentFloor++;
        run.currentNodeIndex = 0;
        EnterAct();
    }

    /// <summary>Ends the run. What it has brought to the slot is saved in the same stroke.</summary>
    public void End()
    {
        IsFighting = IsEliteChallenge = false;
        saves.EndRun(saves.Selected);
    }

    private void MarkIntroSeen()
    {
        saves.Shared.isViewIntro = true;
        saves.WriteShared();
    }

    private void EnterAct()
    {
        (Stage, lastPlace) = (catalogue.Floors.GetFloorData(), null);
        saves.Run.InitFloor(Stage.WeaklyCount, Stage.NormalCount);
    }
}
