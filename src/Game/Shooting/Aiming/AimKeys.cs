namespace Game;

/// <summary>The keys of an aim, on the ground before the pupil, below the line of the shot. With mouse and stick the hand goes back by itself, and only the shot needs a button.</summary>
public sealed class AimKeys
{
    private const float Left = 205, Right = 320, Gap = 14;

    private readonly Image shot = new() { KeepsShape = true };
    private readonly List<Image> heads = [];

    private static bool IsHeard => FocusOrder.Current.Top is UIFocusManager;

    public SceneObject MakeSigns(Reticle reticle) => new("Keys")
    {
        Rect = new(),
        Components = [new Canvas(CanvasKind.World) { SortingLayer = SortingLayers.Entity, Order = -1 }],
        Children =
        [
            Sign(eControllerKey.SouthButton, eKeyboardKey.Space, new(Right, -45), shot, new(86, 44), static () => IsHeard),
            Sign(eControllerKey.Null, eKeyboardKey.Ctrl, new(Right, -105), new("hud-cross"), new(50, 50), static () => IsHeard),
            Pull(reticle, eKeyboardKey.A, Left, isTurned: false),
            Pull(reticle, eKeyboardKey.D, Right, isTurned: false),
            Pull(reticle, eKeyboardKey.A, Left, isTurned: true),
            Pull(reticle, eKeyboardKey.D, Right, isTurned: true),
        ],
    };

    /// <summary>Shows what this weapon shoots, and how its aim looks when it is strong and when it is weak.</summary>
    public void Suit(WeaponSO weapon)
    {
        shot.Picture = weapon.Icon;
        foreach (var head in heads) head.Picture = weapon.ReticleSprites.GetValueOrDefault(eReticlePointType.Head);
    }

    /// <summary>A makes the aim stronger and D weaker, or the other way round while the aim is turned.</summary>
    private SceneObject Pull(Reticle reticle, eKeyboardKey key, float x, bool isTurned)
    {
        var (head, isStronger) = (new Image { KeepsShape = true }, key == eKeyboardKey.A != isTurned);
        heads.Add(head);
        return Sign(eControllerKey.Null, key, new(x, -165), head, isStronger ? new(64, 64) : new(36, 36), IsUseful);

        bool IsUseful() => IsHeard && reticle.IsBackwardControll == isTurned && (isStronger ? reticle.CurrentPower < 1 : reticle.CurrentPower > 0);
    }

    /// <summary>A key, and before it what it does.</summary>
    private static SceneObject Sign(eControllerKey pad, eKeyboardKey key, Vector2 place, Image deed, Vector2 size, Func<bool> isHeard)
    {
        var (sign, end) = (ShortcutIcon.Make(pad, key, place, isHeard), ShortcutIcon.WidthOf(key.ToString()) / 2);
        sign.Get<ShortcutIcon>()!.iconImage.Object.Add(new SceneObject("Deed") { Rect = UIRect.At(-end - Gap - size.X / 2, 2, size.X, size.Y), Components = [deed] });
        return sign;
    }
}
