namespace Game;

/// <summary>What a ward does.</summary>
public interface IScrollEffect
{
    void OnCollected(Player player, Scroll scroll);

    /// <summary>The player uses the ward.</summary>
    Steps Execute(Player player, ScrollSO? scrollSO);

    /// <summary>An enemy uses the player's ward against the player; <paramref name="fold"/> scales its numbers.</summary>
    Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold);

    void OnRemoved(Player player, ScrollSO scrollSO);
}
