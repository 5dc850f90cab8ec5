/*
 * Alternates between throwing quills into free wards and calling back those that still hold, each
 * of which adds one power. The list feathers carries the quills from the throw to the call, and
 * isPowerUp tells the next planning that a call succeeded.
 */
namespace Game;

/// <summary>Pins wards with its quills, and grows stronger with each that nobody has struck out when it calls them back.</summary>
public sealed class GiantCarnivorousBirdAbility : EnemyAbilityBase
{
    private const int Retrieval = 0, Seal = 1, Strike = 2;

    /// <summary>Until its wing has thrown, and between two quills.</summary>
    private const float SwingTime = 0.25f, Interval = 0.1f;

    private const float SkillTime = 0.5f, CallTime = 1;

    private static readonly AudioClip callSnd = new("feather");

    private readonly List<FeatherObject> feathers = [];
    private bool isPowerUp;

    public int featherSealCount { get; init; } = 3;

    /// <summary>
    /// Filtered anew at each reading, so quills that are gone or not holding drop out.
    /// </summary>
    private List<FeatherObject> HoldingFeathers => feathers.FindAll(static feather => feather is { Exists: true, IsHolding: true });

    public override int SelectPatternIndex()
    {
        // After a successful call just Strike remains. With no quill holding, the draw is between
        // Seal and Strike; otherwise all three plans are open.
        var first = isPowerUp ? Strike : HoldingFeathers.Count == 0 ? Seal : Retrieval;
        isPowerUp = false;
        return _selfEnemy.DrawPlan(first, Strike + 1 - first);
    }

    public override DescInfo GetDescInfo(int step) => _selfEnemy.PlanIndex == Seal
        ? Describe(eAbilityType.FeatherSeal, "FeatherSeal", featherSealCount)
        : Describe(eAbilityType.FeatherRetrieval, "FeatherRetrieval", 1, 1);

    protected override void SetAbility()
    {
        _selfEnemy.OnAbilityHandler += () =>
        {
            if (_selfEnemy.PlanIndex == Seal) ThrowFeathers();
            else _selfEnemy.Act(CallFeathers());
        };
        _selfEnemy.OnDeadHandler += () =>
        {
            // Counts just when the bird dies with no power at all.
            if (_selfEnemy.PowerPoint == 0) AchievementManager.Unlock(eAchievement.EnemyAbilities_Datbal_8);
        };
    }

    private void ThrowFeathers()
    {
        ShowSkill(2, SkillTime);
        var wards = PickFreeWards(featherSealCount);
        if (wards.Length == 0) return;
        _selfEnemy.ActionTimeerAdd(SwingTime + SkillTime);
        for (var i = 0; i < wards.Length; i++)
        {
            var feather = _battleSystem.ScrollSpawner.Object.Add(FeatherObject.Make()).Get<FeatherObject>()!;
            feather.Object.Position = _selfEnemy.Middle;
            // The delays grow by 0.1: three quills leave after 0.25, 0.35 and 0.45 seconds.
            feather.FlyTo(wards[i], SwingTime + i * Interval);
            feathers.Add(feather);
        }
    }

    /// <summary>The blow of the same turn was announced without what comes of it.</summary>
    private Steps CallFeathers()
    {
        ShowSkill(1, SkillTime);
        AudioController.PlaySound(callSnd);
        // Taken before the list is cleared, as HoldingFeathers reads that list; the result is a
        // list of its own and survives the clearing.
        var called = HoldingFeathers;
        feathers.Clear();
        foreach (var feather in called) feather.Retrieval(_selfEnemy.Middle);
        isPowerUp = called.Count > 0;
        yield return Wait.Seconds(CallTime);
        // Power waits for the end of the turn, so that this turn's blow keeps its announced
        // number. Two quills called back then give 2 power.
        yield return Wait.Until(() => _selfEnemy.isPatternEnd);
        _selfEnemy.AddPower(called.Count);
    }
}
