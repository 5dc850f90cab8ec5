namespace Game;

/// <summary>Takes coins with every blow, and after some turns its leave.</summary>
public sealed class GreedyWraithAbility : ThiefAbility
{
    private const int Handful = 10, LastShield = 10;
    private const float WayOut = 3, FadeTime = 1;

    private int turn;

    /// <summary>The turn in which it goes. In the one before it covers itself.</summary>
    public int EscapeTurn { get; init; } = 5;

    public override bool SetPatternAbility()
    {
        if (++turn < EscapeTurn - 1) return false;
        if (turn < EscapeTurn) _selfEnemy.Plan(new Pattern { patternName = EnemyPattern.Shield, minValue = LastShield, maxValue = LastShield });
        else PlanDeed();
        return true;
    }

    public override DescInfo GetDescInfo(int step) => new(Texts["PatternNameDesc/Keyword_Escape"], Texts["PatternInfoDesc/Keyword_Escape"], eAbilityType.Run);

    protected override void SetAbility()
    {
        _selfEnemy.ShowAbility(0, static () => new(Texts["PatternNameDesc/Keyword_Plunder"], Texts["PatternInfoDesc/Keyword_Plunder"], eAbilityType.Steal));
        base.SetAbility();
        _selfEnemy.OnAttackEntityHandler += () => Steal(Handful);
        _selfEnemy.OnAbilityHandler += () => _selfEnemy.Act(Escape());
    }

    /// <summary>It does not die, so the coins are gone with it.</summary>
    private Steps Escape()
    {
        using var action = _selfEnemy.BeginAction();
        Speak();
        yield return Wait.Seconds(SpeechTime);
        _selfEnemy.entityMessage!.Object.Parent!.SetParent(null, keepPlace: true); // its word stays behind: a quick game takes the thief away before anybody has read it
        _selfEnemy.Run();
        _battleSystem.MainEnemies.Remove(_selfEnemy);
        _selfEnemy.ActionTimeerAdd(FadeTime);
        _selfEnemy.ShowEntity(false, FadeTime);
        _selfEnemy.Object.MoveXTo(_selfEnemy.Object.Position.X + WayOut, FadeTime).Ease(Ease.InQuad);
        _selfEnemy.UICanvasGroup?.FadeTo(0, FadeTime).OnComplete(() => _selfEnemy.Object.Active = false);
    }
}
