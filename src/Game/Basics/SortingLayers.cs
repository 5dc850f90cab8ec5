namespace Game;

/// <summary>The drawing layers, back to front.</summary>
public static class SortingLayers
{
    public const int Default = 0;
    public const int Entity = 1;
    public const int Deck = 2;
    public const int DeckProjectile = 3;
    public const int UI = 4;
}
