namespace Playtest;

/// <summary>The lists of wards and what can become of them, each at the press of a button.</summary>
internal static class SatchelScene
{
    public static IEnumerable<SceneObject> Build()
    {
        var (game, owned) = (GameDataManager.instance, SatchelRoom.Pack());
        var (choice, upgrades, result) = (WardList.Make(), WardList.Make(), SatchelResult.Make());
        choice.ActiveCancelButton();
        return SatchelRoom.Build(
            TestScene.Button(0, "CommonUI/Panel_Select_Btn", () => choice.OpenPanelSingle(owned, DeckListMode.Select, "CommonUI/Panel_Select_Btn", ward => result.ShowInstant([ward], null))),
            TestScene.Button(1, "CommonUI/RemovePanel_Select_Btn_Remove", () => choice.OpenPanelSingle(
                game.Satchel.Wards.GetRemovableScrollDecks(), DeckListMode.Remove, "CommonUI/RemovePanel_Select_Btn_Remove",
                ward => result.SetupForRemoveResult(ward, result.Hide))),
            TestScene.Button(2, "CommonUI/Panel_Select_Btn_Upgrade", () => upgrades.OpenPanelMultiForUpgrade(game.Satchel.Wards.GetUpgradeableDecks(), 2, chosen =>
            {
                foreach (var ward in chosen) ward.Upgrade();
                result.SetupForUpgradeResult(chosen, result.Hide);
            })),
            TestScene.Button(3, "CommonUI/Panel_Select_Btn_Reroll", () =>
            {
                result.SetupForTransformResult(owned[0], owned[8], null);
                result.SetupForTransformResult(owned[3], owned[6], null);
            }),
            TestScene.Button(4, "CommonUI/Treasure_Result_Title", () => result.PlayRelicAcquisition(game.Catalogue.Relics[9], result.Hide)),
            TestScene.Button(5, "MapInfo/MLI_Name_Upgrade", () => result.PlayUpgradeAll(owned, null)),
            choice.Object, upgrades.Object, result.Object);
    }
}
