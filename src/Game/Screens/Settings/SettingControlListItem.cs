/*
 * Builds one entry of the list of control schemes and shows whether it is chosen or hovered. It
 * decides nothing itself: SettingControlsManager answers the click of scpItemBtn and calls
 * SetSelected on the entries. Choice and hovering are kept as two flags, which Grow joins into one
 * scale. The tweens run on real time, so they do not depend on the game's clock.
 */
namespace Game;

/// <summary>A control scheme to choose.</summary>
public sealed class SettingControlListItem : IPointerHandler
{
    private const float RestScale = 0.9f;

    private static readonly Color pale = Color.Hex("#cfc3d8");

    private bool isHovered;

    public required Image scpItemBgImg { get; init; }
    public required SceneObject scpItemIconImg { get; init; }
    public required Label scpItemTxts { get; init; }

    /// <summary>Fills up, and is stamped, when the entry is chosen.</summary>
    public required Image scpItemSelectedImg { get; init; }
    public required Image scpItemSelectImgs { get; init; }
    public required Button scpItemBtn { get; init; }

    public bool isSelected { get; private set; }

    /// <param name="icon">What the player would have in hand.</param>
    public static SettingControlListItem Make(string term, UIRect place, SceneObject icon)
    {
        // The size that the children are measured against, so it must match the size of the place
        // that is handed in. The name ends at 170 + 370 = 540, before the seal, which begins at
        // 560.
        Vector2 page = new(660, 120);
        var (ground, ink, seal) = (new Image("hud-tip"), new Image { Color = Color.Hex("#43345c") }, new Image("hud-check"));
        var (button, name) = (new Button(), new Label { Term = term, Style = TextStyles.Caption with { Size = 32, Color = pale }, Align = TextAlign.Left });
        var item = new SettingControlListItem
        {
            scpItemBgImg = ground, scpItemIconImg = icon, scpItemTxts = name, scpItemSelectedImg = ink,
            scpItemSelectImgs = seal, scpItemBtn = button,
        };
        _ = new SceneObject(term)
        {
            Rect = place,
            Components = [ground, button, item, new FocusableButton()],
            Children =
            [
                new("Ink") { Rect = UIRect.Fill(19), Components = [ink] },
                icon,
                new("Name") { Rect = UIRect.Box(page, 170, 10, 370, 100), Components = [name] },
                new("Seal") { Rect = UIRect.Box(page, 560, 29, 62, 62), Components = [seal] },
            ],
        };
        // Ink and seal have no state of choice yet; the first SetSelected gives it to them.
        return item;
    }

    /// <param name="atOnce">It has been so all the time.</param>
    public void SetSelected(bool isOn, bool atOnce = false)
    {
        // Must be set before Grow, which reads it to find the scale.
        isSelected = isOn;
        // At once means tweens of zero seconds, so both cases take the same path. Otherwise the
        // ink fills in 0.3 seconds, while the seal and the scale take 0.5.
        var (fade, fill) = atOnce ? (0, 0) : (0.5f, 0.3f);
        scpItemSelectImgs.FadeTo(isOn ? 1 : 0, fade).OnRealTime();
        scpItemSelectedImg.FillTo(isOn ? 1 : 0, fill).OnRealTime();
        scpItemTxts.Color = isOn ? TextStyles.BrightPaper : pale;
        Grow(fade);
    }

    /// <summary>Nobody can play with what is not there.</summary>
    public void Refuse()
    {
        // Leaves the choice as it is; only the sound and the shaking icon answer the press.
        AudioController.PlayUISound(AudioController.Sounds.uiTap);
        scpItemIconImg.ShakePosition(0.2f, new(8, 0)).OnRealTime();
    }

    /// <summary>
    /// Empty because the button on the same object reports the click.
    /// </summary>
    protected override void OnPointerClick(PointerEvent e) { }
    protected override void OnPointerEnter(PointerEvent e) => Hover(true);
    protected override void OnPointerExit(PointerEvent e) => Hover(false);

    private void Hover(bool isOn)
    {
        isHovered = isOn;
        Grow(0.3f);
    }

    /// <summary>
    /// Either flag is enough for full size: a chosen entry stays at 1 when the pointer leaves it,
    /// and any other goes back to 0.9.
    /// </summary>
    private void Grow(float seconds) => Object.ScaleTo(isSelected || isHovered ? 1 : RestScale, seconds).Ease(Ease.OutBack).OnRealTime();
}
