namespace Game;

/// <summary>Holds the overlays of a ward. Each is made when a foe lays it there for the first time.</summary>
public sealed class DeckDebuffManager : Component
{
    private readonly Dictionary<ScrollDebuff, DeckDebuff> overlays = [];

    public DeckDebuff this[ScrollDebuff debuff] =>
        overlays.TryGetValue(debuff, out var known) ? known : overlays[debuff] = Object.Add(Overlays.Make(debuff)).Get<DeckDebuff>()!;
}
