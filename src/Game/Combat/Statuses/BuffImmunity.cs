namespace Game;

/// <summary>Refuses a debuff for each charge.</summary>
public sealed class BuffImmunity : StatusBase
{
    public override void PlayEffect()
    {
        base.PlayEffect();
        ShowSign();
    }

    public override bool TurnDown() => --remainingTurns <= 0;
}
