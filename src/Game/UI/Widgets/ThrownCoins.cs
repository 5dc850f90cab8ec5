namespace Game;

/// <summary>Coins that fly over a screen, one after another.</summary>
public static class ThrownCoins
{
    private const int Most = 6;

    /// <param name="arrived">Called for each of them.</param>
    public static void Throw(SceneObject over, int amount, Vector2 from, Vector2 to, Action? arrived = null)
    {
        for (var i = 0; i < Math.Min(amount, Most); i++)
        {
            var coin = over.Add(new SceneObject("Coin") { Rect = new() { SizeBeyondAnchors = new(48) }, Components = [new Image("hud-coin")] });
            coin.Position = from;
            new Sequence(coin).AppendPause(0.06f * i).Append(coin.JumpTo(to, 0.6f, 0.5f)).Join(coin.ScaleTo(0.7f, 0.5f)).OnComplete(() =>
            {
                coin.Destroy();
                arrived?.Invoke();
            });
        }
    }
}
