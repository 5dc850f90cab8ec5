namespace Game;

/// <summary>Coins that leap from one combatant to another.</summary>
public static class LeapingCoins
{
    /// <summary>How many of them one coin stands for, and the most that are seen.</summary>
    private const int Worth = 5, Most = 8;

    private const float Time = 0.45f, Interval = 0.05f, Height = 1.1f;

    public static void Toss(int amount, Entity from, Entity to)
    {
        var (start, end) = (from.Middle, to.EffectTrs!.Position); // a thief that has struck is home again by then
        for (var i = 0; i < Math.Min(Most, 1 + amount / Worth); i++)
        {
            var coin = Pools.Take(Make, start + new Vector2(Rng.Looks.Range(-0.35f, 0.35f), Rng.Looks.Range(-0.3f, 0.3f)));
            coin.RotateTo(Rng.Looks.Range(-400f, 400f), Time + i * Interval, wholeAngle: true);
            coin.JumpTo(end, Height + Rng.Looks.Range(0, 0.5f), Time).Delay(i * Interval).OnComplete(() => Arrive(coin));
        }
    }

    private static void Arrive(SceneObject coin)
    {
        Pools.Show(Flares.Launch, coin.Position, 0.3f);
        Pools.Return(coin);
    }

    private static SceneObject Make() => new("Coin") { LocalScale = new(0.42f), Components = [new Sprite("hud-coin") { SortingLayer = SortingLayers.DeckProjectile, Order = 3 }] };
}
