namespace Game;

/// <summary>Teaches the player manners: neither too few wards in a turn nor too many. After that it lets wards wander.</summary>
public sealed class ElderlyFoxDemonAbility : EnemyAbilityBase
{
    private const float SkillTime = 1;

    private static readonly AudioClip lesson = new("curse"), trick = new("change");

    /// <summary>The player has been told the manners.</summary>
    private bool hasTaught;

    /// <summary>The player must collect more wards than the one and fewer than the other.</summary>
    public int illusionMinValue { get; init; } = 3;
    public int illusionMaxValue { get; init; } = 6;

    /// <summary>What bad manners cost, beside a ward that nobody wants.</summary>
    public int illusionDamageValue { get; init; } = 10;
    public required ScrollSO distractionSO { get; init; }

    public int trickCount { get; init; } = 3;

    public override bool SetPatternAbility()
    {
        if (hasTaught) return false;
        PlanDeed();
        return true;
    }

    public override DescInfo GetDescInfo(int step) => hasTaught ? Describe(eAbilityType.ElderlyFoxTrick, "ElderlyFoxTrick", trickCount) : DescribeManners();

    protected override void SetAbility() => _selfEnemy.OnAbilityHandler += () =>
    {
        if (hasTaught) LetWander();
        else Teach();
    };

    private void Teach()
    {
        hasTaught = true;
        AudioController.PlaySound(lesson);
        ShowSkill(1, SkillTime);
        Reach(Player.Middle);
        Player.PlayEffect(ShowLesson, SkillTime);
        Player.ShowAbility(0, DescribeManners);
        _selfEnemy.OnMyStartHandler += CheckManners;
    }

    /// <summary>The tray still holds what the player's last shot collected.</summary>
    private void CheckManners()
    {
        var collected = Player.ScrollCollector!.TotalCollectCount;
        if (collected <= illusionMinValue || collected >= illusionMaxValue) _selfEnemy.Act(Punish());
    }

    private Steps Punish()
    {
        using var action = _selfEnemy.BeginAction();
        AudioController.PlaySound(lesson);
        ShowSkill(1, SkillTime);
        Reach(Player.Middle);
        Player.DebuffTakeDamage(illusionDamageValue);
        Player.PlayEffect(ShowDistraction, SkillTime);
        _battleSystem.ScrollSpawner.WaitingSpawnList.Add(new(new(distractionSO, 0)));
        _battleSystem.ScrollSpawner.NotifyDeckStateChanged();
        yield return Wait.Seconds(SkillTime);
    }

    private static SceneObject ShowLesson() => StatusSign.Make(BuffDatabaseSO.GetIcon(eAbilityType.ElderlyFoxIllusion).colorIcon, isGood: false);
    private SceneObject ShowDistraction() => StatusSign.Make(distractionSO.SpawnSprite, isGood: false);

    private void LetWander()
    {
        if (_battleSystem.ScrollSpawner.SpawnedList.Count == 0) return;
        AudioController.PlaySound(trick);
        ShowSkill(1, SkillTime);
        foreach (var ward in PickFreeWards(trickCount))
        {
            Reach(ward.Object.Position);
            ward.SetDebuff(ScrollDebuff.ElderlyFoxTrick);
        }
    }

    private void Reach(Vector2 target) => LightStroke.Show(LightStroke.Ink, _selfEnemy.Middle, target);

    private DescInfo DescribeManners() => Describe(eAbilityType.ElderlyFoxIllusion, "ElderlyFoxIllusion", illusionMinValue, illusionMaxValue, illusionDamageValue);
}
