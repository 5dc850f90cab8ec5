namespace Game;

/// <summary>An effect whose text depends on the run; this is its text with the ward's own numbers.</summary>
public interface IDynamicDescription
{
    string GetStaticDescription();
}

/// <summary>An effect whose text depends on the ward that lies on the field.</summary>
public interface IScrollContextDescription
{
    string GetDynamicDescription(Scroll? scroll);
}

/// <summary>An effect that remembers something for one ward of the satchel beyond a battle.</summary>
public interface IPermanentDataEffect
{
    void SetDeckData(DeckData deckData);
    string GetUpdatedDescription(DeckData deckData);
}

/// <summary>An effect whose text can show the sum of several of its kind.</summary>
public interface IStackableEffect
{
    string GetStackedDescription(int stackedValue, Entity owner);
}
