namespace Game;

/// <summary>Hits one after another of a list.</summary>
public sealed class MultiTargetHit : HitPattern
{
    public override void Hit(Entity performer, List<Enemy> targets, int damage, int hitCount) => throw new NotImplementedException();
}
