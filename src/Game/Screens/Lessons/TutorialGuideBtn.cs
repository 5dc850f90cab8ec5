namespace Game;

/// <summary>Lets an arrow of the guide grow, brighten and sound under the pointer.</summary>
public sealed class TutorialGuideBtn : HoverEffectButton
{
    protected override void OnPointerEnter(PointerEvent e)
    {
        AudioController.PlayUISound(AudioController.Sounds.uiTap);
        base.OnPointerEnter(e);
    }
}
