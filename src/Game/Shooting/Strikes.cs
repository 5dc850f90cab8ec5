/*
 * Builds the projectiles that wards shoot, one method for each look. Every call makes new objects:
 * Flying, Turning, Waving or the method itself arranges the pictures, and Of hands them with the
 * trail and the landing effect to Shots.OfWard, which adds the body, the collider and the
 * DeckProjectile. Spin, arch and wave sit on child nodes below the object that carries the
 * collider, so they change what is seen and not what can be hit.
 */
namespace Game;

/// <summary>What flies when a ward strikes. Each family has its own, and one knows it before it arrives.</summary>
public static class Strikes
{
    public static SceneObject Ink() => Flying("shot-ink", Landings.Ink, Trace("#1c1a2b", 0.34f), size: 0.85f);
    public static SceneObject Letters() => Turning("shot-letter", Landings.Letters, Trace("#d4432f", 0.12f), turnsPerSecond: 2, size: 0.9f);

    /// <summary>The thread comes after.</summary>
    public static SceneObject Needle() => Flying("shot-needle", Landings.Needle, Trace("#e2553a", 0.05f, end: 0.7f));

    /// <summary>
    /// The birds differ only in their x, spread over 0.85 from 0.35 down to -0.5, and in the start
    /// of their wave, so that they do not rise and fall as one.
    /// </summary>
    public static SceneObject Birds() => Of(Landings.Birds, Trace("#fff4d8", 0.06f), Bird(0.35f, 0.1f), Bird(-0.1f, 0.5f), Bird(-0.5f, 0.8f));
    public static SceneObject Reed() => Turning("shot-reed", Landings.Reed, Trace("#7cc49a", 0.1f), turnsPerSecond: -3, size: 0.85f);
    public static SceneObject Stone() => Turning("shot-stone", Landings.Stone, Trace("#d6d2e0", 0.05f), turnsPerSecond: -1.5f, arch: 1.1f);

    /// <summary>Too heavy for a straight way: it comes from above, and its shadow is there first.</summary>
    public static SceneObject Weight() => Of(Landings.Weight, Trace("#1b2550", 0.02f),
        new SceneObject("Shadow") { LocalPosition = new(0, Landings.Ground), Components = [Shots.Picture("fx-shadow")] },
        new SceneObject("Weight") { Components = [new Arch(3.2f)], Children = [Shown("fx-weight", 0.8f)] });

    public static SceneObject Fire() => Flying("shot-fire", Landings.Fire, Trace("#ff9a6a", 0.3f));
    public static SceneObject Poison() => Waving("shot-venom", Landings.Poison, Trace("#86b03c", 0.16f), height: 0.14f, length: 1.6f, size: 1.3f);
    public static SceneObject Frost() => Flying("shot-frost", Landings.Frost, Trace("#dff0fb", 0.5f));
    public static SceneObject Gust() => Waving("shot-gust", Landings.Gust, Trace("#bfe6df", 0.4f), height: 0.22f, length: 3.4f);
    public static SceneObject Toll() => Flying("shot-toll", Landings.Toll, Trace("#eeb145", 0.02f), size: 0.9f);

    /// <summary>It runs along the ground.</summary>
    public static SceneObject Thorns() => Of(Landings.Thorns, Trace("#7a3f74", 0.02f),
        new SceneObject("Ground") { LocalPosition = new(0, Landings.Ground + 0.25f), Children = [Shown("shot-thorn", 1)] });

    public static SceneObject Moth() => Waving("shot-moth", Landings.Moth, Trace("#ffd88c", 0.2f), height: 0.3f, length: 2.1f, size: 1.25f);

    private static SceneObject Flying(string picture, Template landing, SceneObject trace, float size = 1) => Of(landing, trace, Shown(picture, size));

    /// <summary>
    /// Arch and spin get a node each, so the turning picture does not turn the arch with it. The
    /// sign of turnsPerSecond sets the direction; at 3 turns a second, a flight of a sixth of a
    /// second shows half a turn. An arch of 0 still adds the component.
    /// </summary>
    private static SceneObject Turning(string picture, Template landing, SceneObject trace, float turnsPerSecond, float size = 1, float arch = 0) => Of(landing, trace, new SceneObject("Way")
    {
        Components = [new Arch(arch)],
        Children = [new("Spinning") { Components = [new Spin { TurnsPerSecond = turnsPerSecond }], Children = [Shown(picture, size)] }],
    });

    private static SceneObject Waving(string picture, Template landing, SceneObject trace, float height, float length, float size = 1) =>
        Of(landing, trace, new SceneObject("Way") { Components = [new Wave(height, length, 0)], Children = [Shown(picture, size)] });

    /// <summary>
    /// OfWard takes the picture before the trail, the reverse of the order here. Both are
    /// SceneObjects, so a swap would compile, but then the picture would be what is detached and
    /// stays behind when the shot is gone.
    /// </summary>
    private static SceneObject Of(Template landing, SceneObject trace, params SceneObject[] seen) =>
        Shots.OfWard("Strike", new("Seen") { Children = seen }, trace, landing);

    private static SceneObject Bird(float x, float start) => new("Bird")
    {
        LocalPosition = new(x, 0),
        Children = [new("Way") { Components = [new Wave(0.42f, 3, start)], Children = [Shown("shot-bird", 1.2f)] }],
    };

    /// <summary>
    /// Only this innermost node is scaled, so size leaves wave heights, arches and the collider's
    /// radius as they are.
    /// </summary>
    private static SceneObject Shown(string picture, float size) => new("Picture") { LocalScale = new(size), Components = [Shots.Picture(picture)] };

    /// <param name="end">How much of its colour is left at the far end.</param>
    private static SceneObject Trace(string color, float width, float end = 0) => Shots.Trail(width, Color.Hex(color).WithAlpha(0.8f), Color.Hex(color).WithAlpha(end));
}
