/*
 * Writes a row of enemies as a string, applies one moving effect and compares the row that
 * results. Move does the work for nearly all tests: it sets up the battle, places the foes, lets
 * some fall, runs the effect to its end and reads the places back. It then passes a turn to see
 * that the order of the list and the plans of the foes have followed. One test looks instead at
 * the damage an enemy announces, which depends on who acts first.
 */
namespace Game.Tests;

/// <summary>Wards that move the enemies: A to C are ordinary, X is an elite, a small letter has fallen, a dot is an empty place.</summary>
public class EnemyPlacesTests
{
    /// <summary>
    /// The last ordinary one is taken, never X, though X may be shifted: XA becomes AX. Those
    /// before it move back by one with their gaps, so A.BC becomes CA.B.
    /// </summary>
    [Theory]
    [InlineData("ABX", "BAX")]
    [InlineData("A.BC", "CA.B")]
    [InlineData("XA", "AX")]
    [InlineData("AX", "AX")]
    [InlineData("AbC", "CAb")]
    public void TheLastOneIsPulledToTheFront(string before, string after) => Assert.Equal(after, Move(before, new PullRearmostEnemyEffect()));

    /// <summary>Somebody has risen where another one has fallen.</summary>
    [Fact]
    public void AFallenOneHidesNobody() => Assert.Equal("CAdB", Move("A.BC", new PullRearmostEnemyEffect(), alsoAtB: "d"));

    /// <summary>
    /// The first ordinary one changes places with the next living one behind it. In AbX the fallen
    /// b is passed over and keeps the middle; in XA nobody stands behind A.
    /// </summary>
    [Theory]
    [InlineData("XAB", "XBA")]
    [InlineData("AbX", "XbA")]
    [InlineData("XA", "XA")]
    public void TheFirstOneIsPushedBack(string before, string after) => Assert.Equal(after, Move(before, new PushFrontmostEnemyEffect()));

    /// <summary>
    /// Two ordinary ones have to change places around X, which stays. One alone has nobody to
    /// change with.
    /// </summary>
    [Theory]
    [InlineData("AXB", "BXA")]
    [InlineData("AX", "AX")]
    public void TheOrdinaryOnesAreMixed(string before, string after) => Assert.Equal(after, Move(before, new ShuffleNormalEnemiesPositionEffect()));

    /// <summary>Only the push means something to an enemy that copies the ward.</summary>
    [Fact]
    public void AnEnemyPushesItsFriends()
    {
        Assert.Equal("BA", Move("AB", new PushFrontmostEnemyEffect(), isCopied: true));
        Assert.Equal("AB", Move("AB", new PullRearmostEnemyEffect(), isCopied: true));
    }

    /// <summary>Foes strike in the order in which they stand, and what the first one gives counts for all behind it.</summary>
    [Fact]
    public void ABlowIsAnnouncedInTheNewOrder()
    {
        using var battle = new PlayedBattle(new BattleSetup { Enemies = "BroomImp SandalImp", Relics = "" }).AtAim();
        var (front, back) = (battle.Enemies[0], battle.Enemies[1]);
        battle.Plan(front, (EnemyPattern.Attack, 10));
        back.PatternDelete();
        back.Plan(new Pattern { patternName = EnemyPattern.Debuff, debuffType = eDebuffType.Vulnerable, minValue = 1, maxValue = 1 });
        battle.Battle.ComputeEnemyState();
        var blow = front.ActionIconList[0];
        Assert.Equal(10, blow.GetValue());
        battle.Player.Start(new PullRearmostEnemyEffect().Execute(new(battle.Player)));
        // The test does not compute the state again, so the move itself must renew the icon. The
        // back foe now acts first, and its Vulnerable raises the announced 10 to 13.
        Assert.Equal(13, blow.GetValue());
        Assert.Empty(battle.Faults);
    }

    /// <summary>
    /// Returns the row after the effect, with places at the rear that stay empty cut off. A foe
    /// named in alsoAtB shares the place of B.
    /// </summary>
    private static string Move(string places, BaseDeckEffect effect, bool isCopied = false, string alsoAtB = "")
    {
        var names = places.Replace(".", "") + alsoAtB;
        using var battle = new PlayedBattle(new BattleSetup { Relics = "", Arrange = game => BattleSetup.Meet(game, isAttackLimit: false, [.. names.Select(name => Foe(game, name))]) }).AtAim();
        var stage = battle.Battle;
        var all = battle.Enemies.ToArray();
        foreach (var enemy in all) enemy.Object.SetParent(stage.EnemyParent[places.IndexOf(enemy.EnemySO.CodeName == "d" ? "B" : enemy.EnemySO.CodeName)], keepPlace: false);
        // The list must follow the places before anything acts on it; until here it has the order
        // of creation.
        stage.SortEnemiesByPlace();
        // Small letters fall only now, after all have been placed; 999 is far more than their 50
        // HP.
        foreach (var fallen in all.Where(enemy => char.IsLower(enemy.EnemySO.CodeName[0]))) fallen.TakeDamage(999, battle.Player);

        Entity user = isCopied ? all[0] : battle.Player;
        var use = user.Start(effect.Execute(new(user)));
        Assert.True(battle.Game.RunUntil(() => !use.IsRunning, 5));
        // Each enemy hangs on its place, so an offset of 0 means that it has arrived and was not
        // left halfway.
        Assert.All(all, static enemy => Assert.Equal(0, enemy.Object.LocalPosition.X, 0.01f));
        var after = string.Concat(stage.EnemyParent.Select((_, place) => stage.EnemyAt(place)?.EnemySO.CodeName ?? ".")).TrimEnd('.');

        battle.PassTurn();
        // The list of enemies decides who acts first, so it has to agree with the row once the
        // gaps are taken out.
        Assert.Equal(after.Replace(".", ""), string.Concat(battle.Enemies.Select(static enemy => enemy.EnemySO.CodeName)));
        Assert.All(battle.Enemies.Where(static enemy => !enemy.IsDead), static enemy => Assert.NotEmpty(enemy.SetPatternList));
        Assert.Empty(battle.Faults);
        return after;
    }

    private static EnemySO Foe(GameDataManager game, char name)
    {
        var imp = game.Catalogue.Enemies.Find(static enemy => enemy.CodeName == "BroomImp")!;
        return new()
        {
            CodeName = name.ToString(), Id = imp.Id, Figure = imp.Figure,
            EnemyKind = name == 'X' ? EnemyKind.Elite : EnemyKind.Normal, MinHp = 50, MaxHp = 50, PlanList = imp.PlanList,
        };
    }
}
