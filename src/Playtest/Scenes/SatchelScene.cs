using Engine;
using Game;

namespace Playtest;

/// <summary>The lists of wards and what can become of them, each at the press of a button.</summary>
internal static class SatchelScene
{
    private static readonly string[] wards = ["InkDart", "InkDart", "InkDart", "PaperScreen", "StackedLeaves", "PageCount", "ForkedFeather", "FullSatchel", "LanternGuard", "BlottedPage", "EchoingKnock", "GatheredGale"];

    public static IEnumerable<SceneObject> Build()
    {
        var game = GameDataManager.instance;
        game.Saves.Select(0);
        game.Run.Begin(game.Catalogue.Characters[0]);
        game.Satchel.Wards.Clear();
        var owned = wards.Select(name => game.Satchel.Add(game.Catalogue.Wards.First(ward => ward.CodeName == name))).ToList();
        var (relics, choice, upgrades, result) = (new RelicManager(), WardList.Make(), WardList.Make(), SatchelResult.Make());
        var info = UIBattleInfoPanel.Make(relics, speed: null);
        info.Object.Add(relics);
        choice.ActiveCancelButton();
        return
        [
            new("Camera") { Components = [new Camera { Background = Color.Hex("#3b6c8d") }] },
            new("Focus") { Components = [new UIFocusManager { SceneType = eSceneType.SchoolShop }, new ListUIFocusManager(), new ListUIFocusInputHandler()] },
            info.Object,
            new("Panels")
            {
                Rect = new(),
                Components = [new Canvas(CanvasKind.Camera)],
                Children =
                [
                    Button(0, "CommonUI/Panel_Select_Btn", () => choice.OpenPanelSingle(owned, DeckListMode.Select, "CommonUI/Panel_Select_Btn", ward => result.ShowInstant([ward], null))),
                    Button(1, "CommonUI/RemovePanel_Select_Btn_Remove", () => choice.OpenPanelSingle(game.Satchel.Wards.GetRemovableScrollDecks(), DeckListMode.Remove, "CommonUI/RemovePanel_Select_Btn_Remove", ward => result.SetupForRemoveResult(ward, result.Hide))),
                    Button(2, "CommonUI/Panel_Select_Btn_Upgrade", () => upgrades.OpenPanelMultiForUpgrade(game.Satchel.Wards.GetUpgradeableDecks(), 2, chosen =>
                    {
                        foreach (var ward in chosen) ward.Upgrade();
                        result.SetupForUpgradeResult(chosen, result.Hide);
                    })),
                    Button(3, "CommonUI/Panel_Select_Btn_Reroll", () =>
                    {
                        result.SetupForTransformResult(owned[0], owned[8], null);
                        result.SetupForTransformResult(owned[3], owned[6], null);
                    }),
                    Button(4, "CommonUI/Treasure_Result_Title", () => result.PlayRelicAcquisition(game.Catalogue.Relics[9], result.Hide)),
                    Button(5, "DeckDesc/Deck_ShieldExtinctionBarriar", () => result.PlayUpgradeAll(owned, null)),
                    choice.Object, upgrades.Object, result.Object,
                ],
            },
        ];
    }

    private static SceneObject Button(int place, string term, Action open)
    {
        var button = WordButton.Quiet(term, UIRect.Box(60 + 300 * place, 900, 290, 100));
        button.Clicked = open;
        return button.Object;
    }
}
