namespace Game;

/// <summary>The two pictures at the end of an act. Until they are shown, the tale goes on at once.</summary>
public sealed class EndingCutsceneManager : Component
{
    public void SetupImages(Picture? boss, List<Picture> playerSprites) { }
    public void PlayCutscene(int actIndex, Action onComplete) => onComplete();
    public void CloseCutscene(bool forceDisableBlackPanel) { }
}
