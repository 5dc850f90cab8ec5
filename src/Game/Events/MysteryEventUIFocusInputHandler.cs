namespace Game;

/// <summary>Lets keys and pad answer in a strange meeting: with the focus, or at once by the place of the answer. Who falls there goes on from the result.</summary>
public sealed class MysteryEventUIFocusInputHandler : ScreenFocusInputBase
{
    public required MysteryEventManager Meeting { get; init; }

    private bool IsOver => Meeting.RunEnd.Object.Active;

    protected override bool ReturnCheck() => base.ReturnCheck() || Focus.IsBusy;

    protected override void OnWestButtonEnter() => Press(IsOver ? Meeting.RunEnd.brpResultSelectCharacterBtn : AnswerOn(eControllerKey.WestButton));
    protected override void OnNorthButtonEnter() => Press(IsOver ? Meeting.RunEnd.brpResultReplayBtn : AnswerOn(eControllerKey.NorthButton));

    protected override void GoBack()
    {
        if (!IsOver) Press(AnswerOn(eControllerKey.EastButton));
    }

    protected override void OnAKeyEnter() => OnWestButtonEnter();
    protected override void OnSKeyEnter() => Press(AnswerOn(eControllerKey.NorthButton));
    protected override void OnDKeyEnter() => Press(IsOver ? Meeting.RunEnd.brpResultReplayBtn : AnswerOn(eControllerKey.EastButton));

    protected override void OnBackspaceKeyEnter()
    {
        if (IsPanelShown) OnEastButtonEnter();
    }

    protected override void OnLeftShoulderEnter()
    {
        if (IsOver) Focus.ChangeRegisterList();
        else base.OnLeftShoulderEnter();
    }

    protected override void OnIKeyEnter()
    {
        if (IsOver) Focus.ChangeRegisterList();
    }

    protected override void OnQKeyEnter()
    {
        if (!IsOver) base.OnQKeyEnter();
    }

    protected override void OnRightShoulderEnter()
    {
        if (!IsOver) base.OnRightShoulderEnter();
    }

    /// <summary>The answer that has this key.</summary>
    private Button? AnswerOn(eControllerKey key) => Meeting.Answers.FirstOrDefault(answer => answer.Key == key)?.Button;
}
