/*
 * Ties two wards together with a root. Grow builds the scene object, and OnCreate lays the debuff
 * on both wards, makes their vines partners and listens for either ward dissolving. Until then
 * OnUpdate keeps line, trigger and tooltip stretched between the two. The first ward to dissolve
 * runs Break, which takes those ties back and lets the line fade before the object is destroyed.
 */
namespace Game;

/// <summary>
/// A root between two wards, which holds both as hard as wood. Whoever takes one of them frees the other. Shots that cross the root feed the
/// foremost foe.
/// </summary>
public sealed class LineObstruction : Component
{
    private const float GrowTime = 0.35f, FadeTime = 0.4f, Thickness = 0.3f;

    /// <summary>Around a ward its own tooltip answers.</summary>
    private const float RoomOfWard = 0.7f;

    private readonly SpawnableItem[] ends;
    private readonly LineDebuffObject[] vines;
    private readonly Line line = new() { Picture = Assets.Picture("item-vine"), Width = 0.55f, SortingLayer = SortingLayers.Deck, Order = -1 };
    private readonly BoxCollider edge = new(Vector2.Zero) { IsTrigger = true };
    private readonly DescriptionHandler tooltip = new();
    private readonly SceneObject middle;
    private float grown;
    private bool isCut;

    private LineObstruction(SpawnableItem from, SpawnableItem to)
    {
        ends = [from, to];
        // In the order of ends. Both wards must already have a Line entry among their debuff
        // objects that carries a LineDebuffObject, or this throws.
        vines = [.. ends.Select(static ward => ward.debuffParentObj![ScrollDebuff.Line].Object.Get<LineDebuffObject>()!)];
        middle = new("Middle") { Children = [Wards.FieldTooltip(tooltip, line.Order)] };
    }

    /// <summary>
    /// Raised at the end of Break, while the line is still fading; the object itself goes only
    /// after FadeTime.
    /// </summary>
    public event Action? OnDestroyAction;

    /// <summary>Lets a root grow from one ward to the other.</summary>
    public static LineObstruction Grow(SpawnableItem from, SpawnableItem to)
    {
        var root = new LineObstruction(from, to);
        Scenes.Add(new SceneObject("Root") { Components = [root.line, root.edge, root], Children = [root.middle] });
        return root;
    }

    protected override void OnCreate()
    {
        tooltip.Explain(static () => [DescriptionManager.GetFixedKeywords(eKeyword.Vine)]);
        foreach (var ward in ends)
        {
            ward.SetDebuff(ScrollDebuff.Line);
            ward.OnDissolved += Break;
        }
        vines[0].Partners.Add(vines[1]);
        vines[1].Partners.Add(vines[0]);
        Stretch();
        TweenKinds.Number(line, GrowTime, () => 0, share => grown = share, 1).Ease(Ease.OutQuad);
    }

    protected override void OnUpdate()
    {
        if (!isCut) Stretch();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        // Needs a shot that is not falling, a running battle and at least one living enemy; the
        // first in the list gets the power.
        if (other.Object.Get<DragProjectile>() is not { IsFalling: false } shot || BattleSystem.instance.Alive()?.AliveEnemies is not [var eater, ..]) return;
        eater.AddPower(1);
        LightStroke.Show(LightStroke.Gold, shot.Object.Position, eater.Middle);
        Pools.Show(Blows.Wood, shot.Object.Position, 1);
        AudioController.PlaySound(new("matHit"));
    }

    /// <summary>The wards may wander, and the root with them.</summary>
    private void Stretch()
    {
        var (from, to) = (ends[0].Object.Position, ends[1].Object.Position);
        var way = to - from;
        var length = way.Length();
        Object.Position = from;
        Object.Rotation = Angle.Of(way);
        line.Points.Clear();
        line.Points.Add(Vector2.Zero);
        // Points are local, and the object is turned along the way, so the far ward lies on the X
        // axis. With wards 6 apart and grown at 0.5 the line ends at 3, while the trigger spans
        // all 6 from the start.
        line.Points.Add(new(length * grown, 0));
        (edge.Size, edge.Offset) = (new(length, Thickness), new(length / 2, 0));
        var (start, end) = FindFreePart(length);
        middle.LocalPosition = new((start + end) / 2, 0);
        var room = end - start - 2 * RoomOfWard;
        middle.Active = room > 0; // its wards tell the same
        tooltip.SetSize(100 * new Vector2(room, Thickness));
    }

    /// <summary>The longest part between two wards that hang on the root; most have only those at their ends.</summary>
    private (float Start, float End) FindFreePart(float length)
    {
        var free = (Start: 0f, End: 0f);
        // Each round runs from start to the nearest ward beyond it. With a length of 6 and a ward
        // at 2 the parts are 0 to 2 and 2 to 6; the second wins, so the tooltip is centred at 4
        // and 4 - 1.4 = 2.6 wide.
        for (float start = 0, end; start < length; start = end)
        {
            end = length;
            foreach (var card in ScrollSpawner.instance!.SpawnedList)
            {
                if (!card.CurrentItem.Exists) continue;
                var place = Object.ToLocal(card.CurrentItem.Object.Position);
                // The strict comparison with start skips the ward where this part begins;
                // otherwise end would equal start and the loop would not advance.
                if (Math.Abs(place.Y) < RoomOfWard && place.X > start && place.X < end) end = place.X;
            }
            if (end - start > free.End - free.Start) free = (start, end);
        }
        return free;
    }

    private void Break()
    {
        // Must come before the search below, or this root would count as still holding its own
        // wards. It also stops OnUpdate from stretching the root while it fades.
        isCut = true;
        edge.Enabled = false;
        vines[0].Partners.Remove(vines[1]);
        vines[1].Partners.Remove(vines[0]);
        tooltip.Retire();
        var others = Scenes.FindAll<LineObstruction>();
        foreach (var ward in ends)
        {
            // Taken off both wards, so that the second one dissolving later does not break the
            // root again.
            ward.OnDissolved -= Break;
            // A ward can hang on several roots; it keeps the debuff while another uncut one holds
            // it.
            if (!others.Exists(root => !root.isCut && root.ends.Contains(ward))) ward.OffDebuff(ScrollDebuff.Line);
        }
        AudioController.PlaySound(new("roots"));
        Pools.Show(Blows.Wood, middle.Position, 1);
        line.DissolveTo(1, FadeTime).OnComplete(() => Object.Destroy());
        OnDestroyAction?.Invoke();
    }
}
