namespace Engine;

/// <summary>Moves bodies, reports who touches whom in a fixed order, and answers what lies where.</summary>
public sealed partial class PhysicsWorld
{
    private readonly List<Body> bodies = [];
    private readonly List<Collider> colliders = [];
    private readonly HashSet<(Collider, Collider)> ignored = [];
    private readonly int[] met = new int[32];
    private readonly Touches touches;
    private int lastId;

    internal PhysicsWorld(Session session) => touches = new Touches(this, session.Log);

    /// <summary>Counts up when the tree changes, for colliders that remember who carries them.</summary>
    internal int TreeVersion { get; private set; }

    /// <summary>Says that two layers touch; layers that were never named together ignore each other.</summary>
    public void LetMeet(int layer, params ReadOnlySpan<int> others)
    {
        foreach (var other in others)
        {
            met[layer] |= 1 << other;
            met[other] |= 1 << layer;
        }
    }

    /// <summary>Lets two colliders ignore each other, or meet again.</summary>
    public void Ignore(Collider one, Collider other, bool ignore = true)
    {
        foreach (var pair in (ReadOnlySpan<(Collider, Collider)>)[(one, other), (other, one)])
            if (ignore) ignored.Add(pair);
            else ignored.Remove(pair);
    }

    internal int NextId() => ++lastId;
    internal void TreeChanged() => TreeVersion++;

    internal void Add(Collider collider) => colliders.Add(collider);
    internal void Remove(Collider collider) => colliders.Remove(collider);
    internal void Forget(Collider collider) => ignored.RemoveWhere(pair => pair.Item1 == collider || pair.Item2 == collider);
    internal void Add(Body body) => bodies.Add(body);
    internal void Remove(Body body) => bodies.Remove(body);

    internal bool Meet(Collider one, Collider other)
    {
        var (layer, otherLayer) = (one.Object.Layer, other.Object.Layer);
        return ((met[layer] & ~one.ExcludedLayers) >> otherLayer & 1) != 0
            && (other.ExcludedLayers >> layer & 1) == 0
            && one.Object != other.Object
            && (one.Body is null || one.Body != other.Body)
            && (ignored.Count == 0 || !ignored.Contains((one, other)));
    }

    /// <summary>Before the game's own code of a step: every object stands where its body is.</summary>
    internal void BeginStep()
    {
        foreach (var body in bodies) body.ShowNow();
    }

    internal void Step(float seconds)
    {
        foreach (var body in bodies) body.BeginStep(seconds);
        touches.FindNeighbours(colliders, seconds);
        foreach (var body in bodies) body.Move(seconds, touches);
        touches.Search(colliders);
        touches.Tell();
    }

    /// <summary>After the steps of a frame: every object stands where it shall be drawn.</summary>
    internal void ShowBetweenSteps(float share)
    {
        foreach (var body in bodies) body.ShowBetween(share);
    }
}
