namespace Game;

/// <summary>What has to be so for a strange meeting to happen. Late in the night some ask for more.</summary>
public interface IEventCondition
{
    bool IsSatisfied(RelicManager relics);

    protected static GameDataManager Game => GameDataManager.instance;
}

/// <summary>Enough coins, with what relics add to every price.</summary>
public sealed class GoldAboveCondition : IEventCondition
{
    public required int requiredGold { get; init; }
    public required int abyssOverrideRequiredGold { get; init; }

    public bool IsSatisfied(RelicManager relics) =>
        IEventCondition.Game.Purse.Coins >= IEventCondition.Game.Run.Watch.OfStrangers(requiredGold, abyssOverrideRequiredGold) * relics.GetGoldCostMultiplier();
}

/// <summary>There are curses in the satchel, and coins to get rid of them all.</summary>
public sealed class CurseCountGoldCondition : IEventCondition
{
    public required int costPerCurse { get; init; }
    public required int abyssOverrideCost { get; init; }

    public bool IsSatisfied(RelicManager relics)
    {
        var curses = EventEffect_RemoveCursesAndPay.CursesIn(IEventCondition.Game.Satchel).Count;
        return curses > 0 && IEventCondition.Game.Purse.Coins >= curses * IEventCondition.Game.Run.Watch.OfStrangers(costPerCurse, abyssOverrideCost) * relics.GetGoldCostMultiplier();
    }
}

public sealed class DeckCountCondition : IEventCondition
{
    public required int minDeckCount { get; init; }

    public bool IsSatisfied(RelicManager relics) => IEventCondition.Game.Satchel.Wards.DeckList.Count >= minDeckCount;
}

/// <summary>There is a ward that can be upgraded: nobody shall pay for nothing.</summary>
public sealed class UpgradeableWardCondition : IEventCondition
{
    public bool IsSatisfied(RelicManager relics) => IEventCondition.Game.Satchel.Wards.GetUpgradeableDecks().Count > 0;
}

/// <summary>More than this share of the max HP.</summary>
public sealed class HpAboveCondition : IEventCondition
{
    public required float minHpPercent { get; init; }
    public required float abyssOverridePercent { get; init; }

    public bool IsSatisfied(RelicManager relics)
    {
        var hp = IEventCondition.Game.Saves.Run.saveStats!;
        return (float)hp.CurrentHp / hp.MaxHp > IEventCondition.Game.Run.Watch.OfStrangers(minHpPercent, abyssOverridePercent);
    }
}

/// <summary>On some way to the last lord so many battles can be fought: what pays only after them would come too late.</summary>
public sealed class BattlesAheadCondition : IEventCondition
{
    public required int battles { get; init; }

    public bool IsSatisfied(RelicManager relics)
    {
        if (!IEventCondition.Game.Run.IsInLastAct) return true;
        var map = IEventCondition.Game.Saves.Map!;
        Dictionary<GridPoint, int> ahead = [];
        foreach (var node in map.nodes.OrderByDescending(static node => node.point.y))
            ahead[node.point] = (node.nodeType <= NodeType.EliteEnemy ? 1 : 0) + node.outgoing.Select(next => ahead.GetValueOrDefault(next)).DefaultIfEmpty().Max();
        return map.path is [.., var here] && ahead[here] >= battles;
    }
}
