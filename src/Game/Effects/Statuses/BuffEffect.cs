namespace Game;

/// <summary>Gives somebody a status. It can also come with an attack: <see cref="WardUse.Target"/> is then whom that has hit.</summary>
public abstract class BuffEffect : ActingEffect
{
    protected sealed override void Act(WardUse use)
    {
        Give(use);
        ShowGain(use);
    }

    protected abstract void Give(WardUse use);
}
