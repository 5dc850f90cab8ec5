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

    /// <summary>The colour as a flash: stronger or paler by a factor, lighter or darker by an offset.</summary>
    public static Color MakeFlashColor(Color color, float saturationFactor, float valueOffset)
    {
        var (hue, saturation, value) = color.ToHsv();
        return Color.FromHsv(hue, saturation * saturationFactor, Math.Clamp(value + valueOffset, 0, 1), color.A);
    }

    /// <summary>Plays the sound of a phase: the custom set's own, else the usual one.</summary>
    public static void PlayEffectSound(EffectSet? defaultSet, EffectSet? customSet, eEffectPhase phase)
    {
        if (customSet?.TryPlaySound(phase) != true) defaultSet?.TryPlaySound(phase);
    }

    /// <summary>Shows the effect of a phase: the custom set's own, else the usual one.</summary>
    public static void SpawnEffect(EffectSet? defaultSet, EffectSet? customSet, eEffectPhase phase, Vector2 spawnPoint, ref float waitTime)
    {
        if (customSet?.TrySpawnEffect(phase, spawnPoint, ref waitTime) != true) defaultSet?.TrySpawnEffect(phase, spawnPoint, ref waitTime);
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
