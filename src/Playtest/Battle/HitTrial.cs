using System.Diagnostics;

namespace Playtest;

/// <summary>
/// Measures a hit between combatants with ten statuses each that change its damage, while four enemies show what they intend and their
/// numbers change every time.
/// </summary>
public static class HitTrial
{
    private const int Hits = 50;

    /// <summary>The quickest and the cleanest round: what the machine does meanwhile, and what is made once, belong to no hit.</summary>
    public static (double Microseconds, long Bytes) Run()
    {
        using var duel = new Duel(int.MaxValue, 40, 40, 40);
        for (var i = 0; i < 10; i++)
        {
            duel.Player.StatusMgr.AddBuff(new BuffSO { CanStackMultipleIcons = false, Status = new Modifier() }.Status, 1);
            duel.Enemy.StatusMgr.AddBuff(new BuffSO { CanStackMultipleIcons = false, Status = new Modifier() }.Status, 1);
        }
        foreach (var enemy in duel.Battle.Enemies) enemy.EnemyPatternSetup(duel.Player);
        Strike();

        var (best, bytes) = (double.MaxValue, long.MaxValue);
        for (var round = 0; round < 400; round++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            var start = Stopwatch.GetTimestamp();
            Strike();
            best = Math.Min(best, Stopwatch.GetElapsedTime(start).TotalMicroseconds / Hits);
            bytes = Math.Min(bytes, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        return (best, bytes);

        void Strike()
        {
            for (var i = 0; i < Hits; i++)
            {
                foreach (var enemy in duel.Battle.Enemies) enemy.SetPatternList[0].value = 5 + i % 9;
                duel.Player.Attack(duel.Enemy, 10);
            }
        }
    }

    private sealed class Modifier : StatusBase
    {
        public override int ModifyDamage(int damage, Entity? target) => damage + 1;
        public override int ModifyTakeDamage(int damage, Entity? attacker) => damage - 1;
    }
}
