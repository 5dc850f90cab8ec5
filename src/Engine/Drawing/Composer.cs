using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Puts a picture together: walks the scenes, brings what is visible into order, and lets it draw itself.</summary>
internal sealed class Composer(Session session)
{
    /// <summary>The order 0 in a key, where all orders are positive.</summary>
    private const int Middle = 1 << 23;

    private readonly DrawList list = new();

    /// <summary>What the walk has found in the groups that it is inside of.</summary>
    private readonly List<Entry> found = [];

    /// <summary>The sorted contents of the groups that it has left.</summary>
    private readonly List<Entry> groups = [];

    private int number;

    public DrawList Compose(float share)
    {
        var view = session.Screen;
        var toPixels = view.WorldToPixels(share);
        var window = new PixelBox(0, 0, (int)view.Size.X, (int)view.Size.Y);
        found.Clear();
        groups.Clear();
        number = 0;
        var state = new DrawState(toPixels, window);
        foreach (var scene in session.Scenes.LoadedScenes) Visit(scene, state);
        Visit(session.Scenes.Survivors, state);

        list.Begin(view.Size, view.Camera?.Background ?? Color.Black);
        Sort(found, 0);
        Draw(found, 0, found.Count, share, toPixels);
        list.End();
        return list;
    }

    private void Visit(Scene scene, in DrawState state)
    {
        foreach (var root in scene.Roots)
            if (root.ActiveInTree) Visit(root, state);
    }

    private void Visit(SceneObject at, in DrawState above)
    {
        foreach (var component in at.Components)
        {
            if (component is not DrawScope) continue;
            VisitScope(at, above);
            return;
        }
        VisitContents(at, above);
    }

    /// <summary>What an object with canvases, masks and the like hands down differs from what it has been given.</summary>
    private void VisitScope(SceneObject at, DrawState state)
    {
        foreach (var component in at.Components)
            if (component is DrawScope { IsRunning: true } scope) scope.Enter(ref state);
        if (state.Alpha <= 0 || state.Clip.IsEmpty) return;
        var (group, first) = (state.Group, found.Count);
        state.Group = null;
        VisitContents(at, state);
        if (group is var (layer, order)) Fold(first, new Entry(Key(state.Stage, layer, order), state));
    }

    private void VisitContents(SceneObject at, in DrawState state)
    {
        foreach (var component in at.Components)
            if (component is Renderer { IsRunning: true, Color.A: > 0 } renderer)
                found.Add(new Entry(Key(state.Stage, renderer.SortingLayer, renderer.Order), state) { Renderer = renderer });
        foreach (var child in at.Children)
            if (child.ActiveInTree) Visit(child, state);
    }

    /// <summary>Puts one entry in the place of all that have been found since the first one of a group.</summary>
    private void Fold(int first, Entry group)
    {
        Sort(found, first);
        var contents = CollectionsMarshal.AsSpan(found)[first..];
        if (contents.IsEmpty) return;
        group.First = groups.Count;
        group.Count = contents.Length;
        groups.AddRange(contents);
        found.RemoveRange(first, contents.Length);
        found.Add(group);
    }

    private void Draw(List<Entry> entries, int first, int entryCount, float share, in Matrix3x2 toPixels)
    {
        var frame = session.Time.Frame;
        foreach (ref var entry in CollectionsMarshal.AsSpan(entries).Slice(first, entryCount))
        {
            if (entry.Renderer is { } renderer)
            {
                list.Place = entry.Stage == DrawStage.OverlayCanvas
                    ? renderer.PlaceAt(frame, share, unit: toPixels.M11)
                    : renderer.PlaceAt(frame, share) * toPixels;
                list.SetClip(entry.Clip);
                list.Glows = renderer.Glows;
                list.Look = renderer.Look;
                list.Color = entry.Alpha < 1 ? renderer.Color.WithAlpha(renderer.Color.A * entry.Alpha) : renderer.Color;
                Draw(renderer);
            }
            else
            {
                Draw(groups, entry.First, entry.Count, share, toPixels);
            }
        }
    }

    /// <summary>What cannot be drawn is switched off, or it would fail in every picture.</summary>
    private void Draw(Renderer renderer)
    {
        try
        {
            renderer.Draw(list);
        }
        catch (Exception fault)
        {
            session.Log.Exception(fault, renderer);
            renderer.Enabled = false;
        }
    }

    /// <summary>Stage, layer and order, and last the place in the tree, in one number.</summary>
    private ulong Key(DrawStage stage, int layer, int order) =>
        (ulong)stage << 62 | (ulong)(byte)layer << 54 | (ulong)(Math.Clamp(order, -Middle, Middle - 1) + Middle) << 30 | (uint)number++;

    private static void Sort(List<Entry> entries, int first)
    {
        var span = CollectionsMarshal.AsSpan(entries)[first..];
        for (var i = 1; i < span.Length; i++)
        {
            if (span[i].Key > span[i - 1].Key) continue;
            span.Sort(static (a, b) => a.Key.CompareTo(b.Key));
            return;
        }
    }

    /// <summary>A renderer, or a group that stands for its contents.</summary>
    private struct Entry(ulong key, in DrawState state)
    {
        public readonly ulong Key = key;
        public readonly DrawStage Stage = state.Stage;
        public readonly float Alpha = state.Alpha;
        public readonly PixelBox Clip = state.Clip;
        public Renderer? Renderer;
        public int First, Count;
    }
}
