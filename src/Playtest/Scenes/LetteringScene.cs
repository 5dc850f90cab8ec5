/*
 * Puts samples of the game's text on one canvas: a heading, figures, keyword tips, a ward card,
 * two relic cards and a piece of the tale. The heading and the tale name a term for their words,
 * while the figures are written out and stay the same in every language. Tip and At are helpers
 * that prepare a tool tip and place a finished card.
 */
namespace Playtest;

/// <summary>Headings, cards and tool tips in the language that the scene was opened in.</summary>
internal static class LetteringScene
{
    public static IEnumerable<SceneObject> Build()
    {
        // The cards below are looked up by fixed IDs, and First throws if one of them is no longer
        // in the catalogue.
        var catalogue = GameDataManager.instance.Catalogue;
        return
        [
            TestScene.Camera(),
            new("Texts")
            {
                Rect = new(),
                Components = [new Canvas(CanvasKind.Camera)],
                Children =
                [
                    new("Heading") { Rect = UIRect.Box(460, 40, 1000, 90), Components = [new Label { Term = "Setting/Menu_Settings", Style = TextStyles.Heading }] },
                    new("Figures") { Rect = UIRect.Box(460, 150, 1000, 60), Components = [new Label("45/60   +12   ×1.5   30%") { Style = TextStyles.Figure with { Size = 40 } }] },
                    new("Tips")
                    {
                        Rect = UIRect.Box(100, 260, DescriptionItem.Width, 760),
                        Components = [new ColumnLayout(-2) { Align = Anchors.Top }],
                        Children = [Tip(eKeyword.Vulnerable, eDebuffType.Vulnerable), Tip(eKeyword.Poison, eDebuffType.Poison), Tip(eKeyword.Bleeding, eDebuffType.Bleeding)],
                    },
                    At(620, WardCard.Shown(new DeckData(catalogue.Wards.First(static ward => ward.ID == 10000), 0))),
                    At(1000, RelicCard.Shown(catalogue.Relics.First(static relic => relic.ID == 21050))),
                    At(1380, RelicCard.Shown(catalogue.Relics.First(static relic => relic.ID == 21002))),
                    new("Tale")
                    {
                        Rect = UIRect.Box(620, 800, 1080, 200),
                        Components = [new Image("hud-panel-paper")],
                        Children = [new("Words") { Rect = UIRect.Fill(60, 40, 60, 40), Components = [new Label { Term = "Intro/Intro_Msg_0", Style = TextStyles.Tale }] }],
                    },
                ],
            },
        ];
    }

    private static SceneObject Tip(eKeyword keyword, Enum icon)
    {
        var tip = DescriptionItem.Make();
        tip.Active = true;
        // The same width as the column that holds the tips, so that they fill it.
        tip.Get<DescriptionItem>()!.SetWidth(DescriptionItem.Width);
        // The with expression changes the icon on a copy, so the keyword's own description keeps
        // the one it had.
        tip.Get<DescriptionItem>()!.SetDescriptionItem(DescriptionManager.GetFixedKeywords(keyword) with { spriteType = icon }, isMain: true);
        return tip;
    }

    /// <summary>
    /// Moves the given card itself and returns it, so the call can stand in a child list. Left
    /// values of 620, 1000 and 1380 become x = -180, 200 and 580, which keeps the cards 380 apart
    /// at the same height. The card must have a Rect.
    /// </summary>
    private static SceneObject At(float left, SceneObject card)
    {
        card.Rect!.AnchoredPosition = new(left - 800, 40);
        return card;
    }
}
