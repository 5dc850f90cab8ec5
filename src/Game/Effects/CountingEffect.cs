namespace Game;

/// <summary>An effect that lives on what it finds. Where there is nothing, the ward burns away in vain.</summary>
public abstract class CountingEffect : ActingEffect
{
    protected abstract int CountFor(WardUse use);
    protected abstract void Act(WardUse use, int count);

    protected sealed override void Act(WardUse use)
    {
        var count = CountFor(use);
        if (count > 0)
        {
            Act(use, count);
            ShowGain(use);
        }
        else ShowNothing(use);
    }
}
