using System.Text.Json;

namespace Game;

/// <summary>What foes lay on wards. Most overlays are no more than a picture; the others get here what they need.</summary>
public static class Overlays
{
    public static SceneObject Make(ScrollDebuff debuff)
    {
        var name = debuff.ToString();
        var (picture, animator) = (new Sprite("overlay-" + JsonNamingPolicy.KebabCaseLower.ConvertName(name)) { Order = 1 + (int)debuff }, new Animator());
        var overlay = new SceneObject(name) { Active = false, Components = [picture, animator, new DeckDebuff { animator = animator }] };
        if (debuff == ScrollDebuff.Line) MakeHard(overlay);
        return overlay;
    }

    private static void MakeHard(SceneObject vine)
    {
        var box = new BoxCollider(Vector2.One) { Enabled = false };
        var circle = new CircleCollider(1) { Enabled = false };
        vine.Layer = Layers.Reflective;
        vine.Add(box);
        vine.Add(circle);
        vine.Add(new LineDebuffObject { _box = box, _circle = circle });
    }
}
