namespace Game;

/// <summary>A ward on the field, waiting to be collected by a shot.</summary>
public class Scroll : SpawnableItem
{
    private readonly HashSet<object> amplifySourcesSet = [];

    /// <summary>What this ward has gained here. Copies of it may lie beside it.</summary>
    private int amplifyDamage, amplifyShield;

    public required Sprite BgSpriteRenderer { get; init; }
    public required Sprite LineSpriteRenderer { get; init; }

    /// <summary>The light behind the ward.</summary>
    public required Sprite halo { get; init; }

    /// <summary>Of a ward that can strengthen those around it.</summary>
    public ScrollRangeAmplifier? scrollRangeAmplifier { get; init; }

    /// <summary>The card that lies here.</summary>
    public SpawnObjectInfo ScrollInfo { get; private set; } = null!;
    public ScrollSO ScrollSO => (ScrollSO)DeckData.SO;
    public ScrollVisualSO? VisualSO { get; private set; }
    public bool IsCollected { get; protected set; }

    /// <summary>The level at which the ward shows itself and acts, with what this battle has added.</summary>
    public int EffectiveUpgradeLevel => DeckData.UpgradeLevel + ScrollInfo.TemporaryUpgradeLevel;

    /// <summary>What the shot that took the ward has earned for its use.</summary>
    public int extraCount { get; private set; }

    /// <summary>What the water takes from damage and shield.</summary>
    public int weakensDamage { get; private set; }
    public int weakensShield { get; private set; }

    protected override Sprite Ground => BgSpriteRenderer;

    /// <summary>Shows a card. Also a ward that lies on the field may become another one.</summary>
    public virtual void Setup(SpawnObjectInfo scrollInfo)
    {
        base.Setup(scrollInfo.deckData);
        ScrollInfo = scrollInfo;
        VisualSO = ScrollSO.VisualSO;
        IsCollected = false;
        amplifyDamage = amplifyShield = 0;
        if (DeckData != GameDataManager.instance.Satchel.WardInUse) DeckData.AmplifyDamage = DeckData.AmplifyShield = 0; // a card may come back before its use is over
        amplifySourcesSet.Clear();
        scrollRangeAmplifier?.Setup(this);
        UpdateVisuals(DeckData.IsUpgraded);
    }

    public void UpdateStatsAndVisuals(SpawnObjectInfo scrollInfo)
    {
        ScrollInfo = scrollInfo;
        scrollRangeAmplifier?.Setup(this);
        UpdateVisuals(EffectiveUpgradeLevel > 0);
        LightUp();
    }

    /// <summary>A shot has reached the ward: it does what it does on the field, and dissolves.</summary>
    public virtual void HitEvent(DragProjSnapshot? snapshot, eCollectionSource source)
    {
        if (collider2d is { Enabled: false }) return;
        collider2d?.Enabled = false;
        MarkCollected();
        if (snapshot is not null) ActOnHit(snapshot, source);

        if (VisualSO?.HitFx is { } light) Pools.Show(light, Object.Position, 2);
        DescHandler?.Retire();
        LightUp();
        DissolveAnim();
    }

    /// <summary>A tied ward is taken by the shot that bounces off it.</summary>
    public override void HitAction(BaseProjectile shot, Vector2 place) => (shot as DragProjectile)?.collectTrigger?.OnHit(collider2d!);

    /// <summary>The ward shall come along with a shot as soon as that is over. Until then it keeps a light.</summary>
    public void Loosen() => Flash(rest: 0.5f);

    public override void DissolveAnim()
    {
        halo.FadeTo(0, 0.4f);
        base.DissolveAnim();
    }

    public void Destory() => Object.Destroy();

    /// <summary>What the next use has more, or under water less.</summary>
    public int GetAmplifyBonus() => amplifyDamage - weakensDamage;
    public int GetAmplifyShield() => amplifyShield - weakensShield;

    public void AddAmplifyDamage(int value)
    {
        if (!IsCollected) amplifyDamage += value;
    }

    public void RemoveAmplifyDamage(int value) => AddAmplifyDamage(-value);

    /// <summary>The same source amplifies a ward only once.</summary>
    public void AddAmplifyDamageSource(object source, int value)
    {
        if (amplifySourcesSet.Add(source)) AddAmplifyDamage(value);
    }

    public void RemoveAmplifyDamageSource(object source, int value)
    {
        if (amplifySourcesSet.Remove(source)) RemoveAmplifyDamage(value);
    }

    /// <summary>Gives more to the next use, for everyone to see.</summary>
    public void Strengthen(int damage, int shield)
    {
        AddAmplifyDamage(damage);
        ForceAddAmplifyShield(shield);
        LightUp();
    }

    /// <summary>These two count for a collected ward as well.</summary>
    public void ForceAddAmplifyShield(int value) => amplifyShield += value;
    public void ForceAddExtraCount(int value) => extraCount += value;

    /// <summary>Some wards do more when the shot that takes them has bounced often enough.</summary>
    public void Confirm(DragProjSnapshot shot, int requiredBounces)
    {
        if (shot.CurrentCollisionCount < requiredBounces) return;
        ForceAddExtraCount(1);
        Pools.Show(WardSigns.Confirmed, Object.Position, 1);
    }

    public void AddWeakens(int damage, int shield)
    {
        if (IsCollected) return;
        weakensDamage += damage;
        weakensShield += shield;
    }

    public void RemoveWeakens(int damage, int shield) => AddWeakens(-damage, -shield);

    public void FallWater(int damage, int shield)
    {
        AddWeakens(damage, shield);
        SetDebuff(ScrollDebuff.WaterArea);
    }

    public void RiseWater(int damage, int shield)
    {
        RemoveWeakens(damage, shield);
        OffDebuff(ScrollDebuff.WaterArea);
    }

    /// <summary>A new list of the tooltip's rows, without those of overlays.</summary>
    public List<Description> GetDescItemList() => [Describe()];

    public override void SetDescItemList()
    {
        descList.Clear();
        descList.Add(Describe());
        base.SetDescItemList();
    }

    private void MarkCollected()
    {
        IsCollected = true;
        scrollRangeAmplifier?.DisableAndClearAmplify();
    }

    private void UpdateVisuals(bool isUpgraded) => VisualSO?.Show(ScrollSO, isUpgraded, BgSpriteRenderer, spawnSpriteRenderer, LineSpriteRenderer);

    /// <summary>The paper glows white for a moment, and swells.</summary>
    private void LightUp()
    {
        Flash(rest: 0);
        picture.PunchScale(new(0.3f), 0.3f, vibrato: 3);
    }

    private void Flash(float rest)
    {
        foreach (var part in (ReadOnlySpan<Sprite>)[BgSpriteRenderer, spawnSpriteRenderer])
            TweenKinds.Number(part, 0.35f, () => 1, light => part.Look = part.Look with { Flash = Color.White.WithAlpha(light) }, rest).Ease(Ease.InQuad);
    }

    /// <summary>What the ward, and what the player's shot, does where it is hit.</summary>
    private void ActOnHit(DragProjSnapshot snapshot, eCollectionSource source)
    {
        var split = 0;
        foreach (var effect in ScrollSO.GetEffectsByLevel(EffectiveUpgradeLevel))
        {
            if (effect is SplitProjectileEffect) split += effect.value;
            else if (effect is IOnProjectileHitScroll listener) listener.OnProjectileHitScroll(this, snapshot);
        }
        if (snapshot.Owner is not Player player) return;
        if (source == eCollectionSource.DirectProjectileHit)
        {
            var statuses = player.StatusMgr;
            if (statuses.HasBuffType(eBuffType.NextShotSplit))
            {
                split += statuses.GetBuffValue(eBuffType.NextShotSplit);
                statuses.OnEffectActive(eBuffType.NextShotSplit);
            }
            statuses.ActiveStatus.OfType<BuffNextShotExplosion>().FirstOrDefault()?.OnProjectileHitScroll(this, snapshot);
        }
        if (split > 0) player.DeckEffectManager?.OnProjectileHitScroll(this, snapshot, split);
    }

    private Description Describe() => new(ScrollSO.NameAt(EffectiveUpgradeLevel), ScrollSO.GetFieldEffectDesc(this));
}
