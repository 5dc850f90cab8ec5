namespace Game;

/// <summary>An icon beside a combatant: a status, an intent or an ability, with its number and tooltip. It comes from a pool and returns there.</summary>
public sealed class UIEntityBuffItem : Component
{
    private const float Faded = 0.5f;

    private Func<DescInfo>? describe;
    private Routine? colorChange;
    private Tween? glide;
    private Vector2 lastPlace;
    private float width;

    /// <summary>The letters of the template, and those of a number that has grown, which can be read before any landscape.</summary>
    private TextStyle letters = null!, grownLetters = null!;

    /// <summary>The icon has stood somewhere since it was taken from the pool.</summary>
    private bool isPlaced;

    /// <summary>The icon is on its way out; whatever still refreshes it comes too late.</summary>
    private bool isLeaving;

    /// <summary>The body of the icon, which the animations move.</summary>
    public required SceneObject entityBuffObj { get; init; }
    public required Image entityBuffIconImg { get; init; }

    /// <summary>The same picture again, for flashes.</summary>
    public required Image entityBuffEffImg { get; init; }
    public required Label entityBuffTxt { get; init; }
    public required DescriptionHandler descHandler { get; init; }
    public Color entityBuffColor { get; init; } = TextStyles.BrightPaper;
    public Color entityBuffTxtUpColor { get; init; } = TextStyles.Worse;
    public Color entityBuffTxtDownColor { get; init; } = TextStyles.Better;
    public Color entityBuffTxtDownRedColor { get; init; } = TextStyles.Worse;

    /// <summary>How far the picture steps aside for a number.</summary>
    public Vector2 roomForNumber { get; init; }

    /// <summary>How much wider the icon becomes with every further digit. Where it keeps its width, long numbers are smaller.</summary>
    public float roomForDigit { get; init; }

    /// <summary>Its status is over, and it has not quite gone.</summary>
    public bool IsVanishing { get; private set; }

    /// <summary>What the icon shows now.</summary>
    public BuffIcon BuffIcon { get; private set; }

    /// <summary>What the tooltip says now.</summary>
    public DescInfo DescInfo => describe?.Invoke() ?? default;

    public void ShowBuffItem(int value, BuffIcon buffIcon, bool showZero)
    {
        Show(buffIcon);
        Write(value, showZero);
        entityBuffTxt.Color = entityBuffColor;
    }

    public void ShowBuffItem(string text, BuffIcon buffIcon)
    {
        Show(buffIcon);
        Write(text);
    }

    /// <summary>The status acts: a flash, and its new number.</summary>
    public void UseBuffItem(int value)
    {
        Write(value);
        Session.Current.Tweens.KillAllOf(entityBuffIconImg);
        entityBuffIconImg.Flash(Color.White, 0.5f);
        Burst(2);
    }

    /// <summary>The number that is shown; 0 when there is none.</summary>
    public int GetValue() => int.TryParse(entityBuffTxt.Text, out var value) ? value : 0;

    /// <summary>Shows a number in the colour of its change.</summary>
    public void SetValueText(int resultValue, int preValue)
    {
        if (isLeaving) return;
        Write(resultValue);
        entityBuffTxt.Style = resultValue > preValue ? grownLetters : letters;
        entityBuffTxt.Color = resultValue > preValue ? grownLetters.Color : resultValue < preValue ? entityBuffTxtDownColor : entityBuffColor;
    }

    /// <summary>Shows a new number, lit for a moment. An icon that has gone has nothing to show.</summary>
    public void SetBuffValueText(int value)
    {
        if (!IsRunning) return;
        var isEmpty = entityBuffTxt.Text.Length == 0;
        var before = GetValue();
        if (!isEmpty && before == value) return;
        Write(value, showZero: true);
        colorChange?.Stop();
        colorChange = Start(LightNumber(isEmpty || before < value ? entityBuffTxtUpColor : entityBuffTxtDownRedColor));
        Punch();
    }

    public void SetTextVisibility(bool showText) => entityBuffTxt.Object.Active = showText;

    /// <summary>The status is over.</summary>
    public void HideBuffItem()
    {
        IsVanishing = true;
        Object.ScaleTo(0, 0.5f).Ease(Ease.InBack).OnComplete(() => Pools.Return(Object));
    }

    /// <summary>The intent has been carried out: nobody reads it any more.</summary>
    public void HidePatternItem()
    {
        (isLeaving, describe) = (true, null);
        descHandler.ClearAction();
        Write("");
        entityBuffIconImg.Color = Color.Clear;
        Burst(1.7f).OnComplete(() => Pools.Return(Object));
    }

    public void FadeBuffItem(bool fadeOn)
    {
        var alpha = fadeOn ? Faded : 1;
        entityBuffIconImg.Color = entityBuffIconImg.Color.WithAlpha(alpha);
        entityBuffTxt.Color = entityBuffTxt.Color.WithAlpha(alpha);
    }

    /// <summary>Gives the icon its tooltip, whose text is made when somebody asks.</summary>
    public void SetDescInfo(Func<DescInfo> describe)
    {
        this.describe = describe;
        descHandler.Explain(() => [Description.Of(DescInfo)]);
    }

    public void SetDescInfo(DescInfo buffInfo) => SetDescInfo(() => buffInfo);

    protected override void OnCreate()
    {
        (width, letters) = (Object.Rect!.Size.X, entityBuffTxt.Style);
        grownLetters = letters with { Color = TextStyles.Red, Edge = TextStyles.BrightPaper };
    }

    protected override void OnDisable()
    {
        isPlaced = isLeaving = false;
        GameDataManager.instance.DescManager.DestroyCheck(descHandler);
        SetTextVisibility(true);
    }

    /// <summary>When a neighbour comes or goes, the icon does not jump to its new place but glides there.</summary>
    protected override void OnLateUpdate()
    {
        var place = Object.LocalPosition;
        if (isPlaced && place != lastPlace)
        {
            glide?.Kill();
            entityBuffObj.LocalPosition += lastPlace - place;
            glide = entityBuffObj.MoveLocalTo(Vector2.Zero, 0.25f).Ease(Ease.OutCubic);
        }
        (isPlaced, lastPlace) = (true, place);
    }

    private void Show(BuffIcon buffIcon)
    {
        IsVanishing = false;
        BuffIcon = buffIcon;
        foreach (var image in (ReadOnlySpan<Image>)[entityBuffIconImg, entityBuffEffImg])
        {
            image.Picture = buffIcon.colorIcon;
            image.Enabled = buffIcon.colorIcon is not null;
        }
        Session.Current.Tweens.KillAllIn(Object);
        Object.LocalScale = Vector2.One;
        (entityBuffIconImg.Color, entityBuffIconImg.Look) = (Color.White, Look.Plain);
        entityBuffEffImg.Color = Color.Clear;
        entityBuffTxt.Style = letters;
        if (isPlaced) Punch();
        else Appear();
    }

    private void Appear()
    {
        entityBuffObj.LocalPosition = Vector2.Zero;
        entityBuffObj.LocalScale = Vector2.Zero;
        entityBuffObj.ScaleTo(1, 0.3f).Ease(Ease.OutBack);
    }

    private void Punch()
    {
        Session.Current.Tweens.KillAllOf(entityBuffObj);
        (entityBuffObj.LocalPosition, entityBuffObj.LocalScale) = (Vector2.Zero, Vector2.One);
        entityBuffObj.PunchScale(new(0.2f), 0.3f);
    }

    private Tween Burst(float size)
    {
        var image = entityBuffEffImg;
        Session.Current.Tweens.KillAllOf(image);
        Session.Current.Tweens.KillAllOf(image.Object);
        (image.Color, image.Object.LocalScale) = (Color.White, Vector2.One);
        image.FadeTo(0, 0.5f);
        return image.Object.ScaleTo(size, 0.5f);
    }

    private Steps LightNumber(Color color)
    {
        entityBuffTxt.Color = color;
        yield return Wait.Seconds(0.5f);
        entityBuffTxt.Color = entityBuffColor;
    }

    /// <summary>Runs whenever anything on the field changes, and then mostly with the number that stands there already.</summary>
    private void Write(int value, bool showZero = false)
    {
        if (value == 0) Write(showZero ? "0" : "");
        else if (value != GetValue()) Write(value.ToString());
    }

    private void Write(string text)
    {
        entityBuffTxt.Text = text;
        entityBuffTxt.Size = roomForDigit == 0 && text.Length > 2 ? 0.75f * entityBuffTxt.Style.Size : null;
        entityBuffIconImg.Object.LocalPosition = text.Length > 0 ? -roomForNumber : Vector2.Zero;
        if (!isLeaving) Object.Rect!.Size = Object.Rect.Size with { X = width + Math.Max(0, text.Length - 1) * roomForDigit };
    }
}
