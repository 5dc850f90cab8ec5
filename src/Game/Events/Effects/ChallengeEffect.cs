namespace Game;

/// <summary>An oath that makes some battles harder. Whoever wins them all chooses a relic.</summary>
public abstract class ChallengeEffect : BaseMysteryEventEffect
{
    /// <summary>Makes them harder as long as it is lent.</summary>
    public required TemporaryRelicSO challengeRelicSO { get; init; }

    public override string Sign => challengeRelicSO.SpawnSprite!.Name;

    /// <summary>The word in the answer's text that stands for how hard.</summary>
    protected abstract string Token { get; }

    public override IEnumerable<(string Token, string Value)> Numbers(RelicManager relics) => [(Token, $"{((IRelicValueProvider)challengeRelicSO.Effect).GetDynamicValues()[0]}")];

    public override Steps Apply(MysteryEventManager meeting)
    {
        MysteryEvent_GiveBuff.Lend(meeting, challengeRelicSO);
        yield break;
    }
}

/// <summary>Enemies are stronger.</summary>
public sealed class EventEffect_EnemyChallenge : ChallengeEffect
{
    protected override string Token => "CHALLENGE";

    public override Steps Apply(MysteryEventManager meeting)
    {
        Log.Info($"도전 유물 '{challengeRelicSO.DisplayName}' 등록 완료. 적 힘 증가: {Numbers(meeting.Relics).First().Value}.");
        return base.Apply(meeting);
    }
}

/// <summary>Shields are thinner.</summary>
public sealed class EventEffect_ProtectionChallenge : ChallengeEffect
{
    protected override string Token => "PROTECTION_LOSS";
}
