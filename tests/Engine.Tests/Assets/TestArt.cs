/*
 * Builds a complete content folder in a temporary place, using the engine's own writers for the
 * index and the clip files. The constructor writes everything, a test may then add or damage
 * files, and Play opens a session on the result. Sessions must be disposed before the folder is
 * deleted.
 */
using System.Numerics;
using SkiaSharp;

namespace Engine.Tests;

/// <summary>A content folder with a figure, "hero", of a body and an arm, a dull green square, and the clips that a test writes.</summary>
internal sealed class TestArt : IDisposable
{
    private readonly string folder = TestFolder.New();

    public TestArt(Clip[]? clips = null, Clip[]? common = null)
    {
        Directory.CreateDirectory(Path.Combine(folder, "art"));
        var square = new SKBitmap(8, 8);
        square.Erase(new SKColor(0, 128, 0, 128));
        var bytes = square.Encode(SKEncodedImageFormat.Png, 100).ToArray();
        // The same PNG twice in a row; the Offset and Length of each picture entry pick out its
        // copy.
        File.WriteAllBytes(AtlasFile, [.. bytes, .. bytes]);
        PictureEntry Picture(string name, int number) => new(name, new Vector2(20, 10), new Vector2(0.5f, 0), new Bounds(new(-4, 0), new(4, 8)))
        {
            // Places body at columns 0 to 7 and arm at 10 to 17 of the sheet, with two empty
            // columns between.
            X = 10 * number, Width = 8, Height = 8, Offset = number * bytes.Length, Length = bytes.Length, Spot = new Vector3(2, 4, 10),
            Ends = new(new(6, 1), new(6, 1)), RepeatsX = true, RepeatsY = true,
        };
        var parts = new PartEntry[] { new("body", -1, Vector2.Zero, 0), new("arm", 0, new Vector2(0, 10), 1) };
        // The braces close the file before a session reads it.
        using (var index = File.Create(Path.Combine(folder, ArtIndex.FileName)))
            new ArtIndex([new("heroes", false, [(32, 16)])], [Picture("hero/body", 0), Picture("hero/arm", 1)], [new("hero", 2, new Bounds(new(-10, 0), new(10, 50)), parts)]).Write(index);
        // Both clip files are written even without clips, then with an empty list.
        using (var file = File.Create(Path.Combine(folder, ClipFile.Of("hero")))) ClipFile.Write(file, clips ?? []);
        using (var file = File.Create(Path.Combine(folder, ClipFile.Of(ClipFile.Common)))) ClipFile.Write(file, common ?? []);
    }

    public string AtlasFile => Path.Combine(folder, ArtIndex.AtlasFile("heroes"));

    public void Write(string file, string text) => File.WriteAllText(Path.Combine(folder, "art", file), text);

    public Session Play(IWindow? window = null) =>
        new(new Platform { ContentFolder = folder, Store = new KeyValueStore(Path.Combine(folder, "store")), Window = window ?? new NoWindow() }, 1);

    public void Dispose() => Directory.Delete(folder, true);
}
