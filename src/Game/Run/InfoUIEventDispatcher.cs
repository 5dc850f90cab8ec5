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

    public static void NotifyGoldChanged() => Session.Current.State<Listeners>().Gold?.Invoke();
    public static void NotifyHpChanged() => Session.Current.State<Listeners>().Hp?.Invoke();
    public static void NotifyRelicsChanged() => Session.Current.State<Listeners>().Relics?.Invoke();
    public static void NotifyWardsChanged() => Session.Current.State<Listeners>().Wards?.Invoke();

    private sealed class Listeners
    {
        public Action? Gold, Hp, Relics, Wards;
    }
}
