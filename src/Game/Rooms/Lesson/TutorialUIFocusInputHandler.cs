namespace Game;

/// <summary>Lets keys and pad aim in the first lesson, and leave it. There is nothing else to press yet.</summary>
public sealed class TutorialUIFocusInputHandler : StageUIFocusInputBase
{
    public required Button turnSkipBtn { get; init; }

    protected override void OnNorthButtonEnter()
    {
        if (!IsAiming) Press(turnSkipBtn);
    }

    protected override void OnBackspaceKeyEnter() => OnNorthButtonEnter();

    protected override void OnRightTriggerEnter()
    {
        if (IsAiming) base.OnRightTriggerEnter();
    }

    protected override void OnEastButtonEnter() { }
    protected override void OnLeftShoulderEnter() { }
    protected override void OnTabKeyEnter() { }
    protected override void OnQKeyEnter() { }
    protected override void OnEKeyEnter() { }
}
