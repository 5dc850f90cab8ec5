namespace Game;

/// <summary>Once in a battle, a deadly hit does nothing; the player's damage asks for it.</summary>
public sealed class SurviveLethalDamageEffect : BaseRelicEffect
{
    public override void Setup(Player? player, Picture? sprite, UIRelicEffectVisualUtil? visualUtil)
    {
        base.Setup(player, sprite, visualUtil);
        SetAvailable(true);
    }

    public void TriggerEffect()
    {
        if (!IsAvailable) return;
        PlayRelicIconEffect();
        SetAvailable(false);
    }
}
