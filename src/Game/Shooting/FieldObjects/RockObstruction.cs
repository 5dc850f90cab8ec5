using System.Diagnostics.CodeAnalysis;

namespace Game;

/// <summary>A boulder throws shots back until it has been hit often enough; each hit leaves its mark.</summary>
[method: SetsRequiredMembers]
public sealed class RockObstruction(ObstacleBody body) : Obstruction(body)
{
    /// <summary>How many boulders are drawn, each with its marks.</summary>
    private const int Shapes = 3;

    private int shape;

    public int Hp { get; private set; }
    public override int BouncesLeft => Hp;

    public override void Setup(DeckData deckData)
    {
        base.Setup(deckData);
        (shape, Hp) = (Rng.Looks.Range(1, Shapes + 1), Numbers.Hits);
        ShowMarks();
    }

    protected override Description Describe() => new(Texts["PatternNameDesc/Keyword_Rock"], Texts.Format("PatternInfoDesc/Keyword_Rock2", Hp));

    protected override void Struck(Entity? shooter, Vector2 place)
    {
        Hp--;
        AudioController.PlaySound(new("stone"), 0.9f);
        Pools.Show(Flares.Bounce, place, 1);
        if (Hp > 0)
        {
            ShowMarks();
            picture.PunchScale(new(0.3f), 0.3f);
            return;
        }
        BattleSystem.NotifyObstacleDestroyed();
        Leave();
    }

    private void ShowMarks() => spawnSpriteRenderer.Picture = Assets.Picture($"item-rock-{shape}-hp{Math.Min(Hp, Shapes)}");
}
