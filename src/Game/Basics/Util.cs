namespace Game;

/// <summary>Small things that many subjects need.</summary>
public static class Util
{
    /// <summary>Hours, minutes and seconds, each of two digits or more.</summary>
    public static string FormatTime(float seconds)
    {
        var whole = (int)seconds;
        return $"{whole / 3600:00}:{whole / 60 % 60:00}:{whole % 60:00}";
    }

    /// <summary>Lets a collider ignore some layers, or meet them again.</summary>
    public static void SetExcludeLayer(Collider collider, int layerMask, bool isExclude) =>
        collider.ExcludedLayers = isExclude ? collider.ExcludedLayers | layerMask : collider.ExcludedLayers & ~layerMask;

    /// <summary>Lets everything below an object stay for some seconds when the object goes, such as a trail.</summary>
    public static void LeaveBehind(SceneObject? holder, float seconds)
    {
        foreach (var child in holder?.Children.ToArray() ?? [])
        {
            child.SetParent(null, keepPlace: true);
            child.Destroy(seconds);
        }
    }

    /// <summary>Loads assets one after another. What fails is logged and left out, so both lists stay in step with each other.</summary>
    public static Steps LoadAssetsWithHandles<T>(IEnumerable<string> addresses, List<AssetHandle<T>> handles, List<T> assets) where T : class
    {
        handles.Clear();
        assets.Clear();
        foreach (var address in addresses)
        {
            var handle = Assets.Load<T>(address);
            handles.Add(handle); // already now: whoever stops waiting gives it back with the others
            yield return handle.Task;
            if (handle.Result is { } asset)
            {
                assets.Add(asset);
                Log.Info($"[Util] Successfully loaded asset '{address}'");
                continue;
            }
            Log.Error($"[Util] Failed to load asset '{address}': {handle.Error?.Message}");
            handles.Remove(handle);
            handle.Release();
        }
    }

    public static void ReleaseHandles<T>(List<AssetHandle<T>> handles) where T : class
    {
        foreach (var handle in handles)
            if (handle.IsValid) handle.Release();
        handles.Clear();
    }
}
