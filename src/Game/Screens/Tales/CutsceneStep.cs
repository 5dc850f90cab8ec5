namespace Game;

/// <summary>One thing that happens to a piece of a tale's picture.</summary>
/// <param name="joinNext">The next step follows by itself, after the interval; else the player asks for it.</param>
/// <param name="interval">Seconds of real time.</param>
/// <param name="also">What else happens then, such as a sound.</param>
public sealed record CutsceneStep(SceneObject targetObj, SimpleEffect effect, bool joinNext = false, float interval = 0, Action? also = null)
{
    /// <summary>Before this step the piece is not there.</summary>
    public bool Brings => effect is not (SimpleEffect.FadeOut or SimpleEffect.Inactive);
}

public enum SimpleEffect { FadeInUp, FadeIn, FadeOut, SlideLeft, SlideRight, Active, Inactive }
