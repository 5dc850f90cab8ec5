namespace Game;

/// <summary>What the cards of wards and relics have in common: a window onto the fog, and below it paper with a name and words. All places are those of the card.</summary>
internal static class CardSheet
{
    public static readonly Vector2 Page = new(320, 440);

    public const float FlightTime = 0.45f;

    /// <summary>Lets a card fly to where it will live, and grow small on the way.</summary>
    public static Tween Fly(SceneObject card, Vector2 home)
    {
        card.MoveXTo(home.X, FlightTime).Ease(Ease.InOutSine);
        card.MoveYTo(home.Y, FlightTime).Ease(Ease.InQuad);
        return card.ScaleTo(0.1f, FlightTime).Ease(Ease.Linear);
    }

    public static UIRect At(float x, float y, float size) => UIRect.Box(Page, x - size / 2, y - size / 2, size, size);

    public static SceneObject Paper() => new("Card") { Rect = UIRect.Fill(), Components = [new Image("hud-card")] };

    /// <param name="frame">Lies around a chosen card.</param>
    public static SceneObject Frame(Image frame) => new("Frame") { Rect = UIRect.Fill(-12), Components = [frame] };

    /// <summary>Falls on a chosen card, where it hides neither words nor the ward, and the mark does not hide it.</summary>
    public static SceneObject Seal() => new("Seal") { Rect = At(282, 42, 76), Components = [new Image("hud-check"), new Stamp()] };

    public static SceneObject Light() => new("Light") { Rect = At(160, 84, 300), Components = [new Image("fx-halo")] };
    public static SceneObject Name(Label name) => new("Name") { Rect = UIRect.Box(Page, 31, 206, 258, 40), Components = [name] };
    public static SceneObject Text(Label text) => new("Text") { Rect = UIRect.Box(Page, 24, 250, 272, 156), Components = [text] };
}
