namespace Engine;

/// <summary>The buttons of one device, at most 64: which are held, and which have changed in this update.</summary>
internal struct ButtonSet
{
    private ulong held, changed;

    public readonly bool IsAnyHeld => held != 0;
    public readonly bool HasAnyChanged => changed != 0;

    public readonly bool IsHeld(int button) => (held >> button & 1) != 0;
    public readonly bool HasChanged(int button) => (changed >> button & 1) != 0;
    public readonly bool IsDown(int button) => IsHeld(button) && HasChanged(button);
    public readonly bool IsUp(int button) => !IsHeld(button) && HasChanged(button);

    public void Change(int button)
    {
        held ^= 1ul << button;
        changed |= 1ul << button;
    }

    public void ReleaseAll() => (held, changed) = (0, changed | held);
    public void Settle() => changed = 0;
}
