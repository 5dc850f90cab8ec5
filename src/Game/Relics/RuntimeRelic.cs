namespace Game;

/// <summary>A relic in this scene, with the effect that works here.</summary>
public sealed record RuntimeRelic(RelicSO RelicSO, BaseRelicEffect Effect, bool IsTemporary);
