namespace Playtest;

/// <summary>Lets go of what can be held in flight, when it has flown so far.</summary>
internal sealed class LettingGo(float way) : Component
{
    private ITouchableProjectile held = null!;
    private Vector2 last;

    protected override void OnCreate() => (held, last) = (Object.Get<ITouchableProjectile>()!, Object.Position);

    protected override void OnPhysicsStep()
    {
        way -= Vector2.Distance(last, Object.Position);
        last = Object.Position;
        if (way > 0 || !held.CanTouch) return;
        held.OnTouchUp();
        Enabled = false;
    }
}
