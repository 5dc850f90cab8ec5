/*
 * Splits an enemy's turns into one opening deed and a drawn one. SelectPatternIndex picks the
 * plan, and both GetDescInfo and the handler hooked up in SetAbility read it back from PlanIndex,
 * so the announcement and the deed agree. Plan 0 turns the player's path line transparent; any
 * other plan scatters InkBlot.
 */
namespace Game;

/// <summary>Puts out the light by which the player aims, and later covers the field with ink.</summary>
public sealed class ManifestationOfShadowsAbility : EnemyAbilityBase
{
    /// <summary>The plan of the first turn; it never comes again.</summary>
    private const int Loss = 0;
    private const int Darkness = 1;

    private bool hasBegun;

    public int DarknessCount { get; init; } = 3;
    public required ObstructionSO InkBlot { get; init; }

    public override int SelectPatternIndex()
    {
        // Draws from index 1 on, so plan 0 stays out: with 4 plans the call is DrawPlan(1, 3), a
        // first index and a count.
        if (hasBegun) return _selfEnemy.DrawPlan(Darkness, _selfEnemy.EnemyPatternList.Count - Darkness);
        hasBegun = true;
        return Loss;
    }

    public override DescInfo GetDescInfo(int step) => _selfEnemy.PlanIndex == Loss ? DescribeLoss() : Describe(eAbilityType.Darkness, "Darkness", DarknessCount);

    protected override void SetAbility() => _selfEnemy.OnAbilityHandler += () =>
    {
        if (_selfEnemy.PlanIndex == Loss) PutOutTheLight();
        else SpillInk();
    };

    private static DescInfo DescribeLoss() => Describe(eAbilityType.Loss, "Loss");

    private void PutOutTheLight()
    {
        ShowSkill(1, 0.8f);
        AudioController.PlaySound(new("lanternOut"));
        Player.PlayEffect(Flares.LightOut, 1);
        LightStroke.Show(LightStroke.Gold, Player.Middle, _selfEnemy.Middle);
        Player.ShowAbility(0, DescribeLoss);
        Player.IsTransparentExpectedPathLine = true;
    }

    private void SpillInk()
    {
        ShowSkill(2, 0.6f);
        Scatter(InkBlot, DarknessCount, new("drops"));
    }
}
