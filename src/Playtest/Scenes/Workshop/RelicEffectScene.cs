/*
 * Builds a practice stage with three extra buttons in its HUD. The first queues one visual for
 * each class of start-of-battle effect among the relics, and RelicEffectVisualQueueManager plays
 * them in turn. The other two show a randomly picked relic, in a plain popup and in a titled one.
 */
namespace Playtest;

/// <summary>What relics could show: their effects one after another at the pupil, and two ways to present a new one.</summary>
internal static class RelicEffectScene
{
    public static IEnumerable<SceneObject> Build()
    {
        var stage = StageScene.MakeStage();
        var relics = GameDataManager.instance.Catalogue.Relics;
        // One effect is kept for each class, because the dictionary below is keyed by class and
        // ToDictionary throws on a repeated key.
        var acting = relics.Select(static relic => relic.Effect).OfType<BaseStartBattleEffect>().DistinctBy(static effect => effect.GetType()).Index().ToList();
        var queue = new RelicEffectVisualQueueManager { Effects = acting.ToDictionary(static one => one.Item.GetType(), static one => (Template)(IsAtBody(one.Index) ? Gains.Shell : Gains.Power)) };
        var (plain, titled) = (UIRelicPopup.Make(), UIRelicPopup.Make("CommonUI/Treasure_Result_Title"));
        foreach (var part in (ReadOnlySpan<SceneObject>)
        [
            TestScene.Button(0, "InfoDesc/Title_Relic", () => acting.ForEach(one => queue.Enqueue(one.Item, stage.Player, IsAtBody(one.Index) ? eEffectAnchorType.Body : eEffectAnchorType.Head, duration: 0.8f))),
            TestScene.Button(1, "Battle/RewardPanel_Open_Relic", () => plain.Show(Rng.Pick(relics))),
            TestScene.Button(2, "CommonUI/Treasure_Result_Title", () => titled.Show(Rng.Pick(relics))),
            plain.Object, titled.Object,
        ]) stage.Hud.Add(part);
        return [.. stage.Objects, new("Effects") { Components = [new PracticeStage { Stage = stage }, queue] }];

        // Picks both the template and the anchor, so the two agree: place 0 shows Power at the
        // head, place 1 Shell at the body.
        static bool IsAtBody(int place) => place % 2 == 1;
    }
}
