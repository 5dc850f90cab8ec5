namespace Game;

/// <summary>Takes a single ward for a split shot.</summary>
public sealed class SplitCollectTrigger : CollectTrigger
{
    public override bool OnHit(Collider collision) => throw new NotImplementedException();
}
