namespace Game;

/// <summary>Makes hits on somebody harder.</summary>
public sealed class VulnerableEffect : BuffEffect
{
    public TargetType targetType { get; init; }

    public override string? DeckDescKey => "Deck_Apply_Vulnerable";
    public override string description => WardText.Lead(Whom, base.description);

    private string Whom => targetType switch
    {
        TargetType.AllEnemies => Texts["DeckDesc/Deck_TargetType_AllEnemies"],
        TargetType.Player => Texts["DeckDesc/Deck_TargetType_Self"],
        _ => "",
    };

    protected override void Give(WardUse use)
    {
        foreach (var one in use.Recipients(targetType)) one.StatusMgr.AddBuff(eDebuffType.Vulnerable, use.ShareOf(value));
    }
}
