namespace Game;

/// <summary>
/// Something that comes of an answer in a strange meeting. It is content, shared and never changed: all that one answer needs to remember lies in the meeting.
/// </summary>
public abstract class BaseMysteryEventEffect
{
    /// <summary>The picture that stands for it beside the answer.</summary>
    public abstract string Sign { get; }

    /// <summary>How many ways there are for it to end. Each has a text of its own.</summary>
    public virtual int Endings => 1;

    protected static GameDataManager Game => GameDataManager.instance;

    /// <summary>What the answer's text says of it, by the word that the text has in braces. Nothing changes by that.</summary>
    public virtual IEnumerable<(string Token, string Value)> Numbers(RelicManager relics) => [];

    /// <summary>
    /// Lets it happen. What comes next begins when this has ended. What the player shall see goes to <see cref="MysteryEventManager.Show"/>, and how it
    /// ended, when there are several ways, to <see cref="MysteryEventManager.Ending"/>.
    /// </summary>
    public abstract Steps Apply(MysteryEventManager meeting);

    protected static int OfWatch(int usual, int late) => Game.Run.Watch.OfStrangers(usual, late);

    /// <summary>An amount with the picture of what it counts.</summary>
    protected static string Hearts(int hp) => $"<sprite name=Heart>\u00a0{hp}";
    protected static string Coins(int coins) => $"<sprite name=Coin>\u00a0{coins}";
}
