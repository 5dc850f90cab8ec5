namespace Game;

/// <summary>The card of a ward. Holding it shows what an upgrade would make of the ward; one card does so at a time.</summary>
public sealed class UIDeckItemSlot : UIBaseItemSlot
{
    private const float FadeTime = 0.2f;

    private readonly Picture star = Assets.Picture("hud-star"), emptyStar = Assets.Picture("hud-star-empty");
    private DeckData deckData = null!;
    private DeckListMode currentMode = DeckListMode.Select;
    private bool isHovering, isShowingUpgradeResult, showNextDesc;
    private bool isUpgradePreviewAllowed = true;
    private Sequence? previewSequence;

    public required Image bgImg { get; init; }
    public required Image lineImg { get; init; }

    /// <summary>One for each upgrade that the ward can have.</summary>
    public Image[] Stars { get; init; } = [];
    public Label? CooldownText { get; init; }

    /// <summary>Lies over a card that cannot be chosen.</summary>
    public SceneObject? Shade { get; init; }

    /// <summary>A burst for an upgrade, and the light that stays.</summary>
    public Particles? upgradeParticle { get; init; }
    public Particles? upgradeGlowParticle { get; init; }

    public bool IsPreviewingUpgrade { get; private set; }

    /// <summary>The tooltip tells how to see the upgrade, for screens that do not.</summary>
    public bool HasUpgradeHint { get; set; }

    /// <summary>There is an upgrade, and holding the card shows it.</summary>
    public bool CanPreview => isUpgradePreviewAllowed && currentMode != DeckListMode.Upgrade && !deckData.IsUpgraded && deckData.SO.MaxLevel() > 0;

    /// <summary>The copy whose text stands here. The book tells what all copies have in common.</summary>
    private DeckData? Copy => currentMode == DeckListMode.Book ? null : deckData;

    private static Shared Common => Session.Current.State<Shared>();

    public void Setup(DeckData deckData, DeckListMode mode)
    {
        (this.deckData, currentMode) = (deckData, mode);
        (IsPreviewingUpgrade, isUpgradePreviewAllowed) = (false, true);
        for (var i = 0; i < Stars.Length; i++) Stars[i].Object.Active = i < deckData.SO.MaxLevel() && deckData.SO.Rarity != eObjectRarity.Curses;
        UpdateEffectText(showNext: false, force: true);
        Toggle.Changed -= ShowTickedLevel;
        if (mode == DeckListMode.Upgrade) Toggle.Changed += ShowTickedLevel;
    }

    public DeckData GetDeckData() => deckData;
    public void SetUpgradePreviewAllowed(bool isAllowed) => isUpgradePreviewAllowed = isAllowed;

    public void SetInteractable(bool isInteractable)
    {
        Toggle.IsInteractable = isInteractable;
        Shade?.Active = !isInteractable;
    }

    /// <summary>Shows the level that the ward has just reached, and what that has changed.</summary>
    public void ShowFinalUpgradeResultText()
    {
        isShowingUpgradeResult = true;
        UpdateEffectText(showNext: true, force: true);
    }

    public void AnimateIn(float duration)
    {
        Object.LocalScale = Vector2.Zero;
        Object.ScaleTo(1, duration).Ease(Ease.OutBack);
    }

    public void PlayUpgradeParticle() => Flare(AudioController.Sounds.deckUpgrade);

    /// <summary>The ward has become another one.</summary>
    public void PlayChangeParticle() => Flare(new("change"));

    /// <summary>Shows the next level, or ends that.</summary>
    public void PreviewChange()
    {
        if (IsPreviewingUpgrade) ClosePreview();
        else StartPreviewingUpgrade();
    }

    public void StartPreviewingUpgrade()
    {
        if (!CanPreview) return;
        if (Common.currentActiveItem.Alive() is { } other && other != this) other.ClosePreview();
        Common.currentActiveItem = this;
        IsPreviewingUpgrade = true;
        AnimateUpgradePreview(showUpgrade: true, updatePopup: true);
    }

    public void ClosePreview()
    {
        if (!IsPreviewingUpgrade) return;
        IsPreviewingUpgrade = false;
        AnimateUpgradePreview(showUpgrade: false, updatePopup: isHovering);
        EndPreview();
    }

    /// <summary>Shows the next level as long as the card is held, where there is one.</summary>
    public bool Hold()
    {
        StartPreviewingUpgrade();
        return IsPreviewingUpgrade;
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        Texts.LanguageChanged += RefreshTexts;
        descHandler.SetDescAction(SetDescItemList);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Texts.LanguageChanged -= RefreshTexts;
        Toggle.Changed -= ShowTickedLevel;
        previewSequence?.Kill();
        descText.Color = descText.Color.WithAlpha(1);
        IsPreviewingUpgrade = false;
        EndPreview();
    }

    protected override void OnPointerEnter(PointerEvent e)
    {
        base.OnPointerEnter(e);
        isHovering = true;
    }

    protected override void OnPointerExit(PointerEvent e)
    {
        base.OnPointerExit(e);
        isHovering = false;
    }

    private void Flare(AudioClip? sound)
    {
        GameDataManager.instance.KeyManager.VibrationController();
        AudioController.PlaySound(sound);
        upgradeParticle?.Restart();
        upgradeGlowParticle?.Object.Active = true;
    }

    /// <summary>Shows the text of the present level or of the next one. Without force only when that changes.</summary>
    private void UpdateEffectText(bool showNext, bool force)
    {
        var wantsNext = IsPreviewingUpgrade || showNext;
        if (!force && wantsNext == showNextDesc) return;
        showNextDesc = wantsNext;
        var (ward, level) = (deckData.SO, deckData.UpgradeLevel);
        if (wantsNext) Write(isBetter: true, ward.UpgradeDesc(isShowingUpgradeResult ? Math.Max(level - 1, 0) : level, Copy));
        else Write(deckData.IsUpgraded, deckData.IsUpgraded ? ward.UpgradeDesc(level - 1, Copy) : ward.GetDynamicEffectDesc(Copy));
    }

    private void Write(bool isBetter, string text)
    {
        if (deckData.SO is ScrollSO { VisualSO: { } look } scroll) look.Show(scroll, isBetter, bgImg, iconImge, lineImg);
        nameText.Text = deckData.SO.NameAt(isBetter ? 1 : 0);
        nameText.Color = isBetter ? TextStyles.Jade : TextStyles.Red;
        descText.Text = CardText.Of(text);
        var level = isBetter ? Math.Max(1, deckData.UpgradeLevel) : 0;
        var cooldown = deckData.SO.GetCooldown(level);
        CooldownText?.Text = cooldown.ToString();
        CooldownText?.Color = cooldown < deckData.SO.GetCooldown(0) ? TextStyles.Better : TextStyles.Figure.Color;
        for (var i = 0; i < Stars.Length; i++) Stars[i].Picture = i < level ? star : emptyStar;
    }

    private void RefreshTexts() => UpdateEffectText(isShowingUpgradeResult || (currentMode == DeckListMode.Upgrade ? Toggle.IsOn : showNextDesc), force: true);

    /// <summary>A card that is ticked for an upgrade shows what becomes of it.</summary>
    private void ShowTickedLevel(bool isTicked)
    {
        isShowingUpgradeResult = false;
        UpdateEffectText(isTicked, force: false);
    }

    /// <summary>Fades name, text and line over into those of another level.</summary>
    private void AnimateUpgradePreview(bool showUpgrade, bool updatePopup)
    {
        previewSequence?.Kill();
        previewSequence = new Sequence(this);
        Fade(0);
        previewSequence.AppendCall(() =>
        {
            UpdateEffectText(showUpgrade, force: true);
            (nameText.Color, lineImg.Color) = (nameText.Color.WithAlpha(0), lineImg.Color.WithAlpha(0)); // they have new colours now
            if (updatePopup && isHovering) SetDescItemList();
        });
        Fade(1);

        void Fade(float alpha) =>
            previewSequence.Append(nameText.FadeTo(alpha, FadeTime)).Join(descText.FadeTo(alpha, FadeTime)).Join(lineImg.FadeTo(alpha, FadeTime));
    }

    private void EndPreview()
    {
        if (Common.currentActiveItem == this) Common.currentActiveItem = null;
    }

    private void SetDescItemList() => GameDataManager.instance.DescManager.OpenAdditionalDescriptionPopup(
        descHandler, Object, descText.Text, showUpgradePreview: HasUpgradeHint && CanPreview, isRevertMode: IsPreviewingUpgrade);

    private sealed class Shared
    {
        /// <summary>The card that shows its next level.</summary>
        public UIDeckItemSlot? currentActiveItem;
    }
}

/// <summary>What a card is shown for.</summary>
public enum DeckListMode { Remove, Select, ViewOnly, Upgrade, UpgradeAll, Reroll, Relic, CloneDeck, Book }
