/*
 * Puts a figure beside a place of the map and lets it hop to another. Make returns the component,
 * whose Object the caller still has to add to the map; WalkTo then moves it with a single tween.
 */
namespace Game;

/// <summary>The pupil on the map: a paper figure that hops from place to place.</summary>
public sealed class MapPupil : Component
{
    private const float WalkTime = 0.8f, HopHeight = 16, Tilt = 7;
    private const int Hops = 5;

    private static readonly Vector2 besideThePlace = new(-66, 12);

    public static MapPupil Make(string figure, Vector2 place)
    {
        var pupil = new MapPupil();
        _ = new SceneObject("Pupil")
        {
            Rect = new() { AnchoredPosition = place + besideThePlace, SizeBeyondAnchors = Vector2.Zero },
            LocalScale = new(0.44f),
            Components = [new FigureSprite(figure), new Animator(), pupil],
        };
        return pupil;
    }

    public void WalkTo(Vector2 place)
    {
        var (from, to) = (Object.Rect!.AnchoredPosition, place + besideThePlace);
        TweenKinds.Number(this, WalkTime, static () => 0, Walk, 1).Ease(Ease.InOutSine).OnRealTime();

        void Walk(float share)
        {
            // Five half waves: at share 0.1 this is 1, so 16 up and tilted by 7; at 0.3 it is -1,
            // again 16 up but tilted by -7. At the end it is back at about 0, and the figure
            // stands upright.
            var step = MathF.Sin(MathF.PI * Hops * share);
            Object.Rect!.AnchoredPosition = Vector2.Lerp(from, to, share) + new Vector2(0, HopHeight * MathF.Abs(step));
            Object.LocalRotation = Tilt * step;
        }
    }
}
