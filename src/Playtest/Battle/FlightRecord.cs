namespace Playtest;

/// <summary>Notes where the middle of a shot was whenever something solid stopped it or threw it back.</summary>
public sealed class FlightRecord : Component
{
    public List<Vector2> Contacts { get; } = [];

    /// <summary>Where the shot was last seen.</summary>
    public Vector2 End { get; private set; }

    /// <summary>How far the flight was from these places, where that was farthest. A contact that never came is infinitely far.</summary>
    public float DistanceFrom(IEnumerable<Vector2> promised) =>
        promised.Select((place, i) => i < Contacts.Count ? Vector2.Distance(place, Contacts[i]) : float.PositiveInfinity).DefaultIfEmpty().Max();

    protected override void OnUpdate() => End = Object.Position;

    protected override void OnSolidEnter(Contact contact)
    {
        if (!contact.Other.LetsPass) Contacts.Add(contact.Point + contact.Normal * Object.Get<CircleCollider>()!.Radius);
    }
}
