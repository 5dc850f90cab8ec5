namespace Game;

/// <summary>A mat on a wall of the field; the player's shot that crosses it has its next bounce for free, and the mat is used up.</summary>
public sealed class ReflectMat : Component
{
    /// <summary>How much a shot must fly towards the wall, from 0 along it to 1 straight at it.</summary>
    private const float LeastApproach = 0.2f;

    private Tween? fade;

    public required BoxCollider col { get; init; }
    public required Sprite spriteRenderer { get; init; }
    public required Picture longSprite { get; init; }
    public required Picture shortSprite { get; init; }
    public AudioClip? hitSnd { get; init; }
    public Template? hitParticlePrefab { get; init; }

    /// <summary>The wall on which the mat lies.</summary>
    public eMatSide MatSide { get; set; }
    public eMatType MatType { get; private set; }
    public bool IsBottomMat => MatSide == eMatSide.Bottom;

    /// <summary>Makes the mat long or short, and answers the scale it then needs.</summary>
    public Vector2 SetDesign(eMatType type)
    {
        MatType = type;
        var isShort = type == eMatType.Short;
        spriteRenderer.Picture = isShort ? shortSprite : longSprite;
        col.Size = isShort ? new(2.5f, 1.25f) : new(3.92f, 0.61f);
        return isShort ? Vector2.One : new(0.87f, 1);
    }

    public void SetAlpha(float alpha)
    {
        fade?.Kill();
        spriteRenderer.Color = spriteRenderer.Color.WithAlpha(alpha);
    }

    public void FadeAlpha(float targetAlpha, float duration)
    {
        fade?.Kill();
        fade = spriteRenderer.FadeTo(targetAlpha, duration);
    }

    /// <summary>A shot in this direction is on its way to the mat's wall.</summary>
    public bool IsCrossedBy(Vector2 direction) => MatSide switch
    {
        eMatSide.Top => direction.Y > LeastApproach,
        eMatSide.Bottom => direction.Y < -LeastApproach,
        eMatSide.Left => direction.X < -LeastApproach,
        eMatSide.Right => direction.X > LeastApproach,
        _ => true,
    };

    protected override void OnEnable()
    {
        col.Enabled = true;
        SetAlpha(1);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Object.Get<DragProjectile>() is not { IsFalling: false } projectile || !IsCrossedBy(projectile.Object.Right)) return;
        if (projectile.Owner is Player) projectile.IsBounceFree = true;
        col.Enabled = false;
        AudioController.PlaySound(hitSnd);
        if (hitParticlePrefab is not null) Pools.Show(hitParticlePrefab, Object.Position, 2);
        BattleSystem.NotifyObstacleDestroyed();
        fade?.Kill();
        Object.ScaleTo(0, 0.3f).Ease(Ease.OutBack).OnComplete(() => Pools.Return(Object));
    }

    public enum eMatSide { None, Top, Bottom, Left, Right }
    public enum eMatType { Long, Short }
}
