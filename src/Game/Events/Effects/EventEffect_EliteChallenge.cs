namespace Game;

/// <summary>Calls a champion. The place is done when he has fallen.</summary>
public sealed class EventEffect_EliteChallenge : BaseMysteryEventEffect
{
    public override string Sign => "map-champion";

    public override Steps Apply(MysteryEventManager meeting)
    {
        Game.Run.IsEliteChallenge = true;
        yield break;
    }
}
