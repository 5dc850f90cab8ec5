using System.Diagnostics.CodeAnalysis;

namespace Game;

/// <summary>A ghost on the field: shots bounce off it, and it is gone after the first.</summary>
[method: SetsRequiredMembers]
public sealed class Ghost(ObstacleBody body) : Obstruction(body)
{
    public override void DissolveAnim()
    {
        base.DissolveAnim();
        AudioController.PlaySound(new("ghostOut"));
        BattleSystem.NotifyObstacleDestroyed();
    }

    protected override Description Describe() => DescriptionManager.GetFixedKeywords(eKeyword.PsySphere);
    protected override void Struck(Entity? shooter, Vector2 place) => Leave();
}
