using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Many small pictures that appear, drift and vanish: sparks, smoke, paper, water, light. All lengths are in the object's own units.</summary>
public sealed class Particles : Renderer
{
    private readonly List<Particle> living = [];
    private float age;
    private float toAppear;
    private float behind;

    /// <summary>Each particle shows one of them.</summary>
    public Picture[] Pictures { get; set; } = [];

    /// <summary>Seconds for which particles appear, unless it loops. An effect can go when this and the longest life are over.</summary>
    public float Duration { get; set; } = 1;
    public bool Loops { get; set; }

    /// <summary>Begins by itself whenever the object appears.</summary>
    public bool PlaysAtOnce { get; init; } = true;

    /// <summary>Seconds from the start to the first particle.</summary>
    public float Delay { get; set; }

    /// <summary>How many appear in a second.</summary>
    public float Rate { get; set; }

    /// <summary>How many appear together at the start.</summary>
    public int Burst { get; set; }

    /// <summary>The box in which they appear, around <see cref="Center"/>.</summary>
    public Vector2 Area { get; set; }
    public Vector2 Center { get; set; }

    /// <summary>They fly away from the centre, in place of their <see cref="Direction"/>.</summary>
    public bool FliesOutwards { get; set; }

    /// <summary>Once in the air they no longer follow the object.</summary>
    public bool StaysBehind { get; set; }

    /// <summary>Seconds that each one lives.</summary>
    public Spread Life { get; set; } = 1;

    /// <summary>The longer side of the picture.</summary>
    public Spread Size { get; set; } = 0.2f;

    /// <summary>The size at the end of the life, as a share of that at its start.</summary>
    public float Growth { get; set; } = 1;

    /// <summary>No size is larger, whatever it was born with; may change at any time.</summary>
    public float LargestSize { get; set; } = float.MaxValue;

    public Spread Speed { get; set; }

    /// <summary>Degrees, counter-clockwise from the right.</summary>
    public Spread Direction { get; set; } = (0, 360);

    /// <summary>What pulls at all of them, in units a second, every second.</summary>
    public Vector2 Pull { get; set; }

    /// <summary>The share of the speed that is lost in a second, while it is small.</summary>
    public float Drag { get; set; }

    /// <summary>How far they swing to the sides on their way, like falling paper.</summary>
    public float Sway { get; set; }

    /// <summary>Degrees at the start, and a second.</summary>
    public Spread Angle { get; set; }
    public Spread Spin { get; set; }

    /// <summary>Their angle is measured from the direction in which they fly.</summary>
    public bool PointsAhead { get; set; }

    /// <summary>The colours of a life, multiplied by that of the renderer.</summary>
    public Gradient Gradient { get; set; } = new(Color.Clear, Color.White, Color.White, Color.Clear);

    /// <summary>True until the last particle has gone.</summary>
    public bool IsPlaying { get; private set; }

    private bool IsEmitting { get; set; }

    public override Bounds Bounds => Bounds.Around(Center, Area).Through(Object.World);

    /// <summary>Lets particles appear, here and in all particles below.</summary>
    public void Play()
    {
        foreach (var each in Object.GetAllInChildren<Particles>()) each.PlayAlone();
    }

    /// <summary>Nothing more appears, here and below; what is in the air lives on.</summary>
    public void Stop()
    {
        foreach (var each in Object.GetAllInChildren<Particles>()) each.IsEmitting = false;
    }

    /// <summary>Removes what is in the air, here and below.</summary>
    public void Clear()
    {
        foreach (var each in Object.GetAllInChildren<Particles>()) each.living.Clear();
    }

    public void Restart()
    {
        Clear();
        Play();
    }

    protected override void OnEnable()
    {
        if (PlaysAtOnce) PlayAlone();
    }

    protected override void OnDisable()
    {
        living.Clear();
        IsPlaying = IsEmitting = false;
    }

    protected override void OnUpdate()
    {
        if (!IsPlaying) return;
        var seconds = Running.Time.Delta;
        Move(seconds);
        if (IsEmitting) Emit(seconds);
        IsPlaying = IsEmitting || living.Count > 0;
    }

    /// <summary>Particles fly on between two updates by their own speed.</summary>
    internal override Matrix3x2 PlaceAt(int frame, float share, float unit)
    {
        behind = (1 - share) * Running.Time.Delta;
        return StaysBehind ? Matrix3x2.Identity : base.PlaceAt(frame, share, unit);
    }

    internal override void Draw(DrawList list)
    {
        var place = list.Place;
        foreach (var particle in living)
        {
            if (particle.Picture is not { Texture: { } texture } picture) continue;
            var lived = particle.Age / particle.Life;
            var size = Math.Min(particle.Size * float.Lerp(1, Growth, lived), LargestSize * particle.Unit);
            var swing = new Vector2(Sway * particle.Unit * MathF.Sin(particle.Age * 2 + particle.Phase), 0);
            var turn = (particle.Angle - particle.Spin * behind) * (MathF.PI / 180);
            list.Place = Matrix3x2.CreateScale(size / Math.Max(picture.Size.X, picture.Size.Y))
                * Matrix3x2.CreateRotation(turn)
                * Matrix3x2.CreateTranslation(particle.Place - particle.Velocity * behind + swing)
                * place;
            list.Quad(texture, picture.Area, picture.Cut, Gradient.At(lived));
        }
        list.Place = place;
    }

    private void PlayAlone()
    {
        IsPlaying = IsEmitting = true;
        (age, toAppear) = (-Delay, 0);
    }

    private void Emit(float seconds)
    {
        var isFirst = age <= 0 && age + seconds > 0;
        age += seconds;
        if (age <= 0) return;
        toAppear += Rate * Math.Min(seconds, age) + (isFirst ? Burst : 0);
        for (; toAppear >= 1; toAppear--) living.Add(Appear());
        if (!Loops && age >= Duration) IsEmitting = false;
    }

    /// <summary>Moves all, and closes the gaps of those that are over without changing the order.</summary>
    private void Move(float seconds)
    {
        var left = 0;
        foreach (var one in CollectionsMarshal.AsSpan(living))
        {
            var particle = one;
            particle.Age += seconds;
            if (particle.Age >= particle.Life) continue;
            particle.Velocity = (particle.Velocity + Pull * particle.Unit * seconds) / (1 + Drag * seconds);
            particle.Place += particle.Velocity * seconds;
            particle.Angle += particle.Spin * seconds;
            living[left++] = particle;
        }
        living.RemoveRange(left, living.Count - left);
    }

    private Particle Appear()
    {
        var chance = Running.Rng.Looks;
        var away = new Vector2(chance.Range(-0.5f, 0.5f), chance.Range(-0.5f, 0.5f)) * Area;
        var direction = FliesOutwards && away != Vector2.Zero ? Vector2.Normalize(away) : Engine.Angle.Direction(Direction.Draw(chance));
        var particle = new Particle
        {
            Picture = Pictures.Length > 0 ? Pictures[chance.Range(0, Pictures.Length)] : null,
            Life = Math.Max(Life.Draw(chance), 0.01f),
            Size = Size.Draw(chance),
            Angle = Angle.Draw(chance) + (PointsAhead ? Engine.Angle.Of(direction) : 0),
            Spin = Spin.Draw(chance),
            Phase = chance.Range(0, MathF.Tau),
            Place = Center + away,
            Velocity = direction * Speed.Draw(chance),
            Unit = 1,
        };
        if (!StaysBehind) return particle;
        var world = Object.World;
        particle.Unit = new Vector2(world.M21, world.M22).Length();
        particle.Size *= particle.Unit;
        particle.Angle += Object.Rotation;
        particle.Place = Vector2.Transform(particle.Place, world);
        particle.Velocity = Vector2.TransformNormal(particle.Velocity, world);
        return particle;
    }

    private struct Particle
    {
        public Picture? Picture;
        public Vector2 Place, Velocity;
        public float Age, Life, Size, Angle, Spin, Phase;

        /// <summary>The length of the object's unit in the coordinates of the place.</summary>
        public float Unit;
    }
}
