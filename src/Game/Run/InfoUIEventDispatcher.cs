namespace Game;

/// <summary>Tells whoever shows them that coins, HP, relics or wards have changed.</summary>
public static class InfoUIEventDispatcher
{
    public static event Action? OnGoldChanged
    {
        add => Session.Current.State<Listeners>().Gold += value;
        remove => Session.Current.State<Listeners>().Gold -= value;
    }

    public static event Action? OnHpChanged
    {
        add => Session.Current.State<Listeners>().Hp += value;
        remove => Session.Current.State<Listeners>().Hp -= value;
    }

    public static event Action? OnRelicsChanged
    {
        add => Session.Current.State<Listeners>().Relics += value;
        remove => Session.Current.State<Listeners>().Relics -= value;
    }

    /// <summary>A ward has come into the satchel, or left it.</summary>
    public static event Action? OnWardsChanged
    {
        add => Session.Current.State<Listeners>().Wards += value;
        remove => Session.Current.State<Listeners>().Wards -= value;
    }

    public static void NotifyGoldChanged() => Tell(static listeners => listeners.Gold);
    public static void NotifyHpChanged() => Tell(static listeners => listeners.Hp);
    public static void NotifyRelicsChanged() => Tell(static listeners => listeners.Relics);
    public static void NotifyWardsChanged() => Tell(static listeners => listeners.Wards);

    /// <summary>Keeps all news back until <see cref="Release"/>, or until their keeper is gone: the player shall first see where they come from.</summary>
    public static void Hold(Component keeper)
    {
        var listeners = Session.Current.State<Listeners>();
        listeners.Keeper = keeper;
        listeners.Held.Clear();
    }

    public static void Release()
    {
        var listeners = Session.Current.State<Listeners>();
        listeners.Keeper = null;
        foreach (var news in listeners.Held.ToArray()) Tell(news);
        listeners.Held.Clear();
    }

    private static void Tell(Func<Listeners, Action?> news)
    {
        var listeners = Session.Current.State<Listeners>();
        if (listeners.Keeper.Exists) listeners.Held.Add(news);
        else news(listeners)?.Invoke();
    }

    private sealed class Listeners
    {
        public Action? Gold, Hp, Relics, Wards;
        public Component? Keeper;
        public HashSet<Func<Listeners, Action?>> Held = [];
    }
}
