using System.Numerics;
using Engine;
using Game;

namespace Playtest;

/// <summary>Headings, cards and tool tips in the language that the scene was opened in.</summary>
internal static class LetteringScene
{
    public static IEnumerable<SceneObject> Build() =>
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
                    Rect = UIRect.Box(100, 260, 440, 760),
                    Components = [new ColumnLayout(-2) { Align = Anchors.Top }],
                    Children = [Tip("Vulnerable", Running.Texts.Format("PatternInfoDesc/Debuff_Vulnerable", 2, 30)), Tip("Poison"), Tip("Bleeding")],
                },
                Card(620, "DeckName/Name_10000", "DescKeyword/Keyword_Poison"),
                Card(1000, "RelicName/Relic_Name_21050", "RelicDesc/Relic_Desc_21050"),
                Card(1380, "RelicName/Relic_Name_21002", "RelicDesc/Relic_Desc_21002"),
                new("Tale")
                {
                    Rect = UIRect.Box(620, 800, 1080, 200),
                    Components = [new Image("hud-panel-paper")],
                    Children = [Text("Intro/Intro_Msg_0", TextStyles.Tale, UIRect.Fill(60, 40, 60, 40))],
                },
            ],
        },
    ];

    private static SceneObject Tip(string keyword, string? text = null) => new(keyword)
    {
        Rect = new() { Size = new(440, 0) },
        Components = [new Image("hud-tip"), new ColumnLayout { FitsHeight = true, Padding = new(26, 17) }],
        Children =
        [
            Row(new Label($"{Running.Texts["PatternNameDesc/Keyword_" + keyword]}<sprite name={keyword}>")
            {
                Style = TextStyles.Caption with { Size = 25, Color = TextStyles.PaleGold }, Icons = "status-",
            }),
            Row(new Label(text ?? Running.Texts["DescKeyword/Keyword_" + keyword]) { Style = TextStyles.OnLacquer }),
        ],
    };

    private static SceneObject Row(Label label)
    {
        (label.Align, label.FitsText) = (TextAlign.Left, true);
        return new("Row") { Rect = new() { Size = new(388, 0) }, Components = [label] };
    }

    private static SceneObject Card(float left, string name, string text)
    {
        Vector2 page = new(320, 440);
        return new("Card")
        {
            Rect = UIRect.Box(left, 280, page.X, page.Y),
            Components = [new Image("hud-card")],
            Children = [Text(name, TextStyles.CardName, UIRect.Box(page, 31, 206, 258, 40)), Text(text, TextStyles.OnPaper, UIRect.Box(page, 24, 250, 272, 156))],
        };
    }

    private static SceneObject Text(string term, TextStyle style, UIRect place) => new(term) { Rect = place, Components = [new Label { Term = term, Style = style }] };
}
