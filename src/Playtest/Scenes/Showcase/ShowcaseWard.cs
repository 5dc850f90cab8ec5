namespace Playtest;

/// <summary>A slip of paper that hangs in the fog, sways, and lights up when a shot passes.</summary>
internal sealed class ShowcaseWard(string paper, string sign) : Component
{
    private readonly Sprite halo = new("fx-halo") { Order = 1 };
    private Vector2 place;
    private float phase;

    protected override void OnCreate()
    {
        (place, phase) = (Object.LocalPosition, Rng.Looks.Range(0, MathF.Tau));
        Object.Add(new SceneObject("Halo") { LocalScale = new(0.55f), Components = [halo] });
        Object.Add(new Sprite(paper) { Order = 2 });
        Object.Add(new Sprite(Assets.Picture(sign).On(Assets.Picture(paper))) { Order = 3 });
    }

    protected override void OnUpdate() => Object.LocalPosition = place + new Vector2(0, 0.08f * MathF.Sin(Time.Now * 1.6f + phase));

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Object.Get<ShowcaseArrow>() is not { } arrow) return;
        ShowcaseScene.Play($"getScroll-{Math.Min(++arrow.Touched, 12)}");
        foreach (var part in Object.GetAllInChildren<Sprite>()) part.Flash(Color.Hex("#fff2c4"), 0.6f);
        Object.PunchScale(new(0.3f), 0.5f, vibrato: 4);
        halo.Object.ScaleTo(1.4f, 0.1f).OnComplete(() => halo.Object.ScaleTo(0.55f, 0.8f));
    }
}
