namespace Playtest;

/// <summary>
/// Lets time run as fast as the results allow. As long as anything flies that takes wards, the steps of the physics are as fine as ever; all else
/// can be worked out in large ones.
/// </summary>
internal sealed class Haste : Component
{
    private const float Speed = 16, LargeStep = 0.1f;

    /// <summary>Before the speed that the player has chosen for battles.</summary>
    private const int Rank = TimeRank.BulletTime;

    private TimeClaim? speed;
    private bool isFine;

    /// <summary>In the scene that is open.</summary>
    public static void Begin(PlayedGame game)
    {
        Scenes.Add(new SceneObject("Haste") { Components = [new Haste()] });
        game.RunFrames(1);
    }

    protected override void OnStart() => Hurry(isFine: false);

    protected override void OnUpdate()
    {
        var isShotNear = Scenes.FindFirst<CollectTrigger>().Exists || Scenes.FindFirst<Player>() is { CanAim: true };
        if (isShotNear != isFine) Hurry(isShotNear);
    }

    private void Hurry(bool isFine)
    {
        this.isFine = isFine;
        speed?.Dispose();
        speed = Time.Claim(Rank, Speed, this, isFine ? GameTime.UsualPhysicsStep : LargeStep);
    }
}
