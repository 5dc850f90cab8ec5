namespace Game;

/// <summary>Shows how to aim and shoot, again and again, with whatever the player has in hand: a pulled mouse, a leaned stick, keys. The speed of the game does not matter.</summary>
public sealed class DragAnimation : Component
{
    private const float FadeTime = 0.2f, DragTime = 0.8f, Pause = 0.6f;

    private static readonly Vector2 besideThePupil = new(-1.3f, 0.5f);

    private Vector2 start, way;

    public required Sprite spriteRenderer { get; init; }

    /// <summary>Follows a pulled mouse, dab by dab.</summary>
    public required Line trail { get; init; }

    /// <summary>How far the aim is drawn by now, and where to.</summary>
    public Vector2 Pull { get; private set; }

    /// <summary>What aims, and what shoots.</summary>
    private static (string Ready, string Touching) Poses => GameDataManager.instance.Controls.Device switch
    {
        eInputDevice.Null or eInputDevice.Mouse => ("hud-mouse", "hud-mouse-hold"),
        eInputDevice.Keyboard => ("hud-key-arrows", "hud-key-space"),
        _ => ("hud-pad-stick", "hud-pad-south"),
    };

    public static SceneObject Make()
    {
        var hand = new Sprite("hud-mouse") { SortingLayer = SortingLayers.UI };
        var trail = new Line
        {
            Picture = Assets.Picture("fx-dab"), IsInWorld = true, Enabled = false, SortingLayer = SortingLayers.UI,
            Width = 0.3f, Gradient = new(Color.Clear, TextStyles.PaleGold),
        };
        return new("Hint")
        {
            Components = [trail, new DragAnimation { spriteRenderer = hand, trail = trail }],
            Children = [new("Hand") { LocalScale = new(0.7f), Components = [hand] }],
        };
    }

    /// <summary>Shows the gesture of this name: a shot at an enemy, or up into the field.</summary>
    public void SetTrigger(string triggerName, bool isTurned = false)
    {
        way = (triggerName == "ToEnemy" ? new(-2, 0) : new Vector2(-1.5f, -2)) * (isTurned ? -1 : 1);
        Object.Active = true;
        Begin();
    }

    public void Hide() => Object.Active = false;

    protected override void OnCreate() => start = Object.Position + besideThePupil;
    protected override void OnEnable() => GameDataManager.OnChangedInputDevice += Begin;

    protected override void OnDisable()
    {
        GameDataManager.OnChangedInputDevice -= Begin;
        LetGo();
    }

    protected override void OnLateUpdate()
    {
        trail.Points.Clear();
        trail.Points.AddRange(start, Object.Position);
    }

    private void Begin()
    {
        StopRoutines();
        Start(Play());
    }

    private Steps Play()
    {
        while (true)
        {
            var (ready, touching) = Poses;
            var isDrag = touching == "hud-mouse-hold";
            LetGo();
            Object.Position = start;
            spriteRenderer.Picture = Assets.Picture(ready);
            spriteRenderer.Color = Color.White.WithAlpha(0);
            spriteRenderer.FadeTo(1, FadeTime).OnRealTime();
            yield return Wait.RealSeconds(FadeTime + Pause);

            trail.Enabled = isDrag;
            if (isDrag) spriteRenderer.Picture = Assets.Picture(touching);
            for (var time = 0f; time < DragTime; time += Time.RealDelta)
            {
                Pull = way * (0.5f - 0.5f * MathF.Cos(MathF.PI * time / DragTime));
                if (isDrag) Object.Position = start + Pull;
                yield return Wait.Frame;
            }
            spriteRenderer.Picture = Assets.Picture(touching);
            yield return Wait.RealSeconds(Pause);

            LetGo();
            spriteRenderer.FadeTo(0, FadeTime).OnRealTime();
            yield return Wait.RealSeconds(FadeTime + Pause);
        }
    }

    private void LetGo()
    {
        Pull = Vector2.Zero;
        trail.Enabled = false;
    }
}
