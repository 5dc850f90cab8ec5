namespace Game;

/// <summary>Hands other effects to a status that runs them in later turns.</summary>
public sealed class DurationWrapperEffect : WrapperEffect
{
    /// <summary>In turns.</summary>
    public int duration { get; init; } = 2;
    public bool showTimingText { get; init; }

    /// <summary>The look and the moment of the status.</summary>
    public BuffSO? targetBuffSO { get; init; }

    public override string? DeckDescKey => "Deck_Duration_Wrapper";
    public override string description => WardText.Lead(Describe(duration), TimingText, NestedDescription);

    private string TimingText => showTimingText && targetBuffSO is not null ? Texts[$"DeckDesc/TickTiming_{targetBuffSO.TickTiming}"] : "";

    public override Steps Execute(WardUse use)
    {
        use.User.StatusMgr.AddBuff(eBuffType.ExecuteDeckEffect, duration, (nestedEffects, use.Ward, targetBuffSO));
        ShowGain(use);
        yield return Wait.Seconds(delay);
    }
}
