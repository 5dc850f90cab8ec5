namespace Playtest;

/// <summary>What to answer to strangers.</summary>
internal static class Answers
{
    /// <summary>Any answer by which something happens. Who is hurt pays with nothing but coins, and nobody here can paint.</summary>
    public static int Choose(MysteryEventSO meeting, Random chance)
    {
        var hp = GameDataManager.instance.Saves.Run.saveStats!;
        var isHurt = 2 * hp.CurrentHp < hp.MaxHp;
        var good = Enumerable.Range(0, meeting.Choices.Count).Where(i => meeting.Choices[i].Effects is { Count: > 0 } effects && !effects.Any(effect =>
            effect is PaintingEffect || isHurt && effect is EventEffect_LoseHpPercent or EventEffect_EliteChallenge or ChallengeEffect)).ToList();
        return good.Count > 0 ? good[chance.Next(good.Count)] : meeting.Choices.Count - 1;
    }
}
