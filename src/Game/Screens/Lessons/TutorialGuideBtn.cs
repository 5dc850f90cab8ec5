namespace Game;

/// <summary>Lets an arrow of the guide grow, brighten and sound under the pointer.</summary>
public sealed class TutorialGuideBtn : HoverEffectButton
{
    public TutorialGuideBtn() => isHeard = true;
}
