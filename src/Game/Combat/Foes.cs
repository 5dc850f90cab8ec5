namespace Game;

/// <summary>The template of all foes: what makes each of them special is in its definition.</summary>
public static class Foes
{
    private static readonly Vector2 body = new(1.2f, 1.9f);

    public static Enemy Make(EnemySO definition)
    {
        var figure = new FigureSprite(definition.Figure) { SortingLayer = SortingLayers.Entity };
        var picture = new SceneObject("Figure") { Components = [figure, new Animator(), new EnemySpriteController()] };
        var shadow = Shadow.Of(figure);
        var middle = new SceneObject("Middle") { LocalPosition = new(0, body.Y / 2) };
        var hud = CombatantHud.Make(BarOf(definition.EnemyKind), 100 * body, roomForPlans: RoomOf(definition.EnemyKind));
        var enemy = (Enemy)ContentCopy.Of(definition.Body);
        enemy.Wear(definition, hud, middle, shadow);
        var foe = new SceneObject(definition.CodeName)
        {
            Tag = Tags.Enemy,
            Components = [new EntityStatusManager { statusParent = hud.Statuses, turnStatusParent = hud.Statuses }, new PlayerStateManager(), HitBox(isTrigger: true), enemy, new FocusableEntity { descHandler = hud.Tooltip, controlType = eEntityControlType.AI }],
            Children =
            [
                // What is only a trigger cannot end the line of an aim, nor the arrow that follows it.
                new("Body") { Tag = Tags.Enemy, Layer = Layers.Character, Components = [HitBox(isTrigger: false)] },
                new("Stance") { Components = definition.Shoots ? [] : [new Lunge()], Children = [shadow.Object, picture] },
                middle,
                hud.Object,
            ],
        };
        hud.Tooltip.Object.Add(new CursorManager { cursorTexture = Assets.Picture("hud-cursor-foe") });
        if (definition.Ability is { } ability) foe.Add((EnemyAbilityBase)ContentCopy.Of(ability));
        if (definition.HasTray) foe.Add(new ScrollCollector { layout = Tray.OfFoe() });
        return enemy;
    }

    /// <summary>The size of the HP bar. Who stands beside a lord has a small one.</summary>
    private static Vector2 BarOf(EnemyKind kind) => kind switch
    {
        EnemyKind.Boss => new(240, 34),
        EnemyKind.Summon => new(116, 28),
        _ => new(132, 30),
    };

    /// <summary>How wide all plans may be together: four common foes stand side by side.</summary>
    private static float RoomOf(EnemyKind kind) => kind is EnemyKind.Normal or EnemyKind.Summon ? 162 : float.PositiveInfinity;

    private static BoxCollider HitBox(bool isTrigger) => new(body) { Offset = new(0, body.Y / 2), IsTrigger = isTrigger };
}
