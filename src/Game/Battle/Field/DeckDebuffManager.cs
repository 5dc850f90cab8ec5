namespace Game;

/// <summary>Holds the overlay objects of a ward, a child for each <see cref="ScrollDebuff"/>.</summary>
public sealed class DeckDebuffManager : Component
{
    public Scroll ParentScroll => Object.GetInParents<Scroll>()!;

    public DeckDebuff this[ScrollDebuff debuff] => Object.Children[(int)debuff].Get<DeckDebuff>()!;
}
