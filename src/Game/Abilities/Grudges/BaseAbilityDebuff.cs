namespace Game;

/// <summary>Something bad that a foe has laid on the player for more than a moment. A sign beside the player says so, and counts what is left of it.</summary>
public abstract class BaseAbilityDebuff : Component
{
    private UIEntityBuffItem sign = null!;

    /// <summary>How many turns or shots are left.</summary>
    public required int Left { get; set; }

    protected Player Player { get; private set; } = null!;
    protected BattleSystem Battle => Player.BattleSystem!;

    public void Prolong(int by)
    {
        Left += by;
        sign.SetBuffValueText(Left);
    }

    protected abstract DescInfo Describe();

    protected override void OnCreate()
    {
        Player = Object.Get<Player>()!;
        sign = Player.ShowAbility(Left, Describe);
    }

    protected void CountDown()
    {
        if (Left > 1)
        {
            Prolong(-1);
            return;
        }
        Enabled = false;
        Player.HideAbility(sign);
        Destroy();
    }

    /// <summary>Costs the player HP a moment later.</summary>
    /// <param name="pause">How long the turn then waits.</param>
    protected void Hurt(int damage, float pause)
    {
        sign.UseBuffItem(Left);
        Player.Act(Strike());

        Steps Strike()
        {
            using var action = Player.BeginAction();
            yield return Wait.Seconds(0.2f);
            Player.DebuffTakeDamage(damage);
            yield return Wait.Seconds(pause);
        }
    }
}
