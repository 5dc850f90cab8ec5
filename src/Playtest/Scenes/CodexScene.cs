/*
 * Fills the slot of a fresh first run with part of the catalogue, then opens the codex on it.
 * FirstRun.Begin has to come first, since the finds are saved into its slot. The book opens when
 * the scene starts, through the Opener.
 */
namespace Playtest;

/// <summary>The book of a slot that has held most things.</summary>
internal static class CodexScene
{
    public static IEnumerable<SceneObject> Build(bool showsRelics)
    {
        var game = FirstRun.Begin();
        // Leaves out every ID that 3 divides, so the book has both found and missing entries:
        // 10000 is saved, 10002 is not.
        foreach (var ward in game.Catalogue.LastingWards.Where(static ward => ward.ID % 3 > 0)) game.Saves.Slot.SaveCollectionByDeckId(ward.ID);
        foreach (var relic in game.Catalogue.Relics.Where(static relic => relic.ID % 3 > 0)) game.Saves.Slot.SaveCollectionByRelicId(relic.ID);
        var (relics, book) = (new RelicManager(), UICodexPanel.Make());
        var info = UIBattleInfoPanel.Make(relics);
        info.Object.Add(relics);
        return
        [
            new("Camera") { Components = [new Camera { Background = Color.Hex("#3b6c8d") }] },
            UIFocusManager.Make(eSceneType.SchoolShop),
            info.Object,
            new("Codex")
            {
                Rect = new(),
                Components = [new Canvas(CanvasKind.Camera) { Order = 4 }, new Opener { Book = book, ShowsRelics = showsRelics }],
                Children = [book.Object],
            },
        ];
    }

    private sealed class Opener : Component
    {
        public required UICodexPanel Book { get; init; }
        public bool ShowsRelics { get; init; }

        protected override void OnStart()
        {
            // The panel is opened before its relic tab is clicked.
            Book.OpenPanel();
            if (ShowsRelics) Book.relicTabBtn.Click();
        }
    }
}
