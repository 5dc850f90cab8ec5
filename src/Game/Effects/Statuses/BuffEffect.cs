namespace Game;

/// <summary>Gives somebody a status. It can also come with an attack: <see cref="WardUse.Target"/> is then whom that has hit.</summary>
public abstract class BuffEffect : ActingEffect
{
    protected sealed override void Act(WardUse use)
    {
        Give(use);
        if (!use.Target.Exists) ShowGain(use); // whatever comes with a hit is seen on whom it has hit
    }

    protected abstract void Give(WardUse use);
}
