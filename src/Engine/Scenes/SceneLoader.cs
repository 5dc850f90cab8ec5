using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Holds the loaded scenes, brings in new ones between two frames, and finds and ends what lives in them.</summary>
public sealed class SceneLoader
{
    private readonly Dictionary<string, SceneDefinition> definitions = [];
    private readonly List<Scene> loaded = [];
    private readonly List<SceneLoad> loads = [];
    private readonly List<(SceneObject Object, double At)> doomed = [];
    private readonly List<Component> doomedComponents = [];
    private readonly Session session;

    internal SceneLoader(Session session)
    {
        this.session = session;
        Survivors = new Scene("Survivors");
        Survivors.Awaken();
        Active = Survivors;
    }

    /// <summary>After the creation and enable steps of a new scene, before its start steps.</summary>
    public event Action<Scene>? Loaded;

    /// <summary>After the last object of a scene has gone. Clear what outlives scenes here.</summary>
    public event Action<Scene>? Unloaded;

    /// <summary>The scene that was loaded last; new objects go there.</summary>
    public Scene Active { get; private set; }

    /// <summary>What lives on when scenes are replaced.</summary>
    public Scene Survivors { get; }

    public bool IsLoading => loads.Count > 0;

    /// <summary>The scenes that come and go, in the order in which they came.</summary>
    internal ReadOnlySpan<Scene> LoadedScenes => CollectionsMarshal.AsSpan(loaded);

    /// <summary>
    /// Makes a scene known. Its <paramref name="atlases"/>, which may also be single pictures, are read in the background from the moment it is
    /// asked for.
    /// </summary>
    public void Define(string name, Func<IEnumerable<SceneObject>> build, params string[] atlases) =>
        definitions[name] = new SceneDefinition(build, atlases);

    /// <summary>Asks for a scene. It replaces the others between two frames, or joins them when additive.</summary>
    public SceneLoad Load(string name, bool additive = false)
    {
        var load = new SceneLoad(name, additive);
        if (definitions.TryGetValue(name, out var definition))
        {
            session.Assets.Preload(definition.Atlases);
            loads.Add(load);
        }
        else
        {
            session.Log.Error($"[SceneLoader] There is no scene named \"{name}\".");
            load.HasFailed = load.IsDone = true;
        }
        return load;
    }

    public void Unload(Scene scene)
    {
        if (!loaded.Remove(scene)) return;
        scene.End();
        if (Active == scene) Active = loaded.Count > 0 ? loaded[^1] : Survivors;
        session.Log.Guard(() => Unloaded?.Invoke(scene));
    }

    /// <summary>Adds an object to the active scene at its own place.</summary>
    public SceneObject Add(SceneObject root) => Active.Add(root);

    /// <summary>Adds an object to the active scene at a place in the world.</summary>
    public SceneObject Add(SceneObject root, Vector2 position, float rotation = 0)
    {
        root.LocalPosition = position;
        root.LocalRotation = rotation;
        return Active.Add(root);
    }

    /// <summary>The first object of this name, also when inactive.</summary>
    public SceneObject? Find(string name)
    {
        foreach (var scene in All())
            foreach (var root in scene.Roots)
                if (root.Name == name) return root;
                else if (root.FindChild(name) is { } found) return found;
        return null;
    }

    /// <summary>The first component of this kind on an active object, or none.</summary>
    public T? FindFirst<T>(bool includeInactive = false) where T : class
    {
        foreach (var scene in All())
            foreach (var component in scene.Index.Of(typeof(T)))
                if (component.Exists && (includeInactive || component.Object.ActiveInTree)) return component as T;
        return null;
    }

    /// <summary>A copy of the list of all such components, in the order in which they entered.</summary>
    public List<T> FindAll<T>(bool includeInactive = false) where T : class
    {
        List<T> found = [];
        foreach (var scene in All())
            foreach (var component in scene.Index.Of(typeof(T)))
                if (component.Exists && (includeInactive || component.Object.ActiveInTree) && component is T match) found.Add(match);
        return found;
    }

    /// <summary>All scenes, survivors first.</summary>
    public IEnumerable<Scene> All()
    {
        yield return Survivors;
        foreach (var scene in loaded) yield return scene;
    }

    internal void Destroy(SceneObject target, float after) => doomed.Add((target, session.Time.ExactNow + after));

    internal void DestroyAtFrameEnd(Component component) => doomedComponents.Add(component);

    internal void RunDestroys()
    {
        for (var i = 0; i < doomedComponents.Count; i++) doomedComponents[i].Object.RemoveNow(doomedComponents[i]);
        doomedComponents.Clear();
        for (var i = 0; i < doomed.Count; i++)
        {
            if (doomed[i].At > session.Time.ExactNow) continue;
            var target = doomed[i].Object;
            doomed.RemoveAt(i--);
            target.EndNow();
        }
    }

    /// <summary>Between two frames: carries out the loads that are ready, one after another.</summary>
    internal void ActivateReady()
    {
        while (loads.Count > 0)
        {
            var load = loads[0];
            load.Progress = 0.9f;
            if (!load.AllowActivation) return;
            loads.RemoveAt(0);
            Activate(load);
        }
    }

    internal void EndAll()
    {
        foreach (var scene in loaded.ToArray()) Unload(scene);
        Survivors.End();
    }

    private void Activate(SceneLoad load)
    {
        if (!load.IsAdditive)
            foreach (var old in loaded.ToArray()) Unload(old);
        var scene = new Scene(load.Name);
        loaded.Add(scene);
        Active = scene;
        try
        {
            foreach (var root in definitions[load.Name].Build()) scene.Add(root);
        }
        catch (Exception fault)
        {
            load.HasFailed = true;
            session.Log.Exception(fault, $"scene \"{load.Name}\"");
        }
        scene.Awaken();
        load.Progress = 1;
        load.IsDone = true;
        session.Log.Guard(() => Loaded?.Invoke(scene));
    }

    private sealed record SceneDefinition(Func<IEnumerable<SceneObject>> Build, string[] Atlases);
}
