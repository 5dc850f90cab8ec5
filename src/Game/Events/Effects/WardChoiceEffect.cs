namespace Game;

/// <summary>Lets the player choose a ward, and does something with it. Where there is none to choose, nothing happens.</summary>
public abstract class WardChoiceEffect : BaseMysteryEventEffect
{
    protected virtual DeckListMode Mode => DeckListMode.Select;

    /// <summary>What the button says that chooses.</summary>
    protected virtual string Verb => "CommonUI/Panel_Select_Btn";

    /// <summary>How it ends when there is no ward to choose.</summary>
    protected virtual int EndingWithoutWards => 0;

    public sealed override Steps Apply(MysteryEventManager meeting)
    {
        var wards = Offer(Game.Satchel.Wards);
        if (wards.Count == 0)
        {
            meeting.Ending = EndingWithoutWards;
            yield break;
        }
        DeckData? chosen = null;
        meeting.WardList.OpenPanelSingle(wards, Mode, Verb, ward => chosen = ward);
        yield return Wait.Until(() => chosen is not null);
        Use(chosen!, meeting);
    }

    protected abstract List<DeckData> Offer(PlayerDeck wards);
    protected abstract void Use(DeckData ward, MysteryEventManager meeting);
}
