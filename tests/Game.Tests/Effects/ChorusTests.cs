/*
 * Checks the ward that comes once four blanks of one rarity have been taken in a row, and the
 * number shown on a combo orb. The table gives each chorus the change its use must cause, and its
 * keys feed the theory.
 */
namespace Game.Tests;

public sealed class ChorusTests : IDisposable
{
    private readonly WardTrial trial = new();

    public void Dispose() => trial.Dispose();

    /// <summary>What each does when four in a row have made it, which are worth two.</summary>
    public static readonly Dictionary<string, string> Choruses = new()
    {
        ["ChorusOfSparks"] = "foes -2 0 0",
        ["ChorusOfDew"] = "hp 2",
        ["ChorusOfBark"] = "shield 2",
        ["ChorusOfSilence"] = "foe 1 Fainting 2, foe 2 Fainting 2, foe 3 Fainting 2",
        ["ChorusOfCrows"] = "wards 2",
    };

    public static TheoryData<string> Cases => [.. Choruses.Keys];

    [Theory, MemberData(nameof(Cases))]
    public void ARowOfOneRarityBringsAWardOfItsOwn(string chorus)
    {
        var rarity = trial.WardNamed(chorus).Rarity;
        // Current HP starts below the maximum, so that the healing of ChorusOfDew can show.
        trial.Player.SetStat(new(50, 20));
        var spawner = trial.Battle.ScrollSpawner;
        for (var i = 0; i < 3; i++) spawner.WaitingSpawnList.Add(new(new(trial.WardNamed("InkDart"), 0)));
        for (var i = 0; i < 4; i++) trial.Take(WardTrial.Blank(rarity));
        trial.Battle.ClearCombo();
        trial.Game.Run(0.6f);
        // Four blanks and the ward they brought make five.
        Assert.Equal(5, trial.Player.ScrollCollector!.TotalCollectCount);
        Assert.Equal(Choruses[chorus], trial.UseTray());
    }

    [Fact]
    public void TheOrbFollowsTheStatusesOfItsOwner()
    {
        var chorus = new UncommonComboEffect();
        chorus.Init(trial.Player, new ScrollSO(), 5);
        List<int> shown = [chorus.DisplayValue];
        chorus.OnChangedDisplayValue += shown.Add;
        trial.Player.StatusMgr.AddBuff(eDebuffType.ShieldBlock, 1);
        trial.Player.StatusMgr.RemoveSpecificDebuff(eDebuffType.ShieldBlock);
        trial.Player.Start(chorus.Execute(new(trial.Player)));
        trial.Player.StatusMgr.AddBuff(eDebuffType.ShieldBlock, 1);
        // The first 3 is read before listening. Blocking shield sends 0, lifting the block sends
        // 3, and once the orb has been executed a new block sends nothing.
        Assert.Equal([3, 0, 3], shown);
    }
}
