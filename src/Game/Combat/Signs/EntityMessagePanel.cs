namespace Game;

/// <summary>The speech bubble over a combatant. It grows out of the speaker's mouth.</summary>
public sealed class EntityMessagePanel : Component
{
    public required SceneObject messageObj { get; init; }
    public required Label messageTxt { get; init; }

    public void ShowMessage(string term)
    {
        Session.Current.Tweens.KillAllOf(messageObj);
        messageTxt.Term = term;
        messageObj.Active = true;
        messageObj.LocalScale = Vector2.Zero;
        messageObj.ScaleTo(1, 0.3f).Ease(Ease.OutBack);
    }

    /// <summary>Shows the bubble for a moment.</summary>
    public Steps Cor_MassageActive(string term)
    {
        ShowMessage(term);
        yield return Wait.Seconds(2);
        HideMessage();
    }

    public void HideMessage() => messageObj.ScaleTo(0, 0.15f).Ease(Ease.InCubic).OnComplete(() => messageObj.Active = false);
}
