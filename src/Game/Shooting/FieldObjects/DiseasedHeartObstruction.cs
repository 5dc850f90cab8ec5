using System.Diagnostics.CodeAnalysis;

namespace Game;

/// <summary>A swollen heart: it bursts when a shot flies through it, and poisons who has shot.</summary>
[method: SetsRequiredMembers]
public sealed class DiseasedHeartObstruction(ObstacleBody body) : Obstruction(body)
{
    /// <summary>A shot has burst it. One that goes by itself tells nobody.</summary>
    public event Action? OnBurst;

    protected override Description Describe() => new(Texts["PatternNameDesc/Keyword_DiseasedHeart"], Texts["DescKeyword/Keyword_DiseasedHeart"]);

    protected override void Struck(Entity? shooter, Vector2 place)
    {
        AudioController.PlaySound(new("flaskBreak"), 0.9f);
        Pools.Show(Flares.Venom, Object.Position, 1);
        shooter.Alive()?.StatusMgr.AddBuff(eDebuffType.Poison, Numbers.Strength);
        OnBurst?.Invoke();
        Leave();
    }
}
