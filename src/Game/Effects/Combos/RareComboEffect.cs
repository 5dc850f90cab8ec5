namespace Game;

/// <summary>A run of rare wards makes everyone on the other side faint.</summary>
public sealed class RareComboEffect : ComboEffect
{
    public override string? DeckDescKey => "Deck_RareCombo";

    protected override void Act(Entity user)
    {
        IEnumerable<Entity> others = user is Player player ? EnemiesOf(player) : [user.BattleSystem!.Player];
        foreach (var one in others) one.StatusMgr.AddBuff(eDebuffType.Fainting, value);
    }
}
