namespace Game;

/// <summary>Shield for every mat on the field.</summary>
public sealed class ShieldByReflectMatEffect : ShieldEffect
{
    public override string? DeckDescKey => "Deck_ShieldByReflectMat";

    public override int GetShieldAmount(Player user, ScrollSO? scrollSO) => ShieldIn(user.BattleSystem) + AmplificationOf(scrollSO);
    public override int GetShieldAmount(Enemy enemy, ScrollSO? scrollSO) => ShieldIn(enemy.BattleSystem) + AmplificationOf(scrollSO);

    private int ShieldIn(BattleSystem? battle) => value * (battle?.Player.DeckEffectManager?.ActiveReflectMatCount ?? 0);
}
