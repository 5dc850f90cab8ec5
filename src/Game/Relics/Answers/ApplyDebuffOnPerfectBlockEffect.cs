namespace Game;

/// <summary>Whoever strikes the player and costs it no HP bears a debuff for some turns. Further such hits do not make them more.</summary>
public sealed class ApplyDebuffOnPerfectBlockEffect : BaseRelicEffect, IChecked
{
    public eDebuffType debuffToApply { get; init; } = eDebuffType.Chills;
    public int debuffAmount { get; init; } = 1;

    IEnumerable<string> IChecked.FaultsAmong(Catalogue catalogue) => IChecked.WrongStatus(catalogue, eEntityControlType.AI, debuffToApply, new Player());

    protected override void Join(Player player) => player.OnBlowToAnswer += OnPlayerDamaged;

    protected override void Leave(Player player) => player.OnBlowToAnswer -= OnPlayerDamaged;

    private void OnPlayerDamaged(Entity attacker)
    {
        var missing = debuffAmount - attacker.StatusMgr.GetDebuffValue(debuffToApply);
        if (player!.LastHpDamageTaken <= 0 && missing > 0 && attacker.StatusMgr.AddBuff(debuffToApply, missing, player) is not null) PlayRelicIconEffect();
    }
}
