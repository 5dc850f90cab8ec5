namespace Engine.Tests;

/// <summary>
/// A field with colliders on it, driven step by step, that writes down every contact: "2:+AB" is a trigger entered in the
/// second step, "-" one that was left, "*" a solid touch and "=" one that lasts.
/// </summary>
public sealed class Field : IDisposable
{
    private readonly List<string> heard = [];
    private int step;

    public Field()
    {
        Session = TestSession.New();
        Physics.LetMeet(0, 0, Shots);
    }

    /// <summary>The layer of things that do not touch each other.</summary>
    public const int Shots = 9;

    public Session Session { get; }
    public PhysicsWorld Physics => Session.Physics;

    /// <summary>Called once for every enter, after it was written down.</summary>
    public Action<Collider, Collider>? Entered { get; set; }

    public bool HearsStays { get; set; }

    /// <summary>The last solid contact, as the first of the two by name saw it.</summary>
    public Contact Contact { get; private set; }

    public Collider Trigger(string name, Vector2 place, float radius, Body? body = null) =>
        Put(name, place, new CircleCollider(radius) { IsTrigger = true }, body);

    public Collider Solid(string name, Vector2 place, float radius, Body? body = null) => Put(name, place, new CircleCollider(radius), body);

    public Collider Wall(string name, Vector2 place, Vector2 size, float degrees = 0)
    {
        var wall = Put(name, place, new BoxCollider(size));
        wall.Object.Rotation = degrees;
        return wall;
    }

    /// <summary>Four walls around the middle, with this much room between them.</summary>
    public void Walls(Vector2 room)
    {
        Wall("left", new(-room.X / 2 - 0.5f, 0), new(1, room.Y + 2));
        Wall("right", new(room.X / 2 + 0.5f, 0), new(1, room.Y + 2));
        Wall("top", new(0, room.Y / 2 + 0.5f), new(room.X + 2, 1));
        Wall("floor", new(0, -room.Y / 2 - 0.5f), new(room.X + 2, 1));
    }

    public Collider Put(string name, Vector2 place, Collider collider, Body? body = null, params ReadOnlySpan<Component> more)
    {
        var thing = new SceneObject(name);
        if (body is not null) thing.Add(body);
        thing.Add(collider);
        thing.Add(new Ear(this));
        foreach (var component in more) thing.Add(component);
        Session.Scenes.Add(thing, place);
        return collider;
    }

    /// <summary>Lets this collider alone touch the others; they ignore each other.</summary>
    public void OnlyMeets(Collider one)
    {
        const int Others = 1;
        foreach (var root in Session.Scenes.Active.Roots) root.Layer = Others;
        one.Object.Layer = Shots;
        Physics.LetMeet(Shots, Others);
    }

    /// <summary>Runs some physics steps and says what was heard; each contact once, though both sides hear it.</summary>
    public string Run(int steps, float seconds = GameTime.UsualPhysicsStep)
    {
        heard.Clear();
        for (var i = 0; i < steps; i++)
        {
            step++;
            Session.Hooks.RunStarts();
            Physics.BeginStep();
            Session.Hooks.RunPhysicsSteps();
            Physics.Step(seconds);
        }
        return string.Join(" ", heard);
    }

    public void Dispose() => Session.Dispose();

    /// <summary>Hears what touches its object.</summary>
    private sealed class Ear(Field field) : Component
    {
        protected override void OnTriggerEnter(Collider other) => Hear('+', other);
        protected override void OnTriggerExit(Collider other) => Hear('-', other);

        protected override void OnTriggerStay(Collider other)
        {
            if (field.HearsStays) Hear('=', other);
        }

        protected override void OnSolidEnter(Contact contact)
        {
            if (IsFirst(contact.Other)) field.Contact = contact;
            Hear('*', contact.Other);
        }

        private bool IsFirst(Collider other) => string.CompareOrdinal(Object.Name, other.Object.Name) < 0;

        private void Hear(char what, Collider other)
        {
            var line = $"{field.step}:{what}{(IsFirst(other) ? Object.Name + other.Object.Name : other.Object.Name + Object.Name)}";
            if (field.heard.Contains(line)) return;
            field.heard.Add(line);
            if (what is '+' or '*') field.Entered?.Invoke(Object.Get<Collider>()!, other);
        }
    }
}

/// <summary>A shot as the game flies it: straight, mirrored by code at every solid touch.</summary>
public sealed class Shot(Vector2 direction, float speed) : Component
{
    private Body body = null!;

    public Vector2 Direction { get; private set; } = direction;
    public List<Vector2> Bounces { get; } = [];

    protected override void OnCreate() => body = Object.Get<Body>()!;
    protected override void OnPhysicsStep() => body.Velocity = Direction * speed;

    protected override void OnSolidEnter(Contact contact)
    {
        Direction = Vector2.Reflect(Direction, contact.Normal);
        Bounces.Add(contact.Point);
    }
}
