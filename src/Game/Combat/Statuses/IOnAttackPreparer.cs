namespace Game;

/// <summary>A status that adds to what a ward attack does to each target it hits.</summary>
public interface IOnAttackPreparer;
