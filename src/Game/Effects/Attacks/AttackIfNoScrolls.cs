namespace Game;

/// <summary>Strikes every enemy, but only when the field is empty.</summary>
public sealed class AttackIfNoScrolls : AttackEffect
{
    public override string? DeckDescKey => "Deck_AttackIfNoScroll";
    protected override bool allowPierceBuff => false;

    public override void Initialise(Entity entity, ScrollSO? scrollSO) => throw new NotImplementedException();
    public override Steps Execute(Player user, ScrollSO? scrollSO) => throw new NotImplementedException();
    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold) => throw new NotImplementedException();
    public override void OnHit(Player user, Entity target, int damage) => throw new NotImplementedException();
}
