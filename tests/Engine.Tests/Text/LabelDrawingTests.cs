/*
 * Checks what labels put on the screen: the glyph pages they use, the colour of each letter and
 * the places of its corners. Write hangs a label under a canvas that each test gets anew, and
 * Screen.Compose turns the canvas into batches and vertices, which the tests read directly.
 */
namespace Engine.Tests;

public class LabelDrawingTests
{
    private readonly Session session = TestSession.New();
    private readonly SceneObject canvas;

    public LabelDrawingTests() => canvas = session.Scenes.Add(new("Canvas") { Rect = new(), Components = [new Canvas(CanvasKind.Camera)] });

    [Fact]
    public void ANumberThatChangesAllTheTimeNeedsNoNewLettersAndASteadyTextNothingAtAll()
    {
        var label = Write(new Label { Style = new() { IsCarved = true, Edge = Color.Black } });
        // These numbers use all ten digits, so the page holds every letter that the later ones
        // need.
        for (var i = 0; i < 300; i++) Show(i);
        var page = session.Screen.Compose().Batches[0].Texture;
        // Marks the page as sent, so the rows that count as changed afterwards come only from the
        // second loop. Equal ends mean that there are none.
        page.Uploaded();

        for (var i = 900; i < 1000; i++) Show(i);
        Assert.Equal(page.ChangedRows.From, page.ChangedRows.To);

        Assert.Equal(0, Garbage.Of(() =>
        {
            for (var i = 0; i < 60; i++) session.Screen.Compose();
        }));

        void Show(int number)
        {
            label.Text = $"{number}";
            session.Screen.Compose();
        }
    }

    /// <summary>Otherwise pieces of old letters would stand beside the new ones.</summary>
    [Fact]
    public void APageThatIsBegunAgainIsEmpty()
    {
        var sheet = session.State<GlyphSheet>();
        for (var frame = 1; sheet.Edition == 1; frame++)
        {
            // Each round asks for a large letter in a size not used before, which fills the page
            // until the sheet begins it again and its edition moves on from 1.
            sheet.Get(font: null, 'M', size: 300 + frame, shift: 0);
            sheet.BeginFrame(frame);
        }
        var letter = sheet.Get(font: null, 'I', size: 20, shift: 0)!.Value;
        // More filled pixels than the letter's own box can hold would be remains of the big
        // letters; at least one shows that it was drawn.
        Assert.InRange(letter.Page.Pixels.Count(static pixel => pixel != 0), 1, letter.Size.X * letter.Size.Y);
    }

    [Fact]
    public void EveryStretchHasItsColourAndFadesWithTheRest()
    {
        var label = Write(new Label("a<color=#FF0000>b</color><link=\"x\"><color=#00FF00>c</color></link>")
        {
            Style = new() { Color = Color.White, Link = Color.Hex("#0000FF") },
        });
        // Inside the link the style's link colour wins over the colour tag, so "c" is blue and not
        // green.
        Assert.Equal([(1, 1, 1), (1, 0, 0), (0, 0, 1)], Letters().Select(c => (c.R, c.G, c.B)));

        label.Color = Color.Hex("#00FFFF");
        canvas.Add(new CanvasGroup { Alpha = 0.5f });
        // The label's colour changes only the letter without a colour of its own. Were it
        // multiplied in, the red letter would turn black.
        Assert.Equal([(0, 1, 1), (1, 0, 0), (0, 0, 1)], Letters().Select(c => (c.R, c.G, c.B)));
        Assert.All(Letters(), c => Assert.Equal(0.5f, c.A, 0.01f));
    }

    [Fact]
    public void LettersLieOnWholePixelsOnceTheyHaveComeToRest()
    {
        var label = Write(new Label("Hill"));
        label.Object.Rect!.AnchoredPosition = new(0.3f, 0.4f);
        // The label starts between pixels, and a few frames and compositions pass first so that
        // its place counts as settled.
        session.Run(2);
        session.Screen.Compose();
        session.Screen.Compose();

        foreach (var corner in session.Screen.Compose().Vertices)
            Assert.True(Vector2.Distance(corner.Place, new(MathF.Round(corner.Place.X), MathF.Round(corner.Place.Y))) < 0.01f, $"{corner.Place}");
    }

    private Label Write(Label label)
    {
        canvas.Add(new SceneObject("Label") { Rect = new(), Components = [label] });
        return label;
    }

    /// <summary>The colour of each letter, without its cover multiplied in.</summary>
    private List<Color> Letters()
    {
        List<Color> colors = [];
        var vertices = session.Screen.Compose().Vertices;
        // A letter has four corners, and the first one speaks for all.
        for (var i = 0; i < vertices.Length; i += 4)
        {
            // Red lies in the lowest byte, then green and blue, with the cover on top. The parts
            // are already multiplied by it: at half cover a full red is 128, and 128 / 128 gives 1
            // again. Rounding leaves 0 or 1, so only colours made of full or empty parts can be
            // told apart.
            var packed = vertices[i].Color;
            var cover = (packed >> 24) / 255f;
            colors.Add(new Color(Part(0), Part(8), Part(16), cover));

            float Part(int shift) => MathF.Round((packed >> shift & 255) / 255f / cover);
        }
        return colors;
    }
}
