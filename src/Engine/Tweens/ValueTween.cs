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
/// <param name="canBePushed">What a press or another shake has added meanwhile stays. Otherwise the value comes back to where it began, whoever else has set it.</param>
internal sealed class OffsetTween(object? target, float duration, Func<Vector2> get, Action<Vector2> set, Func<float, Vector2> offset, bool canBePushed = false)
    : Tween(target, duration)
{
    private Vector2 rest, shown;

    protected override void Begin() => rest = shown = get();

    protected override void Apply(float time, int pass)
    {
        if (canBePushed) rest += get() - shown;
        set(shown = time >= Duration ? rest : rest + offset(Duration <= 0 ? 1 : time / Duration));
    }
}
