namespace Game;

/// <summary>Draws where the shot will go: mirrored at every wall, up to the weapon's bounces, or to the first thing that stops it.</summary>
public sealed class ExpectedPathLine : Component
{
    public required SceneObject startPos { get; init; }

    /// <summary>Turns with the reticle; the shot leaves against its right side.</summary>
    public required SceneObject startDir { get; init; }

    /// <summary>How far a ray starts from the wall that mirrored it.</summary>
    public float skinOffset { get; init; } = 0.01f;

    /// <summary>The length of every ray.</summary>
    public float distance { get; init; } = 30;

    /// <summary>The line drawn last ended on an enemy.</summary>
    public bool IsTargetingEnemy { get; private set; }

    /// <summary>Takes the size of the projectile, for the marks on the walls.</summary>
    public void Init(float projectileRadius) => throw new NotImplementedException();

    public void Draw(int maxbounce, bool IsTransparent) => throw new NotImplementedException();

    /// <summary>The angle at which the shot leaves, in degrees.</summary>
    public float GetShootAngle() => throw new NotImplementedException();

    public void Inactive() => throw new NotImplementedException();

    /// <summary>Marks with circles of this radius where the shot touches reflective walls.</summary>
    public void SetReflectiveWallIndicators(bool isOn, float radius) => throw new NotImplementedException();
}
