namespace Game;

/// <summary>What an object is to those who touch it.</summary>
public static class Tags
{
    public const string Enemy = "Enemy";
    public const string Wall = "Wall";
    public const string Fog = "Fog";
    public const string CollectableItem = "CollectableItem";
    public const string CollectTrigger = "CollectTrigger";
    public const string Obstruction = "Obstruction";

    /// <summary>A press on such an object still starts to aim.</summary>
    public const string Obj = "Obj";
}
