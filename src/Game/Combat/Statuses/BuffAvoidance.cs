namespace Game;

/// <summary>Lets the bearer dodge what comes through its shield, one charge a hit.</summary>
public sealed class BuffAvoidance : StatusBase
{
    private const float Aside = 0.6f, Up = 0.9f, Time = 0.4f;

    /// <summary>The bearer leaps back under its sign: the blow has met nobody.</summary>
    public override void PlayEffect()
    {
        base.PlayEffect();
        ShowSign();
        Owner.Leap(new(Owner.IsPlayer ? -Aside : Aside, Up), Time);
    }
}
