/*
 * Shows the figures of the run and follows them through the events for gold, HP and language, to
 * which it listens while enabled. A changed number flashes and counts from the remembered value to
 * the new one. RefreshUI forgets the remembered values, so a new language or an explicit refresh
 * writes the numbers without counting. The tooltips are set separately, by SetDescriptionData.
 */
namespace Game;

/// <summary>The upper edge of the screen: act, watch, coins and HP. Changed numbers count up or down to their new value.</summary>
public sealed class UIStageInfoPanel : Component
{
    private const float FlashTime = 0.2f, CountTime = 0.4f;

    /// <summary>What was shown last; nothing yet after a refresh, and the next number then appears at once.</summary>
    private int? prevGold;
    /// <summary>
    /// X is the current HP, Y the maximum.
    /// </summary>
    private Vector2? prevHp;
    /// <summary>
    /// Kept so that a new change can stop the count still running on the same label.
    /// </summary>
    private Tween? goldCount, hpCount;
    private StageProgressData? run;

    public required Label stageTxt { get; init; }
    public required Label difficultyTxt { get; init; }
    public required Label goldTxt { get; init; }
    public Label? hpTxt { get; init; }
    public required DescriptionObject stageDescObj { get; init; }
    public required DescriptionObject abyssDescObj { get; init; }
    public required DescriptionObject goldDescObj { get; init; }
    public DescriptionObject? hpDescObj { get; init; }

    /// <summary>The strip is still there, and may change its language, when the run has ended.</summary>
    private StageProgressData Run => run ??= GameDataManager.instance.Saves.Run;

    /// <summary>The act and the number of the place in it.</summary>
    private string Stage => Texts.Format("InfoDesc/Desc_Stage", Run.Stage.Act, Run.Stage.Place);

    public void RefreshUI()
    {
        stageTxt.Text = Stage;
        difficultyTxt.Text = Run.selectLevel.ToString();
        // At level 0 the whole entry disappears, icon and tooltip included.
        abyssDescObj.Object.Active = Run.selectLevel > 0;
        (prevGold, prevHp) = (null, null);
        UpdateAllTexts();
    }

    public void SetDescriptionData()
    {
        stageDescObj.Setup(new(Texts["InfoDesc/Title_Stage"], Stage));
        abyssDescObj.Setup(new(Texts["InfoDesc/Title_Abyss"], Texts.Format("InfoDesc/Desc_AbyssLevel", Run.selectLevel)));
        hpDescObj?.Setup(new(Texts["InfoDesc/Title_Health"], Texts["InfoDesc/Desc_Health"]));
        goldDescObj.Setup(new(Texts["InfoDesc/Title_Gold"], Texts["InfoDesc/Desc_Gold"]));
    }

    protected override void OnEnable()
    {
        InfoUIEventDispatcher.OnGoldChanged += UpdateGoldText;
        InfoUIEventDispatcher.OnHpChanged += UpdateHpText;
        Texts.LanguageChanged += ChangeLanguage;
        // Catches up with changes whose events came while the panel was disabled.
        UpdateAllTexts();
    }

    protected override void OnStart() => ChangeLanguage();

    protected override void OnDisable()
    {
        InfoUIEventDispatcher.OnGoldChanged -= UpdateGoldText;
        InfoUIEventDispatcher.OnHpChanged -= UpdateHpText;
        Texts.LanguageChanged -= ChangeLanguage;
    }

    private void ChangeLanguage()
    {
        RefreshUI();
        SetDescriptionData();
    }

    private void UpdateAllTexts()
    {
        UpdateGoldText();
        UpdateHpText();
    }

    private void UpdateGoldText()
    {
        var gold = Run.gold;
        // An old count must stop first, or two would write to one label. prevGold takes the new
        // amount only when a count completes, so until then the next one starts from the last
        // finished amount.
        goldCount?.Kill();
        if (prevGold is not { } before)
        {
            goldTxt.Text = gold.ToString();
            prevGold = gold;
            return;
        }
        FlashText(goldTxt, gold > before ? TextStyles.Better : TextStyles.Worse);
        goldCount = TweenKinds.Number(goldTxt, CountTime, () => before, value => goldTxt.Text = ((int)value).ToString(), gold).OnComplete(() => prevGold = gold);
    }

    private void UpdateHpText()
    {
        // Does nothing without an HP label or before the run has stats.
        if (!hpTxt.Exists || Run.saveStats is not { } stats) return;
        var hp = new Vector2(stats.CurrentHp, stats.MaxHp);
        hpCount?.Kill();
        // Unchanged HP are written at once, without a flash. This also sets the label right when
        // HP return to the old value during a count.
        if (prevHp is not { } before || hp == before)
        {
            Write(hp);
            prevHp = hp;
            return;
        }
        // Current HP decide, and the maximum only when they are equal: from 30/50 to 25/60 is a
        // loss, from 30/50 to 30/60 a gain.
        var isMore = hp.X != before.X ? hp.X > before.X : hp.Y > before.Y;
        // A gain in the maximum alone takes the label's own colour, so only the count shows it.
        FlashText(hpTxt, !isMore ? TextStyles.Worse : hp.X != before.X ? TextStyles.Better : hpTxt.Style.Color);
        // Counts a share from 0 to 1, so that both numbers move together: from 40/50 to 30/60, a
        // share of 0.5 shows 35/55.
        hpCount = TweenKinds.Number(hpTxt, CountTime, () => 0, t => Write(Vector2.Lerp(before, hp, t)), 1).OnComplete(() => prevHp = hp);

        void Write(Vector2 shown) => hpTxt.Text = $"{Rounding.RoundEven(shown.X)}/{Rounding.RoundEven(shown.Y)}";
    }

    /// <summary>
    /// Two steps of 0.2 seconds, there and back, last as long as the count.
    /// </summary>
    private static void FlashText(Label text, Color color) =>
        new Sequence(text).Append(text.ColorTo(color, FlashTime)).Append(text.ColorTo(text.Style.Color, FlashTime));
}
