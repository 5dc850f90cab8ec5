using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>The hooks that a component class overrides.</summary>
[Flags]
internal enum Hooks
{
    None = 0,
    Update = 1 << 0,
    LateUpdate = 1 << 1,
    PhysicsStep = 1 << 2,
    Quit = 1 << 3,
    TriggerEnter = 1 << 4,
    TriggerStay = 1 << 5,
    TriggerExit = 1 << 6,
    SolidEnter = 1 << 7,
    PointerEnter = 1 << 8,
    PointerExit = 1 << 9,
    PointerDown = 1 << 10,
    PointerUp = 1 << 11,
    PointerClick = 1 << 12,
    PointerDrag = 1 << 13,
}

/// <summary>Knows for every component class which hooks it overrides, so that the others are never called.</summary>
internal static class HookTable
{
    private static readonly ConcurrentDictionary<Type, Hooks> known = new();

    public static Hooks Of(Type type) => known.GetOrAdd(type, Read);

    private static Hooks Read(Type type)
    {
        var found = Hooks.None;
        foreach (var hook in Enum.GetValues<Hooks>())
        {
            if (hook == Hooks.None) continue;
            var method = type.GetMethod("On" + hook, BindingFlags.Instance | BindingFlags.NonPublic);
            if (method!.DeclaringType != typeof(Component)) found |= hook;
        }
        return found;
    }
}
