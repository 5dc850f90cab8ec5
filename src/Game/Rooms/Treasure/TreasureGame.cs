namespace Game;

/// <summary>
/// A game of the treasure room: it is given the relics that were drawn for this visit, lets the player play, and tells which one comes out. A new game
/// derives from this, and its template gets a place in <see cref="TreasureRoomManager.Games"/>.
/// </summary>
public abstract class TreasureGame : Component
{
    /// <summary>The relic that comes out. It is the player's at once, while the game still shows how it comes.</summary>
    public Action<RelicSO>? Decided { get; set; }

    /// <summary>The term of the game's name.</summary>
    public abstract string Title { get; }

    /// <summary>How many relics the game can show. It may get fewer, and at least one.</summary>
    public abstract int Places { get; }

    /// <summary>Begins to play. As long as it can be used, keys and pad press it from wherever the focus is; afterwards they choose with the focus. It wears the sign of that key.</summary>
    public required Button StartButton { get; init; }

    /// <summary>Plays the game to the end of its last movement. On the way it calls <see cref="Decided"/> once.</summary>
    public abstract Steps Play(List<RelicSO> relics);

    /// <summary>A capsule, a stick or a die with a relic on it, which explains itself. The drawings end with the number of the rarity.</summary>
    /// <param name="height">In canvas units.</param>
    protected static SceneObject Show(RelicSO relic, string drawing, float height)
    {
        var (ground, handler) = (Assets.Picture($"{drawing}-{(int)relic.Rarity}"), new DescriptionHandler());
        handler.Explain($"RelicName/Relic_Name_{relic.ID}", $"RelicDesc/Relic_Desc_{relic.ID}");
        return new(relic.CodeName)
        {
            Rect = new() { SizeBeyondAnchors = ground.Size * (height / ground.Size.Y) },
            Components = [new Image(ground), handler, new FocusableDescription { descHandler = handler, isInScene = true }],
            Children = [new("Relic") { Rect = UIRect.Fill(), Components = [new Image(relic.SpawnSprite!.On(ground))] }],
        };
    }
}
