/*
 * Times two ways of drawing the same crowd of moving squares and prints the best frame of each
 * with their ratio. Run opens one window and one session, then gets a closure from Engine and
 * another from Bare; what is made only once is made there, outside the timing. Measure calls a
 * closure for a round of frames and reads WorkedSoFar before and after. Both sides take places and
 * speeds from a Random with the same seed in the same order and step through Flying.Next, so they
 * do the same motion.
 */
using System.Diagnostics;
using System.Runtime.InteropServices;
using Engine;
using Engine.Desktop;
using Playtest;
using Raylib_cs;
using Color = Engine.Color;
using Vector2 = System.Numerics.Vector2;

/// <summary>
/// Two thousand sprites that fly about in a small window, as scene objects with a component that moves them, against the same
/// pictures drawn by a plain loop over arrays. What counts is the processor time of the game's thread, buffer swap included.
/// </summary>
internal static class SpriteBenchmark
{
    private const int Sprites = 2000;
    private const int FramesInRound = 30;
    private const int Rounds = 60;
    private const int SpriteSize = 8; // pixels
    private const int TextureSize = 64;

    private static readonly Vector2 WindowSize = new(320, 180);

    public static void Run()
    {
        using var window = new DesktopWindow("Benchmark", WindowSize);
        using var folder = new TemporaryFolder();
        using var session = new Session(new Platform { ContentFolder = AppContext.BaseDirectory, Store = new KeyValueStore(folder.Path), Window = window }, 1);
        var engine = Engine(session, window);
        var bare = Bare(window);

        // In turns, so that whatever else the machine does meets both.
        var (best, bestBare) = (double.MaxValue, double.MaxValue);
        for (var i = 0; i < Rounds; i++)
        {
            // The least of the rounds counts, not the mean: whatever disturbs a round can only
            // make it longer.
            best = Math.Min(best, Measure(engine));
            bestBare = Math.Min(bestBare, Measure(bare));
        }
        Console.WriteLine($"drawing, {Sprites} sprites: {best:0.000} ms a frame, bare library {bestBare:0.000} ms, ratio {best / bestBare:0.00}");
    }

    private static Action Engine(Session session, DesktopWindow window)
    {
        var texture = new Texture(TextureSize, TextureSize);
        Array.Fill(texture.Pixels, Color.White.Packed);
        var picture = new Picture(texture, new Vector2(0.5f));
        var view = session.Screen.Visible;
        // Scene units for one pixel of the window. Places, speeds and sizes are all multiplied by
        // it, so the numbers mean pixels on both sides.
        var unit = view.Size.Y / WindowSize.Y;
        var random = new Random(1);
        for (var i = 0; i < Sprites; i++)
        {
            // Place must be drawn from the random numbers before Speed, as in Bare, or the two
            // crowds would differ. The scale counts 100 texture pixels to a scene unit: 64 of them
            // are 0.64 wide, and times 12.5 * unit that makes 8 * unit, or 8 pixels.
            session.Scenes.Add(new SceneObject("sprite")
            {
                LocalPosition = view.Min + Place(random) * unit,
                LocalScale = new Vector2(SpriteSize * unit * 100 / TextureSize),
                Components = [new Sprite(picture), new Flying(Speed(random) * unit, view)],
            });
        }
        return () =>
        {
            window.Poll();
            session.Update();
            window.Show(session.Screen.Compose());
        };
    }

    /// <summary>
    /// Needs the window to be open already, as a texture can only be loaded into a living graphics
    /// context.
    /// </summary>
    private static Action Bare(DesktopWindow window)
    {
        var texture = Raylib.LoadTextureFromImage(Raylib.GenImageColor(TextureSize, TextureSize, Raylib_cs.Color.White));
        var random = new Random(1);
        var sprites = new (Vector2 Place, Vector2 Speed)[Sprites];
        for (var i = 0; i < Sprites; i++) sprites[i] = (Place(random), Speed(random));
        return () =>
        {
            window.Poll();
            Rlgl.ClearColor(0, 0, 0, 255);
            Rlgl.ClearScreenBuffers();
            Rlgl.MatrixMode(MatrixMode.Projection);
            Rlgl.LoadIdentity();
            // One unit is one pixel, with the origin in the upper left corner and Y downwards.
            Rlgl.Ortho(0, WindowSize.X, WindowSize.Y, 0, 0, 1);
            Rlgl.MatrixMode(MatrixMode.ModelView);
            Rlgl.LoadIdentity();
            // By reference, so that the step is written back into the array and the next frame
            // goes on from it.
            foreach (ref var sprite in sprites.AsSpan())
            {
                sprite = Flying.Next(sprite.Place, sprite.Speed, Vector2.Zero, WindowSize);
                // The origin of half a sprite puts its centre on Place, as the pivot of 0.5 does
                // in Engine.
                Raylib.DrawTexturePro(texture, new Rectangle(0, 0, TextureSize, TextureSize),
                    new Rectangle(sprite.Place, SpriteSize, SpriteSize), new Vector2(SpriteSize / 2f), 0, Raylib_cs.Color.White);
            }
            // The library collects quads and sends them later. They have to go out before the
            // swap, or they would miss this frame.
            Rlgl.DrawRenderBatchActive();
            window.Swap();
        };
    }

    /// <summary>Milliseconds of this thread's work in a frame.</summary>
    private static double Measure(Action frame)
    {
        // One frame outside the clock takes up what the change from the other closure may cost.
        frame();
        var start = WorkedSoFar();
        for (var i = 0; i < FramesInRound; i++) frame();
        return (WorkedSoFar() - start) * 1000 / FramesInRound;
    }

    /// <summary>Seconds of processor time of this thread; of real time where the system does not tell it finely enough.</summary>
    private static double WorkedSoFar()
    {
        // The number of CLOCK_THREAD_CPUTIME_ID on Linux.
        const int thisThread = 3;
        // Real time also counts any waiting in the swap, so these figures do not compare with
        // those from Linux.
        if (!OperatingSystem.IsLinux()) return Stopwatch.GetTimestamp() / (double)Stopwatch.Frequency;
        clock_gettime(thisThread, out var time);
        return time.Seconds + time.Nanoseconds * 1e-9;
    }

    private static Vector2 Place(Random random) => new Vector2(random.NextSingle(), random.NextSingle()) * WindowSize;
    private static Vector2 Speed(Random random) => new(random.NextSingle() * 2 - 1, random.NextSingle() * 2 - 1);

    [DllImport("libc")]
    private static extern int clock_gettime(int clock, out TimeSpec time);

    /// <summary>
    /// The order and width of the fields must match the timespec of C on a 64-bit system, as the
    /// native call writes straight into them.
    /// </summary>
    private record struct TimeSpec(long Seconds, long Nanoseconds);

    /// <summary>Flies straight on and turns back at the window's edges.</summary>
    private sealed class Flying(Vector2 speed, Bounds view) : Component
    {
        private Vector2 speed = speed;

        /// <summary>
        /// Moves first, then turns the speed for the next step. With an edge at 320, 319.5 and a
        /// speed of 1 give 320.5 and -1, and the next step is back at 319.5. The place is not
        /// clamped, so a sprite has to start inside.
        /// </summary>
        public static (Vector2 Place, Vector2 Speed) Next(Vector2 place, Vector2 speed, Vector2 min, Vector2 max)
        {
            place += speed;
            if (place.X < min.X || place.X > max.X) speed.X = -speed.X;
            if (place.Y < min.Y || place.Y > max.Y) speed.Y = -speed.Y;
            return (place, speed);
        }

        protected override void OnUpdate() => (Object.LocalPosition, speed) = Next(Object.LocalPosition, speed, view.Min, view.Max);
    }
}
