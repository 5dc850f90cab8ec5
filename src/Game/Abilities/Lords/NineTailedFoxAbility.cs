namespace Game;

/// <summary>
/// The Lantern Bride turns the player's aim around, hangs lights that chase shots, and wins wards over, which she eats when there are enough.
/// Each ward that the player uses fills her ninth lantern; once it burns, she needs no disguise any more.
/// </summary>
public sealed class NineTailedFoxAbility : EnemyAbilityBase
{
    private const int BeadPerWard = 3;

    private readonly AudioClip change = new("change"), curse = new("curse"), flame = new("flame"), feast = new("gulp");
    private UIEntityBuffItem beadSign = null!;
    private int bead, quarters;
    private bool hasBegun, isDisguised, isLit;

    public int foxFireCount { get; init; } = 2;
    public int rageFoxFireCount { get; init; } = 3;
    public int seductionCount { get; init; } = 3;
    public int rageSeductionCount { get; init; } = 4;

    /// <summary>The damage for each ward that she has eaten.</summary>
    public int spiritAbsorptionDamage { get; init; } = 10;
    public int rageSpiritAbsorptionDamage { get; init; } = 15;

    /// <summary>The power for each quarter of the bead, and for the whole.</summary>
    public int foxBeadPower { get; init; } = 1;
    public int ragePower { get; init; } = 2;
    public int maxFoxBeadStack { get; init; } = 100;

    /// <summary>The light that chases shots.</summary>
    public required SpawnableSO foxFireObstructionSO { get; init; }

    private int FoxFireCount => isLit ? rageFoxFireCount : foxFireCount;
    private int SeductionCount => isLit ? rageSeductionCount : seductionCount;
    private int SpiritAbsorptionDamage => isLit ? rageSpiritAbsorptionDamage : spiritAbsorptionDamage;

    /// <summary>Raised like any attack that she plans.</summary>
    private int Bite => GameDataManager.instance.Run.Watch.BossEnemyAttack(SpiritAbsorptionDamage);

    private IEnumerable<SpawnObjectInfo> WonOver =>
        _battleSystem.ScrollSpawner.SpawnedList.Where(static card => card.CurrentItem?.debuffTurn.ContainsKey(ScrollDebuff.Seduction) == true);

    protected override void SetAbility()
    {
        _selfEnemy.OnAbilityHandler += Act;
        _selfEnemy.OnDeadHandler += static () => AchievementManager.Unlock(eAchievement.BossBattle_NineTailedFox_6);
        Player.OnUseDeck += FillBead;
        _battleSystem.ScrollSpawner.OnDeckStateChangedHandler += _battleSystem.ComputeEnemyState; // without wards there is no feast
        beadSign = _selfEnemy.ShowAbility(0, () => Describe(eAbilityType.FoxBead, "FoxBead", maxFoxBeadStack, foxBeadPower), showZero: true);
    }

    public override int SelectPatternIndex()
    {
        var plan = !hasBegun ? Deed.Delusion : WonOver.Count() > 1 ? Deed.SpiritAbsorption : (Deed)_selfEnemy.DrawPlan((int)Deed.FoxFire, 2);
        hasBegun = true;
        Dress(asBride: plan == Deed.Seduction);
        return (int)plan;
    }

    public override DescInfo GetDescInfo(int step) => (Deed)_selfEnemy.PlanIndex switch
    {
        Deed.Delusion => DescribeDelusion(),
        Deed.FoxFire => Describe(eAbilityType.FoxFire, "FoxFire", FoxFireCount),
        Deed.Seduction => Describe(eAbilityType.Seduction, "Seduction", SeductionCount),
        _ => Describe(eAbilityType.SpiritAbsorption, "SpiritAbsorption", _selfEnemy.EnemyComputeDamage(Bite)),
    };

    public override int? GetBlow(int step) => (Deed)_selfEnemy.PlanIndex == Deed.SpiritAbsorption && WonOver.Any() ? Bite : null;

    private static DescInfo DescribeDelusion() => Describe(eAbilityType.Delusion, "Delusion");

    private void Act()
    {
        var deed = (Deed)_selfEnemy.PlanIndex;
        ShowSkill(_selfEnemy.attackSpriteIndex, deed == Deed.Delusion ? 0.5f : 1);
        switch (deed)
        {
            case Deed.Delusion: TurnAimAround(); break;
            case Deed.FoxFire: HangLights(); break;
            case Deed.Seduction: Seduce(); break;
            default: _selfEnemy.Act(Feast()); break;
        }
    }

    private void TurnAimAround()
    {
        AudioController.PlaySound(curse);
        Player.PlayEffect(WeddingLights.Dizziness, 2);
        Player.ShowAbility(0, DescribeDelusion);
        Player.SetBackwardControll(true);
    }

    private void HangLights()
    {
        AudioController.PlaySound(flame);
        _selfEnemy.PlayEffect(WeddingLights.Glow, 1);
        for (var i = 0; i < FoxFireCount; i++)
            if (_battleSystem.ScrollSpawner.Spawn(new(new(foxFireObstructionSO, 0))) is { } light) Reach(light);
    }

    private void Seduce()
    {
        AudioController.PlaySound(curse);
        foreach (var ward in PickFreeWards(SeductionCount))
        {
            ward.SetDebuff(ScrollDebuff.Seduction);
            Reach(ward);
        }
        _selfEnemy.After(1, () => Dress(asBride: false));
    }

    /// <summary>Whatever she does to the field comes from her hand.</summary>
    private void Reach(SpawnableItem item)
    {
        var place = item.Object.Position;
        LightStroke.Show(LightStroke.Red, _selfEnemy.Middle, place);
        Pools.Show(WeddingLights.Glow, place, 1);
    }

    /// <summary>Eats the wards that she has won over. Each adds a blow to her turn.</summary>
    private Steps Feast()
    {
        SpawnObjectInfo[] eaten = [.. WonOver];
        if (eaten.Length == 0) yield break;
        using var action = _selfEnemy.BeginAction();
        foreach (var card in eaten) WeddingLights.FlyTo(card.CurrentItem!, _selfEnemy);
        var acting = _battleSystem.ScrollSpawner.RemoveCards(eaten);
        yield return Wait.Seconds(0.5f);
        AudioController.PlaySound(feast);
        if (acting.Count > 0) yield return Player.Start(Player.DeckEffectManager!.ProcessRemovedScrolls(Player, acting));
        foreach (var _ in eaten)
            _selfEnemy.Plan(new Pattern { patternName = EnemyPattern.Attack, minValue = SpiritAbsorptionDamage, maxValue = SpiritAbsorptionDamage });
        yield return Wait.Seconds(0.5f);
    }

    private void FillBead()
    {
        if (isLit || bead == maxFoxBeadStack) return;
        bead = Math.Min(bead + BeadPerWard, maxFoxBeadStack);
        beadSign.SetBuffValueText(bead);
        if (bead == maxFoxBeadStack)
        {
            _selfEnemy.Act(LightAll());
        }
        else if (4 * bead >= maxFoxBeadStack * (quarters + 1))
        {
            quarters++;
            _selfEnemy.AddPower(foxBeadPower);
        }
    }

    private Steps LightAll()
    {
        using var own = _selfEnemy.BeginAction();
        using var players = Player.BeginAction();
        using var night = new Limelight(_selfEnemy);
        yield return Wait.Frame;
        var first = (int)(isDisguised ? Look.BrideKindling : Look.Kindling);
        yield return _selfEnemy.Act(new Transformation { First = first, Second = first + 1, Result = first + 2, AttackLook = first + 2 }.Show(_selfEnemy));
        isLit = true;
        AudioController.PlaySound(flame);
        _selfEnemy.PlayEffect(WeddingLights.AllNine, 2);
        _selfEnemy.HideAbility(beadSign);
        _selfEnemy.ShowAbility(0, static () => Describe(eAbilityType.PerfectFoxBead, "PerfectFoxBead"));
        _selfEnemy.AddPower(ragePower);
        yield return Wait.Seconds(1);
    }

    /// <summary>She comes as a bride to win wards over, and as a fox for everything else.</summary>
    private void Dress(bool asBride)
    {
        if (isDisguised == asBride) return;
        isDisguised = asBride;
        AudioController.PlaySound(change);
        Pools.Show(WeddingLights.Smoke, _selfEnemy.chracterRenderer!.Bounds.Center, 1); // she may be on her way to strike
        var look = (isLit, asBride) switch { (false, false) => Look.Fox, (false, true) => Look.Bride, (true, false) => Look.Lit, _ => Look.BrideLit };
        ShowIdle((int)look);
        _selfEnemy.attackSpriteIndex = (int)look;
        _selfEnemy.SetHitEffect(asBride ? 1 : 0);
        _selfEnemy.SetHitSound(asBride ? 1 : 0);
        _selfEnemy.UpdatePatternHight();
    }

    /// <summary>Her plans, in the order of her entry.</summary>
    private enum Deed { Delusion, FoxFire, Seduction, SpiritAbsorption }

    /// <summary>The places of her looks, at rest and at work.</summary>
    private enum Look { Fox, Bride, Kindling, Flaring, Lit, BrideKindling, BrideFlaring, BrideLit }
}
