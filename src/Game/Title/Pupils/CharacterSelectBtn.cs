/*
 * Builds one portrait button of the row of pupils and keeps its locked and chosen states. Make
 * creates the tree for a pupil, or for an empty desk when it gets none. SetLocked decides shadow,
 * padlock and tooltip, while SetSelected animates the frame. Clicks and OnClick end in the same
 * place, which either calls Clicked or refuses, depending on IsLocked.
 */
namespace Game;

/// <summary>The portrait of a pupil to choose. Of those who cannot be played yet it shows the shadow, and tells what brings them out.</summary>
public sealed class CharacterSelectBtn : FocusableBase
{
    /// <summary>
    /// Enlarges the figure, and also multiplies its eye height when the figure is moved, so that
    /// the eyes stay at the middle of the window. Changing only one of the two uses would shift the
    /// face.
    /// </summary>
    private const float Scale = 1.2f;

    private static readonly Color shadow = Color.Hex("#4f4682");

    /// <summary>
    /// Names the scene object and ends the text keys of the tooltip, so the texts must exist under
    /// this very name, "EmptyDesk" included.
    /// </summary>
    public required string currentCodeName { get; init; }
    public required DescriptionHandler descHandler { get; init; }

    /// <summary>None for a desk at which nobody sits.</summary>
    public FigureSprite? characterSelectProfileImg { get; init; }
    public required SceneObject characterSelectLockImg { get; init; }

    /// <summary>The frame around the chosen one.</summary>
    public required Image characterSelectLineImg { get; init; }

    public Action? Clicked { get; set; }

    public bool IsLocked { get; private set; }

    /// <param name="pupil">None for the last desk.</param>
    /// <param name="place">Counted from the left.</param>
    public static CharacterSelectBtn Make(PlayerCharacterSO? pupil, int place)
    {
        // The frame is there from the start but transparent; SetSelected fades it in.
        var (line, handler) = (new Image("hud-card-chosen") { Color = Color.White.WithAlpha(0) }, new DescriptionHandler());
        var figure = pupil is null ? null : new FigureSprite(pupil.Figure);
        var hasLockAlone = !figure.Exists;
        // Without a figure the padlock stands large in the middle; with one it is smaller and
        // moved 50 away from the centre.
        var padlock = new SceneObject("Lock") { Rect = UIRect.At(0, hasLockAlone ? 0 : -50, hasLockAlone ? 84 : 56, hasLockAlone ? 84 : 56), Components = [new Image("hud-lock")] };
        var button = new CharacterSelectBtn
        {
            currentCodeName = pupil?.CodeName ?? "EmptyDesk", descHandler = handler, characterSelectProfileImg = figure,
            characterSelectLockImg = padlock, characterSelectLineImg = line,
        };
        _ = new SceneObject(button.currentCodeName)
        {
            Rect = UIRect.Box(266 + 186 * place, 872, 168, 188, Anchors.BottomLeft),
            Components =
            [
                new Image("hud-tip"), handler, button, new UIButtonAnimation { focusScale = 1.06f },
                new SlideInUI { direction = SlideDirection.BottomToTop, slideDistance = 40, duration = 0.3f, delay = 0.06f * place },
            ],
            Children =
            [
                new("Window")
                {
                    Rect = UIRect.Fill(14),
                    Components = [new Mask()],
                    Children = figure.Exists ?
                    [
                        new("Pupil") { Rect = new() { AnchoredPosition = new(0, -Scale * pupil!.EyeHeight) }, LocalScale = new(Scale), Components = [figure] },
                    ] : [],
                },
                padlock,
                new("Line") { Rect = UIRect.Fill(-8), Components = [line] },
            ],
        };
        return button;
    }

    public void SetSelected(bool isSelected)
    {
        characterSelectLineImg.FadeTo(isSelected ? 1 : 0, 0.3f);
        if (!isSelected) return;
        // The frame jumps to 1.3 and shrinks back to 1 while it fades in, so it seems to close
        // around the portrait. Losing the choice only fades it.
        characterSelectLineImg.Object.LocalScale = new(1.3f);
        characterSelectLineImg.Object.ScaleTo(1, 0.3f);
    }

    public void SetLocked(bool isLocked)
    {
        // OnClick reads this flag; it is false until SetLocked is first called.
        IsLocked = isLocked;
        characterSelectLockImg.Active = isLocked;
        // The flash colour covers the figure wholly at alpha 1 and not at all at 0. The empty desk
        // has no figure, so the step is skipped.
        characterSelectProfileImg?.Look = Look.Plain with { Flash = shadow.WithAlpha(isLocked ? 1 : 0) };
        if (isLocked) descHandler.Explain("CharacterSO/PlayerCharacter_Name_" + currentCodeName, "CharacterSO/PlayerCharacter_Unlock_" + currentCodeName);
        else descHandler.ClearAction();
    }

    public override void OnClick()
    {
        if (IsLocked) Refuse();
        else Clicked?.Invoke();
    }

    protected override void OnPointerClick(PointerEvent e) => OnClick();

    private void Refuse()
    {
        Log.Info("잠긴 캐릭터입니다.");
        // A refused click is answered by the sound and the shaking padlock, and Clicked is not
        // called.
        AudioController.PlayUISound(AudioController.Sounds.uiTap);
        characterSelectLockImg.ShakePosition(0.2f, new(8, 0));
    }
}
