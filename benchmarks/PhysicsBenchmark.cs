/*
 * Times the same play in two worlds, once through the engine's session and once through the bare
 * Aether library, and prints both costs and their ratio. Engine and Bare each build their world
 * from the same constants and the same random seed, then hand Measure a delegate that advances it.
 * Best repeats each of them five times, one side after the other, and keeps the fastest. The two
 * builders must change together, or the ratio compares different work.
 */
using System.Diagnostics;
using Engine;
using nkast.Aether.Physics2D.Dynamics;
using Playtest;
using Body = Engine.Body;
using SolverBody = nkast.Aether.Physics2D.Dynamics.Body;
using SolverVector = nkast.Aether.Physics2D.Common.Vector2;
using Vector2 = System.Numerics.Vector2;

/// <summary>
/// A hundred floating wards and a hundred shots among walls, all contacts heard: the engine's whole frames against the bare
/// steps of a general physics library for the same time of play.
/// </summary>
internal static class PhysicsBenchmark
{
    private const int Pairs = 100;
    private const int StepsASecond = 50;
    private const int Seconds = 20;
    private const int Shots = 1;
    private const int Wards = 2;
    private const float WardRadius = 0.4f;
    private const float ShotRadius = 0.05f;
    private const float CollectRadius = 0.15f;
    private const float Speed = 10;

    private static readonly (Vector2 Place, Vector2 Size)[] Walls =
        [(new(-10.5f, 0), new(1, 12)), (new(10.5f, 0), new(1, 12)), (new(0, 5.5f), new(22, 1)), (new(0, -5.5f), new(22, 1))];

    /// <summary>
    /// Shared by the listeners of both worlds, so that a contact heard costs each side a small
    /// piece of work.
    /// </summary>
    private static int contacts;

    public static void Run()
    {
        var (engine, bare) = (Best(Engine), Best(Bare));
        Console.WriteLine($"physics, 200 bodies: {engine:0.000} ms a step, bare library {bare:0.000} ms, ratio {engine / bare:0.00}");
    }

    private static double Engine()
    {
        using var folder = new TemporaryFolder();
        using var session = new Session(new Platform { ContentFolder = AppContext.BaseDirectory, Store = new KeyValueStore(folder.Path) }, 1);
        session.Physics.LetMeet(Shots, 0, Shots, Wards);
        var random = new Random(1);
        foreach (var (place, size) in Walls) session.Scenes.Add(new SceneObject("wall") { Components = [new BoxCollider(size)] }, place);
        for (var i = 0; i < Pairs; i++)
        {
            session.Scenes.Add(new SceneObject("ward")
            {
                Layer = Wards,
                Components = [new Body { Kind = BodyKind.Kinematic }, new CircleCollider(WardRadius) { IsTrigger = true }, new Floating()],
            }, Place(random));
            session.Scenes.Add(new SceneObject("shot")
            {
                Layer = Shots,
                Components = [new Body { Velocity = Direction(random) * Speed }, new CircleCollider(ShotRadius), new Listener()],
                Children = [new("collector") { Layer = Shots, Components = [new CircleCollider(CollectRadius) { IsTrigger = true }, new Listener()] }],
            }, Place(random));
        }
        // The engine advances by frames, not by steps: 60 a second for 20 seconds are 1200
        // updates, which Measure still divides by the 1000 physics steps of that time.
        return Measure(session.Update, timesASecond: 60);
    }

    private static double Bare()
    {
        var world = new World(new SolverVector(0, 0));
        var random = new Random(1);
        // Returning true keeps the contact; false would make the library drop it.
        world.ContactManager.BeginContact = _ =>
        {
            contacts++;
            return true;
        };
        foreach (var (place, size) in Walls) world.CreateRectangle(size.X, size.Y, 1, Of(place));
        List<(SolverBody Body, Vector2 Anchor)> wards = [];
        for (var i = 0; i < Pairs; i++)
        {
            var anchor = Place(random);
            var ward = world.CreateBody(Of(anchor), 0, BodyType.Dynamic);
            ward.SleepingAllowed = false;
            // A sensor of Cat2 that meets only Cat3 hears shots and their collectors, but neither
            // walls nor other wards.
            var shape = ward.CreateCircle(WardRadius, 1);
            (shape.IsSensor, shape.CollisionCategories, shape.CollidesWith) = (true, Category.Cat2, Category.Cat3);
            wards.Add((ward, anchor));

            // The direction is drawn before the place, in the order in which Engine evaluates its
            // arguments. Swapping the two would give the worlds different shots despite the equal
            // seed.
            var speed = Direction(random) * Speed;
            var shot = world.CreateBody(Of(Place(random)), 0, BodyType.Dynamic);
            shot.FixedRotation = true;
            // Full restitution without friction lets a shot bounce on without losing speed.
            var ball = shot.CreateCircle(ShotRadius, 1);
            (ball.Restitution, ball.Friction, ball.CollisionCategories) = (1, 0, Category.Cat3);
            var collector = shot.CreateCircle(CollectRadius, 1);
            (collector.IsSensor, collector.CollisionCategories) = (true, Category.Cat3);
            shot.LinearVelocity = Of(speed);
        }
        var time = 0f;
        return Measure(Step, StepsASecond);

        void Step()
        {
            time += 1f / StepsASecond;
            // Chooses the speed that covers the remaining way in exactly one step: 0.004 away
            // times 50 is 0.2 a second, which moves the ward 0.004 in 1/50 s.
            foreach (var (ward, anchor) in wards) ward.LinearVelocity = (Of(Floating.At(anchor, time)) - ward.Position) * StepsASecond;
            world.Step(1f / StepsASecond);
        }
    }

    /// <summary>
    /// The minimum is the run least disturbed by other work on the machine; each run builds its
    /// world anew.
    /// </summary>
    private static double Best(Func<double> run) => Enumerable.Range(0, 5).Min(_ => run());

    /// <summary>Milliseconds of this thread for each physics step of the game.</summary>
    private static double Measure(Action advance, int timesASecond)
    {
        // One second of play goes by untimed first, so that compiling and the first contacts stay
        // out of the result.
        for (var i = 0; i < timesASecond; i++) advance();
        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < timesASecond * Seconds; i++) advance();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds / (StepsASecond * Seconds);
    }

    /// <summary>
    /// Gives x from -9.5 to 9.5 and y from -4.5 to 4.5. The walls begin at 10 and 5, so even a
    /// collector of radius 0.15 starts clear of them.
    /// </summary>
    private static Vector2 Place(Random random) => new(random.NextSingle() * 19 - 9.5f, random.NextSingle() * 9 - 4.5f);
    private static Vector2 Direction(Random random) => Angle.Direction(random.NextSingle() * 360);
    private static SolverVector Of(Vector2 vector) => new(vector.X, vector.Y);

    private sealed class Listener : Component
    {
        protected override void OnTriggerEnter(Collider other) => contacts++;
        protected override void OnSolidEnter(Contact contact) => contacts++;
    }

    private sealed class Floating : Component
    {
        private Body body = null!;
        private Vector2 anchor;

        /// <summary>
        /// Both worlds take the path of a ward from here: up and down by 0.2 around its anchor,
        /// once in about 6.3 seconds.
        /// </summary>
        public static Vector2 At(Vector2 anchor, float time) => anchor + new Vector2(0, 0.2f * MathF.Sin(time));

        protected override void OnStart() => (body, anchor) = (Object.Get<Body>()!, Object.Position);
        protected override void OnPhysicsStep() => body.MoveTo(At(anchor, Running.Time.Now));
    }
}
