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
internal sealed class OffsetTween(object? target, float duration, Func<Vector2> get, Action<Vector2> set, Func<float, Vector2> offset)
    : Tween(target, duration)
{
    private Vector2 rest;

    protected override void Begin() => rest = get();

    protected override void Apply(float time, int pass) => set(time >= Duration ? rest : rest + offset(Duration <= 0 ? 1 : time / Duration));
}
