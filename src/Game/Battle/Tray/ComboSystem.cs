/*
 * Counts the wards that one watched combatant collects in a row, one marble per ward, as long as
 * their rarity stays the same. A ward of another rarity or a call to ClearCombo ends the row:
 * three marbles or more fly to their middle and become a new ward, fewer go back to the pool. That
 * new ward enters the tray by a Collect overload that does not raise onScrollCollected, so it does
 * not lengthen a row itself.
 */
namespace Game;

/// <summary>Makes an extra ward of several collected in a row that share their rarity.</summary>
public sealed class ComboSystem : Component
{
    private const int minComboCount = 3;

    /// <summary>How long the marbles fly together.</summary>
    private const float moveTime = 0.5f;
    private const Ease moveEase = Ease.InBack;

    /// <summary>
    /// Their number is the length of the row; currentRarity has a meaning only while there is at
    /// least one.
    /// </summary>
    private readonly List<SceneObject> marbles = [];
    private Entity? curEntity;
    private eObjectRarity currentRarity;
    /// <summary>
    /// A count and not a flag, as a second row can end while the marbles of the first still fly.
    /// </summary>
    private int comingWards;
    public required ComboPanel comboPanel { get; init; }

    /// <summary>A combo ward is on its way to the tray.</summary>
    public bool IsComboOnItsWay => comingWards > 0;

    /// <summary>Watches the tray of this combatant.</summary>
    public void SetCurrentEntity(Entity entity)
    {
        // Without this, setting the same combatant twice would count its wards twice.
        ClearCurrentEntity();
        if (entity.ScrollCollector is not { } tray) return;
        curEntity = entity;
        tray.onScrollCollected += OnComboEvent;
        Log.Info($"{entity.Object.Name} 콤보시스템 등록");
    }

    public void ClearCurrentEntity()
    {
        if (curEntity is { Exists: true, ScrollCollector: { } tray })
        {
            Log.Info($"{curEntity.Object.Name} 콤보시스템 해제");
            tray.onScrollCollected -= OnComboEvent;
        }
        curEntity = null;
    }

    /// <summary>Ends the row, and makes its ward when it is long enough.</summary>
    public void ClearCombo()
    {
        // The marbles are copied because the list is emptied right below, while the steps still
        // need the row.
        if (marbles.Count >= minComboCount) Start(MoveToCenter(currentRarity, [.. marbles]));
        else DespawnMarbles(marbles);
        marbles.Clear();
        comboPanel.Hide();
    }

    private void OnComboEvent(CollectedScroll collectedScroll)
    {
        var rarity = collectedScroll.scrollSO.Rarity;
        // Must come before currentRarity changes, as the ending row makes its ward from the old
        // one.
        if (marbles.Count > 0 && rarity != currentRarity) ClearCombo();
        currentRarity = rarity;
        var look = collectedScroll.scrollSO.VisualSO;
        var left = Pools.Take(Tray.Marble, collectedScroll.collectedPos);
        left.Get<Sprite>()!.Color = look?.ComboColor ?? Color.White;
        marbles.Add(left);
        comboPanel.SetComboText(marbles.Count, look, marbles.Count < minComboCount ? null : GameDataManager.instance.Catalogue.ComboOf(rarity));
        Log.Info($"{rarity} {marbles.Count} 콤보!");
    }

    private Steps MoveToCenter(eObjectRarity rarity, SceneObject[] row)
    {
        var combo = GameDataManager.instance.Catalogue.ComboOf(rarity)?.Clone() as ScrollSO;
        if (combo is null || curEntity.Alive() is not { } owner)
        {
            DespawnMarbles(row);
            yield break;
        }
        comingWards++;
        try
        {
            var center = row.Aggregate(Vector2.Zero, static (sum, marble) => sum + marble.Position) / row.Length;
            foreach (var each in row) each.MoveTo(center, moveTime).Ease(moveEase);
            // The first effect at level 0 must be an IComboEffect, or the cast throws. The same
            // instance goes to Collect, so that the entry shows its DisplayValue.
            var effect = (IComboEffect)combo.GetEffectsByLevel(0)[0];
            effect.Init(owner, combo, row.Length);
            yield return Wait.Seconds(moveTime);
            DespawnMarbles(row);
            if (combo.VisualSO?.HitFx is { } light) Pools.Show(light, center, 2);
            // The combatant may have gone during the flight; then no ward is added.
            curEntity.Alive()?.ScrollCollector?.Collect(combo, center, [new(combo.NameAt(0), combo.EffectDesc(0))], effect);
        }
        finally
        {
            // Also reached when a step above throws, so that IsComboOnItsWay does not stay true.
            comingWards--;
        }
    }

    private static void DespawnMarbles(IEnumerable<SceneObject> marbles)
    {
        foreach (var marble in marbles) Pools.Return(marble);
    }
}
