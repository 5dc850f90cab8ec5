namespace Game;

/// <summary>Lets the first ward that a shot hits explode.</summary>
public sealed class BuffNextShotExplosion : StatusBase, IOnProjectileHitScroll
{
    public ExplosionFactory? explosionFactory { get; set; }

    public void SetRadius(float radius) => throw new NotImplementedException();
    public void OnProjectileHitScroll(Scroll scroll, DragProjSnapshot snapshot) => throw new NotImplementedException();
}
