namespace Game;

// Finds a free place for every new item.
public sealed partial class ScrollSpawner
{
    /// <summary>Tries for each item before it is given up.</summary>
    private const int maxAttempts = 50;

    /// <summary>The physics layers that keep a place from being free.</summary>
    private static readonly int layerMask = Layers.Mask(Layers.Spawnable);

    /// <summary>Definitions with places of their own: eddies lie in the water, ink blots anywhere.</summary>
    private const int Eddy = -3, InkBlot = -6;

    private readonly List<Collider> inTheWay = [];

    /// <summary>Fits the field to the view again.</summary>
    public void SetZone() => spawnZone.SetStage();

    /// <summary>Puts an item on a free place; destroys it when there is none.</summary>
    public bool FindValidLocation(SpawnableSO so, SpawnableItem item)
    {
        for (var i = 0; i < maxAttempts; i++)
        {
            var place = so.ID == Eddy ? spawnZone.RandomPositionWater(waterZone!.LocalScale.Y) : spawnZone.RandomPosition();
            var angle = Rng.Range(0f, 360f);
            var scale = so.GetRandomScale();
            if (so.ID != InkBlot && (!IsFree(item, place, angle, scale) || HidesIntents(place, item.Room * scale))) continue;
            item.SetTransform(place, angle, scale);
            item.ScaleMoxa(so.ID is < 0 and not InkBlot ? 1 : GameDataManager.instance.Run.Watch.DeckScale(), !isTurnBeginning);
            return true;
        }
        Log.Warning("ScrollSpawner::FindValidLocation()의 최대 시도 횟수가 초과되어 스폰 오브젝트를 파괴합니다.");
        item.Object.Destroy();
        return false;
    }

    /// <summary>Whether nothing else lies there. A thing without a shape has no place anywhere.</summary>
    private bool IsFree(SpawnableItem item, Vector2 place, float angle, float scale)
    {
        var room = item.Room * scale;
        if (item.collider2d is BoxCollider) Physics.OverlapBox(place, room, angle, layerMask, inTheWay);
        else if (item.collider2d is CircleCollider) Physics.OverlapCircle(place, Math.Max(room.X, room.Y) / 2, layerMask, inTheWay);
        else return false;
        return inTheWay.Count == 0;
    }

    /// <summary>Whether something lies over what a tall foe is about to do.</summary>
    private static bool HidesIntents(Vector2 place, Vector2 room)
    {
        if (!BattleSystem.instance.Exists) return false;
        var reach = Math.Max(room.X, room.Y) / 2;
        return BattleSystem.instance.AliveEnemies.Exists(foe => foe.IntentArea is { } area && Vector2.Distance(place, Vector2.Clamp(place, area.Min, area.Max)) < reach);
    }
}
