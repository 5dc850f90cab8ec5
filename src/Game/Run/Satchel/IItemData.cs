namespace Game;

/// <summary>What the codex and the shop show of a ward or a relic.</summary>
public interface IItemData
{
    int Id { get; }
    eObjectRarity Rarity { get; }
}

/// <summary>How rare a ward or a relic is.</summary>
public enum eObjectRarity { Basic, Common, Uncommon, Rare, Curses, Event }
