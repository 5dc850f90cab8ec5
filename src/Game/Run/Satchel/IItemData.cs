namespace Game;

/// <summary>What the codex and the shop show of a ward or a relic.</summary>
public interface IItemData
{
    int Id { get; }
    string Name { get; }
    string Description { get; }
    eObjectRarity Rarity { get; }
    Picture? Icon { get; }
}

/// <summary>How rare a ward or a relic is.</summary>
public enum eObjectRarity { Basic, Common, Uncommon, Rare, Curses, Event }
