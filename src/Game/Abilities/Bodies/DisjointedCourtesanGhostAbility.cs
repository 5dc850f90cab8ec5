/*
 * Counts down the HP she loses and sends out the next foe of splitEnemyList whenever the count
 * reaches zero. Damage enters through Split, which lowers toNextSplit and starts ComeApart unless
 * it is already running; that loop lets parts go until the count is positive again or no part is
 * left. splitCount links it all: it picks the next part, her look and the end of the gauge. Her
 * own plan shares her shield and adds power to the other living enemies.
 */
namespace Game;

/// <summary>She danced until she came apart. Whenever she has lost enough HP, a part of her goes on alone before her, three times.</summary>
public sealed class DisjointedCourtesanGhostAbility : EnemyAbilityBase
{
    private const float SplitTime = 0.8f, SkillTime = 0.5f, EffectTime = 2;

    /// <summary>What is still missing until she comes apart; below 0 when it was more than that.</summary>
    private int toNextSplit;
    private int splitCount;
    private UIEntityBuffItem? sign;
    private Routine? splitting;

    public int startPower { get; init; } = 6;

    /// <summary>The HP between one split and the next.</summary>
    public int splitValue { get; init; } = 30;

    /// <summary>The parts, in the order in which she loses them.</summary>
    public required IReadOnlyList<EnemySO> splitEnemyList { get; init; }

    private bool HasPartsLeft => splitCount < splitEnemyList.Count;

    protected override void SetAbility()
    {
        _selfEnemy.Object.SetParent(_battleSystem.EnemyParent[^1], keepPlace: false);
        _selfEnemy.AddPower(startPower);
        _selfEnemy.OnAbilityHandler += LeadTheDance;
        _selfEnemy.OnHpDamagedHandler += Split;
        toNextSplit = splitValue;
        sign = _selfEnemy.ShowAbility(splitValue, () => Describe(eAbilityType.Split, "Split", Math.Max(0, toNextSplit)), showZero: true);
    }

    public override DescInfo GetDescInfo(int step) => Describe(eAbilityType.LinkAmplify, "LinkAmplify");

    private void LeadTheDance()
    {
        // The number of parts lost doubles as the index of her look.
        ShowSkill(splitCount, SkillTime);
        AudioController.PlaySound(new("clappers"));
        foreach (var part in _battleSystem.AliveEnemies)
        {
            // She is among the living enemies herself and must not gain from her own dance.
            if (part == _selfEnemy) continue;
            LightStroke.Show(LightStroke.Gold, _selfEnemy.Middle, part.Middle);
            part.AddShield(_selfEnemy.ShieldPoint);
            part.AddPower(1);
            part.PlayEffect(Gains.Power, EffectTime);
        }
    }

    private void Split(int lostHp)
    {
        if (!HasPartsLeft) return;
        toNextSplit -= lostHp;
        ShowGauge();
        // While the steps run, a further hit only lowers the count; the loop there tests it again
        // after each wait.
        if (toNextSplit <= 0 && splitting is not { IsRunning: true }) splitting = _selfEnemy.Act(ComeApart());
    }

    private Steps ComeApart()
    {
        using var action = Player.BeginAction();
        // One heavy hit can free several parts: 70 HP lost from a full 30 leaves -40, then -10
        // after the first part and 20 after the second, where it stops.
        while (toNextSplit <= 0 && HasPartsLeft)
        {
            // The count goes up before LetGo runs, so the first part already gives her look 1, and
            // the last one finds no parts left and takes the sign down.
            LetGo(splitEnemyList[splitCount++]);
            yield return Wait.Seconds(SplitTime);
            toNextSplit += splitValue;
            ShowGauge();
        }
    }

    private void LetGo(EnemySO definition)
    {
        var figure = _selfEnemy.SpriteController!;
        figure.IdleIndex = _selfEnemy.attackSpriteIndex = splitCount;
        figure.IdleSprite();
        if (!HasPartsLeft) _selfEnemy.HideAbility(sign!);

        var part = Foes.Make(definition);
        // The part learns who its dancer is before it joins the battle.
        part.Object.Get<DisjointedCourtesanGhostSplitAbility>()?.ComesFrom(_selfEnemy);
        // A part that cannot join is still spent; only its sound and effects are left out.
        if (!_battleSystem.LetJoin(part, _battleSystem.FreePlaceNear(0))) return;
        AudioController.PlaySound(new("apart"));
        _selfEnemy.PlayEffect(Changes.Threads, EffectTime);
        LightStroke.Show(LightStroke.Ink, _selfEnemy.Middle, part.Middle);
        part.PlayEffect(Changes.Rising, EffectTime);
    }

    private void ShowGauge()
    {
        // After the last part the sign is hidden, and must not be written to again.
        if (HasPartsLeft) sign!.SetBuffValueText(Math.Max(0, toNextSplit));
    }
}
