namespace Game;

/// <summary>Tells whoever shows them that coins, HP or relics have changed.</summary>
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

    public static void NotifyGoldChanged() => Session.Current.State<Listeners>().Gold?.Invoke();
    public static void NotifyHpChanged() => Session.Current.State<Listeners>().Hp?.Invoke();
    public static void NotifyRelicsChanged() => Session.Current.State<Listeners>().Relics?.Invoke();

    private sealed class Listeners
    {
        public Action? Gold, Hp, Relics;
    }
}
