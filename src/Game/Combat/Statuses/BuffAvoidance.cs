namespace Game;

/// <summary>Lets the bearer dodge what comes through its shield, one charge a hit.</summary>
public sealed class BuffAvoidance : StatusBase
{
    private const float Aside = 0.7f;

    private Tween? dodge;

    /// <summary>The bearer steps back under its sign: the blow has met nobody.</summary>
    public override void PlayEffect()
    {
        base.PlayEffect();
        ShowSign();
        dodge?.Kill(complete: true); // the next blow may come before the bearer is back
        dodge = Owner.EntityAnimator?.Object.PunchPosition(new(Owner.IsPlayer ? -Aside : Aside, 0), 0.4f, vibrato: 3, elasticity: 0);
    }
}
