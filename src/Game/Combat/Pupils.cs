/*
 * Builds the scene objects of the player's combatant. Make joins the aiming tools, the HUD and the
 * components under one "Player" object and returns its Player component. That player has neither
 * figure nor weapon yet: Player.SetCharacter adds what Figure builds here, and Player.SetWeapon
 * adds the weapon.
 */
namespace Game;

/// <summary>The player's combatant on its place in a stage. Figure and weapon come with the pupil who plays.</summary>
public static class Pupils
{
    private const float Place = -3.7f;

    public static SceneObject Figure(string drawing)
    {
        // Both go on the same body, because Player.SetCharacter looks for the renderer on the
        // animator's object.
        var (figure, animator) = (new FigureSprite(drawing) { SortingLayer = SortingLayers.Entity }, new Animator());
        var body = new SceneObject("Figure") { Components = [figure, animator] };
        var shadow = Shadow.Of(figure);
        // CharacterGraphics must sit on the root, where Player.SetCharacter asks for it after
        // adding the figure.
        return new("Graphics") { Components = [new CharacterGraphics { Animator = animator, shadow = shadow }], Children = [shadow.Object, body] };
    }

    /// <summary>The key that leads to whatever can be read on the stage.</summary>
    public static SceneObject ReadingSign(Vector2 place) =>
        ShortcutIcon.Make(eControllerKey.RightTrigger, eKeyboardKey.Tab, place, static () => UIFocusManager.IsHeard && UIFocusManager.Instance is { IsForAiming: true, CanRead: true });

    /// <param name="tray">The row on the screen where collected wards wait for their use.</param>
    /// <param name="effects">None outside battles.</param>
    public static Player Make(TrayRow tray, DeckEffectManager? effects)
    {
        var aim = AimingTools.Make();
        aim.Object.LocalPosition = new(-0.09f, 1.33f);
        var middle = new SceneObject("Middle") { LocalPosition = new(0, 1) };
        // The second size is the area that answers with a tooltip: 210 above the feet and
        // CombatantHud.BarDepth, 40, below them, so 250 high in all.
        var hud = CombatantHud.Make(new(144, 30), new(130, 210), roomForStatuses: 6);
        hud.Stats.Object.Add(ReadingSign(new(-132, 0)));
        var player = new Player
        {
            DeckEffectManager = effects,
            headOffset = new(0, 2.1f),
            reticle = aim.Reticle,
            GlobalClickHandler = aim.ClickHandler,
            ExpectedPathLine = aim.Line,
            LaunchPoint = aim.LaunchPoint,
        };
        player.Wear(hud, middle);
        // RelicManager gets the very instances that are components of the player's object, so both
        // must be made before it.
        var (startIcons, flashes) = (new RelicEffectIconDisplayer(), new UIRelicEffectVisualUtil());
        // Nobody keeps the object itself, as callers reach it through the player. Player.OnCreate
        // takes the RelicManager from this same object, so the two must stay together.
        _ = new SceneObject("Player")
        {
            LocalPosition = new(Place, Stage.Ground),
            Components =
            [
                new EntityStatusManager { statusParent = hud.Statuses, turnStatusParent = hud.Statuses },
                startIcons,
                flashes,
                new RelicManager { player = player, relicIconDisplayer = startIcons, visualUtil = flashes },
                new PlayerStateManager(),
                new ScrollCollector { layout = tray },
                player,
                new FocusableEntity { descHandler = hud.Tooltip, controlType = eEntityControlType.Player },
            ],
            Children = [middle, aim.Object, hud.Object],
        };
        return player;
    }
}
