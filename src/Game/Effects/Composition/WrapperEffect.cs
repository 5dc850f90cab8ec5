namespace Game;

/// <summary>Holds other effects, and decides whether, how often or when they run.</summary>
public abstract class WrapperEffect : BaseDeckEffect
{
    public List<BaseDeckEffect> nestedEffects { get; set; } = [];

    protected string NestedDescription => WardText.Join(nestedEffects.Select(static effect => effect.Description));

    public override Steps Execute(WardUse use)
    {
        var times = TimesFor(use);
        if (times <= 0) ShowNothing(use);
        for (var i = 0; i < times; i++)
        {
            foreach (var effect in nestedEffects) yield return use.User.Start(effect.Execute(use));
            if (times > 1) yield return Wait.Seconds(0.05f);
        }
    }

    protected override void Gain(int damage, int shield) => nestedEffects = nestedEffects.ConvertAll(effect => effect.Strengthened(damage, shield));

    protected virtual int TimesFor(WardUse use) => 1;
}
