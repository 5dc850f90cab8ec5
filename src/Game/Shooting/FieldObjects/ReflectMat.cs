namespace Game;

/// <summary>A mat on a wall of the field; the player's shot that crosses it has its next bounce for free, and the mat is used up.</summary>
public sealed class ReflectMat : Component
{
    public required BoxCollider col { get; init; }
    public required Sprite spriteRenderer { get; init; }
    public required Picture longSprite { get; init; }
    public required Picture shortSprite { get; init; }
    public Vector2 longScale { get; init; } = new(0.87f, 1);
    public Vector2 shortScale { get; init; } = Vector2.One;
    public Vector2 longColliderSize { get; init; } = new(3.92f, 0.61f);
    public Vector2 shortColliderSize { get; init; } = new(2.5f, 1.25f);
    public AudioClip? hitSnd { get; init; }
    public Template? hitParticlePrefab { get; init; }

    /// <summary>The wall on which the mat lies.</summary>
    public eMatSide MatSide { get; set; }
    public eMatType MatType { get; private set; }
    public bool IsBottomMat => MatSide == eMatSide.Bottom;

    /// <summary>Makes the mat long or short, and answers the scale it then needs.</summary>
    public Vector2 SetDesign(eMatType type) => throw new NotImplementedException();

    public void SetAlpha(float alpha) => throw new NotImplementedException();
    public void FadeAlpha(float targetAlpha, float duration) => throw new NotImplementedException();

    public enum eMatSide { None, Top, Bottom, Left, Right }
    public enum eMatType { Long, Short }
}
