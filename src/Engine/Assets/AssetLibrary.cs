using System.Diagnostics;
using System.Numerics;

namespace Engine;

/// <summary>
/// The pictures that the build made from <c>content/</c>. Names, sizes and pivots are known from the start; the pixels of a page are read
/// in the background, at the latest when something on it is first to be drawn. A game without a window never reads any.
/// </summary>
public sealed class AssetLibrary
{
    /// <summary>What pages may take on the graphics card. Beyond it, those go that nobody has drawn for a while.</summary>
    private const long Room = 570L << 20;

    private const int Unused = 10 * 60;

    private readonly Session session;
    private readonly ArtIndex index;
    private readonly Dictionary<string, PictureEntry> entries;
    private readonly Dictionary<string, AtlasPage[]> atlases = [];
    private readonly Dictionary<string, Picture> pictures = [];
    private readonly Dictionary<string, Figure> figures = [];
    private readonly Dictionary<string, Dictionary<string, Clip>> clips = [];
    private readonly PageReader reader = new();
    private readonly List<AtlasPage> reading = [];
    private readonly List<(AtlasPage[] Pages, Action Done)> awaited = [];
    private AtlasPage[] preloaded = [];

    internal AssetLibrary(Session session, string contentFolder)
    {
        (this.session, ContentFolder) = (session, contentFolder);
        index = ReadFile(ArtIndex.FileName, ArtIndex.Read, ArtIndex.Empty);
        entries = index.Pictures.ToDictionary(p => p.Name);
        foreach (var atlas in index.Atlases)
        {
            var file = Path.Combine(contentFolder, ArtIndex.AtlasFile(atlas.Name));
            atlases[atlas.Name] = [.. atlas.Pages.Select(p => new AtlasPage(file, p.Width, p.Height, atlas.HasSmallCopies))];
        }
        foreach (var picture in index.Pictures) PageOf(picture).Pictures.Add(picture);
    }

    public string ContentFolder { get; }

    /// <summary>0 to 1: how much of what <see cref="Preload"/> asked for has arrived.</summary>
    public float PreloadProgress => preloaded.Length == 0 ? 1 : preloaded.Count(p => p.HasArrived) / (float)preloaded.Length;

    /// <summary>Something that was to be drawn is still on its way.</summary>
    public bool IsReading => reading.Exists(static page => page.IsAwaited);

    private bool HasWindow => session.Platform.Window is not NoWindow;

    /// <summary>The picture of this name. An unknown one is logged once and answered by an empty picture.</summary>
    public Picture Picture(string name)
    {
        if (pictures.TryGetValue(name, out var known)) return known;
        if (!entries.TryGetValue(name, out var entry)) session.Log.Error($"[Assets] There is no picture \"{name}\".");
        return pictures[name] = entry is null ? new Picture(name, Vector2.Zero, new Vector2(0.5f)) : new Picture(entry, PageOf(entry), this);
    }

    public bool HasPicture(string name) => entries.ContainsKey(name);
    public bool HasAtlas(string name) => atlases.ContainsKey(name);

    /// <summary>Begins to load a <see cref="Engine.Picture"/> or an <see cref="Atlas"/> with its pixels.</summary>
    public AssetHandle<T> Load<T>(string address) where T : class
    {
        object? asset = typeof(T) == typeof(Picture) && HasPicture(address) ? Picture(address)
            : typeof(T) == typeof(Atlas) && atlases.ContainsKey(address) ? new Atlas(address, this)
            : null;
        if (asset is null) return new AssetHandle<T>(address, new FileNotFoundException($"There is no {typeof(T).Name} \"{address}\"."));
        var pages = PagesOf(address);
        var handle = new AssetHandle<T>(address, asset is Atlas ? LetAllGo : null);
        if (Read(pages, areAwaited: true)) handle.Finish((T)asset);
        else awaited.Add((pages, () => handle.Finish((T)asset)));
        return handle;

        // Whoever still draws something on them has them read again.
        void LetAllGo()
        {
            foreach (var page in pages) LetGo(page);
        }
    }

    /// <summary>Begins to read atlases, or the pages of single pictures, in the background. What is to be drawn comes before them.</summary>
    public void Preload(IEnumerable<string> names)
    {
        preloaded = HasWindow ? [.. names.SelectMany(PagesOf).Distinct()] : [];
        Read(preloaded, areAwaited: false);
    }

    /// <summary>A picture whose pixels the game itself looks at, as it was drawn. Reads it at once, also without a window.</summary>
    public Texture ReadPixels(string name)
    {
        var entry = entries.GetValueOrDefault(name);
        if (entry is null) session.Log.Error($"[Assets] There is no picture \"{name}\".");
        return entry is null ? new Texture(1, 1) : PageOf(entry).ReadAlone(entry, session.Log);
    }

    /// <summary>Waits for all that was to be drawn.</summary>
    internal void FinishReading()
    {
        for (; IsReading; reading.RemoveAll(page => page.IsAwaited && TakeOver(page))) Thread.Sleep(1);
    }

    internal Picture[] PicturesOf(Atlas atlas) => [.. index.Pictures.Where(p => index.Atlases[p.Atlas].Name == atlas.Name).Select(p => Picture(p.Name))];

    internal Figure Figure(string drawing)
    {
        if (figures.TryGetValue(drawing, out var known)) return known;
        var entry = Array.Find(index.Figures, f => f.Name == drawing);
        if (entry is not null) return figures[drawing] = new Figure(entry, [.. entry.Parts.Select(p => Picture($"{drawing}/{p.Name}"))], Clips(drawing));

        // A drawing in one piece, or none at all.
        var whole = Picture(drawing);
        return figures[drawing] = new Figure(new FigureEntry(drawing, 1, whole.Area, [new PartEntry("", -1, Vector2.Zero, 0)]), [whole], Clips(ClipFile.Common));
    }

    /// <summary>The clips of a drawing, or of a file that moves no parts.</summary>
    internal Dictionary<string, Clip> Clips(string file) =>
        clips.TryGetValue(file, out var known) ? known : clips[file] = ReadFile(ClipFile.Of(file), ClipFile.Read, []);

    /// <summary>Hands over on the main thread what has arrived in the background.</summary>
    internal void Finish()
    {
        if (reading.Count == 0 && awaited.Count == 0) return;
        TakeOverPages();
        for (var i = awaited.Count - 1; i >= 0; i--)
        {
            var (pages, done) = awaited[i];
            if (!Read(pages, areAwaited: true)) continue; // some may have been let go meanwhile
            awaited.RemoveAt(i);
            session.Log.Guard(done);
        }
        LetUnusedGo();
    }

    /// <summary>While somebody is looking, the way to the graphics card must not cost a frame.</summary>
    private void TakeOverPages()
    {
        var (begin, room) = (Stopwatch.GetTimestamp(), TimeSpan.FromMilliseconds(5));
        reading.RemoveAll(page => Stopwatch.GetElapsedTime(begin) < room && TakeOver(page));
    }

    private bool TakeOver(AtlasPage page)
    {
        if (!page.TryFinish(session.Log)) return false;
        session.Platform.Window.Prepare(page.Texture!);
        return true;
    }

    /// <summary>The pixels of a page for somebody who is about to draw it.</summary>
    internal Texture? TextureOf(AtlasPage page)
    {
        page.LastUse = session.Time.Frame;
        if (!page.HasArrived && !page.IsAwaited) Read([page], areAwaited: true);
        return page.Texture;
    }

    /// <summary>True when nothing needs to be waited for.</summary>
    private bool Read(ReadOnlySpan<AtlasPage> pages, bool areAwaited)
    {
        if (!HasWindow) return true;
        var haveArrived = true;
        foreach (var page in pages)
        {
            page.LastUse = session.Time.Frame;
            if (page.HasArrived) continue;
            haveArrived = false;
            page.IsAwaited |= areAwaited;
            if (page.IsReading) continue;
            page.IsReading = true;
            reading.Add(page);
            reader.Add(page);
        }
        return haveArrived;
    }

    private void LetUnusedGo()
    {
        var all = atlases.Values.SelectMany(p => p).Where(p => p.HasArrived).ToList();
        var bytes = all.Sum(p => p.Bytes);
        foreach (var page in all.OrderBy(p => p.LastUse))
        {
            if (bytes <= Room || page.LastUse > session.Time.Frame - Unused) return;
            LetGo(page);
            bytes -= page.Bytes;
        }
    }

    private void LetGo(AtlasPage page)
    {
        if (page.Texture is { } texture) session.Platform.Window.Forget(texture);
        page.LetGo();
    }

    private bool IsFigure(PictureEntry entry) => Array.Exists(index.Figures, f => f.Name == entry.Name);

    private AtlasPage PageOf(PictureEntry entry) => atlases[index.Atlases[entry.Atlas].Name][entry.Page];

    /// <summary>Of a whole atlas without the pages that show figures in one piece: whoever draws one has it read then.</summary>
    private AtlasPage[] PagesOf(string name)
    {
        if (atlases.TryGetValue(name, out var pages)) return [.. pages.Where(p => !p.Pictures.TrueForAll(IsFigure))];
        if (entries.TryGetValue(name, out var entry)) return [PageOf(entry)];
        session.Log.Error($"[Assets] There is no atlas or picture \"{name}\".");
        return [];
    }

    /// <summary>Something that the build has written; <paramref name="otherwise"/> when it is missing or damaged.</summary>
    private T ReadFile<T>(string name, Func<Stream, T> read, T otherwise)
    {
        var file = Path.Combine(ContentFolder, name);
        if (!File.Exists(file)) return otherwise;
        try
        {
            using var stream = File.OpenRead(file);
            return read(stream);
        }
        catch (Exception fault)
        {
            session.Log.Error($"[Assets] {file} cannot be read: {fault.Message}");
            return otherwise;
        }
    }
}
