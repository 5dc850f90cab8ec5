namespace Game;

/// <summary>A small ally that acts for its owner for some turns.</summary>
public abstract class SummonedEntity : Component
{
    public Animator? animator { get; init; }
    public Label? damage_Txt { get; init; }
    public DescriptionHandler? descHandler { get; init; }

    public int RemainingTurns { get; protected set; }
    public int damage { get; protected set; }

    /// <summary>The player: as the owner, or as the target of an enemy's summon.</summary>
    public Player ownerPlayer { get; private set; } = null!;
    public Enemy? ownerEnemy { get; private set; }
    public bool IsOwnerPlayer { get; private set; } = true;

    protected List<Description> descList { get; } = [];

    public virtual void Setup(Entity owner, int duration, int damage)
    {
        IsOwnerPlayer = owner.IsPlayer;
        ownerEnemy = owner as Enemy;
        ownerPlayer = owner as Player ?? owner.BaseStageManager!.Player;
        RemainingTurns = duration;
        this.damage = damage;
        damage_Txt?.Text = damage.ToString();
        descHandler?.SetDescAction(SetDescItemList);
    }

    /// <summary>Leaves when its turns are over.</summary>
    public void CheckRemainTurn()
    {
        if (RemainingTurns > 0) return;
        descHandler?.Retire();
        ownerPlayer.DeckEffectManager!.UnregisterSummon(this);
        OnLeave();
        Object.Destroy();
    }

    /// <summary>Uses a turn up, and acts.</summary>
    public void SummonTurn()
    {
        RemainingTurns--;
        if (RemainingTurns >= 0) SummonAction();
    }

    protected abstract void SummonAction();
    protected abstract void OnLeave();

    /// <summary>Opens the tooltip.</summary>
    protected virtual void SetDescItemList() => GameDataManager.instance.DescManager.OpenDescriptionPopup(descHandler!, Object, descList);
}
