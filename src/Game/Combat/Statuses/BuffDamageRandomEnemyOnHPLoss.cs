namespace Game;

/// <summary>Fires at random enemies when the player loses HP in its own turn.</summary>
public sealed class BuffDamageRandomEnemyOnHPLoss : StatusBase
{
    public int DamageAmount { get; private set; }

    /// <summary>Attacks of any such status are on their way.</summary>
    public static bool IsProcessingQueue => throw new NotImplementedException();

    /// <param name="extraData">The number of turns.</param>
    public override void OnInitApply(int value, Entity owner, object? extraData) => throw new NotImplementedException();
    public override void OnApply(int value, object? extraData) => throw new NotImplementedException();
    public override void OnRemove() => throw new NotImplementedException();
}
