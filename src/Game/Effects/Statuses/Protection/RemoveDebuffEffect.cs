/*
 * Removes the named debuff or leaves the choice of one to RemoveOneDebuff, as removeType says.
 * ShowGain follows either way, without asking whether anything was removed.
 */
namespace Game;

/// <summary>Frees its user from a debuff: a certain one, or the oldest.</summary>
public sealed class RemoveDebuffEffect : ActingEffect
{
    /// <summary>
    /// Left unset it is RandomOne, the first of the enum, and the removal ignores targetDebuffType.
    /// </summary>
    public eRemoveType removeType { get; init; }
    public eDebuffType targetDebuffType { get; init; }

    public override string? DeckDescKey => removeType == eRemoveType.SpecificType ? $"Deck_RemoveDebuff_{targetDebuffType}" : "Deck_RemoveDebuff";
    public override string description => Describe(Texts[$"PatternNameDesc/Keyword_{targetDebuffType}"]);

    protected override void Act(WardUse use)
    {
        if (removeType == eRemoveType.SpecificType) use.User.StatusMgr.RemoveSpecificDebuff(targetDebuffType);
        else use.User.StatusMgr.RemoveOneDebuff(1);
        ShowGain(use);
    }

    public enum eRemoveType { RandomOne, SpecificType }
}
