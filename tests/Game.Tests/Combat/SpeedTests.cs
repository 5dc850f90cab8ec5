using System.Diagnostics;
using Game;

namespace Game.Tests;

public class SpeedTests
{
    [Fact]
    public void AHitBetweenWellPreparedCombatantsIsNotFelt()
    {
        const int Hits = 2000;
        using var duel = new Duel(int.MaxValue, 40, 40, 40);
        for (var i = 0; i < 10; i++)
        {
            duel.Player.StatusMgr.AddBuff(new BuffSO { CanStackMultipleIcons = false, Status = new Modifier() }.Status, 1);
            duel.Enemy.StatusMgr.AddBuff(new BuffSO { CanStackMultipleIcons = false, Status = new Modifier() }.Status, 1);
        }
        Strike();

        var best = TimeSpan.MaxValue;
        var allocated = GC.GetAllocatedBytesForCurrentThread();
        for (var round = 0; round < 10; round++)
        {
            var start = Stopwatch.GetTimestamp();
            Strike();
            var taken = Stopwatch.GetElapsedTime(start);
            if (taken < best) best = taken;
        }
        allocated = GC.GetAllocatedBytesForCurrentThread() - allocated;

        Assert.Equal(0, allocated);
        Assert.InRange(best.TotalMicroseconds / Hits, 0, 20);

        void Strike()
        {
            for (var i = 0; i < Hits; i++) duel.Player.Attack(duel.Enemy, 10);
        }
    }

    private sealed class Modifier : StatusBase
    {
        public override int ModifyDamage(int damage, Entity? target) => damage + 1;
        public override int ModifyTakeDamage(int damage, Entity? attacker) => damage - 1;
    }
}
