namespace Game;

/// <summary>Lets keys and pad answer in a strange meeting: with the focus, or at once by the place of the answer.</summary>
public sealed class MysteryEventUIFocusInputHandler : ScreenFocusInputBase
{
    public required MysteryEventManager Meeting { get; init; }

    protected override bool ReturnCheck() => base.ReturnCheck() || Focus.IsBusy;

    protected override void OnWestButtonEnter() => Answer(eControllerKey.WestButton);
    protected override void OnNorthButtonEnter() => Answer(eControllerKey.NorthButton);
    protected override void OnEastButtonEnter() => Answer(eControllerKey.EastButton);
    protected override void OnAKeyEnter() => Answer(eControllerKey.WestButton);
    protected override void OnSKeyEnter() => Answer(eControllerKey.NorthButton);
    protected override void OnDKeyEnter() => Answer(eControllerKey.EastButton);

    /// <summary>The answer that has this key.</summary>
    private void Answer(eControllerKey key) => Press(Meeting.Answers.FirstOrDefault(answer => answer.Key == key)?.Button);
}
