namespace Playtest;

/// <summary>What somebody who knows no room by name could press now.</summary>
internal static class Reach
{
    /// <summary>In the fog, where nothing stands.</summary>
    public static readonly Vector2 FreePlace = new(0, -1);

    /// <summary>The player may aim, and sees the fog.</summary>
    public static bool IsStageFree => !IsCovered(FreePlace);

    /// <summary>Everything that a press would meet.</summary>
    public static List<Component> All()
    {
        List<Component> found = [.. Scenes.FindAll<Selectable>().Where(static control => control.CanInteract && !TakesTheMouse(control)), .. Scenes.FindAll<FocusableBase>().Where(CanPress)];
        found.RemoveAll(static control => Pointer.At(Middle(control)).Alive()?.IsWithin(control.Object) != true);
        return found;
    }

    /// <summary>What only explains or hurries, the strip, the end of a turn before its shot, slots where nothing is learned yet, and whatever leads back or out.</summary>
    public static bool IsAside(Component control) =>
        control.GetType() == typeof(Selectable) || control is SlotItemBtn { itemType: > 0 }
            || control.Object.Name is "Anywhere" or "Tale" or "CommonUI/Btn_Back" or "Battle/Btn_EndTurn" or "Title/Menu_Quit"
                or "Setting/Menu_Restart" or "Setting/Menu_Main" or "Setting/Menu_SaveAndExit" or "Settings"
            || control.Object.GetInParents<UIBattleInfoPanel>().Exists || control.Object.GetInParents<UIWaitingSpawnDeckManager>().Exists;

    /// <summary>What has no button of its own; the others are found as such.</summary>
    private static bool CanPress(FocusableBase target) => target is MapNode { nodeState: NodeStates.Attainable } or SlotItemBtn or CharacterSelectBtn;

    /// <summary>A control scheme with which this player could press nothing any more.</summary>
    private static bool TakesTheMouse(Selectable control) => control.Object.Get<SettingControlListItem>().Exists;

    private static Vector2 Middle(Component control) => control.Object.Rect!.PixelBounds.Center;

    /// <summary>A panel lies over this place of the stage.</summary>
    private static bool IsCovered(Vector2 world) => Pointer.At(Screen.ToPixels(world)) is { Exists: true, Rect: not null } met && !met.GetInParents<Entity>().Exists;
}
