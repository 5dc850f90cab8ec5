namespace Game;

/// <summary>Carries a foe to whom it strikes and home again, in time with its figure's attack.</summary>
public sealed class Lunge : Component
{
    private const float WindUp = 0.24f, Way = 0.16f, Contact = 0.1f, WayHome = 0.36f;

    /// <summary>Who strikes several times in a row only takes a step back between two blows.</summary>
    private const float StepBack = 0.6f;

    private Sequence? lunge;

    /// <summary>Whoever falls stays where it is.</summary>
    public void Stop() => lunge?.Kill();

    /// <param name="x">Where the foe stands when it strikes.</param>
    public void To(float x)
    {
        lunge?.Kill();
        var away = Object.LocalPosition.X;
        lunge = new Sequence(this)
            .Append(Object.MoveLocalXTo(away * StepBack, WindUp).Ease(Ease.OutQuad))
            .Append(Object.MoveLocalXTo(away + x - Object.Position.X, Way).Ease(Ease.InQuad))
            .AppendPause(Contact)
            .Append(Object.MoveLocalXTo(0, WayHome).Ease(Ease.InOutSine));
    }
}
