namespace Game;

/// <summary>Lanterns burn some turns longer.</summary>
public sealed class ExtendWispDurationEffect : BaseRelicEffect
{
    public int value { get; init; }
}
