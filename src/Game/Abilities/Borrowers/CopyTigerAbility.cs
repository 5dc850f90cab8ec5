namespace Game;

/// <summary>The Borrowed Voice says the player's wards back to the player.</summary>
public sealed class CopyTigerAbility : BorrowerAbility
{
    /// <summary>Its plans; each has one step for the ability.</summary>
    private const int Disguise = 0, Mimicry = 1, AuditoryHallucination = 2, Imitation = 3;

    /// <summary>Its looks, of which the last two stamp with one foot.</summary>
    private const int BothFeet = 1, LeftFoot = 2, RightFoot = 3;

    private bool hasConfused;

    public int DisguiseCount { get; init; } = 2;
    public int MimicryDisarrayTurn { get; init; } = 1;
    public int AuditoryHallucinationDisarrayTurn { get; init; } = 1;

    /// <summary>Who has taken something, but fewer wards than this, hears nothing.</summary>
    public int AuditoryHallucinationCount { get; init; } = 3;

    private List<CollectedScroll> Words => Player.ScrollCollector!.CollectedScrolls;

    /// <summary>Tricks and echoes take turns. Whoever is confused hears every word again.</summary>
    public override int SelectPatternIndex()
    {
        hasConfused = false;
        if (_selfEnemy.PlanIndex is Disguise or Imitation) return Rng.Range(Mimicry, AuditoryHallucination + 1);
        return Player.StatusMgr.HasDebuffType(eDebuffType.Disarray) ? Imitation : Disguise;
    }

    public override DescInfo GetDescInfo(int step) => _selfEnemy.PlanIndex switch
    {
        Disguise => Describe(eAbilityType.Disguise, "Disguise", DisguiseCount),
        Mimicry => Describe(eAbilityType.Mimicry, "Mimicry", MimicryDisarrayTurn, BorrowedStrength),
        Imitation => Describe(eAbilityType.Imitation, "Imitation", BorrowedStrength),
        _ => Describe(eAbilityType.AuditoryHallucination, "AuditoryHallucination", AuditoryHallucinationCount, AuditoryHallucinationDisarrayTurn),
    };

    protected override void SetAbility()
    {
        _selfEnemy.OnAbilityHandler += Act;
        _selfEnemy.OnHpAttackHandler += _ => ConfuseByMimicry();
        _selfEnemy.OnDeadHandler += static () => AchievementManager.Unlock(eAchievement.BossBattle_Jangsanbeom_5);
        _battleSystem.OnDeckCollectEnd += () =>
        {
            if (Player.PlayerStateManager!.IsDisarrayShot && Words.Count > 4) AchievementManager.Unlock(eAchievement.BossAbilities_Jangsanbeom_4);
        };
    }

    protected override void OnUse(ScrollSO ward)
    {
        AudioController.PlaySound(new($"voice-{Rng.Looks.Range(1, 4)}"));
        _selfEnemy.SetMassageActive(ward.NameTerm, isAuto: true);
    }

    private void Act()
    {
        switch (_selfEnemy.PlanIndex)
        {
            case Disguise when PickFreeWards(DisguiseCount) is { Length: > 0 } wards:
                _selfEnemy.Act(Stamp(BothFeet, () => Array.ForEach(wards, LendPaper)));
                break;
            case Mimicry when Words is [.., var last]:
                _selfEnemy.Act(Say(last));
                break;
            case AuditoryHallucination when Words.Count == 0 || Words.Count >= AuditoryHallucinationCount:
                _selfEnemy.Act(Stamp(BothFeet, Whisper));
                break;
            case Imitation when Words.Count > 0:
                _selfEnemy.Act(Say([.. Words]));
                break;
        }
    }

    /// <summary>The words leave the player's mouth once more, and this time the lord means them.</summary>
    private Steps Say(params CollectedScroll[] words)
    {
        using var action = _selfEnemy.BeginAction();
        yield return _selfEnemy.Start(Stamp(Rng.Looks.Range(LeftFoot, RightFoot + 1)));
        foreach (var word in words)
        {
            Borrowed.Collect(word.scrollSO, word.EffectiveUpgradeLevel, word.DeckData, Player.HeadPosition);
            yield return Wait.Seconds(0.12f);
        }
        yield return Wait.Seconds(0.6f);
        yield return _selfEnemy.Act(UseBorrowed());
    }

    /// <summary>The ground shakes under the lord's feet, and its trick works.</summary>
    private Steps Stamp(int look, Action? trick = null)
    {
        using var action = _selfEnemy.BeginAction();
        ShowSkill(look, 0.5f);
        yield return Wait.Seconds(0.3f);
        PlayEffect(Flares.Footfall, _selfEnemy.Object, 1);
        AudioController.PlaySound(new("stone"));
        CameraMoxa.Shake();
        trick?.Invoke();
        yield return Wait.Seconds(0.4f);
    }

    /// <summary>A puff of smoke, and it was somebody else.</summary>
    private static void LendPaper(SpawnableItem ward)
    {
        AudioController.PlaySound(new("change"));
        PlayEffect(Flares.Cloud, ward.Object, 1);
        ward.SetDebuff(ScrollDebuff.Disguise);
    }

    private void Whisper()
    {
        AudioController.PlaySound(AudioController.Sounds.ghostIn);
        Player.StatusMgr.AddBuff(eDebuffType.Disarray, AuditoryHallucinationDisarrayTurn);
    }

    /// <summary>Whoever is hurt in the turn of the mimicry is confused, once.</summary>
    private void ConfuseByMimicry()
    {
        if (_selfEnemy.PlanIndex != Mimicry || hasConfused) return;
        hasConfused = true;
        Player.StatusMgr.AddBuff(eDebuffType.Disarray, MimicryDisarrayTurn);
    }
}
