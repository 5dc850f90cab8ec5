namespace Game;

/// <summary>A row of the tooltip as it is seen.</summary>
public sealed class DescriptionItem : Component
{
    private const string PatternIcons = "intent-";

    public const float Width = 440;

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
            Rect = new() { SizeBeyondAnchors = new(Width, 0) },
            Components = [new Image("hud-tip"), new ColumnLayout { FitsHeight = true, Padding = new(26, 19) }, new DescriptionItem { _descName = name, _descTxt = text }],
            Children =
            [
                new("Title") { Rect = new() { SizeBeyondAnchors = new(388, 34) }, Components = [name] },
                new("Text") { Rect = new() { SizeBeyondAnchors = new(388, 0) }, Components = [text] },
            ],
        };
    }

    /// <param name="isMain">False for a row that explains a word of another one.</param>
    public void SetDescriptionItem(Description descInfo, bool isMain)
    {
        _descName.Icons = DrawnAsAttribute.BeginningOf(descInfo.spriteType) ?? "";
        var icon = string.IsNullOrEmpty(descInfo.spriteKey) ? descInfo.spriteType?.ToString() : descInfo.spriteKey;
        _descName.Text = _descName.Icons == "" ? descInfo.descName : $"{descInfo.descName} <sprite name={icon}>";
        _descName.Color = isMain ? mainTextColor : keywordTextColor;
        _descTxt.Text = descInfo.descTxt;
    }
}
