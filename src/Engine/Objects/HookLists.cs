namespace Engine;

/// <summary>The running components in the order in which they were enabled, one list for each hook that is called every frame.</summary>
internal sealed class HookLists(LogBook log)
{
    private readonly List<Component?> updates = [];
    private readonly List<Component?> lateUpdates = [];
    private readonly List<Component?> physicsSteps = [];
    private readonly List<Component?> quits = [];
    private List<Component> starting = [];
    private List<Component> toStart = [];

    public void Add(Component component)
    {
        if (component.Hooks.HasFlag(Hooks.Update)) updates.Add(component);
        if (component.Hooks.HasFlag(Hooks.LateUpdate)) lateUpdates.Add(component);
        if (component.Hooks.HasFlag(Hooks.PhysicsStep)) physicsSteps.Add(component);
        if (component.Hooks.HasFlag(Hooks.Quit)) quits.Add(component);
    }

    public void Remove(Component component)
    {
        if (component.Hooks.HasFlag(Hooks.Update)) Forget(updates, component);
        if (component.Hooks.HasFlag(Hooks.LateUpdate)) Forget(lateUpdates, component);
        if (component.Hooks.HasFlag(Hooks.PhysicsStep)) Forget(physicsSteps, component);
        if (component.Hooks.HasFlag(Hooks.Quit)) Forget(quits, component);
    }

    public void WillStart(Component component) => toStart.Add(component);

    public void RunStarts()
    {
        while (toStart.Count > 0)
        {
            (starting, toStart) = (toStart, starting);
            foreach (var component in starting) component.Begin();
            starting.Clear();
        }
    }

    public void RunUpdates() => Run(updates, static c => c.Update());
    public void RunLateUpdates() => Run(lateUpdates, static c => c.LateUpdate());
    public void RunPhysicsSteps() => Run(physicsSteps, static c => c.PhysicsStep());
    public void RunQuits() => Run(quits, static c => c.Quit());

    /// <summary>A slot is emptied at once and closed later: the list may be running right now.</summary>
    private static void Forget(List<Component?> list, Component component)
    {
        var at = list.LastIndexOf(component);
        if (at >= 0) list[at] = null;
    }

    /// <summary>What is added while the list runs gets its first call in the next frame.</summary>
    private void Run(List<Component?> list, Action<Component> hook)
    {
        var count = list.Count;
        var gaps = false;
        for (var i = 0; i < count; i++)
        {
            var component = list[i];
            if (component is null)
            {
                gaps = true;
                continue;
            }
            try
            {
                hook(component);
            }
            catch (Exception fault)
            {
                log.Exception(fault, component);
            }
        }
        if (gaps) list.RemoveAll(static c => c is null);
    }
}
