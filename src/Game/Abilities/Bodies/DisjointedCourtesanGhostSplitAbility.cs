/*
 * Ties a part to the foe it came from: ComesFrom stores the dancer, and the part's death takes
 * power from her and puts a debuff on the player.
 */
namespace Game;

/// <summary>A part that dances alone. When it falls the dancer loses a step, and the pupil stumbles too.</summary>
public sealed class DisjointedCourtesanGhostSplitAbility : EnemyAbilityBase, IChecked
{
    private Enemy? dancer;

    public required eDebuffType debuffType { get; init; }
    public int debuffValue { get; init; } = 2;
    public int powerDownValue { get; init; } = -2;

    IEnumerable<string> IChecked.FaultsAmong(Catalogue catalogue) => IChecked.WrongStatus(catalogue, eEntityControlType.Player, debuffType);

    public void ComesFrom(Enemy dancer) => this.dancer = dancer;

    protected override void SetAbility()
    {
        // The loss is stored as a negative number, so -2 is shown as 2.
        _selfEnemy.ShowAbility(0, () => Describe(eAbilityType.LinkBreak, "LinkBreak", $"LinkBreak_{debuffType}", [debuffValue, -powerDownValue]));
        _selfEnemy.OnDeadHandler += BreakLink;
    }

    private void BreakLink()
    {
        if (_battleSystem.IsDecided) return;
        // Without a living dancer only this loss falls away; the player's debuff still lands.
        if (dancer is { Exists: true, IsDead: false }) dancer.AddPower(powerDownValue);
        Player.StatusMgr.AddBuff(debuffType, debuffValue);
    }
}
