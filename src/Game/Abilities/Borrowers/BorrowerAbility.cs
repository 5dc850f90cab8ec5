namespace Game;

/// <summary>The ability of a lord who uses wards of the player. Their orbs float over its head until their turn comes.</summary>
public abstract class BorrowerAbility : EnemyAbilityBase
{
    private ScrollCollector? tray;

    /// <summary>How strong a borrowed ward is, in percent.</summary>
    public int BorrowedStrength { get; init; } = 50;

    /// <summary>
    /// What the lord is about to use. Unless its shots take wards as the player's do, this is no tray to anybody else: effects that count the
    /// wards of a shot then count those of the player.
    /// </summary>
    public ScrollCollector Borrowed => tray.Alive() ?? (tray = _selfEnemy.ScrollCollector.Alive() ?? HangTray());

    /// <summary>Uses what was borrowed, ward by ward.</summary>
    protected Steps UseBorrowed()
    {
        _selfEnemy.SpriteController?.skillIndex = 0;
        try
        {
            while (Borrowed.HasUsableScrolls)
            {
                Borrowed.Ripple();
                yield return Wait.Seconds(0.3f);
                if (!Borrowed.GetFirstCollectedScroll(out var ward)) yield break;
                OnUse(ward.scrollSO);
                yield return _selfEnemy.Start(_selfEnemy.UseWard(ward.scrollSO, ward.EffectiveUpgradeLevel, ward.DeckData, BorrowedStrength / 100f));
                ward.isUsed = true;
            }
        }
        finally
        {
            Borrowed.Clear();
        }
    }

    /// <summary>The lord begins to use a ward.</summary>
    protected virtual void OnUse(ScrollSO ward) { }

    private ScrollCollector HangTray()
    {
        var tray = new ScrollCollector { layout = Tray.OfFoe() };
        tray.layout.Object.Add(tray);
        tray.Setup(_selfEnemy);
        _selfEnemy.Hang(tray.layout);
        return tray;
    }
}
