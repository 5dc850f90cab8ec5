namespace Game;

/// <summary>Nobody told him that the war is over. He strikes back, and when he has fallen he gets up again, once.</summary>
public sealed class CorpseSoldierAbility : EnemyAbilityBase
{
    private const int Rising = 1;
    private const float SkillTime = 0.5f, EffectTime = 2;

    private SceneObject? remains;
    private int turnsOnTheFloor;

    /// <summary>He has been called twice.</summary>
    private bool hasRisen;

    public int counterValue { get; init; } = 2;

    /// <summary>Turns of the enemies that he lets pass on the floor.</summary>
    public int immortalTurn { get; init; } = 1;
    public float immortalHpPercent { get; init; } = 0.5f;

    protected override void SetAbility()
    {
        _selfEnemy.OnAbilityHandler += StandGuard;
        if (hasRisen) return;
        _selfEnemy.ShowAbility(0, () => Describe(eAbilityType.Immortal, "Immortal", immortalTurn, 100 * immortalHpPercent, 1));
        _selfEnemy.OnDeadHandler += Fall;
    }

    public override DescInfo GetDescInfo(int step) =>
        new(Texts["PatternNameDesc/Keyword_Counter"], Texts.Format("PatternInfoDesc/Action_Counter", counterValue), eBuffType.Counter);

    private void StandGuard()
    {
        ShowSkill(0, SkillTime);
        _selfEnemy.StatusMgr.AddBuff(eBuffType.Counter, counterValue);
    }

    private void Fall()
    {
        if (_battleSystem.AreAllMainEnemiesDead) return;
        var figure = new FigureSprite("enemy-twice-called-soldier-corpse") { SortingLayer = SortingLayers.Entity, Order = _selfEnemy.chracterRenderer!.Order };
        remains = new SceneObject("Remains") { LocalPosition = _selfEnemy.Away, LocalScale = Vector2.Zero, Components = [figure, new Animator()] };
        _selfEnemy.Object.Parent!.Add(remains);
        remains.ScaleTo(1, Enemy.AppearTime).Ease(Ease.OutBack);
        remains.MoveLocalTo(Vector2.Zero, Enemy.AppearTime).Ease(Ease.InOutSine); // he may have fallen while he struck, and gets up in his place
        _battleSystem.OnEnemyStartHandler += HearTheCall;
    }

    private void HearTheCall()
    {
        if (turnsOnTheFloor++ < immortalTurn) return;
        _battleSystem.OnEnemyStartHandler -= HearTheCall;
        var place = _battleSystem.FreePlaceNear(_battleSystem.EnemyParent.IndexOf(remains!.Parent!)); // somebody may have come to stand on him
        remains.Destroy();

        var soldier = Foes.Make(_selfEnemy.EnemySO);
        soldier.Object.Get<CorpseSoldierAbility>()!.hasRisen = true;
        var hp = new SaveStats(_selfEnemy.MaxHp, Rounding.RoundEven(immortalHpPercent * _selfEnemy.MaxHp));
        if (!_battleSystem.LetJoin(soldier, place, hp)) return;
        var figure = soldier.SpriteController!;
        Show(Rising);
        soldier.After(Enemy.AppearTime, () => Show(0));
        AudioController.PlaySound(new("reveille"));
        soldier.PlayEffect(Changes.Rising, EffectTime);

        void Show(int look)
        {
            figure.IdleIndex = look;
            figure.IdleSprite();
        }
    }
}
