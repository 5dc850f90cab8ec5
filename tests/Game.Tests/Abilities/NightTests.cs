/*
 * Fights a pair of foes around one number, the fear that the dark gathers. Wards, whispers and
 * ChangeFear raise it; gluttony, the end and the lamp's Hope lower it. At one, two and three times
 * Level it fades the aim line, hides the wards' faces and makes the lord plan the end. The battle
 * is a field, and xUnit builds a new instance for each test case, so every case starts at its own
 * first aim and Dispose ends it.
 */
namespace Game.Tests;

/// <summary>The Rising Dark and the Last Lamp.</summary>
public sealed class NightTests : IDisposable
{
    /// <summary>
    /// Indices into the lord's plans, as Plan and PlanIndex use them.
    /// </summary>
    private const int Whisper = 0, Gluttony = 2, TheEnd = 3;

    private readonly PlayedBattle battle = new(new BattleSetup { Act = 2, Enemies = "TheRisingDark TheLastLamp", Relics = "", Deck = "PaperScreen*6", Hp = 70 });
    private readonly Enemy lord, lamp;
    private readonly EclipsingTerrorAbility dark;

    public NightTests()
    {
        Assert.True(battle.UntilAim());
        (lord, lamp) = (battle.Enemies[0], battle.Enemies[1]);
        dark = (EclipsingTerrorAbility)lord.AbilityBase!;
    }

    private ScrollSpawner Field => battle.Battle.ScrollSpawner;
    private int Level => dark.FearStackInterval;
    /// <summary>
    /// Relies on Hope being the first sign in the lamp's list.
    /// </summary>
    private int Hope => lamp.BuffAbilityList[0].GetValue();
    /// <summary>
    /// Also true for an empty field, so wards must lie there for this to mean anything.
    /// </summary>
    private bool AreFacesHidden => Field.SpawnedList.TrueForAll(static card => card.CurrentItem!.debuffTurn.ContainsKey(ScrollDebuff.Question));
    /// <summary>
    /// Stricter than the opposite of AreFacesHidden: no debuff of any kind may be left.
    /// </summary>
    private bool AreFacesSeen => Field.SpawnedList.TrueForAll(static card => card.CurrentItem!.debuffTurn.Count == 0);

    /// <summary>The aim fades, the wards lose their faces, the end comes; and what has come goes again.</summary>
    [Fact]
    public void NightFallsWithFear()
    {
        // With a Level of 10 the fear goes 9, 10, 20, 30 on the way up and 29, 19, 0 on the way
        // down. At 29 it is still night, at 19 the faces are back while the aim stays faded, and
        // at 0 that is gone too.
        ChangeFear(Level - 1);
        Assert.False(battle.Player.IsTransparentExpectedPathLine);
        ChangeFear(1);
        Assert.True(battle.Player.IsTransparentExpectedPathLine && AreFacesSeen);
        ChangeFear(Level);
        Assert.True(AreFacesHidden);
        // A ward that arrives during the night must lose its face as well, not just those that lay
        // there when it fell.
        Field.SpawnSpecificScroll(GameDataManager.instance.Catalogue.Wards[0], 1);
        Assert.True(AreFacesHidden);
        Assert.NotEqual(TheEnd, lord.PlanIndex);
        ChangeFear(Level);
        Assert.Equal(TheEnd, lord.PlanIndex);

        ChangeFear(-1);
        Assert.True(dark.IsNight && AreFacesHidden);
        ChangeFear(-Level);
        Assert.True(!dark.IsNight && AreFacesSeen && battle.Player.IsTransparentExpectedPathLine);
        Field.SpawnSpecificScroll(GameDataManager.instance.Catalogue.Wards[0], 1);
        Assert.True(AreFacesSeen);
        ChangeFear(-dark.Fear);
        Assert.False(battle.Player.IsTransparentExpectedPathLine);
        Assert.Empty(battle.Faults);
    }

    /// <summary>Whoever jumps over a level gets what belongs to it, too.</summary>
    [Fact]
    public void ASuddenNightIsCompleteToo()
    {
        ChangeFear(3 * Level);
        Assert.True(battle.Player.IsTransparentExpectedPathLine && AreFacesHidden);
        Assert.Equal(TheEnd, lord.PlanIndex);
    }

    /// <summary>
    /// A whisper adds WhisperFearStack. Gluttony turns one fear into one power, so 2 becomes 1 with
    /// a power of 1, and with no fear there is nothing to gain.
    /// </summary>
    [Theory]
    [InlineData(Whisper, 0, 0)]
    [InlineData(Gluttony, 2, 1)]
    [InlineData(Gluttony, 0, 0)]
    public void TheDarkFeedsOnFear(int plan, int before, int power)
    {
        ChangeFear(before);
        battle.Plan(lord, plan);
        Assert.True(battle.PlayFoes());
        Assert.Equal((plan == Whisper ? before + dark.WhisperFearStack : before - power, power), (dark.Fear, lord.PowerPoint));
        Assert.Empty(battle.Faults);
    }

    [Fact]
    public void TheEndTakesShieldAndBlessingsAndThenTheNightIsOver()
    {
        ChangeFear(3 * Level);
        // Any of these three would soften the blow if it were still there when the end strikes;
        // the full damage below shows that they go first. Break is a debuff and has to stay.
        battle.Player.AddShield(500);
        battle.Player.Give(eBuffType.Endurance, 9);
        battle.Player.Give(eBuffType.ExtendShield, 9);
        battle.Player.Give(eDebuffType.Break, 9);
        Assert.Equal(dark.TheEndDamage, lord.ActionIconList[0].GetValue());

        Assert.True(battle.PlayFoes());

        Assert.Equal(70 - dark.TheEndDamage, battle.Player.CurrentHp);
        Assert.True(battle.Player.StatusMgr.HasDebuffType(eDebuffType.Break));
        Assert.Equal((0, false, true), (dark.Fear, battle.Player.IsTransparentExpectedPathLine, AreFacesSeen));
        Assert.Empty(battle.Faults);
    }

    /// <summary>The lamp steps before the dark when a shot strikes it, and there it spends its Hope. Meanwhile wards feed nobody.</summary>
    [Theory]
    [InlineData(4, 9, 5, false)]
    [InlineData(5, 5, 0, true)]
    public void TheLampDrivesTheDarkAway(int hope, int fear, int fearLeft, bool faints)
    {
        UseWards(dark.NeedDeckForFearStack);
        Assert.Equal(1, dark.Fear);
        // Two hits must still leave a single change of places in her plans.
        Strike();
        Strike();
        Assert.Equal("Trading Places", Assert.Single(lamp.ActionIconList, static icon => icon.DescInfo.Type is eAbilityType.PositionSwap).DescInfo.Title);
        battle.Plan(lord, 1);
        Assert.True(battle.PlayFoes() && battle.UntilAim());
        Assert.Equal([lamp, lord], battle.Enemies);
        Assert.Equal([eAbilityType.Hope, eAbilityType.PositionSwap], lamp.ActionIconList.Select(static icon => icon.DescInfo.Type));

        // With the lamp in front, the same number of wards that gave one fear before now gives
        // none.
        UseWards(dark.NeedDeckForFearStack);
        Assert.Equal(1, dark.Fear);
        ChangeFear(fear - dark.Fear);
        // Every full MaxHp of damage becomes one Hope. Hope of 4 against a fear of 9 leaves 5 and
        // the lord still strikes; 5 against 5 leaves 0 and he misses his turn.
        lamp.TakeDamage(hope * lamp.MaxHp, battle.Player);
        battle.Plan(lord, 1);
        // With a shield left, unchanged HP would not prove that the lord fainted.
        battle.Player.BreakShield();
        var hp = battle.Player.CurrentHp;
        Assert.True(battle.PlayFoes() && battle.UntilAim());

        Assert.Equal((fearLeft, 0), (dark.Fear, Hope));
        Assert.Equal(faints, battle.Player.CurrentHp == hp);
        Assert.False(lord.StatusMgr.HasDebuffType(eDebuffType.Fainting));
        Assert.Equal([lord, lamp], battle.Enemies);
        Assert.Empty(battle.Faults);
    }

    [Fact]
    public void InTheDeepestNightTheLampStaysBehind()
    {
        ChangeFear(3 * Level);
        // Counts the lamp's steps before the hit, because a change of places would show up as one
        // more.
        var steps = lamp.SetPatternList.Count;
        Strike();
        Assert.Equal(steps, lamp.SetPatternList.Count);
    }

    [Fact]
    public void HitsFillTheLampUntilTheDarkIsGone()
    {
        lamp.TakeDamage(0, battle.Player);
        Assert.Equal((1, 0), (lamp.CurrentHp, Hope));
        // Three full bars become 3 Hope and the odd point goes to HP, which rises from 1 to 2.
        // With a MaxHp of 20 that is a hit of 61.
        lamp.TakeDamage(3 * lamp.MaxHp + 1, battle.Player);
        Assert.Equal((2, 3), (lamp.CurrentHp, Hope));
        // Endurance cuts the hit of 100 down to a single point, so HP grows by one and Hope does
        // not.
        lamp.Give(eBuffType.Endurance, 1);
        lamp.TakeDamage(100, battle.Player);
        Assert.Equal((3, 3), (lamp.CurrentHp, Hope));
        Assert.False(lamp.IsDead);

        // Hits never kill the lamp, but it falls with the lord, so his death alone wins the
        // battle.
        lord.TakeDamage(lord.CurrentHp, battle.Player);
        Assert.True(lamp.IsDead);
        Assert.True(battle.UntilOver());
        Assert.Equal(eTurnState.Won, battle.Battle.TurnState);
        Assert.Empty(battle.Faults);
    }

    public void Dispose() => battle.Dispose();

    /// <summary>Waits until the night has followed.</summary>
    private void ChangeFear(int change)
    {
        // The fear changes at once, but aim line, faces and plan follow through the player's
        // queued actions, hence the wait.
        dark.AddFear(change);
        Assert.True(battle.Game.RunUntil(() => battle.Player.enemyActionTime == 0, 10));
    }

    private void UseWards(int count)
    {
        battle.Collect("PaperScreen", count);
        battle.Player.UseDeck();
        Assert.True(battle.Game.RunUntil(() => !battle.Player.ScrollCollector!.HasUsableScrolls && battle.Player.enemyActionTime == 0, 30));
    }

    /// <summary>
    /// The hit goes to the lord, not to the lamp; it is what makes the lamp plan to step in front.
    /// </summary>
    private void Strike() => battle.Player.FixedAttack(lord, 1, BlowKind.Direct);
}
