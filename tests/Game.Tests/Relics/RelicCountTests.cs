/*
 * Checks the figure that a relic shows while it counts, both as the effect reports it and as the
 * bar draws it. The first tests hand AssertCounts a relic, an act and the row of figures that
 * repeating the act should give. The others play a battle or a trial themselves, because their
 * result hangs on turns, on an arrow in flight or on the layout of the bar.
 */
namespace Game.Tests;

/// <summary>What relics show on the relic bar while they count.</summary>
public class RelicCountTests
{
    [Fact]
    public void CountsTurns()
    {
        // With a targetShot of 3 the third shot sets the figure back to 0, and the fourth counts
        // as 1 again.
        AssertCounts("1 2 0 1", new GrantBuffOnNthShotEffect { targetShot = 3 }, trial => trial.Shoot());
        AssertCounts("2 3 0 0 1", new ExtraShotRelicEffect { turnInterval = 4 }, trial => trial.Shoot()); // the fourth turn has two shots
        AssertCounts("2 3 0 0", new TurnTimedShieldEffect { targetTurn = 4 }, trial => trial.Shoot());
    }

    [Fact]
    public void CountsUsedWards()
    {
        // The two count differently at their goal: this one shows the full 5 and goes on with 1,
        // the next falls to 0 on its third ward.
        AssertCounts("1 2 3 4 5 1", new GrantCounterOnNthScrollEffect { targetCount = 5 }, trial => trial.Use(WardTrial.Blank(eObjectRarity.Event)));
        AssertCounts("1 2 0 1 2 0", new GrantPierceOnNthScrollEffect { targetCount = 3 }, trial => trial.Use(WardTrial.Blank(eObjectRarity.Event)));
    }

    [Fact]
    public void CountsTakenWards()
    {
        AssertCounts("1 2 3 0 1", new ScrollHitTriggerDamageEffect { hitThreshold = 4 }, trial => trial.Fill(1));
        AssertCounts("1 2 3 0 1", new IncreaseStrengthOnHitCountEffect { conditionCount = 4 }, trial => trial.Fill(1));
        AssertCounts("1 2 3 4 5", new CollectScroll { conditionCount = 4 }, trial => trial.Fill(1)); // nothing is in the air that could bounce
    }

    /// <summary>Eight wards open the battle, five follow in the second turn.</summary>
    [Fact]
    public void CountsWardsThatComeAfterTheFirstTurn()
    {
        using var battle = new PlayedBattle(new BattleSetup { Deck = "InkDart*20", Relics = "DewCatcher" }).AtAim();
        var relic = battle.Player.RelicMgr.relics.Single().Effect;
        // The eight opening wards leave the figure at 0, so the 5 below are those of the second
        // turn alone.
        Assert.Equal(0, relic.DisplayCount);
        battle.EndTurn();
        Assert.True(battle.UntilAim());
        Assert.Equal(5, relic.DisplayCount);
    }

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
                game.Satchel.Add(new RelicSO { ID = 29998, CodeName = "Seal", Effect = seal });
                // With a turnInterval of 2 the second turn has two shots, which is why a turn is
                // passed first. Seven wards earn 7 / 3 = 2 bounces for the second shot. The odd
                // ward does not carry over: with the next two it would make three, yet nothing is
                // earned. The third shot opens a new turn and starts without a bonus.
                game.Satchel.Add(new RelicSO { ID = 29999, CodeName = "Arm", Effect = new ExtraShotRelicEffect { turnInterval = 2 } });
            },
        });
        Assert.True(battle.UntilAim());
        battle.PassTurn();
        Assert.Equal((0, 2), Shoot(wards: 7));
        Assert.Equal((2, 0), Shoot(wards: 2));
        Assert.Equal((0, 0), Shoot(wards: 0));

        (int AtStart, int Earned) Shoot(int wards)
        {
            battle.Shoot(60);
            battle.Game.RunFrames(2);
            var arrow = battle.Player.WeaponBehavior!.AliveDragProjectiles[0];
            var start = arrow.MaxCollisions;
            // Wards are handed to the collector directly, so their number does not depend on where
            // the arrow flies.
            for (; wards > 0; wards--) battle.Player.ScrollCollector!.Collect((Scroll)battle.Battle.ScrollSpawner.Spawn(new(WardTrial.Blank(eObjectRarity.Event)))!);
            var end = arrow.MaxCollisions;
            Assert.True(battle.UntilNext());
            // The weapon is read after the shot has ended; what the arrow had beyond that at its
            // start is the bonus it was given.
            return (start - battle.Player.WeaponBehavior.MaxCollisions, end - start);
        }
    }

    /// <summary>Also what has been counted while the strip was away is shown when it comes back.</summary>
    [Fact]
    public void TheRelicBarFollows()
    {
        using var trial = new WardTrial(new ScrollHitTriggerDamageEffect { hitThreshold = 6, showCounterText = true });
        var bar = Scenes.FindFirst<RelicRow>()!.Object;
        var label = bar.GetInChildren<RelicItem>()!.countTxt;
        // The label stays hidden at 0 although showCounterText is set, and hides again when the
        // sixth ward meets the threshold.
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

    /// <summary>However close they stand: no figure lies behind a neighbour, and nothing leaves the bar.</summary>
    [Theory]
    [InlineData(16)]
    [InlineData(40)]
    public void EveryFigureOfACrowdedBarCanBeRead(int count)
    {
        using var battle = new PlayedBattle(new BattleSetup
        {
            Relics = "",
            Arrange = game =>
            {
                // Multiples of 3 or 7 show a figure, which gives lone figures as well as direct
                // neighbours such as 6 and 7 or 14 and 15.
                for (var i = 0; i < count; i++) game.Satchel.Add(new RelicSO
                {
                    ID = 29000 + i, CodeName = "HonestScale", Effect = new Counted { showCounterText = i % 3 == 0 || i % 7 == 0 },
                });
            },
        });
        battle.Game.RunFrames(5);
        var bar = Scenes.FindFirst<RelicRow>()!.Object;
        var icons = bar.GetAllInChildren<RelicItem>(); // the later ones are drawn over the earlier ones
        Assert.Equal(count, icons.Count);
        Assert.Contains(icons, icon => icon.countTxt.Object.Active);
        for (var i = 0; i < count; i++)
        {
            var figure = icons[i].countTxt.Object.Rect!.WorldBounds.Center;
            // Icons before this one need no check, as they lie beneath it. The centre of the
            // figure stands for the whole.
            if (icons[i].countTxt.Object.Active) Assert.DoesNotContain(icons.Skip(i + 1), other => other.Object.Rect!.WorldBounds.Contains(figure));
            if (i > 0) Assert.True(icons[i].Object.Rect!.WorldBounds.Min.X >= icons[i - 1].Object.Rect!.WorldBounds.Max.X - 0.01f);
        }
        // The left edge of the relic count is where the room for icons ends.
        var end = Scenes.FindFirst<RelicCount>()!.Object.Rect!.WorldBounds.Min.X;
        Assert.All(icons, icon => Assert.True(icon.Object.Position.X < end));
    }

    /// <summary>
    /// Acts once for each figure in the expected text, so that text also sets the number of steps.
    /// </summary>
    private static void AssertCounts(string expected, BaseRelicEffect relic, Action<WardTrial> act)
    {
        using var trial = new WardTrial(relic);
        var effect = trial.Player.RelicMgr.relics.Single().Effect;
        List<int> shown = [];
        // An act that reports no change repeats the last figure; this start value serves until the
        // first report.
        var last = effect.DisplayCount;
        effect.onDisplayCountChanged += count => last = count;
        foreach (var _ in expected.Split(' '))
        {
            act(trial);
            shown.Add(last);
        }
        Assert.Equal(expected, string.Join(' ', shown));
    }

    private sealed class Counted : BaseRelicEffect
    {
        /// <summary>
        /// A fixed figure above 0, since a label with a count of 0 would be hidden.
        /// </summary>
        public override int DisplayCount => 8;
    }
}
