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

    /// <summary>
    /// Begins to play, or goes on. As long as it can be used, keys and pad press it from wherever the focus is; afterwards they choose with the focus. It wears
    /// the sign of that key.
    /// </summary>
    public required Button StartButton { get; set; }

    /// <summary>Plays the game to the end of its last movement. On the way it calls <see cref="Decided"/> once.</summary>
    public abstract Steps Play(List<RelicSO> relics);

    /// <summary>A warm light that nobody sees yet.</summary>
    internal static Image MakeGlow() => new("fx-light") { Color = Color.Hex("#ffe29a").WithAlpha(0), Glows = true };

    /// <summary>Stars that fly from what has come to light, when they are played.</summary>
    internal static Particles MakeStars(int count) => new()
    {
        Pictures = [Assets.Picture("fx-star")], PlaysAtOnce = false, Duration = 0.1f, Burst = count, Area = new(120), FliesOutwards = true,
        Speed = (160, 560), Drag = 3, Life = (0.4f, 1), Size = (22, 50), Spin = (-200, 200), Color = Color.Hex("#eeb145"),
    };

    /// <summary>A button below the toys, for games that begin with a word. Until it is waited for it is not seen, and yet no tooltip lies in its place.</summary>
    protected static Button NextButton()
    {
        var button = WordButton.Red("CommonUI/Btn_Next", UIRect.Box(800, 936, 320, 100, Anchors.Bottom), letters: 36);
        button.IsInteractable = false;
        button.Object.Add(new CanvasGroup { Alpha = 0 });
        button.Object.Add(ShortcutIcon.Make(eControllerKey.SouthButton, eKeyboardKey.Space, new(0, 68)));
        return button;
    }

    /// <summary>Shows the next button until it is pressed.</summary>
    protected Steps WaitForNext()
    {
        var (button, isPressed) = (StartButton, false);
        var group = button.Object.Get<CanvasGroup>()!;
        button.Clicked = () => isPressed = true;
        button.IsInteractable = true;
        group.Entrance = group.FadeTo(1, 0.2f);
        yield return Wait.Until(() => isPressed);
        button.Object.Active = false;
        UIFocusManager.Instance!.ClearFocus(eUIFocusType.Main);
        GameDataManager.instance.DescManager.ClosePopup();
    }

    /// <summary>A capsule, a stick or a die with a relic on it, which explains itself. The drawings end with the number of the rarity.</summary>
    /// <param name="height">In canvas units.</param>
    protected static SceneObject Show(RelicSO relic, string drawing, float height)
    {
        var (ground, handler) = (Assets.Picture($"{drawing}-{(int)relic.Rarity}"), new DescriptionHandler());
        var size = ground.Size * (height / ground.Size.Y);
        var headSize = Math.Min(size.X, size.Y);
        var air = 0.07f * (size.Y - headSize); // above the head of a stick
        var head = new SceneObject("Head") { Rect = new() { Anchor = Anchors.Top, AnchoredPosition = new(0, -air - headSize / 2), SizeBeyondAnchors = new(headSize) } };
        handler.Explain(() => [relic.Explanation], beside: head);
        return new(relic.CodeName)
        {
            Rect = new() { SizeBeyondAnchors = size },
            Components = [new Image(ground), handler, new FocusableDescription { isInScene = true, marked = head }],
            Children = [new("Relic") { Rect = UIRect.Fill(), Components = [new Image(relic.SpawnSprite!.On(ground))] }, head],
        };
    }
}
