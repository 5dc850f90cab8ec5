namespace Game;

/// <summary>A debuff on every enemy at the start of a battle.</summary>
public sealed class DebuffAllEnemiesOnFirstTurnEffect : LendableStartEffect, IChecked
{
    public eDebuffType debuffTypeToApply { get; init; }
    public int debuffAmount { get; init; } = 2;

    /// <summary>The turns of a debuff whose amount is not its turns; with 0 it stays.</summary>
    public int duration { get; init; }

    IEnumerable<string> IChecked.FaultsAmong(Catalogue catalogue) => IChecked.WrongStatus(catalogue, eEntityControlType.AI, debuffTypeToApply, duration > 0 ? duration : new Player());

    public override void ApplyEffect()
    {
        foreach (var enemy in player!.BattleSystem!.AliveEnemies) enemy.StatusMgr.AddBuff(debuffTypeToApply, debuffAmount, duration > 0 ? duration : player);
    }
}
