using System.Numerics;
using System.Reflection;

namespace Engine;

/// <summary>Makes a fresh tree of objects.</summary>
public delegate SceneObject Template();

/// <summary>
/// Keeps objects that come and go often, for as long as the scene lasts: one that went on into the next would tie both together in memory.
/// Taking one activates it; returning it deactivates it and ends its routines and tweens. Its fields keep their old values; only its own
/// place, angle and scale are those of the template again.
/// </summary>
public sealed class ObjectPools
{
    private readonly Session session;
    /// <summary>By the parts of the template: as a whole, all templates have the same hash.</summary>
    private readonly Dictionary<(MethodInfo, object?), Stack<Pooled>> resting = [];
    private readonly Dictionary<SceneObject, Pooled> taken = [];
    private readonly List<(Pooled Object, int Take, double At)> returns = [];

    /// <summary>Where returned objects wait. Nobody who searches the loaded scenes finds them.</summary>
    private readonly Scene shelf = new("Pools");

    internal ObjectPools(Session session)
    {
        this.session = session;
        session.Scenes.Unloaded += _ => LetGo();
    }

    /// <summary>An object as a child of another one. It stands and runs when this call returns.</summary>
    public SceneObject Take(Template template, SceneObject parent)
    {
        var pooled = Next(template);
        pooled.Object.SetParent(parent, keepPlace: false);
        return Wake(pooled);
    }

    /// <summary>An object of the active scene, at a place in the world.</summary>
    public SceneObject Take(Template template, Vector2 position)
    {
        var pooled = Next(template);
        pooled.Object.LocalPosition = position;
        session.Scenes.Active.Adopt(pooled.Object);
        return Wake(pooled);
    }

    /// <summary>Lets an object be there for some seconds of game time, such as the light of a hit.</summary>
    public void Show(Template template, Vector2 position, float seconds) => Return(Take(template, position), seconds);

    /// <summary>
    /// Gives an object back, now or after some seconds of game time. Whatever happens to it first, a delayed return belongs
    /// to this take only.
    /// </summary>
    public void Return(SceneObject it, float after = 0)
    {
        if (!taken.TryGetValue(it, out var pooled)) return;
        if (after > 0) returns.Add((pooled, pooled.Takes, session.Time.ExactNow + after));
        else Rest(pooled);
    }

    internal void ReturnDue()
    {
        for (var i = 0; i < returns.Count; i++)
        {
            var (pooled, take, at) = returns[i];
            if (at > session.Time.ExactNow) continue;
            returns.RemoveAt(i--);
            if (take == pooled.Takes) Rest(pooled);
        }
    }

    private Pooled Next(Template template)
    {
        var key = (template.Method, template.Target);
        if (!resting.TryGetValue(key, out var waiting)) resting[key] = waiting = new();
        return waiting.TryPop(out var pooled) ? pooled : new Pooled(template(), waiting);
    }

    private SceneObject Wake(Pooled pooled)
    {
        pooled.Takes++;
        taken.Add(pooled.Object, pooled);
        pooled.Object.Active = true;
        return pooled.Object;
    }

    private void Rest(Pooled pooled)
    {
        var it = pooled.Object;
        if (!taken.Remove(it) || !it.Exists) return;
        it.Active = false;
        session.Tweens.KillAllIn(it);
        it.SetParent(null, keepPlace: false);
        shelf.Adopt(it);
        pooled.ResetPlace();
        pooled.Home.Push(pooled);
    }

    private void LetGo()
    {
        foreach (var waiting in resting.Values) waiting.Clear();
        foreach (var it in shelf.Roots.ToArray()) it.EndNow();
        foreach (var it in taken.Keys.Where(static o => !o.Exists).ToArray()) taken.Remove(it);
    }

    /// <summary>An object with those of its kind among which it rests, and the place that its template gave it.</summary>
    private sealed class Pooled
    {
        private readonly Vector2 position, scale;
        private readonly float rotation;

        public Pooled(SceneObject it, Stack<Pooled> home)
        {
            it.Active = false;
            (Object, Home) = (it, home);
            (position, rotation, scale) = (it.Rect?.AnchoredPosition ?? it.LocalPosition, it.LocalRotation, it.LocalScale);
        }

        public SceneObject Object { get; }
        public Stack<Pooled> Home { get; }

        /// <summary>The number of the last take; an older delayed return finds that it no longer fits.</summary>
        public int Takes { get; set; }

        public void ResetPlace()
        {
            if (Object.Rect is { } rect) rect.AnchoredPosition = position;
            else Object.LocalPosition = position;
            (Object.LocalRotation, Object.LocalScale) = (rotation, scale);
        }
    }
}
