using System.Diagnostics.CodeAnalysis;

namespace Game;

/// <summary>Something on the field that is no ward. What is hard throws shots back, what is soft lets them through; both may answer.</summary>
public abstract class Obstruction : SpawnableItem
{
    private readonly CircleCollider? wall;
    private BattleSystem? battle;
    private bool isNew = true, isLeaving;

    [SetsRequiredMembers]
    protected Obstruction(ObstacleBody body)
    {
        (picture, spawnSpriteRenderer, animator) = (body.Picture, body.Sprite, body.Animator);
        (collider2d, wall, DescHandler) = (body.Edge, body.Wall, body.Tooltip);
        if (wall.Exists) minStrength = maxStrength = 0; // it stands still, or the line of an aim would be wrong by the time the shot is there
    }

    /// <summary>How many of the player's turns it still stays, when it goes by itself.</summary>
    public int TurnsLeft { get; private set; }

    /// <summary>How often a hard one still throws a shot back.</summary>
    public virtual int BouncesLeft => 1;

    protected ObstructionSO Numbers => (ObstructionSO)DeckData.SO;

    public override void Setup(DeckData deckData)
    {
        base.Setup(deckData);
        SetSelfDestroy(true);
        TurnsLeft = Numbers.Turns;
        if (TurnsLeft == 0 || BattleSystem.instance.Alive() is not { } running) return;
        battle = running;
        battle.OnTurnStartedHandler += CountTurn;
    }

    public override void SetTransform(Vector2 position, float rotation, float scale)
    {
        base.SetTransform(position, rotation, scale);
        wall?.Radius = ((CircleCollider)collider2d!).Radius;
    }

    public override void SetDescItemList()
    {
        descList.Clear();
        if (Describe() is { } row) descList.Add(row);
        base.SetDescItemList();
    }

    public override void DissolveAnim()
    {
        isLeaving = true;
        wall?.Enabled = false;
        if (battle.Exists) battle.OnTurnStartedHandler -= CountTurn;
        base.DissolveAnim();
    }

    public sealed override void HitAction(BaseProjectile shot, Vector2 place) => Strike(shot.Owner, place);

    /// <summary>Its row in the tooltip.</summary>
    protected abstract Description? Describe();

    /// <summary>A shot has touched it, or an explosion has reached a hard one.</summary>
    /// <param name="shooter">Whose shot it was; nobody's when it was an explosion.</param>
    protected virtual void Struck(Entity? shooter, Vector2 place) { }

    /// <summary>Its turns are over.</summary>
    protected virtual void Expire() => DissolveAnim();

    /// <summary>Lets it go as soon as the shot that struck it has bounced. Nothing strikes it any more.</summary>
    protected void Leave()
    {
        isLeaving = true;
        Start(Go());

        Steps Go()
        {
            yield return Wait.PhysicsStep;
            DissolveAnim();
        }
    }

    /// <summary>What a shot takes wards with is wider than its body: a hard thing waits for the body, or it would be gone before the shot has bounced.</summary>
    protected sealed override void OnTriggerEnter(Collider other)
    {
        if (other.Object.Layer == (wall.Exists ? Layers.Explosion : Layers.Projectile)) Strike(other.Object.GetInParents<BaseProjectile>()?.Owner, other.Object.Position);
    }

    protected override void OnDestroy()
    {
        if (battle.Exists) battle.OnTurnStartedHandler -= CountTurn;
        base.OnDestroy();
    }

    private void Strike(Entity? shooter, Vector2 place)
    {
        if (!isLeaving) Struck(shooter, place);
    }

    /// <summary>The turn before which it came does not count.</summary>
    private void CountTurn(bool isFirst)
    {
        if (isNew) isNew = false;
        else if (--TurnsLeft == 0) Expire();
    }
}
