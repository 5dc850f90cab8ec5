/*
 * Shows one kind of flask as an icon, which PotionWeaponBehavior lights with Focus, dims with
 * Unfocus and fixes with Selected when the aim begins. OnCreate stores the resting pose, and must
 * have run before Unfocus restores it. While enabled, the icon renews its description whenever the
 * language changes.
 */
namespace Game;

/// <summary>One of the flasks to choose from, above the pupil's head.</summary>
public sealed class MainPotionChoiceIcon : Component
{
    private const float LitScale = 0.75f, PunchTime = 0.15f;

    private static readonly Color unlit = new(0.5f, 0.5f, 0.5f);

    private float originRotateZ;
    private Vector2 originScale;

    public ePotionType potionType { get; init; }
    public required Sprite iconSpriteRenderer { get; init; }
    public required DescriptionObject deckDescObj { get; init; }

    /// <summary>Lights the flask up.</summary>
    public void Focus(Vector2 punchScale)
    {
        iconSpriteRenderer.Color = Color.White;
        iconSpriteRenderer.Order = 3;
        Punch(punchScale);
    }

    public void Unfocus()
    {
        // Tweens end first, or a running punch would write over the scale restored below.
        Session.Current.Tweens.KillAllOf(Object);
        iconSpriteRenderer.Color = unlit;
        iconSpriteRenderer.Order = 2;
        Object.LocalScale = originScale;
        Object.LocalRotation = originRotateZ;
    }

    /// <summary>This flask will be thrown.</summary>
    public void Selected(Vector2 punchScale)
    {
        Punch(punchScale);
        // The chosen flask stands upright; Unfocus brings its tilt back.
        Object.LocalRotation = 0;
    }

    protected override void OnCreate() => (originRotateZ, originScale) = (Object.LocalRotation, Object.LocalScale);

    protected override void OnEnable()
    {
        Texts.LanguageChanged += SetDescriptionData;
        SetDescriptionData();
    }

    /// <summary>
    /// Pairs with OnEnable; without it, each time the icon is shown again would add another
    /// subscription.
    /// </summary>
    protected override void OnDisable() => Texts.LanguageChanged -= SetDescriptionData;

    private void Punch(Vector2 by)
    {
        Session.Current.Tweens.KillAllOf(Object);
        // Every punch starts from the same scale, even if the one before was cut short.
        Object.LocalScale = new(LitScale);
        Object.PunchScale(by, PunchTime, vibrato: 1, elasticity: 0);
    }

    private void SetDescriptionData() =>
        deckDescObj.Setup(new(Texts[$"WeaponSO/MainPotion_{potionType}_Name"], Texts[$"WeaponSO/MainPotion_{potionType}_Desc"]));
}
