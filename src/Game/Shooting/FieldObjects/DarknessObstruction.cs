using System.Diagnostics.CodeAnalysis;

namespace Game;

/// <summary>An ink blot hides what lies under it. Shots and pointers pass, and other things may lie there too.</summary>
[method: SetsRequiredMembers]
public sealed class DarknessObstruction(ObstacleBody body) : Obstruction(body)
{
    protected override Description? Describe() => null;

    protected override void Expire()
    {
        AudioController.PlaySound(new("drops"));
        base.Expire();
    }
}
