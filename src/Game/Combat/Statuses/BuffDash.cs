namespace Game;

/// <summary>Brings wards for every thing on the field that is destroyed in the player's turn; an enemy's brings obstacles in its own.</summary>
public sealed class BuffDash : SizedStatus
{
    /// <summary>How many for each thing.</summary>
    public int SpawnCount { get => Size; set => Size = value; }

    public override void OnInitApply(int value, Entity owner, object? extraData)
    {
        base.OnInitApply(value, owner, extraData);
        BattleSystem.OnAnyObjectDestroyed += HandleObjectDestroyed;
    }

    public override void OnRemove() => BattleSystem.OnAnyObjectDestroyed -= HandleObjectDestroyed;

    private void HandleObjectDestroyed()
    {
        if (Owner is { IsDead: false, IsOwnTurn: true } && !IsExpired) FillField(Owner.IsPlayer, SpawnCount);
    }
}
