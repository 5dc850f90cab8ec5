namespace Game;

/// <summary>Carries what is seen of a ward's shot up, and down again on its target, while the shot itself flies straight.</summary>
public sealed class Arch(float height) : Component
{
    private float from, way;

    protected override void OnStart()
    {
        from = Object.Position.X;
        way = Math.Max(1, Object.GetInParents<DeckProjectile>()!.Config.Target is { Exists: true } target ? target.Middle.X - from : 0);
    }

    protected override void OnUpdate()
    {
        var share = Math.Clamp((Object.Position.X - from) / way, 0, 1);
        Object.LocalPosition = new(0, 4 * height * share * (1 - share));
    }
}
