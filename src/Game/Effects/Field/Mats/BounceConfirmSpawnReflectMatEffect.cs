namespace Game;

/// <summary>Mats, when the shot had bounced often enough before it took the ward.</summary>
public sealed class BounceConfirmSpawnReflectMatEffect : MatEffect, IOnProjectileHitScroll
{
    public int requiredBounceCount { get; init; } = 2;

    public override string? DeckDescKey => "Deck_BounceConfirmSpawnMat";
    protected override bool IsForPlayer => true;

    public void OnProjectileHitScroll(Scroll scroll, DragProjSnapshot snapshot) => scroll.Confirm(snapshot, requiredBounceCount);

    protected override int CountFor(WardUse use) => use.IsConfirmed ? value : 0;
}
