#pragma warning disable CS0067, CS0649 // until the bodies stand
namespace Game;

// The use of the collected wards, one after another.
public sealed partial class Player
{
    /// <summary>The ward that runs now, or ran last.</summary>
    private ScrollSO? currentScrollSO;

    /// <summary>A collected ward begins to run.</summary>
    public event Action<ScrollUseContext>? OnScrollUseCountChanged;

    /// <summary>A collected ward, none made by a combo, has run.</summary>
    public event Action? OnUseDeck;

    /// <summary>Wards begun in this battle.</summary>
    public int ScrollUseCounter { get; private set; }

    /// <summary>Uses what lies in the tray. Over when nothing usable is left there and no action is in flight.</summary>
    public void UseDeck(bool isBattle) => throw new NotImplementedException();

    /// <summary>What the running ward gained on the field.</summary>
    public int GetBonusDamage(ScrollSO scrollSO)
    {
        foreach (var collected in ScrollCollector!.CollectedScrolls)
            if (collected.scrollSO == scrollSO && !collected.isUsed) return collected.extraDamage;
        return 0;
    }
}
