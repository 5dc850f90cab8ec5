namespace Engine;

/// <summary>Any number between two, drawn anew for each particle. A single number also will do.</summary>
public readonly record struct Spread(float From, float To)
{
    public static implicit operator Spread(float always) => new(always, always);
    public static implicit operator Spread((float From, float To) between) => new(between.From, between.To);

    internal float Draw(RandomStream chance) => From == To ? From : chance.Range(From, To);
}
