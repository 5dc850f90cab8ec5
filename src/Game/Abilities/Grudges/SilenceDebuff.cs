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
        CountDown();
    }
}
