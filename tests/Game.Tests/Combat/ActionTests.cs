/*
 * Checks enemyActionTime, the count of actions still open on a combatant, when a routine is
 * stopped early and when its bearer is switched off.
 */
namespace Game.Tests;

public class ActionTests
{
    [Fact]
    public void AnActionEndsWithItsRoutineHoweverThatEnds()
    {
        using var duel = new Duel(40);
        var player = duel.Player;
        var cut = player.Start(Act());
        player.ActionTimeerAdd(1);
        Assert.Equal(2, player.enemyActionTime);

        // Stopping disposes the routine's action; the timed one stays until its second is over.
        cut.Stop();
        Assert.Equal(1, player.enemyActionTime);
        duel.Game.Run(1.1f);
        Assert.Equal(0, player.enemyActionTime);

        Steps Act()
        {
            using var action = player.BeginAction();
            yield return Wait.Seconds(60);
        }
    }

    [Fact]
    public void WhoHasGoneKeepsNobodyWaiting()
    {
        using var duel = new Duel(40);
        var late = duel.Enemy.BeginAction();
        duel.Enemy.Object.Active = false;
        duel.Enemy.Object.Active = true;
        using var next = duel.Enemy.BeginAction();

        // Switching off dropped this action already, so its late disposal must not take away the
        // new one.
        late.Dispose();

        Assert.Equal(1, duel.Enemy.enemyActionTime);
    }
}
