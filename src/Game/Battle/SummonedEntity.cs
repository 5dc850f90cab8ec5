namespace Game;

/// <summary>A small ally that acts for its owner for some turns.</summary>
public class SummonedEntity : Component
{
    public Animator? animator { get; init; }
    public Label? damage_Txt { get; init; }
    public DescriptionHandler? descHandler { get; init; }
    public FocusableBase? summonedFocusDesc { get; init; }

    public int RemainingTurns { get; protected set; }
    public int damage { get; protected set; }

    /// <summary>The player: as the owner, or as the target of an enemy's summon.</summary>
    public Player? ownerPlayer { get; private set; }
    public Enemy? ownerEnemy { get; private set; }
    public bool IsOwnerPlayer { get; private set; }

    protected List<Description> descList { get; } = [];

    public virtual void Setup(Player owner, int duration, int damage) => throw new NotImplementedException();
    public virtual void Setup(Enemy owner, int duration, int damage) => throw new NotImplementedException();

    /// <summary>Leaves when its turns are over.</summary>
    public void CheckRemainTurn() => throw new NotImplementedException();

    /// <summary>Uses a turn up, and acts.</summary>
    public void SummonTurn() => throw new NotImplementedException();
    protected virtual void SummonAction() { }
    public virtual void SetDescItemList() => throw new NotImplementedException();
}
