namespace Game;

/// <summary>The first ward of a shot does nothing.</summary>
public sealed class SilenceDebuff : BaseAbilityDebuff
{
    protected override DescInfo Describe() => EnemyAbilityBase.Describe(eAbilityType.Silence, "Silence");

    protected override void OnEnable() => Battle.OnDeckCollectEnd += SilenceFirst;
    protected override void OnDisable() => Battle.OnDeckCollectEnd -= SilenceFirst;

    private void SilenceFirst()
    {
        if (!Player.ScrollCollector!.GetFirstCollectedScroll(out var first)) return;
        first.isUsed = true;
        AudioController.PlaySound(new("calm"));
        var sign = Pools.Take(DeedSigns.Silence, Player.ScrollCollector.layout.Object);
        (sign.Position, sign.LocalScale) = (first.orbObject.Object.Position, new(70)); // it lies on a canvas, which counts in pixels
        Pools.Return(sign, 1);
        CountDown();
    }
}
