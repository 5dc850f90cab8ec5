using System.Numerics;

namespace Engine;

/// <summary>Moves one value from where it is when the tween starts to where it shall be.</summary>
internal sealed class ValueTween<T>(object? target, float duration, Func<T> get, Action<T> set, Func<T, T> end, Func<T, T, float, T> between)
    : Tween(target, duration)
{
    private T from = default!;
    private T to = default!;

    protected override void Begin()
    {
        from = get();
        to = end(from);
    }

    protected override void Apply(float time, int pass) => set(between(from, to, Progress(time)));
}

/// <summary>Adds a passing offset, such as a shake or a punch, and leaves the value as it was.</summary>
/// <param name="canBePushed">What a press or another shake has added meanwhile stays. Otherwise what others have set does, and the next offset takes the place of this one.</param>
internal sealed class OffsetTween(object? target, float duration, Func<Vector2> get, Action<Vector2> set, Func<float, Vector2> offset, bool canBePushed = false)
    : Tween(target, duration)
{
    private readonly bool isReplaced = !canBePushed;
    private Vector2 rest, shown;
    private bool hasBegun;

    protected override void Begin()
    {
        rest = shown = get();
        if (isReplaced && Session.Current.Tweens.Of(Target).OfType<OffsetTween>().FirstOrDefault(static other => other is { isReplaced: true, hasBegun: true }) is { } last)
        {
            rest = last.rest;
            last.Kill();
        }
        hasBegun = true;
    }

    protected override void Apply(float time, int pass)
    {
        var now = get();
        if (!isReplaced) rest += now - shown;
        else if (now != shown) rest = now;
        set(shown = time >= Duration ? rest : rest + offset(Duration <= 0 ? 1 : time / Duration));
    }
}
