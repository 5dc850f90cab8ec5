namespace Game;

/// <summary>The template of a card whose ward or relic is still to be found.</summary>
public static class LockedCard
{
    public static SceneObject Make() => new("Locked card")
    {
        Rect = new() { SizeBeyondAnchors = CardSheet.Page },
        Children =
        [
            CardSheet.Paper(),
            new("Lock") { Rect = CardSheet.At(160, 100, 100), Components = [new Image("hud-lock") { KeepsShape = true }] },
            CardSheet.Name(new() { Style = TextStyles.CardName, Text = "???" }),
        ],
    };
}
