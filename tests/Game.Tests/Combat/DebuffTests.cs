/*
 * Runs one scenario for each debuff in a table, in a new duel with a player of 50 HP and two
 * enemies of 40. The bearer is mostly the first enemy; the second is there for what spreads to
 * others. PassTurn covers the bearer's own turn, while debuffs that last through both sides' turns
 * end with StatusMgr.OnTurnEnd, which scenarios call themselves. WithWard sets the ward in use
 * around an attack, for debuffs that depend on its rarity.
 */
namespace Game.Tests;

/// <summary>Every debuff once in a fight: what it does to its bearer, and when it is over.</summary>
public class DebuffTests
{
    private static readonly Dictionary<eDebuffType, Action<Duel, Player, Enemy>> cases = new()
    {
        [eDebuffType.Suppression] = (_, me, foe) =>
        {
            foe.Give(eDebuffType.Suppression, 2);
            foe.Give(eDebuffType.Suppression, 3, 2); // for two turns
            // The 2 has no end, the 3 lasts two turns: 5 after the first, then 2 for good.
            Assert.Equal([5, 2, 2], Enumerable.Range(0, 3).Select(_ =>
            {
                foe.PassTurn();
                return foe.StatusMgr.GetDebuffValue(eDebuffType.Suppression);
            }));
            foe.Attack(me, 10);
            // The lasting 2 weakens the attack: 10 - 2 = 8.
            Assert.Equal(42, me.CurrentHp);
        },
        [eDebuffType.Chills] = (_, me, foe) =>
        {
            foe.Give(eDebuffType.Chills, 1);
            foe.Attack(me, 7);
            foe.PassTurn();
            foe.Attack(me, 7);
            // The first attack of 7 does 6, the one after the turn 7 again.
            Assert.Equal(50 - 6 - 7, me.CurrentHp);
        },
        [eDebuffType.Break] = (_, me, foe) =>
        {
            foe.Give(eDebuffType.Break, 1);
            foe.AddShield(7);
            // A shield of 7 shrinks to 6 while the debuff lasts. After the turn that 6 is gone and
            // the new 7 counts in full.
            Assert.Equal(6, foe.ShieldPoint);
            foe.PassTurn();
            foe.AddShield(7);
            Assert.Equal(7, foe.ShieldPoint);
        },
        [eDebuffType.Vulnerable] = (_, me, foe) =>
        {
            foe.Give(eDebuffType.Vulnerable, 1);
            foe.PassTurn(); // it covers the turns of both sides
            me.Attack(foe, 5);
            foe.StatusMgr.OnTurnEnd();
            me.Attack(foe, 5);
            // The first attack of 5 does 7, although the foe's own turn has passed; the second,
            // after OnTurnEnd, does 5.
            Assert.Equal(40 - 7 - 5, foe.CurrentHp);
        },
        [eDebuffType.Poison] = (_, me, foe) =>
        {
            foe.Give(eDebuffType.Poison, 3);
            foe.AddShield(100);
            // Poison weakens by one each turn, taking 3, 2 and 1, and goes past the shield.
            Assert.Equal([37, 35, 34, 34], HpAfterTurns(foe, 4));
        },
        [eDebuffType.Bleeding] = (_, me, foe) =>
        {
            foe.Give(eDebuffType.Bleeding, 2);
            foe.AddShield(100);
            // Bleeding keeps its strength: 2 HP in each of two turns, also past the shield.
            Assert.Equal([38, 36, 36], HpAfterTurns(foe, 3));
        },
        [eDebuffType.Fainting] = (duel, me, foe) =>
        {
            // The pattern is set before the foe faints, so that fainting has announced actions to
            // clear.
            foe.EnemyPatternSetup(me);
            foe.Give(eDebuffType.Fainting, 1);
            Assert.Empty(foe.ActionIconList); // nobody announces what will not come
            foe.EnemyPatternSetup(me);
            Assert.Empty(foe.ActionIconList);
            foe.Start(foe.EnemyPatternPlay(me));
            // A fainted foe is done as soon as it starts to play.
            Assert.True(foe.isPatternEnd);
            duel.Game.Run(1);
            Assert.Equal(50, me.CurrentHp);
            foe.StatusMgr.OnMyTurnEnd();
            foe.EnemyPatternSetup(me);
            foe.Start(foe.EnemyPatternPlay(me));
            // Awake again, it has a real pattern under way and so is not done at once.
            Assert.False(foe.isPatternEnd);
        },
        [eDebuffType.Disarray] = (_, me, foe) =>
        {
            me.Give(eDebuffType.Disarray, 2);
            me.PassTurn();
            me.StatusMgr.ExcuteDisarray();
            // The turn and the disarray together use up one of two charges.
            Assert.Equal(1, me.StatusMgr.GetDebuffValue(eDebuffType.Disarray));
        },
        [eDebuffType.ShieldBlock] = (_, me, foe) =>
        {
            me.AddShield(4);
            me.Give(eDebuffType.ShieldBlock, 1);
            me.AddShield(5);
            // New shield is refused, but the 4 from before the debuff stay.
            Assert.Equal(4, me.ShieldPoint);
            me.PassTurn();
            me.AddShield(5);
            Assert.Equal(5, me.ShieldPoint);
        },
        [eDebuffType.StrengthDown] = (_, me, foe) =>
        {
            me.AddPower(5);
            me.Give(eDebuffType.StrengthDown, 3);
            me.PassTurn();
            me.PassTurn();
            // 5 - 3 = 2, neither given back nor taken again as turns pass.
            Assert.Equal(2, me.PowerPoint);
        },
        [eDebuffType.BasicDamageUp] = (_, me, foe) =>
        {
            foe.Give(eDebuffType.BasicDamageUp, 2, 3);
            WithWard(eObjectRarity.Common, () => me.Attack(foe, 5));
            WithWard(eObjectRarity.Basic, () => me.Attack(foe, 5));
            me.Attack(foe, 5);
            // Only the Basic ward gets the extra 3; the Common one and an attack without a ward do
            // 5.
            Assert.Equal(40 - 5 - 8 - 5, foe.CurrentHp);
        },
        [eDebuffType.GrantBreakOnBasic] = (_, me, foe) =>
        {
            foe.Give(eDebuffType.GrantBreakOnBasic, 2);
            WithWard(eObjectRarity.Common, () => me.Attack(foe, 5));
            WithWard(eObjectRarity.Basic, () => me.Attack(foe, 5));
            // Both attacks do their 5, but just the Basic one grants Break.
            Assert.Equal((30, 1), (foe.CurrentHp, foe.StatusMgr.GetDebuffValue(eDebuffType.Break)));
        },
        [eDebuffType.SharedSuffering] = (_, me, foe) =>
        {
            foe.Give(eDebuffType.SharedSuffering, 1, 4);
            me.ConsumeHP(2, me);
            foe.StatusMgr.OnTurnEnd();
            me.ConsumeHP(2, me);
            // The foe loses the debuff's 4, not the 2 that the player lost. The second loss comes
            // after the end of the turn and costs it nothing.
            Assert.Equal(36, foe.CurrentHp);
        },
        [eDebuffType.PainRebound] = (_, me, foe) =>
        {
            foe.Give(eDebuffType.PainRebound, 3, me);
            foe.Give(eDebuffType.PainRebound, 1, me); // more poison, no more turns
            me.ConsumeHP(2, me);
            // One loss of HP brings the sum of both grants, 3 + 1.
            Assert.Equal(4, foe.StatusMgr.GetDebuffValue(eDebuffType.Poison));
            foe.StatusMgr.OnTurnEnd();
            foe.StatusMgr.OnTurnEnd();
            me.ConsumeHP(2, me);
            // After two turn ends the debuff is over, so this loss adds no poison.
            Assert.Equal(4, foe.StatusMgr.GetDebuffValue(eDebuffType.Poison));
        },
        [eDebuffType.DelayedBlast] = (duel, me, foe) =>
        {
            foe.Give(eDebuffType.DelayedBlast, 3);
            foe.Give(eDebuffType.DelayedBlast, 1, 4); // a stronger blast, no later one
            foe.TakeDamage(1, null);
            for (var hit = 0; hit < 3; hit++) me.Attack(foe, 1);
            // The hits take 1 + 3 = 4 from the bearer, and the blast takes 10 from both enemies.
            Assert.Equal([40 - 4 - 10, 40 - 10], duel.Battle.Enemies.Select(enemy => enemy.CurrentHp));
            Assert.False(foe.StatusMgr.HasAnyStatus);
        },
        [eDebuffType.PoisonContagion] = (duel, me, foe) =>
        {
            foe.Give(eDebuffType.Poison, 7);
            foe.Give(eDebuffType.PoisonContagion, 50);
            // The poison passes on when its bearer dies, so the hit has to kill.
            me.Attack(foe, 99);
            Assert.Equal(4, duel.Battle.Enemies[1].StatusMgr.GetDebuffValue(eDebuffType.Poison)); // 3.5 is rounded to the even neighbour
        },
        [eDebuffType.PoisonExplosion] = (duel, me, foe) =>
        {
            foe.Give(eDebuffType.Poison, 5);
            foe.Give(eDebuffType.PoisonExplosion, 50);
            me.Attack(foe, 99);
            // Half of the 5 poison is 2.5, of which the other enemy loses 2.
            Assert.Equal(38, duel.Battle.Enemies[1].CurrentHp);
        },
    };

    public static TheoryData<eDebuffType> Cases => [.. cases.Keys];

    [Theory, MemberData(nameof(Cases))]
    public void EveryDebuffDoesWhatItSays(eDebuffType type)
    {
        using var duel = new Duel(40, 40);
        cases[type](duel, duel.Player, duel.Enemy);
        Assert.Empty(duel.Game.Faults);
    }

    private static void WithWard(eObjectRarity rarity, Action act)
    {
        // The ward in use is shared state that attacks read. It is cleared afterwards, so that
        // later attacks in the scenario count as made without a ward.
        GameDataManager.instance.Satchel.WardInUse = new(new ScrollSO { Rarity = rarity }, 0);
        act();
        GameDataManager.instance.Satchel.WardInUse = null;
    }

    /// <summary>
    /// Each entry is the HP right after one more turn of the entity's own.
    /// </summary>
    private static int[] HpAfterTurns(Entity entity, int turns) => [.. Enumerable.Range(0, turns).Select(_ =>
    {
        entity.PassTurn();
        return entity.CurrentHp;
    })];
}
