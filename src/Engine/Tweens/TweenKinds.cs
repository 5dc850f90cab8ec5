/*
 * Builds tweens out of a getter, a setter and an end value, or out of an offset that passes. Each
 * one goes through Start, which hands it to the runner of the current session, so a caller has
 * nothing to launch. Start values are read when the tween begins and not when it is made, so
 * tweens that follow each other in a sequence continue from where the last one ended.
 */
using System.Numerics;

namespace Engine;

/// <summary>Everything that can be moved over time.</summary>
public static class TweenKinds
{
    public static Tween MoveTo(this SceneObject it, Vector2 to, float duration) => Vector(it, duration, () => it.Position, v => it.Position = v, _ => to);
    /// <summary>
    /// Takes the other axis from the current position at every step, so a tween of Y can run at the
    /// same time.
    /// </summary>
    public static Tween MoveXTo(this SceneObject it, float x, float duration) => Number(it, duration, () => it.Position.X, v => it.Position = it.Position with { X = v }, _ => x);
    public static Tween MoveYTo(this SceneObject it, float y, float duration) => Number(it, duration, () => it.Position.Y, v => it.Position = it.Position with { Y = v }, _ => y);

    public static Tween MoveLocalTo(this SceneObject it, Vector2 to, float duration) => Vector(it, duration, () => it.LocalPosition, v => it.LocalPosition = v, _ => to);
    public static Tween MoveLocalXTo(this SceneObject it, float x, float duration) => Number(it, duration, () => it.LocalPosition.X, v => it.LocalPosition = it.LocalPosition with { X = v }, _ => x);
    public static Tween MoveLocalYTo(this SceneObject it, float y, float duration) => Number(it, duration, () => it.LocalPosition.Y, v => it.LocalPosition = it.LocalPosition with { Y = v }, _ => y);

    /// <summary>Moves a rectangle on its canvas relative to its anchors.</summary>
    public static Tween MoveTo(this UIRect it, Vector2 to, float duration) => Vector(it.Object, duration, () => it.AnchoredPosition, v => it.AnchoredPosition = v, _ => to);
    /// <summary>
    /// The target is the object, not the rectangle, so KillAllOf finds this tween only by the
    /// object.
    /// </summary>
    public static Tween MoveXTo(this UIRect it, float x, float duration) => Number(it.Object, duration, () => it.AnchoredPosition.X, v => it.AnchoredPosition = it.AnchoredPosition with { X = v }, _ => x);
    public static Tween MoveYTo(this UIRect it, float y, float duration) => Number(it.Object, duration, () => it.AnchoredPosition.Y, v => it.AnchoredPosition = it.AnchoredPosition with { Y = v }, _ => y);

    public static Tween ScaleTo(this SceneObject it, float to, float duration) => it.ScaleTo(new Vector2(to), duration);
    public static Tween ScaleTo(this SceneObject it, Vector2 to, float duration) => Vector(it, duration, () => it.LocalScale, v => it.LocalScale = v, _ => to);
    public static Tween ScaleXTo(this SceneObject it, float x, float duration) => Number(it, duration, () => it.LocalScale.X, v => it.LocalScale = it.LocalScale with { X = v }, _ => x);
    public static Tween ScaleYTo(this SceneObject it, float y, float duration) => Number(it, duration, () => it.LocalScale.Y, v => it.LocalScale = it.LocalScale with { Y = v }, _ => y);

    /// <summary>Turns the object to an angle the shortest way, or by the whole difference.</summary>
    public static Tween RotateTo(this SceneObject it, float degrees, float duration, bool wholeAngle = false) =>
        Number(it, duration, () => it.LocalRotation, v => it.LocalRotation = v, from => wholeAngle ? degrees : from + Angle.Between(from, degrees));

    /// <summary>
    /// Belongs to the renderer: KillAllOf with its object does not end it. Only alpha is written;
    /// the other channels stay as they are at each step.
    /// </summary>
    public static Tween FadeTo(this Renderer it, float alpha, float duration) => Number(it, duration, () => it.Color.A, v => it.Color = it.Color with { A = v }, _ => alpha);
    /// <summary>
    /// Writes the whole colour, alpha included. If a FadeTo runs on the same renderer, the one
    /// added later has the last word in each frame.
    /// </summary>
    public static Tween ColorTo(this Renderer it, Color to, float duration) => Start(new ValueTween<Color>(it, duration, () => it.Color, v => it.Color = v, _ => to, Color.Between));

    /// <summary>Lights a picture up in a colour that fades again.</summary>
    public static Tween Flash(this Renderer it, Color color, float duration) =>
        Number(it, duration, () => color.A, alpha => it.Look = it.Look with { Flash = color.WithAlpha(alpha) }, _ => 0);

    /// <summary>Lets a picture burn away, up to a share of it.</summary>
    public static Tween DissolveTo(this Renderer it, float share, float duration) =>
        Number(it, duration, () => it.Look.Dissolve, burnt => it.Look = it.Look with { Dissolve = burnt }, _ => share);

    public static Tween FadeTo(this CanvasGroup it, float alpha, float duration) => Number(it, duration, () => it.Alpha, v => it.Alpha = v, _ => alpha);
    public static Tween FillTo(this Image it, float share, float duration) => Number(it, duration, () => it.Fill, v => it.Fill = v, _ => share);
    public static Tween SizeTo(this Camera it, float size, float duration) => Number(it, duration, () => it.Size, v => it.Size = v, _ => size);
    public static Tween FadeTo(this AudioSource it, float volume, float duration) => Number(it, duration, () => it.Volume, v => it.Volume = v, _ => volume);

    /// <summary>Moves any number of a thing.</summary>
    public static Tween Number(object target, float duration, Func<float> get, Action<float> set, float to) => Number(target, duration, get, set, _ => to);

    /// <summary>Moves the object to a place on an arc.</summary>
    public static Tween JumpTo(this SceneObject it, Vector2 to, float height, float duration)
    {
        var from = Vector2.Zero;
        // The tween itself only counts from 0 to 1, so the starting place has to be caught in
        // OnStart. That holds a single action: another one set on the returned tween would leave
        // from at zero. The ease is linear because Place bends the way itself and needs the plain
        // share for the height.
        return Number(it, duration, () => 0, Place, _ => 1).OnStart(() => from = it.Position).Ease(Ease.Linear);

        // The last term is a parabola: nothing at t = 0 and t = 1, the full height at 0.5, three
        // quarters of it at 0.25.
        void Place(float t) => it.Position = Vector2.Lerp(from, to, Ease.OutQuad.At(t)) + new Vector2(0, 4 * height * t * (1 - t));
    }

    /// <summary>A blow to the scale that swings out. <paramref name="elasticity"/> 0 to 1: how far it swings back.</summary>
    public static Tween PunchScale(this SceneObject it, Vector2 by, float duration, int vibrato = 10, float elasticity = 1) =>
        Start(new OffsetTween(it, duration, () => it.LocalScale, v => it.LocalScale = v, t => Punch(by, t, duration, vibrato, elasticity)));

    /// <summary>
    /// With canBePushed, whatever else moves the object meanwhile is added to its resting place, so
    /// several offsets can overlap. The scale versions leave it out: there a new offset ends the
    /// one before and takes over its resting value, so that blows do not pile up.
    /// </summary>
    public static Tween PunchPosition(this SceneObject it, Vector2 by, float duration, int vibrato = 10, float elasticity = 1) =>
        Start(new OffsetTween(it, duration, () => it.LocalPosition, v => it.LocalPosition = v, t => Punch(by, t, duration, vibrato, elasticity), canBePushed: true));

    /// <summary>
    /// The path of the shake is drawn here, when the tween is made, so a looped shake repeats the
    /// same path.
    /// </summary>
    public static Tween ShakePosition(this SceneObject it, float duration, Vector2 strength, int vibrato = 10, float randomness = 90, bool fadeOut = true) =>
        Start(new OffsetTween(it, duration, () => it.LocalPosition, v => it.LocalPosition = v, Shake(strength, duration, vibrato, randomness, fadeOut), canBePushed: true));

    public static Tween ShakeScale(this SceneObject it, float duration, Vector2 strength, int vibrato = 10, float randomness = 90, bool fadeOut = true) =>
        Start(new OffsetTween(it, duration, () => it.LocalScale, v => it.LocalScale = v, Shake(strength, duration, vibrato, randomness, fadeOut)));

    /// <summary>
    /// The end is worked out from the start value once the tween begins, which lets RotateTo find
    /// the shortest way; fixed ends ignore that value.
    /// </summary>
    private static Tween Number(object target, float duration, Func<float> get, Action<float> set, Func<float, float> end) =>
        Start(new ValueTween<float>(target, duration, get, set, end, float.Lerp));

    private static Tween Vector(object target, float duration, Func<Vector2> get, Action<Vector2> set, Func<Vector2, Vector2> end) =>
        Start(new ValueTween<Vector2>(target, duration, get, set, end, Vector2.Lerp));

    private static Tween Start(Tween tween)
    {
        // The runner fixes its count before each step, so a tween made during a step waits for the
        // next one. Settings chained onto the result therefore still come in time.
        Session.Current.Tweens.Add(tween);
        return tween;
    }

    private static Vector2 Punch(Vector2 by, float t, float duration, int vibrato, float elasticity)
    {
        // Makes vibrato half swings a second, fading in a straight line to nothing. With 10 over
        // 0.5 seconds there are 5: the first peaks at t = 0.1 with 0.9, the second at t = 0.3 with
        // -0.7.
        var swing = MathF.Sin(t * duration * vibrato * MathF.PI) * (1 - t);
        // Only the swings back are weakened: with an elasticity of 0.5, -0.7 becomes -0.35, and
        // with 0 the value never goes below its rest.
        return by * (swing < 0 ? swing * elasticity : swing);
    }

    /// <summary>A new random direction <paramref name="vibrato"/> times a second, near the opposite of the last one.</summary>
    private static Func<float, Vector2> Shake(Vector2 strength, float duration, int vibrato, float randomness, bool fadeOut)
    {
        var looks = Session.Current.Rng.Looks;
        // At least two, so that even a very short shake has one stop away from rest: 10 a second
        // for 0.05 seconds would give 0.
        var swings = Math.Max(2, (int)(vibrato * duration));
        // The first and the last stop stay zero, as the loop leaves them out, so the shake starts
        // and ends at rest.
        var stops = new Vector2[swings + 1];
        var angle = looks.Range(0f, 360f);
        for (var i = 1; i < swings; i++)
        {
            angle += 180 + looks.Range(-randomness, randomness);
            // With 5 swings the stops keep 0.8, 0.6, 0.4 and 0.2 of the strength.
            var left = fadeOut ? 1 - (float)i / swings : 1;
            stops[i] = Angle.Direction(angle) * strength * left;
        }
        return t =>
        {
            var at = t * swings;
            // At t = 1 the index would be swings, and the stop after it lies outside the array.
            // Held one lower, the fraction becomes 1 and gives the last stop.
            var i = Math.Min((int)at, swings - 1);
            return Vector2.Lerp(stops[i], stops[i + 1], at - i);
        };
    }
}
