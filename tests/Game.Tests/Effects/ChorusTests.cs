namespace Game.Tests;

public sealed class ChorusTests : IDisposable
{
    private readonly WardTrial trial = new();

    public void Dispose() => trial.Dispose();

    /// <summary>Four in a row are worth two.</summary>
    [Theory]
    [InlineData(eObjectRarity.Basic, "foes -2 0 0")]
    [InlineData(eObjectRarity.Common, "hp 2")]
    [InlineData(eObjectRarity.Uncommon, "shield 2")]
    [InlineData(eObjectRarity.Rare, "foe 1 Fainting 2, foe 2 Fainting 2, foe 3 Fainting 2")]
    [InlineData(eObjectRarity.Curses, "wards 2")]
    public void ARowOfOneRarityBringsAWardOfItsOwn(eObjectRarity rarity, string expected)
    {
        trial.Player.SetStat(new(50, 20));
        var spawner = trial.Battle.ScrollSpawner;
        for (var i = 0; i < 3; i++) spawner.WaitingSpawnList.Add(new(new(trial.WardNamed("InkDart"), 0)));
        for (var i = 0; i < 4; i++) trial.Take(WardTrial.Blank(rarity));
        trial.Battle.ClearCombo();
        trial.Game.Run(0.6f);
        Assert.Equal(5, trial.Player.ScrollCollector!.TotalCollectCount);
        Assert.Equal(expected, trial.UseTray());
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
        Assert.Equal([3, 0, 3], shown);
    }
}
