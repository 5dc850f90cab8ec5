namespace Engine;

/// <summary>Hides what reaches beyond its rectangle, also from the pointer.</summary>
public sealed class Mask : DrawScope
{
    /// <summary>Where the pointer comes through.</summary>
    internal PointerArea Opening => field ??= new PointerArea(this);

    internal override void Enter(ref DrawState state) => state.ClipTo(Object, Object.Rect!.Area);
}
