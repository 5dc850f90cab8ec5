/*
 * Draws through a real DesktopWindow and judges the result by its pixels. Each test puts sprites
 * or shades into a session whose camera matches world and window pixels; Look then has the screen
 * composed, saved as a PNG and decoded again. Sprites are placed from the lower left corner while
 * bitmap rows count from the top, so the tests turn y round when they read. The size tests go
 * through Apply, which also polls the window before anything is measured.
 */
using Engine;
using Engine.Desktop;
using SDL;
using SkiaSharp;

namespace Desktop.Tests;

/// <summary>Looks at the pixels of a real window, on whatever screen there is.</summary>
public sealed class DesktopWindowTests : IDisposable
{
    private static readonly Color Blue = new(0, 0, 1);

    private readonly string folder = Directory.CreateTempSubdirectory("paper-ward-window").FullName;
    private readonly DesktopWindow window = new("Test", new Vector2(400, 200));
    private readonly Session session;

    public DesktopWindowTests()
    {
        session = new Session(new Platform { ContentFolder = folder, Store = new KeyValueStore(folder), Window = window }, 1);
        // A pixel of the window is a pixel of every picture.
        session.Scenes.Add(new SceneObject { Components = [new Camera { Size = 1, Background = Blue }] });
    }

    public void Dispose()
    {
        // The session works with the window and keeps its store in the folder, so it goes first
        // and the folder last.
        session.Dispose();
        window.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void PicturesAreSharpAndEveryLookShows()
    {
        var picture = new Picture(Painted((x, y) => (x + y) % 2 == 0 ? Color.White : Color.Black), Vector2.Zero);
        Add(0, new Sprite(picture));
        Add(20, new Sprite(picture) { Look = new() { Flash = new Color(1, 0, 0) } });
        Add(40, new Sprite(picture) { Look = new() { Dissolve = 1 } });
        Add(60, new Sprite(picture) { Color = Color.White.WithAlpha(0.5f) });
        Add(80, new Sprite(picture) { Color = new Color(0, 1, 0), Glows = true });
        Add(100, new Sprite(picture) { Look = new() { Outline = Color.White } });
        Add(120, new Sprite(picture) { Look = new() { Blur = 1 } });
        Add(140, new Sprite(picture) { FlipX = true });

        using var seen = Look();
        Assert.Equal(["ffffff", "000000", "ffffff"], [At(0, 0), At(1, 0), At(1, 1)]);
        // Dissolved to the end, the second sprite leaves the blue background. At half opacity a
        // white pixel over blue gives 8080ff and a black one 00007f.
        Assert.Equal(["ff0000", "0000ff", "8080ff", "00007f"], new[] { At(25, 5), At(45, 5), At(60, 0), At(61, 0) }, CloseTo);
        // Glowing adds light instead of covering: white tinted green plus blue is 00ffff, and a
        // black pixel adds nothing.
        Assert.Equal(["00ffff", "0000ff"], [At(80, 0), At(81, 0)]);
        Assert.Equal(["ffffff", "0000ff"], new[] { At(99, 5), At(96, 5) }, CloseTo); // beside the picture, and farther away
        Assert.Equal(["7f7f7f"], new[] { At(125, 5) }, CloseTo);
        // Flipped about its left edge at 140, the picture covers 130 to 139. In row 1 its column
        // 9, a white one, lands at 130 and its black column 0 at 139.
        Assert.Equal(["ffffff", "000000"], [At(130, 1), At(139, 1)]);

        // A colour prints as #aarrggbb; cutting three characters leaves the six digits of red,
        // green and blue.
        string At(int x, int y) => seen.GetPixel(x, seen.Height - 1 - y).ToString()[3..];
    }

    /// <summary>No card has to draw the whole window once more for it.</summary>
    [Fact]
    public void AShadeOverTheWindowColoursAllThatLiesBelow()
    {
        var picture = new Picture(Painted((_, _) => Color.White), Vector2.Zero);
        Add(0, new Sprite(picture));
        Add(20, new Sprite(picture) { Look = new() { Flash = new Color(1, 0, 0) } });
        Add(40, new Sprite(picture) { Color = Color.Black.WithAlpha(0.5f) });
        foreach (var shade in (Color[])[new(0, 1, 0, 0.5f), new(0, 0, 0, 0.5f)])
            session.Scenes.Add(new SceneObject { Rect = new(), Components = [new Canvas(CanvasKind.Overlay)], Children = [new() { Rect = UIRect.Fill(), Components = [new Image { Color = shade }] }] });
        // Three sprites make three quads, so the two shades must add none of their own.
        var quads = session.Screen.Compose().Vertices.Length / 4;

        using var seen = Look();
        Assert.Equal(3, quads);
        // The green shade comes first, then the black one. White becomes 80ff80 and then 407f40;
        // the bare blue at 65 becomes 007f7f and then 004040.
        Assert.Equal(["407f40", "404000", "004020", "004040"], new[] { 5, 25, 45, 65 }.Select(x => seen.GetPixel(x, seen.Height - 1).ToString()[3..]), CloseTo);
    }

    [Fact]
    public void WhatIsPaintedLaterReachesTheWindowWithItsFirstRowAtTheBottom()
    {
        var texture = Painted((_, _) => Color.White);
        Add(0, new Sprite(new Picture(texture, Vector2.Zero)));
        // Drawn once while still white, so that the red row below has to reach a texture the
        // window has already used.
        Look().Dispose();
        // Filling from index 2 * Width for one Width paints row 2, the same row that is reported
        // as changed.
        Array.Fill(texture.Pixels, new Color(1, 0, 0).Packed, texture.Width * 2, texture.Width);
        texture.Changed(2, 1);

        using var seen = Look();
        Assert.Equal(["#ffffffff", "#ffff0000", "#ffffffff"], new[] { 1, 2, 3 }.Select(y => seen.GetPixel(3, seen.Height - 1 - y).ToString()));
    }

    [Fact]
    public void TheWindowTakesAnotherSizeAtOnceButNoneThatLeavesTheScreen()
    {
        Apply(new Vector2(640, 360));
        using (var seen = Look()) Assert.Equal((640, 360), (seen.Width, seen.Height));

        // Too wide by 100 pixels. A width above the 640 from before shows that the request was cut
        // down to fit and not ignored.
        Apply(window.ScreenSize + new Vector2(100, -200));
        Assert.InRange(window.Size.X, 641, window.ScreenSize.X);
    }

    [Fact]
    public unsafe void WhatThePlayerHasMadeOfTheWindowStaysUntilAnotherSizeIsChosen()
    {
        Apply(new Vector2(640, 360));
        int count;
        var windows = SDL3.SDL_GetWindows(&count);
        // Resizes behind the back of DesktopWindow, as a player dragging the border would. The
        // sync waits for the change, and Poll lets the window learn of it.
        SDL3.SDL_SetWindowSize(windows[0], 500, 300);
        SDL3.SDL_SyncWindow(windows[0]);
        SDL3.SDL_free(windows);
        window.Poll();
        // The same size as last applied counts as no new choice, so 500 by 300 stays; 320 by 180
        // differs and is carried out.
        Apply(new Vector2(640, 360));
        Assert.Equal(new Vector2(500, 300), window.Size);
        Apply(new Vector2(320, 180));
        Assert.Equal(new Vector2(320, 180), window.Size);
    }

    private void Apply(Vector2 size)
    {
        window.Apply(size, WindowMode.Windowed, verticalSync: false);
        window.Poll();
    }

    /// <summary>
    /// Pixels lie row by row, so index 37 is x = 7, y = 3. Row 0 appears at the bottom of the
    /// sprite.
    /// </summary>
    private static Texture Painted(Func<int, int, Color> color)
    {
        var texture = new Texture(10, 10);
        for (var i = 0; i < 100; i++) texture.Pixels[i] = color(i % 10, i / 10).Packed;
        return texture;
    }

    /// <summary>Puts a sprite so many pixels from the lower left corner.</summary>
    private void Add(int x, Sprite sprite) => session.Scenes.Add(new SceneObject { Components = [sprite] }, session.Screen.ToWorld(new Vector2(x, 0)));

    /// <summary>
    /// Each call overwrites the same file. The bitmap belongs to the caller, who disposes it.
    /// </summary>
    private SKBitmap Look()
    {
        var file = Path.Combine(folder, "seen.png");
        window.Save(session.Screen.Compose(), file);
        return SKBitmap.Decode(file);
    }

    /// <summary>
    /// Takes six hex digits without a leading sign and lets each channel differ by up to 23, which
    /// leaves room for rounding in blends and blurs: 8080ff passes for 7f7fff.
    /// </summary>
    private static bool CloseTo(string a, string b) =>
        Enumerable.Range(0, 3).All(i => Math.Abs(Convert.ToInt32(a[(2 * i)..(2 * i + 2)], 16) - Convert.ToInt32(b[(2 * i)..(2 * i + 2)], 16)) < 24);
}
