namespace Game;

public enum eStatusType { Buff, DeBuff }

/// <summary>The moments at which statuses tick. None and OnEffectActive never tick by themselves.</summary>
public enum eBuffTickTiming
{
    None,
    OnTurnStart,
    OnTurnEnd,
    OnMyTurnStart,
    OnMyTurnEnd,
    OnEffectActive,
    OnTakeDamage,
    OnCauseDamage,
    OnOpponentTurnEnd,
    OnBeforeShieldDisappear,
}

public enum eBuffStackingBehavior
{
    /// <summary>Every live status of the type ticks.</summary>
    None,

    /// <summary>Only the oldest one ticks, so they run out one after the other.</summary>
    NewInstanceFIFO,
}

/// <summary>What a status is: its type, when it ticks, how applications add up, and how its icon looks.</summary>
public sealed class BuffSO : Definition, IHasTerms, IChecked
{
    private readonly StatusBase? status;
    private Template? sign;

    /// <summary>The template of the status; none where the definition only governs what carries the effects of a ward.</summary>
    public StatusBase? Status
    {
        get => status;
        init
        {
            status = value;
            value?.statusSO = this;
        }
    }

    /// <summary>The only side that bears the status like this, in place of what is said for both.</summary>
    public eEntityControlType? Bearer { get; init; }

    /// <summary>The term of the status's name, for statuses that bring their own.</summary>
    public string DisplayName { get; init; } = "";

    /// <summary>What the term of its title is called; like its type, where nothing else is said.</summary>
    public string Title { get => field.Length > 0 ? field : Type.ToString(); init; } = "";

    /// <summary>The same for its text.</summary>
    public string Text { get => field.Length > 0 ? field : Type.ToString(); init; } = "";

    internal (string Title, string Text) Terms =>
        ("PatternNameDesc/Keyword_" + Title, (StatusType == eStatusType.Buff ? "PatternInfoDesc/Buff_" : "PatternInfoDesc/Debuff_") + Text);

    IEnumerable<string> IHasTerms.Terms =>
    [
        .. DisplayName.Length > 0 ? ["PatternNameDesc/" + DisplayName] : Array.Empty<string>(),
        .. Status?.Terms is var (title, text) ? [title, text] : Array.Empty<string>(),
    ];

    IEnumerable<string> IChecked.Faults => HideIcon || GetIcon().colorIcon is not null ? [] : [BuffDatabaseSO.Missing(Type)];

    /// <summary>The picture of statuses that bring their own icon.</summary>
    public Picture? BuffIcon { get; init; }

    public eBuffTickTiming TickTiming { get; init; }
    public eStatusType StatusType { get; init; }
    public eBuffStackingBehavior StackingBehavior { get; init; }

    /// <summary>The icon stands in the row of statuses that last some turns, as it always does when it shows them.</summary>
    public bool HaveTurn { get => field || IsDisplayTurn; init; }

    /// <summary>The status lasts as many turns as its value, and its icon shows them.</summary>
    public bool IsDisplayTurn { get; init; }

    public bool HideIcon { get; init; }

    /// <summary>The icon has no number.</summary>
    public bool ShowIconOnly { get; init; }

    /// <summary>A new application merges into the live status of the type; otherwise each one stands for itself.</summary>
    public bool CanStackMultipleIcons { get; init; } = true;

    /// <summary>A new application merges and raises the value only; the turns stay.</summary>
    public bool StackValueOnly { get; init; }

    public eBuffType BuffType { get; init; }
    public eDebuffType DebuffType { get; init; }
    public Enum Type => StatusType == eStatusType.Buff ? BuffType : DebuffType;

    /// <summary>Seen and heard when the status acts.</summary>
    public Template? EffectObj { get; init; }
    public AudioClip? EffectSound { get; init; }

    /// <summary>Seen and heard when the status is given; where nothing else is said, its sign is seen.</summary>
    public Template GiveEffectObj { get => field ?? (sign ??= MakeSign); init; }
    public AudioClip? GiveEffectSound { get; init; }

    /// <summary>The picture of the status, its own or that of its type.</summary>
    public BuffIcon GetIcon() => BuffIcon is not null ? new(BuffIcon) : BuffDatabaseSO.GetIcon(Type);

    private SceneObject MakeSign() => StatusSign.Make(GetIcon().colorIcon, StatusType == eStatusType.Buff);
}
