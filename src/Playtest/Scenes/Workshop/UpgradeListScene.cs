/*
 * Joins the upgrade list and the result view in a loop: Offer fills the list, the chosen wards are
 * upgraded and shown, and closing the result calls Offer again with the wards that can still be
 * upgraded.
 */
namespace Playtest;

/// <summary>The list for upgrades, two at a time, until every ward is at its best.</summary>
internal static class UpgradeListScene
{
    public static IEnumerable<SceneObject> Build()
    {
        SatchelRoom.Pack();
        var (list, result) = (UpgradeUI.Make(), SatchelResult.Make());
        list.OnTryUpgrade = chosen =>
        {
            foreach (var ward in chosen) ward.Upgrade();
            result.SetupForUpgradeResult(chosen, () =>
            {
                result.Hide();
                Offer();
            });
        };
        list.Object.Add(new Beginning(Offer));
        return SatchelRoom.Build(list.Object, result.Object);

        void Offer()
        {
            var wards = GameDataManager.instance.Satchel.Wards.GetUpgradeableDecks();
            // Five wards left ask for 2, one asks for 1.
            list.Setup(Math.Min(2, wards.Count), wards);
        }
    }
}
