/*
 * Adds Bleeding to a living enemy whenever the player reports HP damage to it, listening from Join
 * to Leave.
 */
namespace Game;

/// <summary>Whoever loses HP to an attack of the player's bleeds.</summary>
public sealed class ApplyBleedOnHpDamageEffect : BaseRelicEffect
{
    public int debuffAmount { get; init; } = 1;

    protected override void Join(Player player) => player.OnDealtHpDamageToTarget += OnPlayerDealtHpDamage;

    protected override void Leave(Player player) => player.OnDealtHpDamageToTarget -= OnPlayerDealtHpDamage;

    private void OnPlayerDealtHpDamage(Entity target, int damage)
    {
        // A target that the blow has killed gets nothing, and the icon flashes only if AddBuff
        // returns a status.
        if (player!.CanAct && target is Enemy { IsDead: false } && target.StatusMgr.AddBuff(eDebuffType.Bleeding, debuffAmount, player) is not null) PlayRelicIconEffect();
    }
}
