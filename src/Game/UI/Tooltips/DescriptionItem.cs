/*
 * Builds one tooltip row and refills it for whatever is explained next. Make returns it inactive,
 * around the two labels that the component keeps; DescriptionManager then calls
 * SetDescriptionItem, switches the row on and sets its width. Rows are reused, so
 * SetDescriptionItem writes icons, title, colour and text on every call.
 */
namespace Game;

/// <summary>A row of the tooltip as it is seen.</summary>
public sealed class DescriptionItem : Component
{
    private const string PatternIcons = "intent-";

    /// <summary>Between things that stand close together there is room only for a narrow row.</summary>
    public const float Width = 440, NarrowWidth = 320;

    private const float Padding = 26;

    private static readonly Color mainTextColor = TextStyles.PaleGold, keywordTextColor = Color.Hex("#8fcfff");

    public required Label _descName { get; init; }
    public required Label _descTxt { get; init; }

    public static SceneObject Make()
    {
        var name = new Label { Style = TextStyles.OnLacquer with { Size = 25, IsBold = true }, Align = TextAlign.Left, Wraps = false };
        var text = new Label { Style = TextStyles.OnLacquer, Align = TextAlign.Left, FitsText = true, Icons = PatternIcons };
        return new("Row")
        {
            Active = false,
            Rect = new() { SizeBeyondAnchors = Vector2.Zero },
            Components = [new Image("hud-tip"), new ColumnLayout { FitsHeight = true, Padding = new(Padding, 19) }, new DescriptionItem { _descName = name, _descTxt = text }],
            Children =
            [
                new("Title") { Rect = new() { SizeBeyondAnchors = new(0, 34) }, Components = [name] },
                new("Text") { Rect = new() { SizeBeyondAnchors = Vector2.Zero }, Components = [text] },
            ],
        };
    }

    public void SetWidth(float width)
    {
        Object.Rect!.Size = Object.Rect.Size with { X = width };
        // The labels lose the padding of both sides: a row of 440 leaves them 388, one of 320
        // leaves 268. Heights stay as they are.
        foreach (var label in (ReadOnlySpan<Label>)[_descName, _descTxt]) label.Object.Rect!.Size = label.Object.Rect.Size with { X = width - 2 * Padding };
    }

    /// <param name="isMain">False for a row that explains a word of another one.</param>
    public void SetDescriptionItem(Description descInfo, bool isMain)
    {
        // Empty without a type, or when its enumeration has no DrawnAs attribute; the title then
        // gets no sprite tag, even if a key is given.
        _descName.Icons = DrawnAsAttribute.BeginningOf(descInfo.spriteType) ?? "";
        // A key wins over the member's name, so things of one type can have different pictures.
        var icon = string.IsNullOrEmpty(descInfo.spriteKey) ? descInfo.spriteType?.ToString() : descInfo.spriteKey;
        _descName.Text = _descName.Icons == "" ? descInfo.descName : $"{descInfo.descName} <sprite name={icon}>";
        _descName.Color = isMain ? mainTextColor : keywordTextColor;
        _descTxt.Text = descInfo.descTxt;
    }
}
