using Engine;
using Game;

namespace Playtest;

/// <summary>The panel that removes a ward, as often as there are wards.</summary>
internal static class RemovalScene
{
    public static IEnumerable<SceneObject> Build()
    {
        var panel = UIRemoveScrollPanel.Make();
        var again = WordButton.Red("CommonUI/RemovePanel_Select_Btn_Remove", UIRect.Box(790, 900, 340, 100));
        again.Clicked = Open;
        return SatchelRoom.Build(Open, again.Object, panel.Object);

        void Open() => panel.OpenRemoveScrollPanel(onRemoved: null);
    }
}
