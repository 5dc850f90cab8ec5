/*
 * Checks how label text is broken into lines, sized to its rectangle and taken from the language
 * tables. The first test lays text out directly with TextLayout; the others put a Label into a
 * session and read its sizes or texts at once, without running a frame. Expected heights are the
 * letter size times the line height of the font, 1.36 or, for carved headings, 1.4.
 */
namespace Engine.Tests;

public class LabelTests
{
    private readonly Session session = TestSession.New();

    /// <summary>
    /// The last argument shows the expected lines, parted by "|". A word may be divided with a
    /// hyphen that the text itself lacks, as in "Schildkröten-|segen"; numbers stay with their
    /// signs, and no line begins with a closing mark such as "。" or "，".
    /// </summary>
    [Theory]
    [InlineData("en", "Hits on it deal 30% more for a while", "Hits on it deal|30% more|for a while")]
    [InlineData("de", "Ein Schildkrötensegen und ein Schuldeneintreiber", "Ein|Schildkröten-|segen und|ein Schulden-|eintreiber")]
    [InlineData("ko", "화살이 맞으면 보호막을 모두 얻습니다", "화살이 맞으면|보호막을 모두|얻습니다")]
    [InlineData("th", "การโจมตีใส่มันแรงขึ้น 30% เหลืออีก 2 เทิร์น", "การโจมตีใส่มัน|แรงขึ้น 30%|เหลืออีก 2 เทิร์น")]
    [InlineData("en", "Chills them for 4 turns", "Chills them|for 4 turns")]
    [InlineData("de", "Nur Kraft. Züge: 4.", "Nur Kraft.|Züge: 4.")]
    [InlineData("de", "Deckung (Züge: 2). Greif an.", "Deckung|(Züge: 2).|Greif an.")]
    [InlineData("de", "Prallt nun 2-mal öfter ab", "Prallt nun|2-mal öfter ab")]
    [InlineData("ja", "受けるダメージが30%増える。残り2ターン。", "受けるダメージ|が30%増える。|残り2ターン。")]
    [InlineData("ja", "体力が減るたび、あとター。", "体力が|減るたび、|あとター。")]
    [InlineData("ja", "机の下に狐のしっぽ。", "机の下に|狐のしっぽ。")]
    [InlineData("ja", "おふだを呼び戻す。", "おふだを|呼び戻す。")]
    [InlineData("ja", "全員に10ダメージ。", "全員に|10ダメージ。")]
    [InlineData("ja", "もう、だれもいない。", "もう、|だれもいない。")]
    [InlineData("ja", "火を吹く夜の提灯行列の音も。", "火を吹く夜の|提灯行列の|音も。")]
    [InlineData("ja", "とても大きくはじけて消える。", "とても|大きくはじけて|消える。")]
    [InlineData("ja", "火の跳ね返り+2。次は敵。", "火の|跳ね返り+2。|次は敵。")]
    [InlineData("zh-Hans", "一颗豆子，桌子底下。", "一颗豆子，|桌子底下。")]
    [InlineData("zh-Hans", "被击中时多受“30”%伤害，持续2回合。", "被击中时多受|“30”%伤害，|持续2回合。")]
    [InlineData("zh-Hant", "挨打時多受30%傷害。\n持續2回合。", "挨打時多受|30%傷害。|持續2回合。")]
    public void LinesEndWhereTheLanguageAllowsIt(string language, string text, string lines)
    {
        // Every case has letters of size 22 and lines at most 170 wide.
        var layout = new TextLayout(new ShapedText(Markup.Read(text), language, isBold: false, new WordBreaks()), 22, 170);

        Assert.Equal(lines, string.Join('|', Enumerable.Range(0, layout.LineCount).Select(i => layout.TextOf(i).TrimEnd())));
        // True would mean that a word was cut where the language allows no break.
        Assert.False(layout.CutsWords);
    }

    [Theory]
    [InlineData("Settings", true)]
    [InlineData("45/60", true)]
    [InlineData("Größe ×1.5", true)]
    [InlineData("설정", false)]
    [InlineData("設定 2", false)]
    public void HeadingsAreCarvedWhereEveryLetterHasBeenDrawn(string text, bool isCarved)
    {
        // A single letter that the carved font lacks moves the whole text to the other one, even
        // the "2" in "設定 2". There size 50 becomes 60, so a line is 81.6 high instead of 70. The
        // rectangle without a size causes no wrapping, as the height is that of one line.
        var label = Write(new Label(text) { Style = new() { IsCarved = true, Size = 50 } }, 0, 0);

        Assert.Equal(isCarved ? 50 * 1.4f : 60 * 1.36f, label.TextSize.Y, 0.01f);
        Assert.Empty(session.Faults());
    }

    [Fact]
    public void WhatIsTooLongIsWrappedThenShrunkButNotBelowTheLeastSize()
    {
        const string Text = "Strike the foe with the least health, then call back two wards that are waiting.";
        var roomy = Write(new Label(Text) { Style = new() { Size = 30 } }, 400, 200);
        var tight = Write(new Label(Text) { Style = new() { Size = 30 } }, 300, 110);
        var hopeless = Write(new Label(Text) { Style = new() { Size = 30 } }, 120, 20);
        var line = Write(new Label(Text) { Style = new() { Size = 30 }, Wraps = false }, 900, 50);

        // Three lines at full size take 122.4 of the 200 available, so nothing shrinks. The
        // narrower label needs at least as many lines, which do not fit into 110.
        Assert.Equal(30 * 1.36f * 3, roomy.TextSize.Y, 0.01f);
        Assert.InRange(tight.TextSize.Y, 60, 110);
        // Shrinking stops at 18, which is 30 * 0.6, even though the text then overflows. Dividing
        // by the line height and rounding gives the number of lines, so this checks that the
        // height is a whole number of lines at that size.
        Assert.Equal(18 * 1.36f * MathF.Round(hopeless.TextSize.Y / 18 / 1.36f), hopeless.TextSize.Y, 0.01f);
        // Without wrapping the one line shrinks until it just fills the width of 900.
        Assert.InRange(line.TextSize.X, 899, 900.01f);
    }

    [Fact]
    public void ARectangleGrowsWithItsTextAndTheLayoutAboveKnowsAtOnce()
    {
        var label = new Label("One line") { FitsText = true };
        var below = new SceneObject("Below") { Rect = new() { Size = new(100, 10) } };
        var panel = session.Scenes.Add(new("Panel")
        {
            Rect = new() { Size = new(300, 100) },
            Components = [new ColumnLayout { FitsHeight = true }],
            Children = [new("Text") { Rect = new() { Size = new(200, 0) }, Components = [label] }, below],
        });
        // One line at the default size of 22 is 29.92 high, and the object below adds its 10.
        Assert.Equal(22 * 1.36f + 10, panel.Rect!.Size.Y, 0.01f);

        label.Text = "A few words more on two lines";

        Assert.Equal(2 * 22 * 1.36f + 10, panel.Rect.Size.Y, 0.01f);
        // Places count from the panel's middle, upwards. The lower object is 10 high, so its
        // centre lies 5 above the bottom edge: 5 - 69.84 / 2 = -29.92.
        Assert.Equal(5 - panel.Rect.Size.Y / 2, below.LocalPosition.Y, 0.01f);
    }

    [Fact]
    public void ATermFollowsTheLanguageUntilATextIsSet()
    {
        var label = Write(new Label { Term = "Setting/Menu_Settings" }, 300, 50);
        Assert.Equal("Settings", label.Text);

        session.Texts.Language = "ja";
        Assert.Equal("設定", label.Text);

        // Setting a text gives up the term, so the change of language that follows must leave it
        // alone.
        label.Text = "<b>7</b> <color=#00FF00>wards</color><sprite name=Poison> <3";
        session.Texts.Language = "en";
        Assert.Equal("<b>7</b> <color=#00FF00>wards</color><sprite name=Poison> <3", label.Text);
        // Tags and the sprite disappear from the plain text, but "<3" is no tag and stays.
        Assert.Equal("7 wards <3", label.PlainText);
    }

    private Label Write(Label label, float width, float height)
    {
        session.Scenes.Add(new("Label") { Rect = new() { Size = new(width, height) }, Components = [label] });
        return label;
    }
}
