using Engine;
using Playtest;

namespace Game.Tests;

/// <summary>What relics show on the relic bar while they count.</summary>
public class RelicCountTests
{
    [Theory]
    [InlineData("NotchedBracer", "1 2 0 1")]
    [InlineData("ThirdArm", "2 3 0 0 1")] // the fourth turn has two shots
    [InlineData("FourthBell", "2 3 0 0")]
    public void CountsTurns(string relic, string shown) => Assert.Equal(shown, Count(relic, shown.Split(' ').Length, trial => trial.Shoot()));

    [Theory]
    [InlineData("FencersFootnote", "1 2 3 4 5 1")]
    [InlineData("CopyistsAwl", "1 2 0 1 2 0")]
    public void CountsUsedWards(string relic, string shown) => Assert.Equal(shown, Count(relic, shown.Split(' ').Length, trial => trial.Use(WardTrial.Blank(eObjectRarity.Event))));

    [Theory]
    [InlineData("SparkingClasp", "1 2 3 4 5 0 1")]
    [InlineData("BrassBookend", "1 2 3 4 5 0 1")]
    [InlineData("RubberSeal", "1 2 3 4 5 6 7")] // nothing is in the air that could bounce
    public void CountsTakenWards(string relic, string shown) => Assert.Equal(shown, Count(relic, shown.Split(' ').Length, trial => trial.Fill(1)));

    /// <summary>Seven wards in one shot, with a relic that pays for every three: the next shot of the turn begins with what they earned.</summary>
    [Fact]
    public void BouncesAreEarnedForTheWholeTurn()
    {
        var seal = new CollectScroll { conditionCount = 3 };
        using var battle = new PlayedBattle(new BattleSetup
        {
            Deck = "",
            Arrange = game =>
            {
                game.AddRelic(new RelicSO { ID = 29998, CodeName = "Seal", Effect = seal });
                game.AddRelic(new RelicSO { ID = 29999, CodeName = "Arm", Effect = new ExtraShotRelicEffect { turnInterval = 2 } });
            },
        });
        Assert.True(battle.UntilAim());
        battle.EndTurn();
        Assert.True(battle.UntilNext());
        Assert.Equal((0, 2), Shoot(wards: 7));
        Assert.Equal((2, 0), Shoot(wards: 2));
        Assert.Equal((0, 0), Shoot(wards: 0));

        (int AtStart, int Earned) Shoot(int wards)
        {
            battle.Shoot(60);
            battle.Game.RunFrames(2);
            var arrow = battle.Player.WeaponBehavior!.AliveDragProjectiles[0];
            var start = arrow.MaxCollisions;
            for (; wards > 0; wards--) battle.Player.ScrollCollector!.Collect((Scroll)battle.Battle.ScrollSpawner.Spawn(new(WardTrial.Blank(eObjectRarity.Event)))!);
            var end = arrow.MaxCollisions;
            Assert.True(battle.UntilNext());
            return (start - battle.Player.WeaponBehavior.MaxCollisions, end - start);
        }
    }

    /// <summary>Also what has been counted while the strip was away is shown when it comes back.</summary>
    [Fact]
    public void TheRelicBarFollows()
    {
        using var trial = new WardTrial(relics: "SparkingClasp");
        var bar = Running.Scenes.FindFirst<RelicRow>()!.Object;
        var label = bar.GetInChildren<RelicItem>()!.countTxt;
        Assert.False(label.Object.Active);
        trial.Fill(2);
        Assert.Equal("2", label.Text);
        bar.Active = false;
        trial.Fill(2);
        bar.Active = true;
        Assert.Equal("4", label.Text);
        trial.Fill(2);
        Assert.False(label.Object.Active);
    }

    private static string Count(string relic, int times, Action<WardTrial> act)
    {
        using var trial = new WardTrial(relics: relic);
        var effect = trial.Player.RelicMgr.relics.Single().Effect;
        List<int> shown = [];
        var last = effect.DisplayCount;
        effect.onDisplayCountChanged += count => last = count;
        for (; times > 0; times--)
        {
            act(trial);
            shown.Add(last);
        }
        return string.Join(' ', shown);
    }
}
