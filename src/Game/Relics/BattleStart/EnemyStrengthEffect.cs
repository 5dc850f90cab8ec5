/*
 * Gives each living enemy Strength once at the start of a battle, by an amount that depends on the
 * run's Watch. The value provider and ApplyEffect ask the same method, so the number told matches
 * the one applied.
 */
namespace Game;

/// <summary>An oath: every enemy begins with power.</summary>
public sealed class EnemyStrengthEffect : LendableStartEffect, IRelicValueProvider
{
    public int baseStrengthAmount { get; init; } = 3;

    /// <summary>The same on the highest watches.</summary>
    public int abyssStrengthOverride { get; init; } = 4;

    public int GetCurrentChallengeStrength() => GameDataManager.instance.Run.Watch.OfStrangers(baseStrengthAmount, abyssStrengthOverride);
    public object?[] GetDynamicValues() => [GetCurrentChallengeStrength()];

    public override void ApplyEffect()
    {
        // Read once, so that all enemies and the log get one number.
        var strength = GetCurrentChallengeStrength();
        foreach (var enemy in player!.BattleSystem!.AliveEnemies) enemy.StatusMgr.AddBuff(eBuffType.Strength, strength);
        Log.Info($"도전 유물 효과: 모든 적에게 힘 +{strength} 적용 완료.");
    }
}
