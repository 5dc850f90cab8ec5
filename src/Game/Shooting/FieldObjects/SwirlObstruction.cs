/*
 * Answers each hit with a spin, a flash and a sound but does not leave, so its end comes from the
 * turn count in Obstruction, which the tooltip shows.
 */
using System.Diagnostics.CodeAnalysis;

namespace Game;

/// <summary>An eddy throws every shot back until it has run down.</summary>
[method: SetsRequiredMembers]
public sealed class SwirlObstruction(ObstacleBody body) : Obstruction(body)
{
    /// <summary>
    /// Hits use nothing up, so there is no number to run out.
    /// </summary>
    public override int BouncesLeft => int.MaxValue;

    protected override Description Describe() => new(Texts["PatternNameDesc/Keyword_Whirlpool"], Texts.Format("PatternInfoDesc/Keyword_Whirlpool2", TurnsLeft));

    protected override void Struck(Entity? shooter, Vector2 place)
    {
        picture.RotateTo(-360, 1.5f, wholeAngle: true).Ease(Ease.OutCubic);
        Pools.Show(Flares.Bounce, place, 1);
        AudioController.PlaySound(new("drops"));
    }
}
