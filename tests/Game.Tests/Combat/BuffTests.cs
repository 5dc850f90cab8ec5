/*
 * Runs one scenario for each buff in a table, against a new duel each time. The theory takes the
 * table's keys as its data, looks the scenario up and hands it the player, who starts with 50 HP,
 * and the first of two enemies with 40 HP each. Most expected arrays come from HpAfter and
 * ShieldAfterTurns, which repeat a step and record one value after each repetition. PassTurn takes
 * a combatant through a turn of its own; scenarios that need just part of one call StartTurn or
 * the status manager instead.
 */
namespace Game.Tests;

/// <summary>Every buff once in a fight: what it does for its bearer, and when it is over.</summary>
public class BuffTests
{
    /// <summary>
    /// A buff is tested only if it has an entry here, since the test data is made from these keys.
    /// </summary>
    private static readonly Dictionary<eBuffType, Action<Duel, Player, Enemy>> cases = new()
    {
        [eBuffType.Strength] = (_, me, foe) =>
        {
            me.Give(eBuffType.Strength, 3);
            me.Give(eBuffType.Strength, 2);
            me.PassTurn();
            // Grants add up, 3 + 2 = 5, and a passed turn takes nothing away.
            Assert.Equal((5, 5), (me.PowerPoint, me.StatusMgr.GetBuffValue(eBuffType.Strength)));
        },
        [eBuffType.Avoidance] = (duel, me, foe) =>
        {
            var body = foe.EntityAnimator!.Object;
            foe.Give(eBuffType.Avoidance, 2);
            // Two charges let two hits miss.
            Assert.Equal([40, 40], HpAfter(foe, Strike, 2));
            Assert.NotEqual(Vector2.Zero, body.LocalPosition);
            foe.TakeStance(0.1f); // whatever else makes it leap, it comes home
            duel.Game.Run(1);
            Assert.Equal(Vector2.Zero, body.LocalPosition);
            // With both charges gone, the third hit takes its full 10.
            Assert.Equal([30], HpAfter(foe, Strike, 1));

            void Strike()
            {
                me.Attack(foe, 10);
                // Short enough to find the body still away from its place when its offset is
                // checked.
                duel.Game.Run(0.1f);
            }
        },
        [eBuffType.Counter] = (duel, me, foe) =>
        {
            me.Give(eBuffType.Counter, 5);
            foe.Give(eDebuffType.Vulnerable, 2);
            foe.AddShield(2);
            foe.Attack(me, 4);
            duel.Game.Run(0.55f);
            // The counter has not landed yet, and the attacker's action stays open until it does.
            Assert.Equal((2, 40, 1), (foe.ShieldPoint, foe.CurrentHp, foe.enemyActionTime));
            duel.Game.Run(0.25f);
            // Of the 5, the shield takes 2 and HP the other 3, so 40 becomes 37. Vulnerable does
            // not raise a counter, or more would be lost.
            Assert.Equal((0, 37, 0), (foe.ShieldPoint, foe.CurrentHp, foe.enemyActionTime));
            me.PassTurn();
            Assert.False(me.StatusMgr.HasBuffType(eBuffType.Counter));
        },
        [eBuffType.Pierce] = (_, me, foe) =>
        {
            var pierce = (BuffPierce)me.Give(eBuffType.Pierce, 1)!;
            // The shield ward comes first to show that it does not use up the charge. The first
            // attack takes it, and the second gets none.
            Assert.Equal([0, 1, 0], new[] { eDeckType.Shield, eDeckType.Attack, eDeckType.Attack }.Select(type =>
            {
                var attack = new AttackEffect();
                pierce.ModifyAttack(attack, new ScrollSO { DeckType = type });
                return attack.PassThroughStrategy.PassThroughCount;
            }));
        },
        [eBuffType.Reflect] = (_, me, foe) =>
        {
            me.Give(eBuffType.Reflect, 2);
            me.PassTurn();
            me.ConsumeShotRelatedBuffs();
            // The turn and the shot together cost one charge, not one each.
            Assert.Equal(1, me.StatusMgr.GetBuffValue(eBuffType.Reflect));
        },
        [eBuffType.Critical] = (_, me, foe) =>
        {
            me.Give(eBuffType.Critical, 10);
            me.PassTurn();
            me.Give(eBuffType.Critical, 5);
            // Chances add up, 10 + 5, and outlast the turn.
            Assert.Equal(15, me.CriticalChance);
        },
        [eBuffType.GuaranteedCritical] = (_, me, foe) =>
        {
            me.Give(eBuffType.GuaranteedCritical, 1);
            foe.Give(eBuffType.GuaranteedCritical, 1);
            me.PassTurn();
            foe.PassTurn();
            Assert.True(me.StatusMgr.HasBuffType(eBuffType.GuaranteedCritical));
            Assert.False(foe.StatusMgr.HasBuffType(eBuffType.GuaranteedCritical)); // no shot of its own would ever use it up
            // For the player it is use that ends this buff, not the passing of a turn.
            me.StatusMgr.OnEffectActive(eBuffType.GuaranteedCritical);
            Assert.False(me.StatusMgr.HasBuffType(eBuffType.GuaranteedCritical));
        },
        [eBuffType.NextTurnShield] = (_, me, foe) =>
        {
            me.AddShield(3);
            me.Give(eBuffType.NextTurnShield, 7);
            // The old shield of 3 is gone when the 7 arrive, or this would read 10; one turn later
            // they are gone too.
            Assert.Equal([7, 0], ShieldAfterTurns(me, 2));
        },
        [eBuffType.DamageUpNext] = (_, me, foe) =>
        {
            me.Give(eBuffType.DamageUpNext, 4);
            // The first attack does 10 + 4 = 14, the second a plain 10.
            Assert.Equal([26, 16], HpAfter(foe, () => me.Attack(foe, 10), 2));
        },
        [eBuffType.CounterGainOnShield] = (duel, me, foe) =>
        {
            me.AddShield(3);
            me.Give(eBuffType.CounterGainOnShield, 4);
            me.StartTurn();
            duel.Game.RunFrames(2);
            // The shield of 3 has gone with the start of the turn, and the counter gained is the
            // buff's own 4.
            Assert.Equal((0, 4), (me.ShieldPoint, me.StatusMgr.GetBuffValue(eBuffType.Counter)));
        },
        [eBuffType.DebuffImmunity] = (_, me, foe) =>
        {
            me.Give(eBuffType.DebuffImmunity, 2);
            // Give returns null for a refused debuff. Each refusal costs a charge, whatever the
            // kind, so the third debuff gets through.
            Assert.Null(me.Give(eDebuffType.Poison, 3));
            Assert.Null(me.Give(eDebuffType.Chills, 3));
            Assert.NotNull(me.Give(eDebuffType.Chills, 3));
        },
        [eBuffType.Endurance] = (_, me, foe) =>
        {
            me.Give(eBuffType.Endurance, 1);
            foe.Attack(me, 30);
            me.PassTurn();
            // The attack of 30 took just 1 HP, 50 to 49. After the turn the full 10 count again,
            // which leaves 39.
            Assert.Equal([39], HpAfter(me, () => foe.Attack(me, 10), 1));
        },
        [eBuffType.ShieldAmplify] = (_, me, foe) =>
        {
            me.Give(eBuffType.ShieldAmplify, 1);
            me.Give(eBuffType.ShieldAmplify, 1, 3f); // only the first one counts
            me.AddShield(3);
            // Without a factor given, the buff doubles: 3 becomes 6.
            Assert.Equal(6, me.ShieldPoint);
            me.StatusMgr.OnMyTurnEnd();
            me.AddShield(3);
            // The buff ended with the turn, so this shield adds a plain 3.
            Assert.Equal(9, me.ShieldPoint);
        },
        [eBuffType.StrengthAmplify] = (_, me, foe) =>
        {
            me.Give(eBuffType.StrengthAmplify, 1, 1.5f);
            me.Give(eBuffType.StrengthAmplify, 1, 3f); // only the first one counts
            me.AddPower(3);
            // 3 × 1.5 = 4.5, which is rounded to 5.
            Assert.Equal(5, me.PowerPoint);
            me.AddPower(-1); // half a point is rounded away from nothing
            // A loss is amplified as well: -1 × 1.5 = -1.5 becomes -2, and 5 - 2 = 3.
            Assert.Equal(3, me.PowerPoint);
        },
        [eBuffType.Storm] = (_, me, foe) =>
        {
            foe.Give(eBuffType.Storm, 2);
            // A storm of 2 lets one turn of its bearer go by, strikes for 20 in the second and is
            // then over.
            Assert.Equal([50, 30, 30], HpAfter(me, foe.PassTurn, 3));
        },
        [eBuffType.Retribution] = (duel, me, foe) =>
        {
            me.AddShield(10);
            me.Give(eBuffType.Retribution, 1);
            me.Give(eBuffType.Counter, 2);
            foe.Attack(me, 3);
            duel.Game.Run(0.5f);
            // The hit of 3 leaves 7 of the shield, and that is what the attacker loses: 40 - 7 =
            // 33.
            Assert.Equal(33, foe.CurrentHp);
            duel.Game.Run(0.6f);
            // The ordinary counter of 2 follows separately, and afterwards no action or counter
            // flag is left behind.
            Assert.Equal((31, false, 0), (foe.CurrentHp, me.isCounterAttack, me.enemyActionTime));
        },
        [eBuffType.PoisonOnNextAttack] = (_, me, foe) =>
        {
            foe.PlayerStateManager!.AddPoisonOnNextAttack(3);
            foe.Give(eBuffType.PoisonOnNextAttack, 3);
            foe.Attack(me, 1);
            foe.Attack(me, 1);
            // The second attack brings no more poison: one grant serves one attack.
            Assert.Equal(3, me.StatusMgr.GetDebuffValue(eDebuffType.Poison));

            // Foes never forget a recipe: each further grant is stronger by all that went before.
            foe.PlayerStateManager.AddPoisonOnNextAttack(2);
            foe.Give(eBuffType.PoisonOnNextAttack, 2);
            foe.Attack(me, 1);
            Assert.Equal(3 + 5, me.StatusMgr.GetDebuffValue(eDebuffType.Poison));
        },
        [eBuffType.ExtendShield] = (_, me, foe) =>
        {
            me.AddShield(5);
            me.Give(eBuffType.ExtendShield, 1);
            // The shield outlasts one start of the turn and falls at the next.
            Assert.Equal([5, 0], ShieldAfterTurns(me, 2));
        },
        [eBuffType.ShieldOnHit] = (_, me, foe) =>
        {
            me.Give(eBuffType.ShieldOnHit, 2);
            // The shield comes after the hit that earns it: the first takes all 5, the second 5 -
            // 2 = 3.
            Assert.Equal([45, 42], HpAfter(me, () => foe.Attack(me, 5), 2));
        },
        [eBuffType.CounterOnTurnStart] = (duel, me, foe) =>
        {
            me.Give(eBuffType.CounterOnTurnStart, 2);
            // The 2 counts turns, and each brings 3 counter. What the last turn brought is gone by
            // then, or the second value would be 6.
            Assert.Equal([3, 3, 0], Enumerable.Range(0, 3).Select(_ =>
            {
                me.StartTurn();
                duel.Game.RunFrames(2);
                return me.StatusMgr.GetBuffValue(eBuffType.Counter);
            }));
        },
        [eBuffType.CounterOnHit] = (duel, me, foe) =>
        {
            me.Give(eBuffType.CounterOnHit, 4);
            foe.Attack(me, 1);
            foe.Attack(me, 1);
            duel.Game.RunFrames(3);
            // Each hit adds another 4.
            Assert.Equal(8, me.StatusMgr.GetBuffValue(eBuffType.Counter));
        },
        [eBuffType.ApplyPoisonOnHit] = (_, me, foe) =>
        {
            me.Give(eBuffType.ApplyPoisonOnHit, 1, 2);
            List<Action<Entity>> onHit = [];
            me.StatusMgr.ProcessAttackPreparation(me, null, onHit);
            me.StatusMgr.ProcessAttackPreparation(me, null, onHit);
            onHit.ForEach(act => act(foe));
            // Preparing an attack does not use the buff up: two preparations add two actions of 2
            // poison each.
            Assert.Equal(4, foe.StatusMgr.GetDebuffValue(eDebuffType.Poison));
            me.PassTurn();
            Assert.False(me.StatusMgr.HasAnyStatus);
        },
        [eBuffType.ReflectOnShot] = (_, me, foe) =>
        {
            var status = (BuffReflectOnShot)me.Give(eBuffType.ReflectOnShot, 1, 2)!;
            me.PassTurn(); // the turn in which it came does not count
            // One bounce, with both turns still to go.
            Assert.Equal((1, 2), (status.BounceValue, status.GetDisplayValue()));
            me.PassTurn();
            me.PassTurn();
            Assert.False(me.StatusMgr.HasAnyStatus);
        },
        [eBuffType.ShieldOnTurnStart] = (_, me, foe) =>
        {
            me.Give(eBuffType.ShieldOnTurnStart, 2, 4);
            // Two turns with 4 shield each; the second is not piled on the first.
            Assert.Equal([4, 4, 0], ShieldAfterTurns(me, 3));
        },
        [eBuffType.ExecuteDeckEffect] = (duel, me, foe) =>
        {
            var definition = GameDataManager.instance.Catalogue.Statuses.Single(status => status.CodeName == "Incense");
            BaseDeckEffect[] effects = [new ShieldEffect { value = 2 }, new ShieldEffect { value = 3 }];
            var status = (BuffExecuteDeckEffect)me.Give(eBuffType.ExecuteDeckEffect, 1, (effects, new ScrollSO(), definition))!;
            // The name comes from the definition passed in, and the value sums both shield
            // effects, 2 + 3.
            Assert.Equal(("Incense", 5), (status.DisplayName, status.GetAccumulatedValue(effects[0])));
            // The effects run at the next turn and not again.
            Assert.Equal([5, 0], ShieldAfterTurns(me, 2));
        },
        [eBuffType.MaintainCounter] = (_, me, foe) =>
        {
            me.Give(eBuffType.Counter, 5);
            me.Give(eBuffType.MaintainCounter, 1);
            // The counter would normally go with this turn; the buff holds it for one turn and
            // then both end.
            me.PassTurn();
            Assert.Equal(5, me.StatusMgr.GetBuffValue(eBuffType.Counter));
            me.PassTurn();
            Assert.False(me.StatusMgr.HasAnyStatus);
        },
        [eBuffType.ProtectionAmplification] = (_, me, foe) =>
        {
            me.Give(eBuffType.ProtectionAmplification, 2);
            me.AddShield(5);
            // A shield of nothing gets no bonus, so the total stays 5 + 2 = 7.
            me.AddShield(0);
            Assert.Equal(7, me.ShieldPoint);
        },
        [eBuffType.BreathControl] = (_, me, foe) =>
        {
            me.Give(eBuffType.BreathControl, 1, 3);
            // A shield this large swallows both attacks, which shows that they earn 3 each without
            // costing the foe HP.
            foe.AddShield(99);
            me.Attack(foe, 1);
            me.Attack(foe, 1);
            Assert.Equal(6, me.ShieldPoint);
            me.StatusMgr.OnMyTurnEnd();
            // The buff ended with the turn, so this attack earns nothing.
            me.Attack(foe, 1);
            Assert.Equal(6, me.ShieldPoint);
        },
        [eBuffType.Overdose] = (_, me, foe) =>
        {
            me.Give(eBuffType.Overdose, 2, (2, 1));
            me.AddShield(9);
            // Two turns cost 2 HP each, and the shield of 9 spares none of it.
            Assert.Equal([48, 46, 46], HpAfter(me, me.PassTurn, 3));
            // Each of the two turns also gave 1 power.
            Assert.Equal(2, me.PowerPoint);
        },
        [eBuffType.BasicShieldUp] = (_, me, foe) =>
        {
            me.Give(eBuffType.BasicShieldUp, 1, 3);
            // The ward's own 5 and the buff's 3, until the turn is passed.
            Assert.Equal(8, new BasicShieldEffect { value = 5 }.GetShieldAmount(new(me)));
            me.PassTurn();
            Assert.Equal(5, new BasicShieldEffect { value = 5 }.GetShieldAmount(new(me)));
        },
    };

    /// <summary>
    /// The rows carry just the key; the test looks up the scenario itself.
    /// </summary>
    public static TheoryData<eBuffType> Cases => [.. cases.Keys];

    [Theory, MemberData(nameof(Cases))]
    public void EveryBuffDoesWhatItSays(eBuffType type)
    {
        using var duel = new Duel(40, 40);
        cases[type](duel, duel.Player, duel.Enemy);
        Assert.Empty(duel.Game.Faults);
    }

    /// <summary>
    /// Each entry is read right after its act. No frames pass in between unless the act runs them,
    /// so a delayed effect would not show.
    /// </summary>
    private static int[] HpAfter(Entity entity, Action act, int times) => [.. Enumerable.Range(0, times).Select(_ =>
    {
        act();
        return entity.CurrentHp;
    })];

    /// <summary>
    /// Each entry is the shield left after one more turn of the entity's own.
    /// </summary>
    private static int[] ShieldAfterTurns(Entity entity, int turns) => [.. Enumerable.Range(0, turns).Select(_ =>
    {
        entity.PassTurn();
        return entity.ShieldPoint;
    })];
}
