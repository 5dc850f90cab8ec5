namespace Game;

/// <summary>The player is ready to strike back in every turn.</summary>
public sealed class StartReflectBuffEffect : BaseRelicEffect, IPostTurnStartHandler
{
    public int counterStack { get; init; }

    public bool OnPostTurnStart() => throw new NotImplementedException();
}
