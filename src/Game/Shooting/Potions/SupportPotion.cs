namespace Game;

/// <summary>A spare flask on the field: it bursts in its own shape when a flask of its kind, or what flew out of one, reaches it.</summary>
public sealed class SupportPotion : SpawnableItem
{
    public const float Radius = 0.4f;

    private bool exploded;

    /// <summary>The flask bursts to where its right side points.</summary>
    public required SceneObject potionMouth { get; init; }
    public ePotionType PotionType { get; private set; }

    public void SetPotionType(ePotionType type)
    {
        PotionType = type;
        spawnSpriteRenderer.Picture = Flasks.PictureOf(type);
        if (collider2d is CircleCollider circle) circle.Radius = Radius;
        Pools.Show(Flares.Launch, Object.Position, 1);
    }

    public override void SetDescItemList()
    {
        descList.Clear();
        descList.Add(new(Texts[$"WeaponSO/SupportPotion_{PotionType}_Name"], Texts[$"WeaponSO/SupportPotion_{PotionType}_Desc"]));
        base.SetDescItemList();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (exploded || other.Object.Get<SupportPotionTrigger>() is not { } trigger || trigger.PotionType != PotionType) return;
        trigger.UpdateFogEntryState(eFogEntryState.Inside);
        Explode(trigger.OwnerProjSnapshot);
    }

    private void Explode(DragProjSnapshot snapshot)
    {
        exploded = true;
        snapshot.EffectSet?.TryPlaySound(eEffectPhase.Hit);
        Pools.Show(Flasks.SplashOf(PotionType), Object.Position, 1);
        Flasks.Burst(PotionType).Explode(snapshot, Object.Position, potionMouth.Rotation, made => SupportPotionTrigger.AddTo(made, PotionType, snapshot));
        Object.Destroy();
    }
}
