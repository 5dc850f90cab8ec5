/*
 * A boulder that counts down its hits. Setup picks a shape and fills Hp from the deck data, and
 * Struck takes one off for each hit, redraws the marks and, at zero, reports the loss and leaves.
 * Lift and FlyTo serve a boulder that is thrown onto the field: first it is held at a place, then
 * it flies from there to its goal.
 */
using System.Diagnostics.CodeAnalysis;

namespace Game;

/// <summary>A boulder throws shots back until it has been hit often enough; each hit leaves its mark.</summary>
[method: SetsRequiredMembers]
public sealed class RockObstruction(ObstacleBody body) : Obstruction(body)
{
    /// <summary>How many boulders are drawn, each with its marks.</summary>
    private const int Shapes = 3;

    private const float FlightTime = 0.5f;

    /// <summary>
    /// Chosen once in Setup, so that later marks are drawn on the same boulder.
    /// </summary>
    private int shape;

    public int Hp { get; private set; }
    /// <summary>
    /// Falls with each hit, so a boulder with 2 Hp left answers 2.
    /// </summary>
    public override int BouncesLeft => Hp;

    public override void Setup(DeckData deckData)
    {
        base.Setup(deckData);
        (shape, Hp) = (Rng.Looks.Range(1, Shapes + 1), Numbers.Hits);
        ShowMarks();
    }

    /// <summary>Holds it up there, before it is thrown.</summary>
    public void Lift(Vector2 place)
    {
        Object.Position = place;
        SetInitPosition(place);
    }

    /// <summary>Until it has landed, with a thud.</summary>
    public Steps FlyTo(Vector2 place)
    {
        // Taken before the tween starts, since the tween moves the boulder and every step is
        // measured from this fixed point.
        var from = Object.Position;
        var dust = new Trail { SortingLayer = SortingLayers.Deck, StartWidth = 0.5f, Gradient = new(Color.Hex("#d6d2e060"), Color.Clear) };
        var trail = Object.Add(new SceneObject("Trail") { Components = [dust] });
        TweenKinds.Number(this, FlightTime, () => 0, share => SetInitPosition(Vector2.Lerp(from, place, share)), 1).Ease(Ease.OutSine);
        // As long as the tween, so the dust, thud and shake come at the landing.
        yield return Wait.Seconds(FlightTime);
        trail.Destroy();
        AudioController.PlaySound(new("stone"));
        Pools.Show(Flares.Footfall, place, 1);
        CameraMoxa.Shake(0.2f, 0.08f);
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

    /// <summary>
    /// Pictures stop at hp3: a boulder with 5 Hp looks the same at 5, 4 and 3, and shows its first
    /// new mark at 2.
    /// </summary>
    private void ShowMarks() => spawnSpriteRenderer.Picture = Assets.Picture($"item-rock-{shape}-hp{Math.Min(Hp, Shapes)}");
}
