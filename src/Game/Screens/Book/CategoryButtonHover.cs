/*
 * Makes one category button and moves it sideways to show hover and choice. UICodexPanel gives it
 * picture and term through Show, and tells each button through SetSelected whether it is the
 * chosen one. Pointer events and SetSelected both end in Lean, which slides the object between its
 * resting place and 12 units further right.
 */
namespace Game;

/// <summary>A category of the book. It leans towards the cards under the pointer, and while they are shown.</summary>
public sealed class CategoryButtonHover : Component
{
    private const float moveDistance = 12, duration = 0.2f;

    /// <summary>
    /// UICodexPanel.ShowTab writes the same colour for a closed tab, so the two should change
    /// together.
    /// </summary>
    private static readonly Color faded = Color.Hex("#6b5842");

    /// <summary>
    /// The resting X. Lean reckons from this and not from the current place, so a move that is
    /// broken off halfway does not add up with the next.
    /// </summary>
    private float _initialPosition;
    private bool _isSelected;

    public required Button Button { get; init; }
    public required Image Orb { get; init; }
    public required Label Name { get; init; }

    /// <summary>Worn paper behind the chosen one.</summary>
    public required Image Ground { get; init; }

    /// <param name="top">On the sheet.</param>
    public static CategoryButtonHover Make(float top)
    {
        var (button, ground, orb) = (new Button(), new Image { Color = Color.Hex("#d9c499") }, new Image { KeepsShape = true });
        var name = new Label { Style = TextStyles.CardName with { Size = 24 }, Align = TextAlign.Left, Wraps = false };
        var category = new CategoryButtonHover { Button = button, Orb = orb, Name = name, Ground = ground };
        _ = new SceneObject("Category")
        {
            Rect = UIRect.Box(186, top, 276, 88),
            Components = [button, category, ground],
            Children =
            [
                new("Orb") { Rect = UIRect.Box(new(276, 88), 9, 7, 74, 74), Components = [orb] },
                new("Name") { Rect = UIRect.Fill(96, 0, 8, 0), Components = [name] },
            ],
        };
        // Can only be read once the object exists, and has to be read before the first Lean.
        category._initialPosition = category.Object.Rect!.AnchoredPosition.X;
        return category;
    }

    public void Show(string picture, string term)
    {
        Orb.Picture = Assets.Picture(picture);
        Name.Term = term;
    }

    /// <summary>
    /// Has to reach the button that loses the choice as well, or it would stay out and red.
    /// </summary>
    public void SetSelected(bool isSelected)
    {
        _isSelected = Ground.Enabled = isSelected;
        Name.Color = isSelected ? TextStyles.Red : faded;
        Lean(isSelected);
    }

    protected override void OnPointerEnter(PointerEvent e) => Lean(true);
    /// <summary>
    /// The chosen button stays out when the pointer leaves, the others go back.
    /// </summary>
    protected override void OnPointerExit(PointerEvent e) => Lean(_isSelected);

    private void Lean(bool isOut)
    {
        // Ends a move still under way, which would otherwise pull the same X towards another goal.
        Session.Current.Tweens.KillAllOf(Object);
        Object.Rect!.MoveXTo(_initialPosition + (isOut ? moveDistance : 0), duration).Ease(Ease.OutCubic).OnRealTime();
    }
}
