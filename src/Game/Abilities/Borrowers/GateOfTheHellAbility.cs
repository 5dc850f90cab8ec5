namespace Game;

/// <summary>The Hungry Gate eats wards. It spits them at the player, or digests them: then they are gone for this battle.</summary>
public sealed class GateOfTheHellAbility : BorrowerAbility
{
    /// <summary>Those of its plans that matter here. In the last one there is nothing left to eat.</summary>
    private const int GulpAndChew = 1, Gulp = 2, Digestion = 3, Starving = 4;

    /// <summary>Its looks at work.</summary>
    private const int Open = 1, Shut = 2, ChewLeft = 3, ChewRight = 4, Swallow = 5, Swallowed = 6;

    /// <summary>Its looks at rest.</summary>
    private const int Usual = 0, Full = 1, Stunned = 2;

    /// <summary>How long a ward flies into its mouth.</summary>
    private const float FlightTime = 0.5f;

    /// <summary>The wards in its mouth.</summary>
    private readonly List<SpawnObjectInfo> held = [];
    private UIEntityBuffItem? mouthful;

    public int GulpCount { get; init; } = 3;

    private ScrollSpawner Field => _battleSystem.ScrollSpawner;
    private Vector2 Mouth => _selfEnemy.Middle;

    /// <summary>What it has swallowed whole it digests next.</summary>
    public override int SelectPatternIndex()
    {
        if (held.Count > 0) return Digestion;
        return Field.WaitingSpawnList.Count + Field.SpawnedList.Count > 0 ? _selfEnemy.DrawPlan(0, Gulp + 1) : Starving;
    }

    public override DescInfo GetDescInfo(int step) => (_selfEnemy.PlanIndex, step) switch
    {
        (Digestion, _) => Describe(eAbilityType.Digestion, "Digestion"),
        (GulpAndChew, > 0) => Describe(eAbilityType.Rumination, "Rumination", BorrowedStrength),
        _ => Describe(eAbilityType.Gulp, "Gulp"),
    };

    protected override void SetAbility()
    {
        _selfEnemy.OnAbilityHandler += Act;
        _selfEnemy.OnDamaged += _ => Choke();
        _selfEnemy.OnDeadHandler += static () => AchievementManager.Unlock(eAchievement.BossBattle_GeogugGwi_8);
    }

    private void Act()
    {
        if (_selfEnemy.PlanIndex == Digestion) _selfEnemy.Act(Digest());
        else if (held.Count > 0) _selfEnemy.Act(SpitAtPlayer());
        else if (Field.SpawnedList.Count > 0) _selfEnemy.Act(OpenWide());
    }

    /// <summary>The gate opens, a storm rises, and some wards do not hold on.</summary>
    private Steps OpenWide()
    {
        using var action = _selfEnemy.BeginAction();
        ShowSkill(Open, 2);
        AudioController.PlaySound(new("rage"));
        CameraMoxa.Shake(1.5f, 0.1f, fadeOut: false);
        var wards = Rng.InRandomOrder(Field.SpawnedList).Take(GulpCount).ToArray();
        _selfEnemy.PlayEffect(Greed.Storm, 2);
        foreach (var card in Field.SpawnedList) card.CurrentItem!.picture.ShakePosition(1.2f, new(wards.Contains(card) ? 0.16f : 0.05f), 18, randomness: 90, fadeOut: false);
        foreach (var card in wards) PlayEffect(Greed.Wanted, card.CurrentItem!.Object, 1.2f);
        yield return Wait.Seconds(1.2f);
        foreach (var card in wards)
        {
            card.CurrentItem!.VanishInto(Mouth, FlightTime);
            Field.Withhold(card);
            held.Add(card);
            _selfEnemy.After(FlightTime, static () => AudioController.PlaySound(new("gulp")));
            yield return Wait.Seconds(0.15f);
        }
        yield return Wait.Seconds(0.4f);

        CameraMoxa.Shake();
        ShowSkill(Shut, 1);
        AudioController.PlaySound(new("blowWood"));
        _selfEnemy.PlayEffect(Blows.Wood, 1);
        ShowIdle(Full);
        mouthful = _selfEnemy.ShowAbility(0, DescribeMouthful);
        yield return Wait.Seconds(1);
    }

    /// <summary>It chews, and uses each ward against the player before the fog gets it back.</summary>
    private Steps SpitAtPlayer()
    {
        using var action = _selfEnemy.BeginAction();
        for (var bite = 0; bite < 4; bite++)
        {
            ShowSkill(bite % 2 == 0 ? ChewLeft : ChewRight, 0.5f);
            AudioController.PlaySound(new("blowWood"), 0.5f);
            _selfEnemy.PlayEffect(Greed.Crumbs, 1);
            yield return Wait.Seconds(0.5f);
        }
        ShowIdle(Usual);
        foreach (var card in held)
        {
            Borrowed.Collect((ScrollSO)card.deckData.SO, card.EffectiveUpgradeLevel, card.deckData, Mouth);
            yield return Wait.Seconds(0.1f);
        }
        yield return Wait.Seconds(0.6f);
        yield return _selfEnemy.Act(UseBorrowed());
        GiveBack();
    }

    private Steps Digest()
    {
        using var action = _selfEnemy.BeginAction();
        ShowSkill(Swallow, 2);
        AudioController.PlaySound(new("gulp"));
        yield return Wait.Seconds(2);
        ShowSkill(Swallowed, 1);
        AudioController.PlaySound(new("wasted"));
        _selfEnemy.PlayEffect(WardSigns.Nothing, 1);
        Empty();
        ShowIdle(Usual);
        yield return Wait.Seconds(1);
    }

    /// <summary>A hit that finds no shield makes the gate faint before it can digest: it gives everything back.</summary>
    private void Choke()
    {
        if (_selfEnemy is not { PlanIndex: Digestion, ShieldPoint: 0 } || held.Count == 0) return;
        GiveBack();
        CameraMoxa.Shake();
        AudioController.PlaySound(new("bad"));
        _selfEnemy.PlayEffect(Greed.Crumbs, 1);
        Faint(Stunned);
        AchievementManager.Unlock(eAchievement.BossAbilities_GeogugGwi_5);
    }

    private void GiveBack()
    {
        WardShadows.Gather(held.Count, Mouth, Field.spawnZone.Places);
        Field.GiveBack(held);
        Empty();
    }

    private void Empty()
    {
        held.Clear();
        if (mouthful.Exists) _selfEnemy.HideAbility(mouthful);
    }

    private DescInfo DescribeMouthful() =>
        Describe(eAbilityType.Digestion, "Digesting", "GulpDeck", [string.Join(Texts["CommonUI/Separator_Names"], held.Select(static card => card.deckData.SO.NameAt(0)))]);
}
