namespace Game;

/// <summary>Clover's flasks: three kinds light up in turn, and the one that is lit when the aim begins is thrown. She holds it already.</summary>
public sealed class PotionWeaponBehavior : BaseWeaponBehavior
{
    private static readonly Vector2 punchScale = new(0.2f);

    /// <summary>Seconds for which each kind is lit. A faster battle does not ask for quicker eyes.</summary>
    private const float LitTime = 0.7f;

    private Routine? roulette;

    /// <summary>Holds the icons; hidden while nothing can be chosen.</summary>
    public required SceneObject canvas { get; init; }

    /// <summary>In the order of <see cref="ePotionType"/>, as the next two.</summary>
    public required MainPotionChoiceIcon[] potionIcons { get; init; }
    public required Particles[] potionSelectEff { get; init; }
    public required AudioClip[] potionSelectSnd { get; init; }

    public override void ResetWeapon()
    {
        roulette?.Stop();
        select = Rng.Range(0, potionIcons.Length);
        canvas.Active = true;
        foreach (var icon in potionIcons)
        {
            icon.Object.Active = true;
            icon.Unfocus();
        }
        roulette = Start(Roulette());
    }

    public override void StartAiming()
    {
        roulette?.Stop();
        SetDefaultEffectSet(select);
        potionSelectEff[select].Restart();
        AudioController.PlaySound(potionSelectSnd[select]);
        for (var i = 0; i < potionIcons.Length; i++) potionIcons[i].Object.Active = i == select;
        potionIcons[select].Selected(punchScale);
    }

    public override void ReleaseAiming(float angleZ, float power, bool targetingEnemy)
    {
        base.ReleaseAiming(angleZ, power, targetingEnemy);
        canvas.Active = false;
    }

    public override void TurnOffWeapon()
    {
        roulette?.Stop();
        canvas.Active = false;
    }

    private Steps Roulette()
    {
        while (true)
        {
            potionIcons[select].Unfocus();
            select = (select + 1) % potionIcons.Length;
            potionIcons[select].Focus(punchScale);
            Owner.Graphics?.Tint("flask", Flasks.ColorOf(potionIcons[select].potionType));
            yield return Wait.Seconds(LitTime * Time.Scale);
        }
    }
}
