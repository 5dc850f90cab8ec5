/*
 * Dresses a ward as another one: each laying picks a card, draws it on the three sprites made in
 * Make, and lets Mask take name and effect from it at the covered ward's own level.
 */
namespace Game;

/// <summary>Paper borrowed from another ward of the satchel: it looks like that one, and speaks like it.</summary>
public sealed class DisguiseDeckDebuff(Sprite paper, Sprite line, Sprite sign) : DeckDebuff
{
    /// <summary>
    /// Set by OnLay, so Mask may be read only once the overlay has been laid.
    /// </summary>
    private DeckData shown = null!;

    /// <summary>Only the plus tells the truth.</summary>
    public override Description? Mask =>
        new(shown.SO.NameAt(Ward.EffectiveUpgradeLevel), shown.SO.EffectDesc(Ward.EffectiveUpgradeLevel));

    public static SceneObject Make()
    {
        Sprite paper = Layer(), line = Layer(), sign = Layer();
        return new("Disguise")
        {
            Active = false,
            Components = [new Animator(), new DisguiseDeckDebuff(paper, line, sign)],
            Children = [new("Paper") { Components = [paper] }, new("Line") { Components = [line] }, new("Sign") { Components = [sign] }],
        };

        static Sprite Layer() => new() { Order = 1 + (int)ScrollDebuff.Disguise };
    }

    protected override void OnLay()
    {
        // Compared by ID, so further copies of the same ward are no disguise either; with none
        // left, the ward shows itself.
        DeckData[] others = [.. GameDataManager.instance.Satchel.Wards.DeckList.Where(card => card.SO.ID != Ward.ScrollSO.ID)];
        shown = others.Length > 0 ? Rng.Pick(others) : Ward.DeckData;
        ((ScrollSO)shown.SO).VisualSO?.Show((ScrollSO)shown.SO, shown.IsUpgraded, paper, sign, line);
    }
}
