namespace Game;

/// <summary>Holds other effects, and decides whether, how often or when they run.</summary>
public abstract class WrapperEffect : BaseDeckEffect
{
    /// <summary>The time between things that only happen: each comes a little sooner than the one before.</summary>
    private const float Beat = 0.2f, ShortestBeat = 0.08f, Haste = 0.9f;

    public List<BaseDeckEffect> nestedEffects { get; set; } = [];

    protected string NestedDescription => WardText.Join(nestedEffects.Select(static effect => effect.Description));

    public override Steps Execute(WardUse use)
    {
        var times = TimesFor(use);
        if (times <= 0) ShowNothing(use);
        var beat = Beat;
        for (var i = 0; i < times && use.User.CanAct; i++)
        {
            foreach (var effect in nestedEffects)
            {
                var run = use.User.Start(effect.Execute(use));
                if (times == 1 || effect is not ActingEffect) yield return run;
                else yield return Wait.Seconds(beat);
            }
            if (times > 1 && use.User.IsPlayer) yield return Wait.Seconds(0.05f); // a lord takes no breath
            beat = Math.Max(ShortestBeat, beat * Haste);
        }
    }

    protected override void Gain(int damage, int shield) => nestedEffects = nestedEffects.ConvertAll(effect => effect.Strengthened(damage, shield));

    protected virtual int TimesFor(WardUse use) => 1;
}
