namespace Game;

/// <summary>Once in a battle, a deadly hit does nothing; the player's damage asks for it.</summary>
public sealed class SurviveLethalDamageEffect : BaseRelicEffect
{
    public void TriggerEffect()
    {
        if (!IsAvailable) return;
        PlayRelicIconEffect();
        SetAvailable(false);
    }

    protected override void Join(Player player) => SetAvailable(true);
}
