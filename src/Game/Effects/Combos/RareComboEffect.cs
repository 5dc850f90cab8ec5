namespace Game;

/// <summary>A run of rare wards makes everyone on the other side faint.</summary>
public sealed class RareComboEffect : ComboEffect
{
    public override string? DeckDescKey => "Deck_RareCombo";

    protected override void Act(WardUse use)
    {
        foreach (var one in use.Rivals) one.StatusMgr.AddBuff(eDebuffType.Fainting, value);
    }
}
