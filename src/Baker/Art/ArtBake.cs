/*
 * Turns the drawings, clips, tableaux and films of the content folder into atlas files and one
 * index. Run prints all drawings in parallel first; everything after that is written by one
 * thread, folder by folder. The lists of atlases, pictures and figures grow on the way and end up
 * in the index, which is therefore written last. A picture refers to its atlas by the count of
 * atlases at that moment, so an atlas must be added right after its own pictures and before those
 * of the next.
 */
using System.Collections.Concurrent;
using System.Diagnostics;
using System.Numerics;
using System.Text.Json;
using Engine;

namespace Baker;

/// <summary>Makes atlases of all drawings and films, and the list by which the game finds them.</summary>
internal sealed class ArtBake(string content, string output, PrintStore store)
{
    private readonly string source = Path.Combine(content, "art");
    private readonly List<AtlasEntry> atlases = [];
    private readonly List<PictureEntry> pictures = [];
    private readonly List<FigureEntry> figures = [];
    /// <summary>
    /// Names relative to the output folder.
    /// </summary>
    private readonly HashSet<string> made = [];

    /// <summary>Bakes everything, and returns the files that belong to it.</summary>
    public IReadOnlySet<string> Run()
    {
        var clock = Stopwatch.StartNew();
        // Ordinal order gives the atlases the same numbers on every machine.
        var folders = Directory.GetDirectories(source).Order(StringComparer.Ordinal).Select(AtlasFolder.Read).ToArray();
        // Throws if any drawing is faulty, before a file of the output is written.
        var drawings = Print(folders);
        foreach (var folder in folders)
        {
            WriteAtlas(folder, drawings[folder]);
            WriteClips(folder, drawings[folder]);
        }
        // Only after the atlases of all folders, as a tableau may show pictures from any of them.
        foreach (var folder in folders) WriteTableaux(folder);
        WriteFilms();
        Write(ArtIndex.FileName, new ArtIndex([.. atlases], [.. pictures], [.. figures]).Write);
        if (store.Made > 0) Console.WriteLine($"Pressed {store.Made} drawings in {clock.Elapsed.TotalSeconds:0.0} s.");
        return made;
    }

    /// <summary>
    /// Prints on all cores and gathers the faults, so that one run reports every faulty drawing and
    /// not just the first. A folder without drawings gives an empty sequence in the lookup, so the
    /// caller can ask for each folder.
    /// </summary>
    private ILookup<AtlasFolder, BakedDrawing> Print(AtlasFolder[] folders)
    {
        var press = new Press();
        var faults = new ConcurrentBag<ContentFault>();
        var done = new ConcurrentBag<(AtlasFolder Folder, BakedDrawing Drawing)>();

        // Large drawings first: no core is left alone with one at the end.
        var jobs = folders.SelectMany(f => Directory.GetFiles(Path.Combine(source, f.Name), "*.svg"), (Folder, File) => (Folder, File))
            .OrderByDescending(j => j.Folder.Press == "landscape").ThenByDescending(j => new FileInfo(j.File).Length);
        var cores = new ParallelOptions { MaxDegreeOfParallelism = Environment.ProcessorCount }; // every further thread would only take memory
        // Without buffering a thread takes one job at a time. The usual partitioner hands out
        // growing chunks, which would spoil the order of the jobs.
        Parallel.ForEach(Partitioner.Create(jobs, EnumerablePartitionerOptions.NoBuffering), cores, job =>
        {
            try
            {
                done.Add((job.Folder, new BakedDrawing(job.File, job.Folder, press, store)));
            }
            catch (ContentFault fault)
            {
                faults.Add(fault);
            }
        });
        // The game finds pictures by name alone, so a name may occur only once across all folders.
        // For a/x.svg and b/x.svg the fault is reported at the later one and names the first.
        foreach (var twins in jobs.GroupBy(j => Path.GetFileName(j.File)).Where(g => g.Count() > 1))
            faults.Add(new ContentFault(twins.Last().File, 1, 1, $"There is another drawing of this name: {twins.First().File}."));
        if (!faults.IsEmpty) throw new ContentFaults([.. faults.OrderBy(f => f.Message, StringComparer.Ordinal)]);
        // The threads finish in any order. Sorting by name makes the layout of the pages the same
        // at each run.
        return done.OrderBy(d => d.Drawing.Name, StringComparer.Ordinal).ToLookup(d => d.Folder, d => d.Drawing);
    }

    private void WriteAtlas(AtlasFolder folder, IEnumerable<BakedDrawing> drawings)
    {
        // Whole pictures of what has parts lie on pages of their own: few scenes need both. And no place shows the landscape of another one.
        var (pages, stills) = (new PageLayout(isShared: folder.Press != "landscape"), new PageLayout());
        var placed = new List<(PictureEntry Picture, bool IsStill)>();
        using var bytes = new MemoryStream();
        foreach (var drawing in drawings)
        {
            // The whole of a figure goes to the stills, and its parts to the ordinary pages. A
            // drawing without parts has only its whole, which goes to the ordinary pages.
            Add(drawing, [drawing.Whole], drawing.Figure is not null);
            if (drawing.Figure is null) continue;
            Add(drawing, drawing.Parts, false);
            figures.Add(drawing.Figure);
        }
        // The stills were counted from page 0 of their own layout and come after the ordinary
        // pages: with 3 of those, still page 1 becomes page 4. This has to wait until every piece
        // is placed, as the number of ordinary pages grows until then.
        var first = pages.Pages.Count();
        pictures.AddRange(placed.Select(p => p.IsStill ? p.Picture with { Page = p.Picture.Page + first } : p.Picture));
        // The sizes are listed in the same order, ordinary pages before stills, so that a page
        // number is also an index here.
        atlases.Add(new AtlasEntry(folder.Name, folder.Press != "landscape", [.. pages.Pages.Concat(stills.Pages).Select(p => (p.Width, p.Height))]));
        Write(ArtIndex.AtlasFile(folder.Name), bytes.WriteTo);

        // Pieces given in one call share a page, so the parts of a figure are together. The offset
        // is taken before the bytes are appended and so marks where the piece begins in the atlas
        // file.
        void Add(BakedDrawing drawing, Piece[] pieces, bool isStill)
        {
            var (page, places) = (isStill ? stills : pages).Add([.. pieces.Select(p => p.Area.Size)]);
            foreach (var (piece, place) in pieces.Zip(places))
            {
                placed.Add((drawing.Describe(piece) with { Atlas = atlases.Count, Page = page, X = place.X, Y = place.Y, Offset = bytes.Length }, isStill));
                bytes.Write(piece.Bytes);
            }
        }
    }

    /// <summary>Every film is an atlas of its own, with its pictures in a row.</summary>
    private void WriteFilms()
    {
        var folder = Path.Combine(content, "films");
        // Content without films is allowed.
        if (!Directory.Exists(folder)) return;
        foreach (var file in Directory.GetFiles(folder, "*.webp").Order(StringComparer.Ordinal))
        {
            var (name, pages) = (Path.GetFileNameWithoutExtension(file), new PageLayout());
            using var bytes = new MemoryStream();
            foreach (var piece in FilmStrip.Cut(file, store))
            {
                // The pivot is the middle, so the area reaches half the size to each side: 200 by
                // 100 gives (-100, -50) to (100, 50).
                var size = new Vector2(piece.Area.Width, piece.Area.Height);
                var (page, places) = pages.Add([piece.Area.Size]);
                pictures.Add(new($"{name}/{piece.Part}", size, new(0.5f), new(-size / 2, size / 2))
                {
                    Atlas = atlases.Count, Page = page, X = places[0].X, Y = places[0].Y, Width = piece.Area.Width, Height = piece.Area.Height,
                    Offset = bytes.Length, Length = piece.Bytes.Length,
                });
                bytes.Write(piece.Bytes);
            }
            atlases.Add(new AtlasEntry(name, HasSmallCopies: false, [.. pages.Pages.Select(p => (p.Width, p.Height))]));
            Write(ArtIndex.AtlasFile(name), bytes.WriteTo);
        }
    }

    private void WriteClips(AtlasFolder folder, IEnumerable<BakedDrawing> drawings)
    {
        // Clips that were read along with a drawing are filed under the name of that drawing, even
        // if it moves by the clips of another one.
        var figures = drawings.Where(d => d.Clips.Length > 0).ToDictionary(d => d.Name, d => d.Clips);
        foreach (var file in Directory.GetFiles(Path.Combine(source, folder.Name), "*" + ClipText.Suffix))
        {
            var name = Path.GetFileName(file)[..^ClipText.Suffix.Length];
            // What is left are clip files that no drawing of the same name has read. They are read
            // without a figure to check them against.
            if (!figures.ContainsKey(name)) figures[name] = ClipText.Read(file, File.ReadAllBytes(file), null);
        }
        foreach (var (name, clips) in figures) Write(ClipFile.Of(name), stream => ClipFile.Write(stream, clips));
    }

    /// <summary>Pictures of several drawings go to the game as they are, once it is sure that all in them exists.</summary>
    private void WriteTableaux(AtlasFolder folder)
    {
        // Films are not among these yet, so a tableau cannot show a picture from one.
        var known = pictures.Select(p => p.Name).ToHashSet();
        foreach (var file in Directory.GetFiles(Path.Combine(source, folder.Name), "*.json"))
        {
            // Clips and the settings of the folder are JSON as well, but no tableaux.
            if (file.EndsWith(ClipText.Suffix) || Path.GetFileName(file) == AtlasFolder.FileName) continue;
            var text = File.ReadAllBytes(file);
            try
            {
                // A sign, where there is one, is checked in place of the drawing. Names that begin
                // with "$" are not looked up.
                foreach (var layer in TableauFile.Read(text).Layers)
                    foreach (var picture in layer.Pictures.Append(layer.Sign ?? layer.Drawing))
                        if (!picture.StartsWith('$') && !known.Contains(picture)) throw new JsonException($"There is no picture \"{picture.Split('/')[^1]}\".");
            }
            catch (JsonException fault)
            {
                // An unknown picture is thrown as a JsonException too, so it gets here and is
                // reported with its file just like a syntax error.
                throw ContentFault.In(file, text, fault);
            }
            Write($"art/{Path.GetFileName(file)}", stream => stream.Write(text));
        }
    }

    private void Write(string file, Action<Stream> write)
    {
        // Noted in any case, even if the file already has this content: the caller needs the names
        // of all files that belong to the bake.
        made.Add(file);
        Files.ReplaceIfChanged(Path.Combine(output, file), write);
    }
}
