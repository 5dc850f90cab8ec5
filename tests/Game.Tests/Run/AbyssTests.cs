/*
 * Checks how each abyss level changes the numbers of the game. Each row of `Rules` names the level
 * at which a change begins, and the test asks for the value at levels 0 to 20.
 */
namespace Game.Tests;

public class AbyssTests
{
    /// <summary>
    /// The pairs also pin the rounding: a tenth more turns 15 into 16.5 and 25 into 27.5, and 16
    /// and 28 are expected, so halves go to the even number. The last row keeps a value of 1 from
    /// falling any lower.
    /// </summary>
    public static TheoryData<int, Func<AbyssManager, int>, int, int> Rules => new()
    {
        // the watch from which it holds, what is asked, the answer before, the answer then
        { 1, abyss => abyss.NormalEnemyHp(15), 15, 16 },
        { 1, abyss => abyss.NormalEnemyHp(25), 25, 28 },
        { 2, abyss => abyss.EliteEnemyHp(100), 100, 110 },
        { 3, abyss => abyss.BossEnemyHp(100), 100, 110 },
        { 5, abyss => abyss.NormalEnemyAttack(10), 10, 11 },
        { 6, abyss => abyss.EliteEnemyAttack(10), 10, 11 },
        { 7, abyss => abyss.BossEnemyAttack(10), 10, 11 },
        { 8, abyss => abyss.SchoolShopPrice(50), 50, 60 },
        { 9, abyss => abyss.RestSiteHeal(10), 10, 7 },
        { 11, abyss => abyss.StartSpawnDeck(8), 8, 5 },
        { 12, abyss => abyss.DropGold(20), 20, 16 },
        { 16, abyss => abyss.PlayerHp(75), 75, 68 },
        { 16, abyss => abyss.PlayerHp(70), 70, 63 },
        { 19, abyss => abyss.ProjectileCollision(3), 3, 2 },
        { 19, abyss => abyss.ProjectileCollision(1), 1, 1 },
    };

    [Theory]
    [MemberData(nameof(Rules))]
    public void AWatchKeepsTheTroublesOfAllBeforeIt(int from, Func<AbyssManager, int> ask, int before, int then)
    {
        // One manager goes through all levels, so a value must hold from its level up to 20 and
        // not change again on the way.
        var abyss = new AbyssManager();
        for (var level = 0; level <= 20; level++)
        {
            abyss.SetAbyssLevel(level);
            Assert.Equal(level < from ? before : then, ask(abyss));
        }
    }
}
