/*
 * Builds the satchel page of the result screen: a tile for each kind of ward, a dividing line, and
 * the relics beneath it. OnCreate picks a number of columns at which both grids fit the page,
 * derives one scale from it, and places every tile through Put. OnStart then hands the
 * descriptions found among the children to the focus manager, so it relies on OnCreate having
 * added them.
 */
namespace Game;

/// <summary>What was in the satchel when the run ended: its wards, and below them the relics.</summary>
public sealed class CollectedItems : Component
{
    private const float Left = 26, Top = 150, Room = 530, RelicRow = 87, Gap = 36;

    private static readonly Vector2 page = new(420, 666), cell = new(92, 122);

    public static SceneObject Make() => new("Satchel")
    {
        Rect = UIRect.Box(1420, 184, page.X, page.Y),
        Components = [new Image("hud-panel-lacquer"), new CollectedItems(), ResultScreen.RiseAfter(1.3f)],
        Children = [ShortcutIcon.Make(eControllerKey.LeftSoulder, eKeyboardKey.I, new(152, 275))],
    };

    protected override void OnCreate()
    {
        var satchel = GameDataManager.instance.Satchel;
        // Upgraded and plain copies of one ward make two tiles.
        var kinds = satchel.Wards.DeckList.GroupBy(static ward => (ward.SO.ID, ward.IsUpgraded)).ToList();
        // 17 kinds and 5 relics take 5 * 122 + 2 * 87 + 36 = 820 in four columns, but (4 * 122 +
        // 87) * 4 / 5 + 36 = 496 in five, which fits into 530. The search ends at eight columns in
        // any case.
        var columns = 4;
        while (columns < 8 && HeightOf(columns) > Room) columns++;
        var scale = 4f / columns;

        Object.Add(new SceneObject("Bag") { Rect = UIRect.Box(page, 46, 36, 44, 44), Components = [new Image("hud-satchel") { KeepsShape = true }] });
        Object.Add(new SceneObject("Number")
        {
            Rect = UIRect.Box(page, 100, 36, 100, 44),
            Components = [new Label(satchel.Wards.DeckList.Count.ToString()) { Style = TextStyles.Figure with { Size = 28 }, Align = TextAlign.Left }],
        });
        for (var i = 0; i < kinds.Count; i++)
        {
            var item = CharacterDeckItem.Make(new() { SizeBeyondAnchors = new(124, 161) }, isInScene: false);
            item.Setup(kinds[i].First().SO, kinds[i].Count(), kinds[i].Max(static copy => copy.UpgradeLevel));
            item.deckCountTxt.Object.Active = kinds[i].Count() > 1;
            // 0.645 brings 124 by 161 down to about 80 by 104, inside a cell of 92 by 122.
            Put(item.Object, i, 0, cell.Y, 0.645f);
        }
        var below = Rows(kinds.Count, columns) * cell.Y * scale;
        Object.Add(new SceneObject("Line") { Rect = UIRect.Box(page, 40, Top + below - 40, 340, 2), Components = [new Image { Color = Color.Hex("#b9803a") }] });
        for (var i = 0; i < satchel.Relics.Count; i++) Put(DrawnRelic.Make(satchel.Relics[i], 64), i, below + Gap, RelicRow, 1);

        float HeightOf(int columns) => (Rows(kinds.Count, columns) * cell.Y + Rows(satchel.Relics.Count, columns) * RelicRow) * 4 / columns + Gap;

        void Put(SceneObject thing, int place, float top, float rowHeight, float size)
        {
            // With four columns, place 5 is column 1 of row 1: x = 26 + 92 * 1.5 = 164.
            thing.Rect!.AnchoredPosition = UIRect.Box(page, Left + cell.X * scale * (place % columns + 0.5f), Top + top + rowHeight * scale * (place / columns), 0, 0).AnchoredPosition;
            thing.LocalScale = new(size * scale);
            Object.Add(thing);
        }
    }

    /// <summary>By now the screen has taken the focus from everything before it.</summary>
    protected override void OnStart()
    {
        foreach (var item in Object.GetAllInChildren<FocusableDescription>()) UIFocusManager.Instance?.SubRegister(item);
    }

    /// <summary>
    /// Rounds up without floats: 9 things in 4 columns give 12 / 4 = 3 rows, and none give 0.
    /// </summary>
    private static int Rows(int count, int columns) => (count + columns - 1) / columns;
}
