namespace Game;

/// <summary>Brings wards for every thing on the field that is destroyed in the player's turn; an enemy's brings obstacles in its own.</summary>
public sealed class BuffDash : StatusBase
{
    public int SpawnCount { get; set; }

    /// <param name="extraData">How many for each thing.</param>
    public override void OnInitApply(int value, Entity owner, object? extraData)
    {
        base.OnInitApply(value, owner, extraData);
        if (extraData is int count) SpawnCount = count;
        BattleSystem.OnAnyObjectDestroyed += HandleObjectDestroyed;
    }

    public override void OnApply(int value, object? extraData)
    {
        base.OnApply(value, extraData);
        if (extraData is int count) SpawnCount += count;
    }

    public override void OnRemove() => BattleSystem.OnAnyObjectDestroyed -= HandleObjectDestroyed;

    private void HandleObjectDestroyed()
    {
        if (Owner is { IsDead: false, IsOwnTurn: true } && !IsExpired) FillField(Owner.IsPlayer, SpawnCount);
    }
}
