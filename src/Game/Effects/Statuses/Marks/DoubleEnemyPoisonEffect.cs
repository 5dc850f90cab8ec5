namespace Game;

/// <summary>Doubles somebody's poison: an enemy that copies the ward once for each share.</summary>
public sealed class DoubleEnemyPoisonEffect : BuffEffect
{
    public TargetType targetType { get; init; }

    public override string? DeckDescKey => targetType == TargetType.AllEnemies ? "Deck_Double_AllEnemies_Poison" : "Deck_Double_Enemy_Poison";

    protected override void Give(WardUse use)
    {
        for (var i = use.ShareOf(1); i > 0; i--)
            foreach (var one in use.Recipients(targetType)) use.User.DoublePoisonDamage(one);
    }
}
