namespace Game;

// What a blow will do when it comes: players shield exactly what is announced.
public partial class Enemy
{
    /// <summary>The damage that an attack would do as the next deed of the enemy.</summary>
    public int EnemyComputeDamage(int damage) => ComputeDamage(damage, begun);

    /// <summary>The damage that an attack would do in the place of this step of the plan, after all that is to come before it.</summary>
    private int ComputeDamage(int damage, int place)
    {
        if (StatusMgr.GetActiveDebuffInstance(eDebuffType.Chills) is DebuffChills chills) damage = Rounding.RoundAway(chills.GetRatio() * damage);
        long sum = damage + (long)PowerPoint - StatusMgr.GetDebuffValue(eDebuffType.Suppression);
        if (AbilityBase is { ComingPower: > 0 and var coming }) sum += StatusMgr.ApplyPowerGainedMods(coming);
        for (var i = begun; i < place; i++)
            if (SetPatternList[i] is { patternName: EnemyPattern.Strength, value: var gain }) sum += StatusMgr.ApplyPowerGainedMods(gain);
        var foes = BattleSystem?.Enemies;
        for (var i = 0; i < foes?.Count && foes[i] != this; i++)
            if (foes[i] is { IsDead: false, begun: 0, SetPatternList.Count: > 0, AbilityBase.PowerForAll: > 0 and var gift }) sum += StatusMgr.ApplyPowerGainedMods(gift);
        damage = Rounding.Saturate(sum);
        if (curTarget.Exists && VulnerabilityOf(curTarget, place) is { } ratio) damage = Rounding.RoundAway(ratio * damage);
        return Math.Max(1, damage);
    }

    /// <summary>By how much the target's Vulnerable raises a hit then; none where it bears none, and nobody gives it any before.</summary>
    private float? VulnerabilityOf(Entity target, int place)
    {
        var statuses = target.StatusMgr;
        var turnsToPass = BattleSystem is { IsTurnEndAhead: true } ? 1 : 0;
        if (statuses.GetActiveDebuffInstance(eDebuffType.Vulnerable) is DebuffVulnerable vulnerable && vulnerable.remainingTurns > turnsToPass) return vulnerable.GetRatio();
        var refusals = statuses.ActiveStatus.Find(static status => status is BuffImmunity)?.remainingTurns ?? 0;
        var foes = BattleSystem?.Enemies;
        var isComing = WillMasksExpose(ref refusals);
        for (var i = 0; i < foes?.Count && foes[i] != this; i++) isComing |= !foes[i].IsDead && foes[i].WillExpose(foes[i].SetPatternList.Count, ref refusals);
        isComing |= WillExpose(place, ref refusals);
        return isComing && statuses.GetDebuffBaseForType(eDebuffType.Vulnerable) is DebuffVulnerable coming ? coming.RatioFor(target) : null;
    }

    /// <summary>Whether a mask weeps so at the end of the player's turn, before any foe moves.</summary>
    private bool WillMasksExpose(ref int refusals)
    {
        if (BattleSystem is not { TurnState: eTurnState.PlayerTurn, ScrollSpawner.spawnedEnemyObs: var things }) return false;
        foreach (var thing in things)
            if (thing is SorrowAndJoyObstruction { Tears: { } type } && Exposes(type, ref refusals)) return true;
        return false;
    }

    /// <summary>Whether a step that is to come before this place makes the target Vulnerable.</summary>
    private bool WillExpose(int place, ref int refusals)
    {
        for (var i = begun; i < place; i++)
            if (SetPatternList[i] is { patternName: EnemyPattern.Debuff, debuffType: var type } && Exposes(type, ref refusals)) return true;
        return false;
    }

    /// <summary>Whether a debuff makes the target Vulnerable. The first ones may be refused.</summary>
    private static bool Exposes(eDebuffType type, ref int refusals) => --refusals < 0 && type == eDebuffType.Vulnerable;
}
