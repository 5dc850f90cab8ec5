namespace Game;

/// <summary>What a button of the pause menu sounds like.</summary>
public sealed class SettingMenuBtn : IPointerHandler
{
    protected override void OnPointerClick(PointerEvent e) => AudioController.PlayUISound(AudioController.Sounds.uiDoubleTap);
    protected override void OnPointerEnter(PointerEvent e) => AudioController.PlayUISound(AudioController.Sounds.uiTap);
    protected override void OnPointerExit(PointerEvent e) { }
}
