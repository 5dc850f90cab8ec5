namespace Game;

/// <summary>Lets numbers rise from whoever is hurt or healed.</summary>
public sealed class TextEventManager : Singleton<TextEventManager>
{
    public SceneObject? itemParent { get; init; }
    public Template? textObjItem { get; init; }
    public Color damageColor { get; init; }
    public Color criticalColor { get; init; }
    public Color shieldDamageColor { get; init; }
    public Color healingColor { get; init; }

    /// <summary>From the place in the world to the number, in canvas units.</summary>
    public Vector2 yOffset { get; init; } = new(0, 120);

    /// <summary>Without numbers of its own, a scene shows none.</summary>
    public void PoolingTextObj(Vector2 target, int value, TextEventKind kind)
    {
        if (textObjItem is null) return;
        throw new NotImplementedException();
    }
}

public enum TextEventKind { Damage, Critical, ShieldDamage, Heal }
