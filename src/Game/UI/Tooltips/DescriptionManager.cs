using System.Text.RegularExpressions;

namespace Game;

/// <summary>The one tooltip of the game: rows of explanation beside whatever was asked. Lives as long as the program.</summary>
public sealed partial class DescriptionManager : Component
{
    /// <summary>Where a column of rows ends, and the next one begins.</summary>
    private const float MostHeight = 900;

    private readonly List<DescriptionItem> _itemList = [];
    private readonly List<Description> _additionalDescList = [];
    private DescriptionHandler? _targetHandler;

    public required CanvasGroup _descCanvasGroup { get; init; }

    /// <summary>Holds the rows. Its pivot decides to which side of the owner they grow.</summary>
    public required UIRect _descriptionParent { get; init; }

    public required SceneObject _upgradePreviewObj { get; init; }

    /// <summary>While true no tooltip opens, as during an aim, under a banner, and over a game that stands still.</summary>
    public bool HideDesc { get => field || Time.IsPaused; private set; }

    /// <summary>What it explains is no longer there.</summary>
    public bool IsOwnerGone => _targetHandler is not { Exists: true, Object.ActiveInTree: true };

    public static DescriptionManager Make()
    {
        var (group, hint) = (new CanvasGroup { CatchesPointer = false }, UpgradeHint());
        var rows = new SceneObject("Rows") { Rect = new(), Components = [group, new ColumnsLayout(MostHeight, -2) { FitsWidth = true, FitsHeight = true }], Children = [hint] };
        var manager = new DescriptionManager { _descCanvasGroup = group, _descriptionParent = rows.Rect!, _upgradePreviewObj = hint };
        _ = new SceneObject("Tooltip")
        {
            Active = false,
            Rect = UIRect.Fill(),
            Components = [new Canvas(CanvasKind.Overlay) { Order = 900 }, manager, new DescriptionCloseButton { descriptionManager = manager }],
            Children = [rows],
        };
        return manager;
    }

    /// <summary>Tells how to see the upgrade of a ward.</summary>
    /// <param name="place">Where it lies on a screen that has a better place for it than the tooltip.</param>
    public static SceneObject UpgradeHint(UIRect? place = null)
    {
        var icon = ShortcutIcon.Make(eControllerKey.WestButton, eKeyboardKey.Tab, Vector2.Zero, place is null ? static () => true : static () => PreviewHint.HasUpgrade, mouse: "hud-mouse-hold");
        icon.LocalScale = new(0.56f);
        var hint = new SceneObject("Upgrade hint")
        {
            Active = false,
            Rect = place ?? new() { SizeBeyondAnchors = new(440, 60) },
            Components = [new Image("hud-tip"), new RowLayout(12)],
            Children =
            [
                new("What to hold") { Rect = new() { SizeBeyondAnchors = new(56, 40) }, Children = [icon] },
                new("Text")
                {
                    Rect = new() { SizeBeyondAnchors = new(0, 40) },
                    Components = [new Label { Term = "InfoDesc/Upgrade_Preview", Style = TextStyles.OnLacquer, Wraps = false, FitsText = true }],
                },
            ],
        };
        if (place is not null) hint.Add(new PreviewHint());
        return hint;
    }

    /// <summary>Marks a word in a text as one that is explained.</summary>
    public static string ImportanceColor(string word, string keywordID) => $"<link=\"{keywordID}\"><color=#FFAE00>{word}</color></link>";

    public static Description GetFixedKeywords(eKeyword keyword) =>
        new(Texts[$"PatternNameDesc/Keyword_{keyword}"], Texts[$"DescKeyword/Keyword_{keyword}"]);

    /// <summary>Also closes the one that is open.</summary>
    public void SetHideDescription(bool hide)
    {
        HideDesc = hide;
        if (hide) ClosePopup();
    }

    /// <summary>Opens the tooltip where something stands. The words it uses get rows of their own.</summary>
    public void OpenDescriptionPopup(DescriptionHandler handler, SceneObject trans, List<Description> descList)
    {
        var (x, y) = Begin(handler, trans);
        var (width, height) = ((int)Screen.Size.X, (int)Screen.Size.Y);
        var isAbove = y > height / 2;
        if (isAbove && y > height / 8 * 7) y -= height / 16;
        var isRight = x > width / 2;
        Place(new(isRight ? 1 : 0, isAbove ? 1 : 0), x + (isRight ? -width / 20 : width / 20), y);

        var slot = 0;
        for (var i = 0; i < descList.Count; i++)
        {
            var row = descList[i];
            if (row is { descName: "", descTxt: "" } || descList.IndexOf(row) < i) continue;
            FillSlot(slot, row, isMain: true);
            MatchImportanceWord(row.descTxt);
            slot += row.descTxt.Length > 100 ? 2 : 1; // a long text leaves the next row out
        }
        _additionalDescList.RemoveAll(word => descList.Exists(row => row.descName == word.descName && !Names(row, word)));
        ShowKeywords(slot, handler.Object);
    }

    /// <summary>Explains only the words of a text that can be read already, as on a card. The rows hang beside its upper edge, or where they leave the next card free.</summary>
    public void OpenAdditionalDescriptionPopup(DescriptionHandler handler, SceneObject trans, string descText, bool showUpgradePreview, bool isRevertMode)
    {
        var (x, _) = Begin(handler, trans);
        var (width, card) = ((int)Screen.Size.X, trans.Rect!.PixelBounds);
        var aside = Math.Max(width / 6 + 20, card.Size.X / 2 + (DescriptionItem.Width / 2 + 16) * Object.Scale.X);
        Place(Anchors.Top, x > width / 2 ? x - aside : x + aside, card.Max.Y);
        _upgradePreviewObj.Active = showUpgradePreview && !isRevertMode;

        MatchImportanceWord(descText);
        ShowKeywords(0, trans);
    }

    public void ClosePopup()
    {
        Clear();
        _targetHandler = null;
        Object.Active = false;
    }

    /// <summary>Closes the tooltip when it belongs to this one.</summary>
    public void DestroyCheck(DescriptionHandler? handler)
    {
        if (handler.Exists && handler == _targetHandler) ClosePopup();
    }

    /// <summary>Empties the tooltip for a new owner, and tells where that one stands, in pixels.</summary>
    private (float X, float Y) Begin(DescriptionHandler handler, SceneObject trans)
    {
        Object.Active = true;
        Clear();
        _descCanvasGroup.Alpha = 0;
        _targetHandler = handler;
        Pointer.Selected = handler.Marked;
        var place = trans.Rect?.ToPixels(Vector2.Zero) ?? Screen.ToPixels(trans.Position);
        return (place.X, place.Y);
    }

    private void Clear()
    {
        foreach (var item in _itemList) item.Object.Active = false;
        _upgradePreviewObj.Active = false;
        _additionalDescList.Clear();
    }

    private void Place(Vector2 pivot, float x, float y)
    {
        _descriptionParent.Pivot = pivot;
        _descriptionParent.Object.Position = new(x, y);
    }

    /// <summary>Notes the words of a text that want a row of their own.</summary>
    private void MatchImportanceWord(string text)
    {
        foreach (Match link in Link().Matches(text)) AdditionalDescription(link.Groups[1].Value);
    }

    private void AdditionalDescription(string keywordID)
    {
        if (!Enum.TryParse<eKeyword>(keywordID, ignoreCase: true, out var keyword))
        {
            Log.Warning($"[DescriptionManager] '{keywordID}'에 해당하는 eKeyword를 찾을 수 없습니다. link 태그의 값을 확인해주세요.");
            return;
        }
        var row = GetFixedKeywords(keyword);
        if (!_additionalDescList.Exists(known => known.descName == row.descName)) _additionalDescList.Add(row);
    }

    /// <summary>A row like "Chills: puts 2 Chills on you" leaves open what they do.</summary>
    private static bool Names(Description row, Description word) =>
        Link().Matches(row.descTxt).Any(link => Texts[$"PatternNameDesc/Keyword_{link.Groups[1].Value}"] == word.descName);

    private void ShowKeywords(int slot, SceneObject owner)
    {
        foreach (var row in _additionalDescList) FillSlot(slot++, row, isMain: false);
        _upgradePreviewObj.SiblingIndex = _itemList.Count;
        var room = new TooltipPlace(owner, Object.Scale.X);
        if (!Settle(room, DescriptionItem.Width) && !Settle(room, DescriptionItem.NarrowWidth)) Settle(room, DescriptionItem.Width);
        StopRoutines();
        Start(Cor_DescCanvasPopup());
    }

    /// <summary>Looks for the best place of rows that are so wide.</summary>
    /// <returns>Whether they cover nothing there.</returns>
    private bool Settle(TooltipPlace room, float width)
    {
        foreach (var item in _itemList) item.SetWidth(width);
        var usual = _descriptionParent.PixelBounds;
        var place = room.Find(usual);
        _descriptionParent.Object.Position += place.Min - usual.Min;
        return room.IsFree(place);
    }

    private void FillSlot(int slot, Description row, bool isMain)
    {
        while (slot >= _itemList.Count) _itemList.Add(_descriptionParent.Object.Add(DescriptionItem.Make()).Get<DescriptionItem>()!);
        _itemList[slot].SetDescriptionItem(row, isMain);
        _itemList[slot].Object.Active = true;
    }

    private Steps Cor_DescCanvasPopup()
    {
        yield return Wait.Seconds(0.1f);
        _descCanvasGroup.FadeTo(1, 0.1f);
    }

    [GeneratedRegex("<link=\"(.*?)\">")]
    private static partial Regex Link();
}
