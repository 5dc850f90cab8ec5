namespace Game;

/// <summary>Gives its value as shield when the next turn has begun.</summary>
public sealed class BuffNextTurnShield : StatusBase
{
    public override void StatusEffect()
    {
        Owner.AddShield(BaseValue);
        PlayEffect();
    }
}
