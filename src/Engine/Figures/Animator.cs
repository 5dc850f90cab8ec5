namespace Engine;

/// <summary>
/// Plays the clips of the sprite beside it. What a figure does of itself runs all the time; over it lies the clip of a state, which a
/// trigger, a flag or a value starts. Asking for something that no clip answers to is a line in the log and nothing else.
/// </summary>
public sealed class Animator : Component
{
    /// <summary>Every change goes over into the next movement in this time.</summary>
    private const float BlendTime = 0.1f;

    private readonly Dictionary<string, Action<int>> operations = [];
    private readonly Dictionary<string, int> values = [];
    private readonly HashSet<string> complaints = [];

    /// <summary>The flags and values that hold a state, the youngest last. A trigger's state lies over them.</summary>
    private readonly List<(string Name, Clip Clip)> held = [];

    /// <summary>How something without parts stands: only its dissolving is shown.</summary>
    private readonly Pose[] whole = [Pose.AsDrawn];

    private FigureSprite? figure;
    private Pose[] before = [];
    private float blended = BlendTime;
    private float dissolved;
    private bool isPoseStale;

    /// <summary>A trigger's state has become the pose in which the figure stays: it has fallen, or is burning away.</summary>
    private bool isAtEnd;

    /// <summary>What the figure does of itself, and what lies over it.</summary>
    private readonly Play own = new(), state = new();

    /// <summary>1 is as drawn, 0 stands still.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>The state that lies over the sprite's own clip; empty when there is none.</summary>
    public string State => state.Clip?.Name ?? "";

    private Span<Pose> Poses => figure is null ? whole : figure.Poses;

    /// <summary>Plays a state once. After one that does not lead back, nothing else comes.</summary>
    /// <param name="from">How many seconds of its beginning are left out.</param>
    public void SetTrigger(string name, float from = 0)
    {
        if (FindAnswer(name) is { } clip)
        {
            Enter(clip, from);
            isAtEnd |= clip.Stays;
        }
        else
        {
            Complain($"no clip answers to \"{name}\"");
        }
    }

    /// <summary>Plays a state for as long as the flag is set.</summary>
    public void SetBool(string name, bool value)
    {
        if (values.GetValueOrDefault(name) > 0 != value) Hold(name, value ? 1 : 0, name);
    }

    /// <summary>Plays the state that belongs to this value, for as long as it stays.</summary>
    public void SetInt(string name, int value)
    {
        if (values.GetValueOrDefault(name) != value) Hold(name, value, $"{name}={value}");
    }

    /// <summary>True in the state of this name. A name without a clip is that of doing nothing: <c>Enemy_Idle</c>.</summary>
    public bool IsInState(string name) => HasState(name) ? State == name : state.Clip is null;

    /// <summary>There is a clip of this name.</summary>
    public bool HasState(string name) => Find(name, static (clips, name) => clips.GetValueOrDefault(name)) is not null;

    /// <summary>Moves as another one of the same drawing does at this moment.</summary>
    public void KeepStepWith(Animator other)
    {
        own.Copy(other.own);
        state.Copy(other.state);
        isPoseStale = true;
    }

    /// <summary>Says what happens when a clip calls this operation. Clips can call nothing that has not been named here.</summary>
    public void On(string call, Action operation) => On(call, _ => operation());

    /// <summary>The same for an operation that takes the number written beside the call.</summary>
    public void On(string call, Action<int> operation) => operations[call] = operation;

    /// <summary>Nothing is played any more. Whoever shows another drawing cannot go on with the movements of the last one.</summary>
    internal void Forget()
    {
        own.Clip = state.Clip = null;
        held.Clear();
        values.Clear();
        isAtEnd = isPoseStale = false;
        blended = BlendTime;
    }

    protected override void OnEnable()
    {
        figure = Object.Get<FigureSprite>();
        figure?.Mover = this;
    }

    /// <summary>Whoever comes back begins anew, as things from a pool do.</summary>
    protected override void OnDisable()
    {
        Settle();
        figure?.Mover = null;
        Forget();
        if (dissolved > 0) Dissolve(0);
    }

    protected override void OnUpdate()
    {
        var delta = Running.Time.Delta * Speed;
        if (figure is not null && own.Clip?.Name != figure.Clip) FollowFigure(figure);
        Advance(state, delta);
        if (own.Clip != state.Clip) Advance(own, delta);
        else own.Copy(state); // when the state is interrupted, this goes on from there
        if (state is { IsOver: true, Clip: { Stays: false } over } && !IsHeld(over)) Leave();
        blended += delta;
        isPoseStale = true;
        if (dissolved > 0 || own.Clip is { Dissolves: true } || state.Clip is { Dissolves: true }) Settle(); // what else is fixed to the figure burns with it
    }

    private void FollowFigure(FigureSprite sprite)
    {
        var clip = sprite.Clips.GetValueOrDefault(sprite.Clip);
        if (own.Clip == clip) return;
        var appears = own.Clip is null;
        Blend();
        own.Begin(clip);
        if (appears && clip is { Loops: true }) own.Time = Running.Rng.Looks.Range(0, clip.Length); // twins do not breathe as one
    }

    private void Hold(string name, int value, string condition)
    {
        values[name] = value;
        var last = held.FindIndex(h => h.Name == name);
        var ended = last >= 0 ? held[last].Clip : null;
        if (last >= 0) held.RemoveAt(last);
        if (value != 0 && FindAnswer(condition) is { } clip)
        {
            held.Add((name, clip));
            Enter(clip);
        }
        else if (ended is not null && state.Clip == ended)
        {
            Leave();
        }
        else if (ended is null && value != 0)
        {
            Complain($"no clip answers to \"{condition}\"");
        }
    }

    private bool IsHeld(Clip clip)
    {
        foreach (var (_, other) in held)
            if (other == clip) return true;
        return false;
    }

    private void Enter(Clip clip, float from = 0)
    {
        if (isAtEnd) return;
        Blend();
        state.Begin(clip);
        state.Time = from;
    }

    /// <summary>Goes back to what is held, or to nothing.</summary>
    private void Leave()
    {
        if (isAtEnd) return;
        Blend();
        state.Begin(held.Count > 0 ? held[^1].Clip : null);
    }

    private void Blend()
    {
        if (before.Length != Poses.Length) before = new Pose[Poses.Length];
        Poses.CopyTo(before);
        blended = 0;
    }

    /// <summary>Poses the figure as this frame wants it, once somebody looks: most figures of a game without a window are never seen.</summary>
    internal void Settle()
    {
        if (!isPoseStale) return;
        isPoseStale = false;
        var poses = Poses;
        poses.Fill(Pose.AsDrawn);
        if (own.Clip != state.Clip) own.Clip?.AddTo(poses, own.Time);
        state.Clip?.AddTo(poses, state.Time);
        if (state.Clip is { Aims: true }) figure?.Aim(poses);
        if (blended < BlendTime && before.Length == poses.Length)
        {
            // What appears or vanishes does so in its place; all else goes there.
            for (var i = 0; i < poses.Length; i++)
                if (poses[i].IsHidden == before[i].IsHidden) poses[i] = Pose.Between(before[i], poses[i], blended / BlendTime);
        }
        if (poses[0].Dissolve != dissolved) Dissolve(poses[0].Dissolve);
    }

    /// <summary>A thing burns with all that is fixed to it.</summary>
    private void Dissolve(float share)
    {
        dissolved = share;
        foreach (var renderer in Object.GetAllInChildren<Renderer>()) renderer.Look = renderer.Look with { Dissolve = share };
    }

    private void Advance(Play play, float delta)
    {
        play.Time += delta;
        while (play.Clip is { } clip)
        {
            CallDue(play, clip);
            if (!clip.Loops || play.Time < clip.Length) return;
            play.Time -= clip.Length;
            play.NextEvent = 0;
        }
    }

    private void CallDue(Play play, Clip clip)
    {
        while (play.Clip == clip && play.NextEvent < clip.Events.Length && clip.Events[play.NextEvent].At <= play.Time)
        {
            var due = clip.Events[play.NextEvent++];
            if (operations.TryGetValue(due.Call, out var operation)) operation(due.With);
            else Complain($"clip \"{clip.Name}\" calls \"{due.Call}\", which nobody has named");
        }
    }

    /// <summary>The clip that this trigger, flag or value starts.</summary>
    private Clip? FindAnswer(string condition) => Find(condition, static (clips, condition) =>
    {
        foreach (var clip in clips.Values)
            if (clip.On == condition) return clip;
        return null;
    });

    /// <summary>Looks among the figure's own clips, then among everybody's.</summary>
    private Clip? Find(string wanted, Func<Dictionary<string, Clip>, string, Clip?> find) =>
        ((figure ?? Object?.Get<FigureSprite>()) is { } sprite ? find(sprite.Clips, wanted) : null)
        ?? find(Running.Assets.Clips(ClipFile.Common), wanted);

    private void Complain(string text)
    {
        if (complaints.Add(text)) Running.Log.Warning($"[Animator] {Object?.Path}: {text}.");
    }

    /// <summary>A clip that is being played, or none.</summary>
    private sealed class Play
    {
        public Clip? Clip { get; set; }
        public float Time { get; set; }
        public int NextEvent { get; set; }
        public bool IsOver => Clip is { Loops: false } && Time >= Clip.Length;

        public void Begin(Clip? clip) => (Clip, Time, NextEvent) = (clip, 0, 0);
        public void Copy(Play other) => (Clip, Time, NextEvent) = (other.Clip, other.Time, other.NextEvent);
    }
}
