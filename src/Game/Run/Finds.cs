namespace Game;

/// <summary>The wards and relics that can be found in the run. The pupil's experience adds to them.</summary>
public sealed class Finds(Catalogue catalogue, Saves saves, Run run)
{
    private static readonly ScrollPool[] LockedWards = [ScrollPool.Level1, ScrollPool.Level3, ScrollPool.Level5];

    /// <summary>What anybody can find, and what won battles offer: neither a pupil's own wards nor those that belong to another pupil's hands.</summary>
    public List<ScrollSO> NeutralWards
    {
        get
        {
            var wards = catalogue.WardsOf(ScrollPool.Neutral);
            wards.RemoveAll(ward => ward.Character is { } owner && owner.CodeName != run.Pupil?.CodeName);
            var locked = catalogue.WardsOf(LockedWards);
            foreach (var id in saves.Run.unlockDeckIDs)
            {
                var unlocked = locked.Find(ward => ward.ID == id);
                if (unlocked is null) Log.Warning($"'unlockDeckIDs'에 저장된 ID [{id}]에 해당하는 부적을 'scrollSOLockList'에서 찾을 수 없습니다. (Null 반환)");
                else if (!wards.Contains(unlocked)) wards.Add(unlocked);
            }
            return wards;
        }
    }

    /// <summary>The pupil's own wards.</summary>
    public List<ScrollSO> OwnWards
    {
        get
        {
            if (run.Pupil is not { } pupil) return [];
            var unlocked = pupil.DedicatedLockedScrollList.Where(ward => saves.Run.unlockDeckIDs.Contains(ward.ID));
            return [.. pupil.DedicatedScrollList.Union(unlocked)];
        }
    }

    public List<ScrollSO> Wards => [.. NeutralWards.Union(OwnWards)];

    public List<RelicSO> Relics
    {
        get
        {
            var relics = catalogue.RelicsOf(RelicPool.Ordinary);
            relics.RemoveAll(relic => relic.UselessTo is { } pupil && pupil.CodeName == run.Pupil?.CodeName);
            var locked = catalogue.RelicsOf(RelicPool.Level2, RelicPool.Level4);
            var unlocked = saves.Run.unlockRelicIDs.Select(id => locked.Find(relic => relic.ID == id)).OfType<RelicSO>();
            return [.. relics.Union(unlocked)];
        }
    }
}
