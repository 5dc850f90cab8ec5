namespace Playtest;

/// <summary>The panel that removes a ward, as often as there are wards.</summary>
internal static class RemovalScene
{
    public static IEnumerable<SceneObject> Build()
    {
        SatchelRoom.Pack();
        var (panel, again) = (UIRemoveScrollPanel.Make(), WordButton.Red("CommonUI/RemovePanel_Select_Btn_Remove", UIRect.Box(790, 900, 340, 100)));
        panel.Object.Add(new Beginning(Open));
        again.Clicked = Open;
        return SatchelRoom.Build(again.Object, panel.Object);

        void Open() => panel.OpenRemoveScrollPanel(onRemoved: null);
    }
}
