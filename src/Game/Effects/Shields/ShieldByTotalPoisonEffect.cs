namespace Game;

/// <summary>Shield for all poison in the battle.</summary>
public sealed class ShieldByTotalPoisonEffect : ActingEffect
{
    public override string? DeckDescKey => "Deck_ShieldByTotalPoison";

    protected override void Act(WardUse use)
    {
        var poison = use.Everyone.Sum(static one => one.StatusMgr.GetDebuffValue(eDebuffType.Poison));
        if (poison == 0) return;
        use.User.AddShield(use.ShareOf(Math.Max(1, value) * poison));
        ShowGain(use);
    }
}
