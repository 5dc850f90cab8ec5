namespace Game;

/// <summary>What enemies lay on the things on the field. Later ones cover earlier ones.</summary>
public enum ScrollDebuff { Seal, Line, WaterArea, ElderlyFoxTrick, Disguise, Seduction, Question, Prank, Sulkiness, FeatherSeal }

// The overlays that enemies lay on items.
public partial class SpawnableItem
{
    /// <summary>What passes through a sealed item.</summary>
    private static readonly int excludedLayerMaskWhenSealing = Layers.Mask(Layers.Projectile, Layers.Explosion);

    /// <summary>Overlays given or renewed since the last turn; the next one does not count for them.</summary>
    private readonly HashSet<ScrollDebuff> startDebuffTurnList = [];

    public DeckDebuffManager? debuffParentObj { get; init; }

    /// <summary>The active overlays and their turns.</summary>
    public Dictionary<ScrollDebuff, int> debuffTurn { get; } = [];

    /// <summary>Lays an overlay, or renews it for the longer of both times. Without turns it stays until somebody takes it off.</summary>
    public void SetDebuff(ScrollDebuff debuff, int turns = 0)
    {
        debuffTurn[debuff] = Math.Max(debuffTurn.GetValueOrDefault(debuff, turns), turns);
        startDebuffTurnList.Add(debuff);
        if (debuff is ScrollDebuff.Seal or ScrollDebuff.FeatherSeal) Seal(true);
        if (debuff is ScrollDebuff.Line) Tie(true);
        if (debuff is ScrollDebuff.ElderlyFoxTrick) Wander();
        debuffParentObj?[debuff].Lay();
    }

    /// <summary>A turn has passed.</summary>
    public void UpdateDebuffTurn()
    {
        if (debuffTurn.Count == 0) return;
        foreach (var debuff in debuffTurn.Keys.Except(startDebuffTurnList).ToArray())
            if (--debuffTurn[debuff] == 0) OffDebuff(debuff);
        startDebuffTurnList.Clear();
    }

    public void OffDebuff(ScrollDebuff debuff)
    {
        if (!debuffTurn.Remove(debuff)) return;
        if (debuff is ScrollDebuff.Seal or ScrollDebuff.FeatherSeal) Seal(false);
        if (debuff is ScrollDebuff.Line) Tie(false);
        debuffParentObj?[debuff].OffDebuff();
    }

    private void Seal(bool isSealed)
    {
        if (collider2d.Exists) Util.SetExcludeLayer(collider2d, excludedLayerMaskWhenSealing, isSealed);
    }

    /// <summary>The item becomes as hard as wood, or paper again.</summary>
    private void Tie(bool isTied)
    {
        collider2d?.IsTrigger = !isTied;
        var vine = debuffParentObj?[ScrollDebuff.Line].Object.Get<LineDebuffObject>();
        if (!isTied)
        {
            vine?.OnDisableCollider();
            return;
        }
        vine?.SetCollider(collider2d);
        StandStill(); // shots bounce off it, and their line must stay true
    }

    /// <summary>Sends the item wandering to and fro over the field. Nothing ends that but the end of the item.</summary>
    private void Wander()
    {
        animator?.Enabled = false;
        var places = ScrollSpawner.instance!.spawnZone.TurningPlaces;
        var start = Vector2.Clamp(Object.Position, places.Min, places.Max);
        Object.MoveTo(start, 0.2f).OnComplete(() => SetOut(start, places)); // from the edge of the fog
    }

    private void SetOut(Vector2 start, Bounds places)
    {
        var (x, y) = (start.X + (start.X > 0 ? -3 : 3), start.Y > places.Center.Y ? -3 : 3);
        switch (Rng.Range(0, 3))
        {
            case 0:
                GoOn(Object.MoveXTo(x, Duration()));
                Turn(360, 4);
                break;
            case 1:
                GoOn(Object.MoveYTo(Within(start.Y + y), Duration()));
                Turn(-360, 4);
                break;
            default:
                GoOn(Object.MoveXTo(x, Duration()));
                var there = start.Y + y * 0.5f;
                Object.MoveYTo(there, Duration()).Ease(Ease.Linear).OnComplete(() => GoOn(Object.MoveYTo(Within(there - y), Duration())));
                Turn(360, 3);
                break;
        }

        float Within(float height) => Math.Clamp(height, places.Min.Y, places.Max.Y);
        void Turn(float degrees, float duration) => GoOn(Object.RotateTo(degrees, duration, wholeAngle: true));
        static void GoOn(Tween tween) => tween.Ease(Ease.Linear).Loop(backAndForth: true);
        static float Duration() => Rng.Range(2f, 3f);
    }

    private static Description? Describe(ScrollDebuff debuff, int turns) => debuff switch
    {
        ScrollDebuff.Seal => Row("Seal", Texts.Format("PatternInfoDesc/Keyword_Seal2", turns)),
        ScrollDebuff.Line => DescriptionManager.GetFixedKeywords(eKeyword.Vine),
        ScrollDebuff.WaterArea => Row("WaterArea", Texts["PatternInfoDesc/Keyword_WaterArea"]),
        ScrollDebuff.ElderlyFoxTrick => Row("ElderlyFoxTrick", Texts["PatternInfoDesc/Keyword_ElderlyFoxTrick2"]),
        ScrollDebuff.Seduction => Row("Seduction", Texts["PatternInfoDesc/Keyword_Seduction2"]),
        ScrollDebuff.Prank or ScrollDebuff.Sulkiness or ScrollDebuff.FeatherSeal => Row(debuff.ToString(), Texts[$"DescKeyword/Keyword_{debuff}"]),
        _ => null,
    };

    private static Description Row(string keyword, string text) => new(Texts[$"PatternNameDesc/Keyword_{keyword}"], text);
}
