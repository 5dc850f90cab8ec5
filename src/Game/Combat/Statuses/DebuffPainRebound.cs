namespace Game;

/// <summary>Poisons the bearer whenever the one who gave it loses HP.</summary>
public sealed class DebuffPainRebound : StatusBase
{
    /// <summary>How long it lasts, whatever its value.</summary>
    public int debuffTurn { get; set; } = 2;
    public int PoisonAmount { get; private set; }

    /// <param name="extraData">The combatant who gives it.</param>
    public override void OnInitApply(int value, Entity owner, object? extraData) => throw new NotImplementedException();
    public override void OnApply(int value, object? extraData) => throw new NotImplementedException();
    public override void OnRemove() => throw new NotImplementedException();
}
