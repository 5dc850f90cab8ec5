namespace Game;

/// <summary>Strengthens the attack wards within a circle around its own ward, until that is collected.</summary>
public sealed class ScrollRangeAmplifier : Component
{
    private readonly HashSet<Scroll> inCircle = [];
    private Scroll? ownerScroll;
    private int amplifyValue;

    public required CircleCollider rangeCollider { get; init; }

    /// <summary>Shows the circle; its own radius is one unit.</summary>
    public required SceneObject detectorObejct { get; init; }

    /// <summary>Takes reach and strength from what the ward does now; a ward that strengthens none has no circle.</summary>
    public void Setup(Scroll owner)
    {
        Scroll[] reached = [.. inCircle]; // they will not enter again
        DisableAndClearAmplify();
        ownerScroll = owner;
        var effects = owner.ScrollSO.GetEffectsByLevel(owner.EffectiveUpgradeLevel);
        if (effects.OfType<ScrollAmplifyEffect>().FirstOrDefault() is not { } range) return;
        amplifyValue = effects.OfType<AttackEffect>().FirstOrDefault()?.value ?? 0;
        rangeCollider.Radius = range.radius;
        detectorObejct.LocalScale = new(range.radius);
        rangeCollider.Enabled = detectorObejct.Active = true;
        foreach (var scroll in reached) Reach(scroll);
    }

    public void DisableAndClearAmplify()
    {
        foreach (var scroll in inCircle) scroll.Alive()?.RemoveAmplifyDamageSource(this, amplifyValue);
        inCircle.Clear();
        rangeCollider.Enabled = detectorObejct.Active = false;
    }

    /// <summary>A ward on the field has become another one.</summary>
    public void Renew(Scroll scroll)
    {
        if (inCircle.Contains(scroll)) Strengthen(scroll);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Object.Get<Scroll>() is { } scroll && scroll != ownerScroll) Reach(scroll);
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (other.Object.Get<Scroll>() is { } scroll && inCircle.Remove(scroll)) scroll.RemoveAmplifyDamageSource(this, amplifyValue);
    }

    private void Reach(Scroll scroll)
    {
        if (scroll.Exists && inCircle.Add(scroll)) Strengthen(scroll);
    }

    private void Strengthen(Scroll scroll)
    {
        if (scroll.ScrollSO.IsAttack) scroll.AddAmplifyDamageSource(this, amplifyValue);
    }
}
