/*
 * Runs one book on the slot screen: it shows what the saves hold, lifts under the pointer and
 * plays the opening, burning and refusing. Refresh reads the saves and picks the empty or the used
 * look, then hands the run to ShowRun. BurnDown ends in Refresh, so the book always returns with
 * what the saves hold by then. Choosing the book only calls Clicked; what follows is left to
 * whoever set it. The parts come from SlotBook, whose holder carries the entrance.
 */
namespace Game;

/// <summary>One of the three slots: a school book with all that was found in it, and the run that goes on. It opens for whoever chooses it.</summary>
public sealed class SlotItemBtn : FocusableBase
{
    private const float HoverTime = 0.3f, Lift = 12, FillTime = 0.8f, BurnTime = 0.6f;

    /// <summary>
    /// The lift or fall under way, kept so that Light can stop it before starting the opposite one.
    /// </summary>
    private Tween? lifting;

    /// <summary>The number of the slot: 0, 1 or 2.</summary>
    public required int itemType { get; init; }

    /// <summary>What is written in a book that is in use, and the look of one that is not.</summary>
    public required SceneObject slotItemDataPanel { get; init; }
    public required SceneObject slotItemEmptyPanel { get; init; }

    public required Image slotItemProgressImg { get; init; }
    public required Label slotItemProgressTxt { get; init; }
    public required Label slotItemDeckProgressTxt { get; init; }
    public required Label slotItemRelicProgressTxt { get; init; }

    /// <summary>Fills up along the spine, with a star at its end.</summary>
    public required Image slotItemFillBgImg { get; init; }
    public required SceneObject slotItemFillMarker { get; init; }

    public required FigureSprite slotItemCharacterProfileImg { get; init; }
    public required Animator slotItemProfileAnimator { get; init; }

    /// <summary>In place of a pupil whom the game does not know.</summary>
    public required SceneObject slotItemLockImg { get; init; }
    public required SceneObject slotItemCharacterPanel { get; init; }
    public required SceneObject slotItemCharacterNoData { get; init; }
    public required Label slotItemCharacterNameTxt { get; init; }
    public required Image slotItemCharacterWeaponImg { get; init; }
    public required Label slotItemCharacterInfoTxt { get; init; }
    public required Button slotItemDeleteBtn { get; init; }

    public Action? Clicked { get; set; }

    /// <summary>Lets the book drop in.</summary>
    public SlideInUI Entrance => Object.Parent!.Get<SlideInUI>()!;

    private static GameDataManager Game => GameDataManager.instance;

    /// <summary>Shows what the slot holds now.</summary>
    public void Refresh()
    {
        var isEmpty = Game.Saves.IsEmpty(itemType);
        // Makes the book whole again, which matters after BurnDown left it mostly dissolved.
        Burn(0);
        slotItemEmptyPanel.Active = isEmpty;
        slotItemDataPanel.Active = slotItemDeleteBtn.Object.Active = !isEmpty;
        if (isEmpty) return;

        var slot = Game.Saves.Slots[itemType];
        var (wards, relics) = (slot.GetDeckProgress(), slot.GetRelicProgress());
        // Whole division drops the half: 35 and 40 give 37.
        var total = (wards + relics) / 2;
        slotItemProgressTxt.Text = total + "%";
        slotItemDeckProgressTxt.Text = wards + "%";
        slotItemRelicProgressTxt.Text = relics + "%";
        slotItemProgressImg.Picture = Assets.Picture("hud-orb-" + Mark(total));
        // The star marks the edge of the filling, so it is hidden when the bar is empty or full.
        slotItemFillMarker.Active = total is > 0 and < 100;
        // Bar and star go back to the start, and the tween then drives both through Fill. A total
        // of 37 ends at 0.37.
        Fill(0);
        TweenKinds.Number(Object, FillTime, () => slotItemFillBgImg.Fill, Fill, total / 100f).Delay(0.2f).Ease(Ease.OutCubic);
        // A slot can be in use without a run; the lookup then gives null and ShowRun shows the
        // note instead.
        ShowRun(Game.Saves.Runs.GetValueOrDefault(itemType));
    }

    /// <summary>Its run goes on.</summary>
    public void Open()
    {
        slotItemDeleteBtn.Object.Active = false;
        Object.ScaleTo(1.08f, 0.4f);
    }

    /// <summary>Nothing is left of the book.</summary>
    public void BurnDown()
    {
        // Hidden at once, so that it cannot be pressed again while the book burns.
        slotItemDeleteBtn.Object.Active = false;
        // The burning starts from 0 and stops at 0.8. Refresh then reads the saves, so the slot
        // must be emptied before the tween ends for the empty book to drop in.
        TweenKinds.Number(Object, BurnTime, () => 0, Burn, 0.8f).Ease(Ease.Linear).OnComplete(() =>
        {
            Refresh();
            Entrance.PlayAnimation();
        });
    }

    /// <summary>The slot does not open, and shows why.</summary>
    public void Refuse()
    {
        AudioController.PlayUISound(AudioController.Sounds.uiTap);
        Object.ShakePosition(0.2f, new(10, 0));
        // The padlock is visible only for a run with an unknown pupil, and there it points to the
        // reason.
        slotItemLockImg.PunchScale(new(0.4f), 0.3f, vibrato: 3);
    }

    public override void OnClick() => Clicked?.Invoke();

    protected override void OnEnable()
    {
        base.OnEnable();
        // Undoes a lift that was left over when the book was disabled.
        Object.Rect!.AnchoredPosition = Vector2.Zero;
        // The figure stands still until the pointer enters; Light sets it going.
        slotItemProfileAnimator.Speed = 0;
    }

    protected override void OnPointerEnter(PointerEvent e) => Light(true);
    protected override void OnPointerExit(PointerEvent e) => Light(false);
    protected override void OnPointerClick(PointerEvent e) => OnClick();

    private void Light(bool isOn)
    {
        if (isOn) AudioController.PlayUISound(AudioController.Sounds.uiTap);
        slotItemProfileAnimator.Speed = isOn ? 1 : 0;
        // Without this a quick enter and exit would leave two tweens moving the same rect.
        lifting?.Kill();
        lifting = Object.Rect!.MoveYTo(isOn ? Lift : 0, HoverTime).Ease(Ease.OutBack);
    }

    private void ShowRun(StageProgressData? run)
    {
        // An index outside the catalogue gives null, not an exception, and leads to the padlock
        // and the name "???".
        var pupil = run is null ? null : Game.Catalogue.Characters.ElementAtOrDefault(run.selectCharacter);
        slotItemCharacterNoData.Active = run is null;
        slotItemCharacterPanel.Active = run is not null;
        slotItemCharacterProfileImg.Object.Active = slotItemCharacterWeaponImg.Object.Active = pupil is not null;
        // Three cases: no run shows the note, a run with a known pupil shows figure and weapon,
        // and a run with an unknown one shows the padlock while its place and time are still
        // written.
        slotItemLockImg.Active = run is not null && pupil is null;
        if (run is null) return;
        slotItemCharacterInfoTxt.Text = Texts.Format("Title/SlotPanel_SLI_Character_Info", $"{run.Stage.Act}-{run.Stage.Place}", Util.FormatTime(run.playTime), run.selectLevel);
        slotItemCharacterNameTxt.Text = pupil is null ? "???" : Texts["CharacterSO/PlayerCharacter_Name_" + pupil.CodeName];
        if (pupil is null) return;
        slotItemCharacterProfileImg.Drawing = pupil.Figure;
        // Moves the figure by its eye height times its scale, so that the eyes meet the middle of
        // the window: a height of 50 at scale 2.156 gives -107.8.
        slotItemCharacterProfileImg.Object.Rect!.AnchoredPosition = new(0, -pupil.EyeHeight * slotItemCharacterProfileImg.Object.LocalScale.Y);
        slotItemCharacterWeaponImg.Picture = pupil.WeaponSO!.Icon;
    }

    private void Fill(float share)
    {
        slotItemFillBgImg.Fill = share;
        // The star follows the end of the filling: at 0.37 of a width of 520 it stands at 192.4.
        slotItemFillMarker.Rect!.AnchoredPosition = new(share * slotItemFillBgImg.Object.Rect!.Size.X, 0);
    }

    private void Burn(float share)
    {
        // Inactive parts are included, because Refresh may turn on a panel that was hidden during
        // the burning, and it has to come back whole too.
        foreach (var renderer in Object.GetAllInChildren<Renderer>(includeInactive: true)) renderer.Look = Look.Plain with { Dissolve = share };
    }

    /// <summary>
    /// Steps of 20: 0 to 19 is basic, 37 gives 1 and so common, and 80 or more is event.
    /// </summary>
    private static string Mark(int progress) => (progress / 20) switch { 0 => "basic", 1 => "common", 2 => "uncommon", 3 => "rare", _ => "event" };
}
