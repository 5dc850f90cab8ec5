namespace Game;

/// <summary>Gives Counter at the bearer's turn start when it still holds shield.</summary>
public sealed class BuffCounterGainOnShield : StatusBase
{
    public override void OnInitApply(int value, Entity owner, object? extraData) => throw new NotImplementedException();
    protected override void SubscribeToPlayerEvents(Player player) => throw new NotImplementedException();
    protected override void UnsubscribeFromPlayerEvents(Player player) => throw new NotImplementedException();
    protected override void SubscribeToPlayerEvents(Enemy enemy) => throw new NotImplementedException();
    protected override void UnsubscribeFromPlayerEvents(Enemy enemy) => throw new NotImplementedException();
}
