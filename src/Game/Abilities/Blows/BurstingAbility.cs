namespace Game;

/// <summary>Counts its turns, for all to see. In the last one the foe plays the last of its plans, in which it bursts and is gone.</summary>
public abstract class BurstingAbility : EnemyAbilityBase
{
    private const float FuseTime = 1.5f;

    /// <summary>More than any foe can take.</summary>
    private const int Everything = 999;

    private int turn;
    private UIEntityBuffItem fuse = null!;

    /// <summary>The turn in which it bursts; the first one is 1.</summary>
    public int Turns { get; init; } = 4;

    protected abstract Template Blast { get; }

    public override int SelectPatternIndex()
    {
        var last = _selfEnemy.EnemyPatternList.Count - 1;
        if (++turn == Turns)
        {
            _selfEnemy.HideAbility(fuse); // now the plan tells
            return last;
        }
        if (turn < Turns) fuse.SetBuffValueText(Turns - turn); // later the sign belongs to somebody else
        return _selfEnemy.DrawPlan(0, last);
    }

    protected override void SetAbility()
    {
        fuse = _selfEnemy.ShowAbility(Turns, DescribeFuse);
        _selfEnemy.OnAbilityHandler += () => _selfEnemy.Act(Burst());
    }

    /// <summary>What the burst does to the player.</summary>
    protected abstract void HurtPlayer();

    private DescInfo DescribeFuse()
    {
        var burst = GetDescInfo(0);
        return burst with { Description = burst.Description + "\n" + Texts.Format("PatternInfoDesc/Action_Fuse", Turns - turn) };
    }

    private Steps Burst()
    {
        using var action = _selfEnemy.BeginAction();
        ShowSkill(1, FuseTime);
        AudioController.PlaySound(new("fuse"));
        _selfEnemy.SpriteController?.Object.ShakePosition(FuseTime, new(0.5f, 0), vibrato: 30);
        yield return Wait.Seconds(FuseTime);

        AudioController.PlaySound(new("blast"));
        CameraMoxa.Shake();
        _selfEnemy.PlayEffect(Blast, 1.5f);
        HurtPlayer();
        _selfEnemy.TakeDamage(Everything, _selfEnemy);
    }
}
