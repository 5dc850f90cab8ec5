namespace Game;

/// <summary>The speech bubble over a combatant. It grows out of the speaker's mouth.</summary>
public sealed class EntityMessagePanel : Component
{
    private Routine? blinking;

    public required SceneObject messageObj { get; init; }
    public required Label messageTxt { get; init; }

    /// <summary>An arrow below the bubble blinks until it is hidden.</summary>
    public bool isShowArrow { get; init; }
    public required Label arrowTxt { get; init; }

    public void ShowMessage(string term)
    {
        Open(term);
        if (isShowArrow) blinking = Start(BlinkArrow());
    }

    /// <summary>Shows the bubble for a moment, as long as it takes to read at any speed of the game. A pause does not count.</summary>
    public Steps Cor_MassageActive(string term)
    {
        Open(term);
        var end = Time.Played + 2;
        yield return Wait.While(() => Time.Played < end);
        HideMessage();
    }

    public void HideMessage() => messageObj.ScaleTo(0, 0.15f).Ease(Ease.InCubic).OnComplete(() => messageObj.Active = false);

    private void Open(string term)
    {
        Session.Current.Tweens.KillAllOf(messageObj);
        blinking?.Stop();
        arrowTxt.Object.Active = false;
        messageTxt.Term = term;
        messageObj.Active = true;
        messageObj.LocalScale = Vector2.Zero;
        messageObj.ScaleTo(1, 0.3f).Ease(Ease.OutBack);
    }

    private Steps BlinkArrow()
    {
        while (true)
        {
            arrowTxt.Object.Active = !arrowTxt.Object.Active;
            yield return Wait.Seconds(0.5f);
        }
    }
}
