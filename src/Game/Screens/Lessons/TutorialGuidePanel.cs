namespace Game;

/// <summary>Shows a new player how the weapon works. It has nothing to show yet.</summary>
public sealed class TutorialGuidePanel : Component
{
    public Steps StartGuide(IReadOnlyList<Atlas> clips, string msgKey, bool applyInput)
    {
        yield break;
    }
}
