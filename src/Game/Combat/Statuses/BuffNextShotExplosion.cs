namespace Game;

/// <summary>Lets the first ward that a shot hits explode.</summary>
public sealed class BuffNextShotExplosion : StatusBase
{
    public void SetRadius(float radius) => throw new NotImplementedException();
}
