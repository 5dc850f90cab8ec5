namespace Engine;

/// <summary>A piece of behaviour on a <see cref="SceneObject"/>. Override the hooks it needs; what is not overridden costs nothing.</summary>
public abstract class Component
{
    private bool enabled = true;

    protected Component() => Hooks = HookTable.Of(GetType());

    /// <summary>The object this component belongs to.</summary>
    public SceneObject Object { get; internal set; } = null!;

    /// <summary>True once the object or this component has been destroyed; it then counts as none (<see cref="Existence"/>).</summary>
    public bool IsDestroyed { get; internal set; }

    /// <summary>Switches this component alone. Its routines go on; they end with the object.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value) return;
            enabled = value;
            if (!IsCreated || !Object.ActiveInTree) return;
            if (value) Enable();
            else Disable();
        }
    }

    /// <summary>True while the component is enabled and its object active.</summary>
    public bool IsRunning { get; private set; }

    internal bool IsCreated { get; private set; }
    internal bool IsStarted { get; private set; }
    internal Hooks Hooks { get; }

    /// <summary>The component's first moment, once, before anybody else may rely on it. Fields set by the template are there.</summary>
    protected virtual void OnCreate() { }

    /// <summary>Every time the component begins to run. Subscribe to events here.</summary>
    protected virtual void OnEnable() { }

    /// <summary>Once, before its first update, when everything created in the same frame stands.</summary>
    protected virtual void OnStart() { }

    protected virtual void OnUpdate() { }
    protected virtual void OnLateUpdate() { }
    protected virtual void OnPhysicsStep() { }

    /// <summary>Every time the component stops running, also right before its end. Leave events here.</summary>
    protected virtual void OnDisable() { }

    protected virtual void OnDestroy() { }

    /// <summary>The program is about to end.</summary>
    protected virtual void OnQuit() { }

    protected virtual void OnTriggerEnter(Collider other) { }
    protected virtual void OnTriggerStay(Collider other) { }
    protected virtual void OnTriggerExit(Collider other) { }
    protected virtual void OnSolidEnter(Contact contact) { }

    protected virtual void OnPointerEnter(PointerEvent e) { }
    protected virtual void OnPointerExit(PointerEvent e) { }
    protected virtual void OnPointerDown(PointerEvent e) { }
    protected virtual void OnPointerUp(PointerEvent e) { }
    protected virtual void OnPointerClick(PointerEvent e) { }
    protected virtual void OnPointerDrag(PointerEvent e) { }

    /// <summary>Starts a routine that ends with this component's object. Its first step runs before this call returns.</summary>
    public Routine Start(IEnumerator<Wait> steps) => Session.Current.Routines.Start(this, steps);

    /// <summary>Runs <paramref name="action"/> after some seconds of game time, unless the object has gone by then.</summary>
    public Routine After(float seconds, Action action)
    {
        return Start(Later());

        IEnumerator<Wait> Later()
        {
            yield return Wait.Seconds(seconds);
            action();
        }
    }

    public void StopRoutines() => Session.Current.Routines.StopAllOf(this);

    /// <summary>Removes this component from its object at the end of the frame.</summary>
    public void Destroy() => Session.Current.Scenes.DestroyAtFrameEnd(this);

    public override string ToString() => Object is null ? GetType().Name : $"{GetType().Name} on {Object.Path}";

    internal void Create()
    {
        if (IsCreated) return;
        IsCreated = true;
        Run(static c => c.OnCreate());
    }

    internal void Enable()
    {
        if (IsRunning || !enabled) return;
        IsRunning = true;
        var session = Session.Current;
        session.Hooks.Add(this);
        if (PointerTargets.Heard(Hooks)) session.Pointer.Add(this);
        if (!IsStarted) session.Hooks.WillStart(this);
        Run(static c => c.OnEnable());
    }

    internal void Disable()
    {
        if (!IsRunning) return;
        IsRunning = false;
        Session.Current.Hooks.Remove(this);
        if (PointerTargets.Heard(Hooks)) Session.Current.Pointer.Remove(this);
        Run(static c => c.OnDisable());
    }

    internal void Begin()
    {
        if (IsStarted || !IsRunning) return;
        IsStarted = true;
        Run(static c => c.OnStart());
    }

    internal void End()
    {
        if (IsDestroyed) return;
        Disable();
        Session.Current.Routines.StopAllOf(this);
        if (IsCreated) Run(static c => c.OnDestroy());
        IsDestroyed = true;
    }

    // What was enabled in the middle of a frame waits for its start step first.

    internal void Update()
    {
        if (IsStarted) OnUpdate();
    }

    internal void LateUpdate()
    {
        if (IsStarted) OnLateUpdate();
    }

    internal void PhysicsStep()
    {
        if (IsStarted) OnPhysicsStep();
    }

    internal void Quit() => OnQuit();

    internal void TriggerEnter(Collider other) => OnTriggerEnter(other);
    internal void TriggerStay(Collider other) => OnTriggerStay(other);
    internal void TriggerExit(Collider other) => OnTriggerExit(other);
    internal void SolidEnter(Contact contact) => OnSolidEnter(contact);

    internal void PointerEnter(PointerEvent e) => OnPointerEnter(e);
    internal void PointerExit(PointerEvent e) => OnPointerExit(e);
    internal void PointerDown(PointerEvent e) => OnPointerDown(e);
    internal void PointerUp(PointerEvent e) => OnPointerUp(e);
    internal void PointerClick(PointerEvent e) => OnPointerClick(e);
    internal void PointerDrag(PointerEvent e) => OnPointerDrag(e);

    /// <summary>A fault in one component's hook is logged with its owner and never ends the game.</summary>
    private void Run(Action<Component> hook)
    {
        try
        {
            hook(this);
        }
        catch (Exception fault)
        {
            Session.Current.Log.Exception(fault, this);
        }
    }
}
