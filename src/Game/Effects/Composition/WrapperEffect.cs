namespace Game;

/// <summary>Holds other effects, and decides whether, how often or when they run.</summary>
public abstract class WrapperEffect : BaseDeckEffect
{
    public List<BaseDeckEffect> nestedEffects { get; init; } = [];

    protected string NestedDescription => WardText.Join(nestedEffects.Select(static effect => effect.Description));

    /// <summary>Runs all that the effect holds, as often as asked for.</summary>
    protected Steps Run(Player user, ScrollSO? scrollSO, int times)
    {
        for (var i = 0; i < times; i++)
        {
            foreach (var effect in nestedEffects) yield return user.Start(effect.Execute(user, scrollSO));
            if (times > 1) yield return Wait.Seconds(0.05f);
        }
    }

    protected Steps Run(Enemy enemy, ScrollSO? scrollSO, float fold, int times)
    {
        for (var i = 0; i < times; i++)
            foreach (var effect in nestedEffects) yield return enemy.Start(effect.Execute(enemy, scrollSO, fold));
    }
}
