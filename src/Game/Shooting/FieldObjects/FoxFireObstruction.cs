/*
 * Hunts nearby shots in physics steps: FoxFireTracking's trigger hands over a shot's place through
 * Chase, and the next OnPhysicsStep spends it on one stride and clears it, so the light halts when
 * no shot renews it.
 */
using System.Diagnostics.CodeAnalysis;

namespace Game;

/// <summary>A wedding light flies at every shot that comes near, throws it back and bursts.</summary>
[method: SetsRequiredMembers]
public sealed class FoxFireObstruction(ObstacleBody body) : Obstruction(body)
{
    private const float Speed = 5;

    private Vector2? prey;

    /// <summary>A shot has come near.</summary>
    public void Chase(Vector2 place) => prey = place;

    public override void SetTransform(Vector2 position, float rotation, float scale) => base.SetTransform(position, 0, scale);

    protected override Description Describe() => new(Texts["PatternNameDesc/Keyword_FoxFire"], Texts["PatternInfoDesc/Keyword_FoxFire2"]);

    protected override void OnPhysicsStep()
    {
        if (prey is { } place)
        {
            var (way, reach) = (place - Object.Position, Speed * Time.PhysicsStep);
            // The share is capped at 1 so that a stride never overshoots: a reach of 0.1 towards a
            // shot 0.4 away covers a quarter of the way.
            SetInitPosition(Object.Position + way * Math.Min(1, reach / way.Length()));
        }
        prey = null;
        base.OnPhysicsStep();
    }

    protected override void Struck(Entity? shooter, Vector2 place)
    {
        Pools.Show(WeddingLights.Glow, place, 1);
        AudioController.PlaySound(new("flame"));
        Leave();
    }
}
