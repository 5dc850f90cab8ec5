namespace Game;

/// <summary>Lets keys and pad scroll the map, choose between the places that are open, and ask about everything else.</summary>
public sealed class MapUIFocusInputHandler : ScreenFocusInputBase
{
    private static PublicMapView Map => GameDataManager.instance.publicMapView;
    private static bool IsOnMap => Focus.CurrentFocusType == eUIFocusType.Main;

    protected override void Move(Vector2 direction)
    {
        if (!IsOnMap || direction.X == 0) base.Move(direction);
        else Scroll(direction.X);
        if (IsOnMap && direction.X == 0) Map.ScrollNonUi.ScrollTo(Map.View.Home);
    }

    protected override void OnLeftButtonPress() => Scroll(-1);
    protected override void OnRightButtonPress() => Scroll(1);
    protected override void OnLeftKeyPress() => Scroll(-1);
    protected override void OnRightKeyPress() => Scroll(1);

    /// <summary>Nobody means a place that has been scrolled out of sight: it comes back first.</summary>
    protected override void OnSouthButtonEnter()
    {
        if (IsOnMap && Focus.CurrentFocus is MapNode node && !FocusFrame.IsInSight(node)) Map.ScrollNonUi.ScrollTo(Map.View.Home);
        else ClickFocus();
    }

    protected override void OnEnterKeyEnter() => OnSouthButtonEnter();

    protected override void OnSpaceKeyEnter()
    {
        if (IsOnMap) OnSouthButtonEnter();
    }

    protected override void GoBack() => Press(Map.MapBackBtn);

    protected override void OnLeftShoulderEnter()
    {
        if (Focus.CurrentFocusType == eUIFocusType.Sub) Focus.ChangeRegisterList();
        else Focus.ShowSubRegister();
    }

    private static void Scroll(float direction)
    {
        if (IsOnMap) Map.ScrollNonUi.Steer(direction);
    }
}
