namespace Game;

/// <summary>Lets the gate post before a side wall of the field light up when a shot strikes the wall.</summary>
public sealed class GatePost(Sprite signs) : Component
{
    /// <summary>From the wall to the middle of the post, which ends where the wall begins.</summary>
    private const float HalfWidth = 0.22f;

    private const int Order = -40;

    private Sequence? light;

    /// <summary>Puts a post before the wall at this place.</summary>
    public static void Add(SceneObject wall, Vector2 place)
    {
        var signs = new Sprite("bg-post/lit") { Order = Order, Color = Color.White.WithAlpha(0) };
        wall.Add(new GatePost(signs));
        wall.Add(new SceneObject("Gate post")
        {
            LocalPosition = place + new Vector2(MathF.CopySign(HalfWidth, place.X), 0),
            Components = [new Sprite("bg-post/post") { Order = Order }, signs],
        });
    }

    protected override void OnSolidEnter(Contact contact)
    {
        light?.Kill();
        light = new Sequence(signs).Append(signs.FadeTo(1, 0.04f)).Append(signs.FadeTo(0, 0.7f).Ease(Ease.InQuad));
    }
}
