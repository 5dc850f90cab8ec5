namespace Playtest;

/// <summary>Breathes until somebody aims; then the bow follows the pointer, the keys or the stick, and a line shows the way of the shot.</summary>
internal sealed class ShowcaseArcher : Component
{
    private const float Patience = 3, TurnSpeed = 60, Reload = 0.35f;

    private static readonly Vector2 hand = new(-0.09f, 1.33f);

    private readonly List<RayHit> hits = [];
    private readonly Line way = new()
    {
        Picture = Assets.Picture("fx-dab"), IsInWorld = true, Width = 0.34f, Order = 4,
        Gradient = new(Color.White, Color.White.WithAlpha(0.5f)),
    };
    private float angle = 42, aimedAt = float.MinValue, shotAt = float.MinValue;
    private Vector2 pointer;

    private Vector2 Hand => Object.Position + hand;

    protected override void OnCreate()
    {
        Object.Add(way);
        ShowcaseScene.Play("battle", 0.4f, isMusic: true);
    }

    protected override void OnUpdate()
    {
        var (input, now) = (Input, Time.Now);
        if (input.IsDown(Key.Tab) || input.IsDown(PadButton.North)) ShowcaseScene.ChangeLanguage();
        if (Aim(input)) aimedAt = now;
        var isShot = input.IsDown(Key.Space) || input.IsDown(PadButton.South) || input.PointerDown && !Pointer.IsOverUI;
        if (isShot && now - shotAt > Reload) Shoot(now);

        var isAiming = now - aimedAt < Patience;
        Object.Get<FigureSprite>()!.AimAngle = angle;
        Object.Get<FigureSprite>()!.FlipX = isAiming && Angle.Direction(angle).X < 0;
        Object.Get<Animator>()!.SetInt("BowState", !isAiming ? 0 : now - shotAt < Reload ? 3 : 2);
        way.Points.Clear();
        if (isAiming && now - shotAt > Reload) ShowWay();
    }

    /// <summary>Whether somebody has moved the aim.</summary>
    private bool Aim(InputState input)
    {
        var before = angle;
        if (input.Pointer != pointer) angle = Angle.Of(Screen.ToWorld(pointer = input.Pointer) - Hand);
        if (input.LeftStick.Length() > Controls.PressPoint) angle = Angle.Of(input.LeftStick);
        var turn = (input.IsHeld(Key.Left) ? 1 : 0) - (input.IsHeld(Key.Right) ? 1 : 0);
        angle += turn * TurnSpeed * Time.Delta;
        return angle != before;
    }

    private void Shoot(float now)
    {
        shotAt = aimedAt = now;
        Scenes.Add(ShowcaseArrow.Make(angle), Hand, angle);
        ShowcaseScene.Play("bowShot");
    }

    /// <summary>Follows the shot to its third wall.</summary>
    private void ShowWay()
    {
        var (from, direction) = (Hand, Angle.Direction(angle));
        way.Points.Add(from + 1.2f * direction);
        for (var mask = 1 << ShowcaseScene.Wall; way.Points.Count < 4; mask |= 1 << ShowcaseScene.Edge)
        {
            Physics.RayCastAll(from, direction, 30, mask, hits);
            if (hits.Count == 0) return;
            from = hits[0].Point + hits[0].Normal * 0.05f;
            way.Points.Add(from);
            direction = Vector2.Reflect(direction, hits[0].Normal);
        }
    }
}
