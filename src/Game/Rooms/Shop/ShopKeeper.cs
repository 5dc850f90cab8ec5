namespace Game;

/// <summary>The toad who keeps the shop, and catches every coin with his tongue.</summary>
public sealed class ShopKeeper : Component
{
    /// <summary>The end of his tongue in the moment of the catch, and when that is.</summary>
    private static readonly Vector2 tongue = new(-117, 164);
    private const float CatchTime = 0.28f;

    /// <summary>What he needs of the window, from his middle to its edge.</summary>
    private const float Room = 168;

    private float home;

    public required Animator Animator { get; init; }

    /// <summary>Where coins fly, in front of the wares.</summary>
    public required SceneObject Air { get; init; }

    public void Greet() => Animator.SetTrigger("greet");
    public void Refuse() => Animator.SetTrigger("refuse");

    /// <summary>He wonders what the player will choose.</summary>
    public void Ponder(bool isPondering) => Animator.SetBool("think", isPondering);

    protected override void OnCreate() => home = Object.LocalPosition.X;

    /// <summary>A narrow window does not show the sides of his shop. He moves up.</summary>
    protected override void OnLateUpdate()
    {
        var shop = Object.Parent!;
        var edge = shop.Parent!.Rect!.Size.X / 2 / shop.LocalScale.X;
        Object.LocalPosition = Object.LocalPosition with { X = Math.Min(home, edge - Room) };
    }

    public void TakeCoin(Vector2 from)
    {
        Animator.SetTrigger("sold");
        var coin = Air.Add(new SceneObject("Coin") { Rect = new() { SizeBeyondAnchors = new(52) }, Components = [new Image("hud-coin")] });
        coin.Position = from;
        coin.JumpTo(Object.ToWorld(tongue), 0.8f, CatchTime).OnComplete(() => coin.Destroy());
    }
}
