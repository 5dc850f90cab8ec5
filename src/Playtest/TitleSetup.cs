namespace Playtest;

/// <summary>What lies in the slots when the title opens, and with which panel it does.</summary>
public sealed record TitleSetup
{
    public eReturnTitleType Panel { get; init; }

    /// <summary>The pupils of the runs in the three slots; "-" for a slot without one.</summary>
    public string Runs { get; init; } = "- - -";

    /// <summary>What every pupil has learned in the first slot, and the latest watch that all have come through: -1 for none.</summary>
    public int Experience { get; init; }
    public int Watch { get; init; } = -1;

    /// <summary>Nobody has heard yet how it all began.</summary>
    public bool IsFirstStart { get; init; }

    public void Open()
    {
        var game = GameDataManager.instance;
        foreach (var (slot, name) in Runs.Split(' ').Index().Reverse())
        {
            if (name == "-") continue;
            game.Saves.Select(slot);
            game.Run.Begin(Names.Find(name, game.Catalogue.Characters), Math.Max(0, Watch));
        }
        game.Saves.Select(0);
        for (var pupil = 0; pupil < game.Catalogue.Characters.Count; pupil++)
        {
            game.Saves.Slot.characterUnlock[pupil] |= Experience > 0 || Watch >= 0;
            game.Saves.Slot.characterExp[pupil] = Experience;
            game.Saves.Slot.clearLevel[pupil] = Watch;
        }
        game.Saves.WriteSlot();
        game.Saves.Shared.isViewIntro = !IsFirstStart;
        game.Saves.WriteShared();
        game.returnTitleType = Panel;
        Scenes.Load(GameDataManager.TitleScene);
    }
}
