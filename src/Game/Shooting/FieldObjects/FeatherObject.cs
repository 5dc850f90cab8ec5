namespace Game;

/// <summary>A quill that flies to a ward and holds it: shots pass through the paper until one has struck the quill out, or its bird calls it back.</summary>
public sealed class FeatherObject : Component
{
    private const float WayThere = 0.3f, WayBack = 0.5f;

    /// <summary>Where the quill points as it is drawn.</summary>
    private const float DrawnAngle = 225;

    private static readonly AudioClip flightSnd = new("feather"), hitSnd = new("arrowHit");

    private SpawnableItem? ward;

    /// <summary>Where a shot meets the quill: all over its ward.</summary>
    public required BoxCollider boxCollider { get; init; }

    /// <summary>What is seen of it, with its animator.</summary>
    public required SceneObject picture { get; init; }

    /// <summary>The quill has landed, and nobody has struck or called it.</summary>
    public bool IsHolding => boxCollider.Enabled;

    public static SceneObject Make()
    {
        var collider = new BoxCollider(Vector2.One) { IsTrigger = true, Enabled = false };
        var seen = new SceneObject("Picture") { Components = [new Sprite("item-feather") { SortingLayer = SortingLayers.DeckProjectile }, new Animator()] };
        return new("Quill") { Layer = Layers.Spawnable, Components = [collider, new FeatherObject { boxCollider = collider, picture = seen }], Children = [seen] };
    }

    /// <summary>Shows itself when its flight begins.</summary>
    public void FlyTo(SpawnableItem target, float delay)
    {
        PointAt(target.Object.Position);
        picture.Active = false;
        Object.MoveTo(target.Object.Position, WayThere).Ease(Ease.InQuad).Delay(delay).OnStart(() =>
        {
            picture.Active = true;
            AudioController.PlaySound(flightSnd);
        }).OnComplete(() => Land(target));
    }

    /// <summary>The quill flies home. Its ward is free once it is there.</summary>
    public void Retrieval(Vector2 place)
    {
        boxCollider.Enabled = false;
        PointAt(place);
        Object.MoveTo(place, WayBack).Ease(Ease.InOutSine).OnComplete(() =>
        {
            Dissolve();
            Free();
        });
    }

    protected override void OnCreate() => picture.Get<Animator>()!.On("OnEndDissolveAnim", () => Object.Destroy());

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Object.Layer != Layers.Projectile || !IsHolding) return;
        AudioController.PlaySound(hitSnd);
        Pools.Show(Flares.Bounce, Object.Position, 0.5f);
        Dissolve();
    }

    /// <summary>However the quill goes, it takes its hold along.</summary>
    protected override void OnDestroy() => Free();

    private void Land(SpawnableItem target)
    {
        if (target is not { Exists: true, collider2d: BoxCollider { Enabled: true } paper })
        {
            Dissolve();
            return;
        }
        ward = target;
        ward.SetDebuff(ScrollDebuff.FeatherSeal);
        ward.OnDissolved += Dissolve;
        var angle = picture.Rotation;
        Object.SetParent(ward.Object, keepPlace: false);
        Object.LocalPosition = Vector2.Zero;
        picture.Rotation = angle;
        (boxCollider.Size, boxCollider.Enabled) = (paper.Size, true);
        AudioController.PlaySound(hitSnd);
    }

    private void Dissolve()
    {
        ward.Alive()?.OnDissolved -= Dissolve;
        boxCollider.Enabled = false;
        picture.Get<Animator>()!.SetTrigger("Dissolve");
        BattleSystem.NotifyObstacleDestroyed();
    }

    private void Free()
    {
        ward.Alive()?.OffDebuff(ScrollDebuff.FeatherSeal);
        ward = null;
    }

    private void PointAt(Vector2 place) => picture.Rotation = Angle.Of(place - Object.Position) - DrawnAngle;
}
