namespace Game;

/// <summary>A strange meeting on the road: a small tale, and the answers that a pupil can give.</summary>
public sealed class MysteryEventSO : IdentifiedObject, IHasTerms, IChecked
{
    /// <summary>How often it is drawn, next to the others.</summary>
    public required int Weight { get; init; }

    /// <summary>The only act in which it happens, from 0; every one when left out.</summary>
    public int? Act { get; init; }

    /// <summary>All of them hold, or it does not happen. Answers are never locked, so they cover the dearest one.</summary>
    public IReadOnlyList<IEventCondition> Conditions { get; init; } = [];

    /// <summary>One to three.</summary>
    public required IReadOnlyList<MysteryEventChoice> Choices { get; init; } = [];

    public string Title => Term("EventTitle");

    IEnumerable<string> IHasTerms.Terms =>
    [
        Title, Term("Description"), .. Choices.SelectMany((answer, i) => Enumerable.Range(0, answer.Endings).Select(ending => ResultTerm(i, ending)).Prepend(Term($"{i}_Choice"))),
    ];

    IEnumerable<string> IChecked.Faults
    {
        get
        {
            if (Choices.Count is < 1 or > 3) yield return "A meeting has one to three answers.";
            foreach (var missing in Choices.Select(static answer => answer.Sign).Append(MeetingPicture.NameOf(this)).Where(static picture => !Assets.HasPicture(picture)))
                yield return $"There is no Picture named \"{missing}\".";
        }
    }

    public string ResultTerm(int answer, int ending) => Term($"{answer}_{ending}_Result");

    /// <summary>What the stranger says, with the prices of the first answer.</summary>
    public string Tell(RelicManager relics) =>
        Texts[Term("Description")].Replace("{0}", $"{Choices[0].Effects.OfType<EventEffect_RemoveCursesAndPay>().FirstOrDefault()?.CostPerCurse(relics) ?? 0}");

    /// <summary>An answer with all that it costs and brings, and with a warning when that is the last HP.</summary>
    public string TellAnswer(int answer, RelicManager relics)
    {
        var text = Texts[Term($"{answer}_Choice")];
        foreach (var (token, value) in Choices[answer].Effects.SelectMany(effect => effect.Numbers(relics))) text = text.Replace($"{{{token}}}", value);
        var isDeadly = Choices[answer].Effects.Any(static effect => effect is EventEffect_LoseHpPercent { IsDeadly: true });
        return isDeadly ? $"{text} <color=#ff8a6a>{Texts["MysteryEvent/Deadly"]}</color>" : text;
    }

    public bool CanHappen(int act, RelicManager relics) => (Act ?? act) == act && Conditions.All(condition => condition.IsSatisfied(relics));

    private string Term(string text) => $"MysteryEvent/{ID}_{text}";
}

/// <summary>An answer, and what comes of it, in this order. HP and coins stand before wards and relics.</summary>
public sealed class MysteryEventChoice
{
    /// <summary>None when the pupil only goes on.</summary>
    public IReadOnlyList<BaseMysteryEventEffect> Effects { get; init; } = [];

    /// <summary>Shows what the answer is about.</summary>
    public string Sign => Effects.LastOrDefault()?.Sign ?? "hud-arrow";

    /// <summary>How many ways there are for it to end.</summary>
    public int Endings => Effects.LastOrDefault()?.Endings ?? 1;
}
