/*
 * Plays whole random battles from seeds, to show that they end without faults and can be repeated.
 */
namespace Game.Tests;

public sealed class RandomBattleTests
{
    [Fact]
    public void WhateverHappensBattlesEnd()
    {
        var played = new RandomBattle[24];
        // Each seed writes only its own place in the array, so the battles can run side by side.
        Parallel.For(0, played.Length, seed => played[seed] = RandomBattle.Play(seed));
        Assert.All(played, battle => Assert.Empty(battle.Faults));
        Assert.All(played, battle => Assert.NotEqual(eResultState.Null, battle.Result));
    }

    [Fact]
    public void TheSameSeedGivesTheSameBattle()
    {
        // The lists of faults are left out, as two lists are equal only when they are the same
        // object.
        for (var seed = 100; seed < 104; seed++)
            Assert.Equal(RandomBattle.Play(seed) with { Faults = null! }, RandomBattle.Play(seed) with { Faults = null! });
    }
}
