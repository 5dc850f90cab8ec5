namespace Game;

/// <summary>An effect whose text can show the sum of several of its kind.</summary>
public interface IStackableEffect
{
    string GetStackedDescription(int stackedValue, Entity owner);
}
