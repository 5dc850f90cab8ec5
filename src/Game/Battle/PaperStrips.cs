/*
 * Sends six pooled strips of paper from a place in the world to the satchel on the screen. The
 * public Fly scatters them and staggers their starts from 0.3 to 0.6 seconds; the private one
 * builds each strip's whole flight as a sequence, and Arrive ends it with a flare and gives the
 * strip back.
 */
namespace Game;

/// <summary>What is left of a tale: strips of paper that rise, find together, and fly home into the satchel.</summary>
public static class PaperStrips
{
    private const int Count = 6;
    private const float Delay = 0.3f, RiseTime = 0.4f, WayTime = 0.45f, Interval = 0.06f;

    public static void Fly(Vector2 from, UIShowOnlyDeck satchel)
    {
        for (var i = 0; i < Count; i++)
        {
            var strip = Pools.Take(Make, from + new Vector2(Rng.Looks.Range(-0.5f, 0.5f), Rng.Looks.Range(-0.6f, 0.6f)));
            Fly(strip, Delay + i * Interval, satchel);
        }
    }

    private static void Fly(SceneObject strip, float delay, UIShowOnlyDeck satchel)
    {
        var looks = Rng.Looks;
        var paper = strip.Get<Sprite>()!;
        var gathering = strip.Position + new Vector2(looks.Range(-0.9f, 0.9f), looks.Range(0.8f, 1.8f));
        // Unseen until its delay is over. Colour, angle and scale are set anew because a finished
        // flight leaves them changed.
        paper.Color = Color.Clear;
        strip.LocalRotation = looks.Range(0f, 360f);
        strip.LocalScale = new(1.7f, 0.8f);
        // The turn lasts 0.85 seconds, through both moves. The way home is therefore inserted at
        // the end of the rise, not appended, which would make it wait for the turn.
        new Sequence(strip)
            .AppendPause(delay)
            .AppendCall(() => paper.Color = Color.White)
            .Append(strip.MoveTo(gathering, RiseTime).Ease(Ease.OutCubic))
            .Join(strip.RotateTo(strip.LocalRotation + looks.Range(-200f, 200f), RiseTime + WayTime, wholeAngle: true))
            .Insert(delay + RiseTime, strip.MoveTo(PlaceOf(satchel), WayTime).Ease(Ease.InCubic))
            .Join(strip.ScaleTo(0.6f, WayTime).Ease(Ease.InQuad))
            .OnComplete(() => Arrive(strip));
    }

    private static void Arrive(SceneObject strip)
    {
        Pools.Show(Flares.Launch, strip.Position, 0.3f);
        Pools.Return(strip);
    }

    /// <summary>
    /// Asked once while the sequence is built, so a strip does not follow a satchel that moves
    /// later.
    /// </summary>
    private static Vector2 PlaceOf(UIShowOnlyDeck satchel) => Screen.ToWorld(satchel.Object.Rect!.PixelBounds.Center);

    private static SceneObject Make() => new("Paper strip") { Components = [new Sprite("fx-scrap") { SortingLayer = SortingLayers.UI }] };
}
