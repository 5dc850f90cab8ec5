namespace Game;

/// <summary>A ward that the player begins to use.</summary>
/// <param name="CurrentUseCount">How many wards were begun in this battle, this one included.</param>
public sealed record ScrollUseContext(Player User, ScrollSO ScrollSO, DeckData DeckData, int CurrentUseCount);
