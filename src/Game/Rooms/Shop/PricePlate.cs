/*
 * Builds a price tag that is itself a button, and keeps its look in step with the purse. Make
 * creates the components and their scene objects once, and Show then fills in the figures and
 * colours. The coins are read only inside Show, so it has to be called again after the price or
 * the purse changes.
 */
namespace Game;

/// <summary>Says what something costs, and sells it at a press. What the player cannot pay is grey, and its figure red.</summary>
public sealed class PricePlate : Component
{
    private const string Skin = "hud-button";

    private static readonly Color tooMuch = Color.Hex("#ff9a80");

    public required Button Button { get; init; }
    public required Image Plate { get; init; }
    public required Label Figure { get; init; }

    /// <summary>The price before a discount, crossed out.</summary>
    public required Label Before { get; init; }

    public static PricePlate Make(UIRect place)
    {
        var (button, plate, figure) = (new Button(), new Image(), new Label { Style = TextStyles.Figure with { Size = 34 }, Wraps = false, FitsText = true });
        var before = new Label { Style = TextStyles.Figure with { Size = 24, Color = Color.Hex("#f3b9a0") }, Wraps = false, FitsText = true };
        var price = new PricePlate { Button = button, Plate = plate, Figure = figure, Before = before };
        // The object needs no variable, because callers reach it through the Object of the
        // returned component.
        _ = new SceneObject("Price")
        {
            Rect = place,
            Components = [plate, button, price],
            Children =
            [
                new("Sum")
                {
                    Rect = UIRect.Fill(0, 0, 0, 8),
                    Components = [new RowLayout(8)],
                    Children =
                    [
                        new("Coin") { Rect = new() { SizeBeyondAnchors = new(40) }, Components = [new Image("hud-coin")] },
                        new("Before")
                        {
                            Rect = new() { SizeBeyondAnchors = new(0, 40) },
                            Components = [before],
                            Children = [new("Stroke") { Rect = UIRect.Fill(-3, 18, -3, 18), LocalRotation = 10, Components = [new Image { Color = TextStyles.Ink }] }],
                        },
                        new("Figure") { Rect = new() { SizeBeyondAnchors = new(0, 40) }, Components = [figure] },
                    ],
                },
            ],
        };
        return price;
    }

    /// <param name="before">What it cost without a discount; 0 when there is none.</param>
    public void Show(int price, int before = 0)
    {
        // Having exactly the price is enough: 75 coins pay for 75.
        var canPay = GameDataManager.instance.Purse.Coins >= price;
        // Without coins the skin comes off, and the disabled picture is set by hand on the plate.
        // Nothing here sets the plain picture again once the player can pay; that is left to the
        // skin. The button is not switched off either, so a press can still be answered with
        // Shake.
        Button.Skin = canPay ? Skin : null;
        if (!canPay) Plate.Picture = Assets.Picture(Skin + "-disabled");
        Figure.Text = price.ToString();
        Figure.Color = canPay ? Figure.Style.Color : tooMuch;
        Before.Text = before.ToString();
        // Show(30, 60) has a crossed-out 60 beside the 30, while Show(60) hides the old price,
        // whose text is then 0.
        Before.Object.Active = before > 0;
    }

    /// <summary>Says no.</summary>
    public void Shake() => Object.PunchPosition(new(12, 0), 0.2f);
}
