/*
 * Bakes small content folders from start to end and checks what comes out. Each test writes its
 * sources with Write, runs Bake, and looks at the returned index, at pixels cut from an atlas, or
 * at the files in Output. The constructor lays down one drawing and an icon, which the tests build
 * upon. Sources, prints and results lie side by side in one folder of the test's own, so a second
 * Bake in the same test meets what the first left behind.
 */
using Engine;
using SkiaSharp;

namespace Baker.Tests;

public sealed class ContentBakeTests : IDisposable
{
    /// <summary>
    /// The numbers expected below come from here. With 2 units to a pixel and the pivot at 10,20, a
    /// point x,y lands at (x - 10) / 2, (20 - y) / 2, with y upwards. The arm's joint at 20,10 thus
    /// becomes 5,5. Each element has its own line, which the test of faults relies on.
    /// </summary>
    private const string Hero = """
        <svg xmlns="http://www.w3.org/2000/svg" viewBox="-10 0 80 40" data-pivot="10,20">
        <g id="part-body" data-pivot="10,20"><path d="M0 0H20V20H0Z" fill="red"/></g>
        <g id="part-arm" data-on="body" data-pivot="20,10"><path d="M20 8H60V12H20Z" fill="#00f"/></g>
        </svg>
        """;

    /// <summary>
    /// xUnit makes a new instance for each test, so the random name keeps tests from meeting each
    /// other's files.
    /// </summary>
    private readonly string folder = Path.Combine(Path.GetTempPath(), "paper-ward-tests", Guid.NewGuid().ToString("N"));

    public ContentBakeTests()
    {
        Write("art/heroes/atlas.json", """{ "press": "none", "unitsPerPixel": 2, "closeUp": 0.5 }""");
        Write("art/heroes/hero.svg", Hero);
        Write("icon.svg", """<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 80 80" width="80" height="80"><path d="M0 0H80V80H0Z" fill="red"/></svg>""");
    }

    public void Dispose() => Directory.Delete(folder, true);

    [Fact]
    public void PartsKeepTheirPlacesJointsAndPixelsAndAreWholeInTheirFirstPose()
    {
        // Gives the arm a quarter turn at the start of "idle", and "jump" a move in drawing units,
        // whose y points down.
        Write("art/heroes/hero.clips.json", """
            { "idle": { "length": 1, "parts": { "arm": [ { "at": 0, "turn": 90 } ] } },
              "jump": { "on": "Jump", "length": 1, "parts": { "all": [ { "at": 1, "move": [2, -8] } ] } } }
            """);
        var index = Bake();
        var arm = Find(index, "hero/arm");
        // Size and pivot are those of the whole drawing, not of the arm: 80 by 40 units make 40 by
        // 20, and the pivot lies 20 of 80 units from the left. Only Area tells where the arm
        // itself is.
        Assert.Equal((new Vector2(40, 20), new Vector2(0.25f, 0.5f)), (arm.Size, arm.Pivot));
        Near(new Bounds(new(5, 4), new(25, 6)), arm.Area);

        var figure = Assert.Single(index.Figures);
        Assert.Equal([("body", -1, Vector2.Zero), ("arm", 0, new Vector2(5, 5))], figure.Parts.Select(p => (p.Name, p.On, p.Pivot)));
        // The arm reaches 20 from its joint at 5,5, so turned downwards it ends at y -15, and half
        // its thickness puts the right edge at 6. The body gives the left edge, -5, and the top,
        // 10.
        Near(new Bounds(new(-5, -15), new(6, 10)), figure.Idle); // the arm hangs down
        Near(figure.Idle, Find(index, "hero").Area, 5);

        using var clips = File.OpenRead(Path.Combine(Output, ClipFile.Of("hero")));
        // The move [2, -8] is halved, and its y turned over, to 1,4.
        Assert.Equal(new Vector2(1, 4), ClipFile.Read(clips)["jump"].Tracks[0].Keys[0].Pose.Move);

        var picture = Pixels(index, arm);
        Assert.Equal((arm.Width, arm.Height), (picture.Width, picture.Height));
        Assert.InRange(picture.GetPixel(picture.Width / 2, picture.Height / 2).Blue, 240, 255);
    }

    [Fact]
    public void OneDrawingMovesLikeAnother()
    {
        // The clips are written for hero alone; twin names hero in data-moves and must get a clip
        // file of its own with the same clip.
        Write("art/heroes/hero.clips.json", """{ "jump": { "length": 1, "parts": { "arm": [ { "at": 1, "turn": 90 } ] } } }""");
        Write("art/heroes/twin.svg", Hero.Replace("<svg ", "<svg data-moves=\"hero\" "));
        Bake();
        using var clips = File.OpenRead(Path.Combine(Output, ClipFile.Of("twin")));
        Assert.Equal(["jump"], ClipFile.Read(clips).Keys);
    }

    [Fact]
    public void OnlyWhatChangedIsPressedAgain()
    {
        Write("art/heroes/rock.svg", Hero.Replace("red", "green"));
        Bake(out var first);
        Bake(out var second);
        Write("art/heroes/rock.svg", Hero.Replace("red", "black"));
        Bake(out var third);
        // Nothing is pressed the second time. The first bake presses two drawings alike in shape
        // and the third only one of them, so the quotient is 2 however many prints a drawing
        // takes.
        Assert.Equal((0, 2), (second, first / third));
    }

    [Fact]
    public void WhatRepeatsBeginsAgainWithoutASeam()
    {
        Write("art/bars/atlas.json", """{ "press": "interface" }""");
        Write("art/bars/bar.svg", """
            <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 60 40" data-slice="0 20"><path d="M0 8H60V32H0Z" fill="#a33"/></svg>
            """);
        var index = Bake();
        var bar = Find(index, "bar");
        var pixels = Pixels(index, bar);
        // The columns where the repeating middle begins and ends. Ends is in drawing units, and
        // this atlas has two pixels to a unit, as the height of 80 from 40 shows.
        var (first, last) = ((int)bar.Ends.Min.X * 2, pixels.Width - (int)bar.Ends.Max.X * 2);
        Assert.Equal((true, false, 80), (bar.RepeatsX, bar.RepeatsY, bar.Height));
        // The whole drawing would be only 120 pixels wide at this scale, so the bake must have
        // lengthened the middle.
        Assert.True(last - first >= 512);

        // The end of the middle goes over into its beginning as any column does into its neighbour.
        Assert.InRange(Difference(last - 1, first), 0, 3 * Difference(first + 10, first + 11) + 200);

        // Sums the differences in alpha and green between two columns over all rows. The 200
        // allowed above is 2.5 for each of the 80 rows.
        int Difference(int a, int b) => Enumerable.Range(0, pixels.Height).Sum(y => Math.Abs(pixels.GetPixel(a, y).Alpha - pixels.GetPixel(b, y).Alpha) + Math.Abs(pixels.GetPixel(a, y).Green - pixels.GetPixel(b, y).Green));
    }

    [Theory]
    [InlineData("hero.svg", "<path d=\"M0 0", "<path d=\"M0 O", 2, "path")]
    [InlineData("hero.svg", "</g>\n</svg>", "</svg>", 3, "'g'")]
    [InlineData("hero.svg", "fill=\"#00f\"", "fill=\"url(#sky)\"", 3, "sky")]
    [InlineData("hero.svg", "data-on=\"body\"", "data-on=\"boddy\"", 3, "boddy")]
    [InlineData("hero.svg", "data-pivot=\"20,10\"", "", 3, "data-pivot")]
    [InlineData("hero.svg", "<svg ", "<svg data-moves=\"ghost\" ", 1, "ghost")]
    [InlineData("heroes.json", "\"hero\"", "\"villain\"", 3, "villain")]
    [InlineData("hero.clips.json", "\"arm\"", "\"leg\"", 3, "leg")]
    [InlineData("hero.clips.json", "\"turn\"", "\"trun\"", 3, "trun")]
    [InlineData("hero.clips.json", "\"out\"", "\"outt\"", 2, "outt")]
    public void AFaultLeadsToItsLine(string file, string right, string wrong, int line, string named)
    {
        Write("art/heroes/hero.clips.json", "{\n\"idle\": { \"length\": 1, \"ease\": \"out\", \"parts\": {\n\"arm\": [ { \"at\": 0, \"turn\": 90 } ] } } }");
        Write("art/heroes/heroes.json", "{\n\"about\": \"Two of them.\", \"layers\": [\n{ \"drawing\": \"hero\" } ] }");
        var path = Path.Combine(folder, "content", "art/heroes", file);
        // If the text to replace were not found, the file would stay sound, nothing would be
        // thrown, and the type check below would fail.
        File.WriteAllText(path, File.ReadAllText(path).Replace(right, wrong));
        var thrown = Record.Exception(() => { Bake(); });
        // A fault may come alone or in a collection, but there must be exactly one.
        var fault = thrown is ContentFaults several ? Assert.Single(several.All) : Assert.IsType<ContentFault>(thrown);
        Assert.StartsWith($"{path}({line},", fault.Message);
        Assert.Matches(@"\): error [A-Z]+: .*" + named, fault.Message);
    }

    [Fact]
    public void AFilmIsAnAtlasWithItsPicturesInARow()
    {
        SKColor[] colours = [SKColors.Red, SKColors.Lime, SKColors.Blue];
        var frames = colours.Select(colour =>
        {
            var picture = new SKBitmap(40, 20);
            picture.Erase(colour);
            return new SKWebpEncoderFrame(picture, TimeSpan.FromSeconds(0.1));
        }).ToArray();
        // Write makes the folder; the empty text is replaced by the encoded film below.
        Write("films/dance.webp", "");
        Write("films/dance.json", "{}");
        var file = Path.Combine(folder, "content/films/dance.webp");
        File.WriteAllBytes(file, SKWebpEncoder.EncodeAnimated(frames, SKWebpEncoderOptions.Default)!.ToArray());

        var index = Bake();
        var pictures = index.Pictures.Where(p => index.Atlases[p.Atlas].Name == "dance").ToArray();
        Assert.Equal(["dance/000", "dance/001", "dance/002"], pictures.Select(p => p.Name));
        Assert.Equal(new Vector2(40, 20), pictures[0].Size);
        foreach (var (picture, colour) in pictures.Zip(colours))
        {
            var pixel = Pixels(index, picture).GetPixel(20, 10);
            // Encoding may shift a colour a little, so the three channels together may be off by
            // less than 30.
            Assert.True(Math.Abs(pixel.Red - colour.Red) + Math.Abs(pixel.Green - colour.Green) + Math.Abs(pixel.Blue - colour.Blue) < 30, $"{picture.Name} is {pixel}");
        }
        Assert.False(File.Exists(Path.Combine(Output, "films/dance.json")));

        // The same file with a single still picture is no film and must be refused, with its path
        // at the front of the message.
        File.WriteAllBytes(file, frames[0].Pixmap.Encode(SKWebpEncoderOptions.Default)!.ToArray());
        Assert.StartsWith(file, Assert.Throws<ContentFault>(() => Bake()).Message);
    }

    [Fact]
    public void TheRestIsCopiedAndWhatIsGoneDisappears()
    {
        Write("texts/en.json", "{}");
        Write("audio/bell.ogg", "ding");
        Write("audio/bell.score", "c e g");
        Bake();
        // The score is left out, while the bell is copied though its bytes are no sound. The list
        // is in ordinal order, as Baked sorts it.
        Assert.Equal(["art/heroes.atlas", "art/index", "audio/bell.ogg", "icon.icns", "icon.ico", "icon.png", "texts/en.json"], Baked());
        File.Delete(Path.Combine(folder, "content/texts/en.json"));
        Bake();
        Assert.Equal(["art/heroes.atlas", "art/index", "audio/bell.ogg", "icon.icns", "icon.ico", "icon.png"], Baked());

        IEnumerable<string> Baked() => Directory.GetFiles(Output, "*", SearchOption.AllDirectories).Select(f => Path.GetRelativePath(Output, f).Replace('\\', '/')).Order(StringComparer.Ordinal);
    }

    [Fact]
    public void TheIconFillsEachOfItsSizes()
    {
        Bake();
        using var file = SKCodec.Create(Path.Combine(Output, "icon.ico"));
        using var icon = SKBitmap.Decode(file);
        // The drawing is 80 wide but the decoded icon 256, and red in its far corner shows that it
        // was scaled to the edge.
        Assert.Equal((256, 256, SKColors.Red), (icon.Width, icon.Height, icon.GetPixel(255, 255)));
    }

    private string Output => Path.Combine(folder, "baked");

    private void Write(string file, string text)
    {
        var path = Path.Combine(folder, "content", file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }

    private ArtIndex Bake() => Bake(out _);

    /// <summary>
    /// Opens a new store on the same prints folder each time, so Made counts this bake alone while
    /// earlier prints are still found on disk.
    /// </summary>
    private ArtIndex Bake(out int pressed)
    {
        var store = new PrintStore(Path.Combine(folder, "prints"));
        ContentBake.Run(Path.Combine(folder, "content"), Output, store);
        pressed = store.Made;
        using var stream = File.OpenRead(Path.Combine(Output, ArtIndex.FileName));
        return ArtIndex.Read(stream);
    }

    /// <summary>
    /// Single also fails the test when a name is missing or appears twice.
    /// </summary>
    private static PictureEntry Find(ArtIndex index, string name) => index.Pictures.Single(p => p.Name == name);

    /// <summary>
    /// An atlas file holds encoded pictures one after another; Offset and Length cut out the one to
    /// decode.
    /// </summary>
    private SKBitmap Pixels(ArtIndex index, PictureEntry picture)
    {
        var bytes = File.ReadAllBytes(Path.Combine(Output, ArtIndex.AtlasFile(index.Atlases[picture.Atlas].Name)));
        return SKBitmap.Decode(bytes.AsSpan((int)picture.Offset, picture.Length));
    }

    /// <summary>
    /// Compares the two corners axis by axis, so each edge may be off by the tolerance on its own.
    /// </summary>
    private static void Near(Bounds expected, Bounds actual, float tolerance = 1.01f)
    {
        foreach (var far in (ReadOnlySpan<Vector2>)[expected.Min - actual.Min, expected.Max - actual.Max])
            Assert.True(Math.Abs(far.X) <= tolerance && Math.Abs(far.Y) <= tolerance, $"expected {expected}, got {actual}");
    }
}
