namespace Engine;

/// <summary>Which of two objects is drawn later and so lies in front.</summary>
internal static class DrawingOrder
{
    public static int Compare(SceneObject a, SceneObject b)
    {
        var result = Rank(a).CompareTo(Rank(b));
        return result != 0 ? result : CompareInTree(a, b);
    }

    /// <summary>Canvases by their kind and order; things in the world by the outermost group or else their own picture.</summary>
    private static (int Stage, int Layer, int Order) Rank(SceneObject target)
    {
        if (target.Rect is not null && Canvas.Of(target) is { } canvas)
            return (canvas.Kind switch { CanvasKind.Overlay => 2, CanvasKind.Camera => 1, _ => 0 }, canvas.SortingLayer, canvas.Order);
        SortingGroup? group = null;
        for (var at = target; at is not null; at = at.Parent) group = at.Get<SortingGroup>() ?? group;
        if (group is not null) return (0, group.SortingLayer, group.Order);
        return target.GetInChildren<Renderer>() is { } picture ? (0, picture.SortingLayer, picture.Order) : (0, int.MinValue, 0);
    }

    /// <summary>Parents come before their children, and siblings in their order.</summary>
    private static int CompareInTree(SceneObject a, SceneObject b)
    {
        if (a == b) return 0;
        var (depthA, depthB) = (Depth(a), Depth(b));
        for (var i = depthA; i > depthB; i--)
            if (a.Parent == b) return 1;
            else a = a.Parent!;
        for (var i = depthB; i > depthA; i--)
            if (b.Parent == a) return -1;
            else b = b.Parent!;
        while (a.Parent != b.Parent) (a, b) = (a.Parent!, b.Parent!);
        return IndexOf(a).CompareTo(IndexOf(b));
    }

    private static int Depth(SceneObject target)
    {
        var depth = 0;
        for (var at = target.Parent; at is not null; at = at.Parent) depth++;
        return depth;
    }

    /// <summary>What survives scenes lies in front of them.</summary>
    private static (int Scene, int Place) IndexOf(SceneObject target)
    {
        if (target.Parent is not null) return (0, target.SiblingIndex);
        var scene = target.Scene == Running.Scenes.Survivors ? int.MaxValue : Running.Scenes.LoadedScenes.IndexOf(target.Scene!);
        return (scene, target.Scene?.Roots.IndexOf(target) ?? 0);
    }
}
