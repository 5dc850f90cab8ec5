namespace Game;

/// <summary>
/// A place where a pupil shoots: the field in the fog, the pupil, the tray and the strip. Battles and rooms put on it what they need besides.
/// </summary>
/// <param name="Focus">Where the scene adds what its keys do.</param>
/// <param name="Combatants">The pupil, and whoever else stands there.</param>
/// <param name="Hud">The scene's own buttons and panels, between tray and banner.</param>
public sealed record Stage(
    SceneObject[] Objects,
    SceneObject Focus,
    Field Field,
    SceneObject Combatants,
    Player Player,
    UIBattleInfoPanel InfoPanel,
    SceneObject Hud,
    UIBattleTurnPanel TurnPanel)
{
    /// <summary>Where everybody's feet are.</summary>
    public const float Ground = -2.84f;

    /// <summary>The middle of the view. The strip of the HUD covers the top, so the field is not in the middle.</summary>
    private static readonly Vector2 viewCenter = new(0, 0.4f);

    /// <param name="effects">What wards can leave behind; none outside battles.</param>
    /// <param name="speed">The button of those scenes that can run faster.</param>
    /// <param name="guide">Where there is something to learn. Only what the scene's own buttons open lies over it.</param>
    public static Stage Make(eSceneType scene, DeckEffectManager? effects = null, GameSpeedBtn? speed = null, TutorialGuidePanel? guide = null)
    {
        var (field, tray, banner) = (Field.Make(viewCenter), Tray.Make(), Banners.Turn());
        var player = Pupils.Make(tray, effects);
        var info = UIBattleInfoPanel.Make(player.Object.Get<RelicManager>()!, speed);
        var focus = new SceneObject("Focus") { Components = [new UIFocusManager { SceneType = scene, IsForAiming = true }, ListKeys(guide)] };
        var combatants = new SceneObject("Combatants") { Children = [player.Object] };
        var own = new SceneObject("Own") { Rect = UIRect.Fill() };
        tray.Object.Add(Rise());
        var hud = new SceneObject("HUD") { Rect = UIRect.Fill(), Components = [new Canvas(CanvasKind.Camera)], Children = [tray.Object, own, banner.Object] };
        if (guide.Exists)
        {
            hud.Add(guide.Object);
            guide.Object.SiblingIndex = own.SiblingIndex;
        }
        return new(
            [
                new("Camera") { LocalPosition = viewCenter, Components = [new Camera(), new CameraMoxa()] },
                focus,
                field.Object,
                combatants,
                info.Object,
                hud,
                TextEventManager.Make(),
            ],
            focus, field, combatants, player, info, own, banner);
    }

    private static ListUIFocusInputHandler ListKeys(TutorialGuidePanel? guide) =>
        new() { tutorialPrevFocusBtn = guide?.prevFocusBtn, tutorialNextFocusBtn = guide?.nextFocusBtn, tutorialConfirmFocusBtn = guide?.confirmFocusBtn };

    /// <summary>How the pieces at the lower edge come in.</summary>
    public static SlideInUI Rise() => new() { direction = SlideDirection.BottomToTop, slideDistance = 140, duration = 0.4f, delay = 0.3f };
}
