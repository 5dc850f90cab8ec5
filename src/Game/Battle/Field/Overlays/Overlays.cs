/*
 * Builds the scene object for each kind of overlay, choosing by kind which DeckDebuff drives it
 * and adding colliders where the kind needs them. DeckDebuffManager calls Make on first use and
 * looks up the DeckDebuff on the result, so every branch must supply one, along with the Animator
 * it fetches. Overlays start inactive and wake when laid.
 */
using System.Text.Json;

namespace Game;

/// <summary>What foes lay on wards. Some overlays are no more than a picture; the others get here what they need.</summary>
public static class Overlays
{
    public static SceneObject Make(ScrollDebuff debuff) => debuff switch
    {
        ScrollDebuff.Line => Vine(),
        ScrollDebuff.Disguise => DisguiseDeckDebuff.Make(),
        ScrollDebuff.Seduction => Charm(),
        ScrollDebuff.Question => Make(debuff, new QuestionDeckDebuff()),
        ScrollDebuff.Prank => Make(debuff, new PrankDeckDebuff()),
        ScrollDebuff.Sulkiness => Make(debuff, new SulkinessDeckDebuff()),
        _ => Make(debuff, new DeckDebuff()),
    };

    /// <summary>The overlay's own drawing, and what it does.</summary>
    private static SceneObject Make(ScrollDebuff debuff, DeckDebuff deed)
    {
        var name = debuff.ToString();
        // The picture's name comes from the enum member: WaterArea gives overlay-water-area. Later
        // members get a higher order.
        var picture = new Sprite("overlay-" + JsonNamingPolicy.KebabCaseLower.ConvertName(name)) { Order = 1 + (int)debuff };
        return new(name) { Active = false, Components = [picture, new Animator(), deed] };
    }

    private static SceneObject Charm()
    {
        var charm = Make(ScrollDebuff.Seduction, new SeductionDeckDebuff());
        // Range is a diameter, hence 5 / 2 = 2.5. SeductionDeckDebuff switches this collider on
        // and off and relies on finding it.
        charm.Add(new CircleCollider(SeductionDeckDebuff.Range / 2) { IsTrigger = true });
        charm.Add(new SceneObject("Range")
        {
            LocalScale = new(SeductionDeckDebuff.Range),
            Components = [new Sprite("overlay-seduction-range"), new Spin { TurnsPerSecond = 0.05f }],
        });
        return charm;
    }

    private static SceneObject Vine()
    {
        var vine = Make(ScrollDebuff.Line, new DeckDebuff());
        // Both shapes stay off until LineDebuffObject.SetCollider enables the one that matches the
        // covered ward.
        var box = new BoxCollider(Vector2.One) { Enabled = false };
        var circle = new CircleCollider(1) { Enabled = false };
        vine.Layer = Layers.Vine;
        vine.Add(box);
        vine.Add(circle);
        vine.Add(new LineDebuffObject { _box = box, _circle = circle });
        return vine;
    }
}
