namespace Game;

/// <summary>Counts the wards that the player uses in a battle; each one that completes a round of so many is special.</summary>
public abstract class WardsUsedEffect : BaseRelicEffect
{
    /// <summary>The place of the last used ward in its round, from 1.</summary>
    private int currentCountForUI;

    public required int targetCount { get; init; }

    public override int DisplayCount => currentCountForUI;

    /// <summary>The last ward of a round is about to act.</summary>
    protected abstract void OnLastOfRound(ScrollUseContext context);

    protected override void Join(Player player)
    {
        player.OnScrollUseCountChanged += OnBeforeEffectExecute;
        Show(targetCount > 0 ? player.ScrollUseCounter % targetCount : player.ScrollUseCounter);
    }

    protected override void Leave(Player player) => player.OnScrollUseCountChanged -= OnBeforeEffectExecute;

    protected void Show(int count)
    {
        currentCountForUI = count;
        NotifyCountChanged();
    }

    private void OnBeforeEffectExecute(ScrollUseContext context)
    {
        Show(targetCount > 0 ? (context.CurrentUseCount - 1) % targetCount + 1 : context.CurrentUseCount);
        if (targetCount > 0 && currentCountForUI == targetCount) OnLastOfRound(context);
    }
}
