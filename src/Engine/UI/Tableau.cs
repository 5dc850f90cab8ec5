using System.Numerics;
using System.Text.Json;

namespace Engine;

/// <summary>
/// Several drawings laid together into one picture for a canvas, as <c>NAME.json</c> among the drawings says: a page of a tale, a strange
/// meeting.
/// </summary>
public static class Tableau
{
    public static bool Exists(string name) => File.Exists(FileOf(name));

    /// <summary>Builds the picture. Its children are the layers, back to front, so that they can appear one by one.</summary>
    /// <param name="cast">Who stands in for the names that begin with <c>$</c>.</param>
    public static SceneObject Of(string name, params (string Role, string Drawing)[] cast)
    {
        var layers = Read(name);
        var page = layers.Length == 0 ? Canvas.Page : Vector2.Min(Canvas.Page, Running.Assets.Picture(layers[0].Pictures.First()).Size);
        return new SceneObject(name)
        {
            Rect = new UIRect { SizeBeyondAnchors = page },
            Children = [.. layers.Select(layer => layer with { Drawing = Played(layer.Drawing) }).SelectMany(layer => Lay(layer, page))],
        };

        string Played(string drawing) => Array.Find(cast, c => c.Role == drawing).Drawing ?? drawing;
    }

    /// <summary>What can move does so, but for prints and cuttings; all else lies there in one piece for each part.</summary>
    private static IEnumerable<SceneObject> Lay(TableauLayer layer, Vector2 page)
    {
        var isAlive = layer is { Ink: null, Window: null } && Running.Assets.Clips(layer.Drawing).ContainsKey("idle");
        return (isAlive ? [layer.Drawing] : layer.Pictures).Select(picture => Lay(layer, Running.Assets.Picture(picture), page, isAlive));
    }

    private static SceneObject Lay(TableauLayer layer, Picture picture, Vector2 page, bool isAlive)
    {
        if (layer.Window is not [var left, var top, var width, var height]) return Show(layer, picture, page / 2, isAlive);
        return new SceneObject(picture.Name)
        {
            Rect = UIRect.Box(page, left, top, width, height),
            Components = [new Mask()],
            Children = [Show(layer, picture, new Vector2(left + width / 2, top + height / 2), isAlive: false)],
        };
    }

    /// <param name="middle">The middle of the parent on the page, which is measured from its upper left corner.</param>
    private static SceneObject Show(TableauLayer layer, Picture picture, Vector2 middle, bool isAlive)
    {
        var place = layer.At is [var x, var y] ? new Vector2(x - middle.X, middle.Y - y) : (picture.Pivot - Anchors.Middle) * picture.Size;
        Renderer image = isAlive ? new FigureSprite(picture.Name) { OnlyParts = layer.Parts } : new Image(picture);
        if (layer.Tint is { } tint) image.Color = Color.Hex(tint);
        if (layer.Ink is { } ink) (image.Color, image.Look) = (Color.Hex(ink), Look.Plain with { IsPrint = true });
        return new SceneObject(picture.Name)
        {
            Rect = new UIRect { Pivot = picture.Pivot, AnchoredPosition = place, SizeBeyondAnchors = isAlive ? Vector2.Zero : picture.Size * layer.Scale },
            LocalRotation = -layer.Turn,
            LocalScale = new Vector2(layer.Flip ? -1 : 1, layer.Mirrored ? -1 : 1) * (isAlive ? layer.Scale : 1),
            Components = isAlive ? [image, new Animator()] : [image],
            Children = layer.Sign is { } sign ? [new(sign) { Rect = UIRect.Fill(), Components = [new Image(Running.Assets.Picture(sign).On(picture))] }] : [],
        };
    }

    private static string FileOf(string name) => Path.Combine(Running.Assets.ContentFolder, "art", name + ".json");

    private static TableauLayer[] Read(string name)
    {
        try
        {
            return TableauFile.Read(File.ReadAllBytes(FileOf(name))).Layers;
        }
        catch (Exception fault) when (fault is IOException or JsonException)
        {
            Running.Log.Error($"[Assets] The picture \"{name}\" cannot be laid together: {fault.Message}");
            return [];
        }
    }
}
