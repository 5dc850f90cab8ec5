namespace Game;

// Bare names of subjects that are on their way. Whoever brings one deletes it here.

public sealed class MysteryEventSO : Definition
{
    public int uiID { get; init; }
    public string eventTitle { get; init; } = "";
}

public sealed class PublicMapView : Component;
public sealed class SettingManager : Component
{
    public bool startMenu;
    public void OpenMenu() { }
    public void OpenSettingPanel() { }
}

public sealed class MysteryBuffManager : Component
{
    public void Initialize(Player player, BattleSystem battleSystem) { }
}

public sealed class EndingCutsceneManager : Component
{
    public void SetupImages(Picture? boss, List<Picture> playerSprites) { }
    public void PlayCutscene(int actIndex, Action onComplete) => onComplete();
    public void CloseCutscene(bool forceDisableBlackPanel) { }
}

public sealed class TutorialGuidePanel : Component
{
    public Steps StartGuide(IReadOnlyList<Atlas> clips, string msgKey, bool applyInput)
    {
        yield break;
    }
}

public sealed class ShotputWeaponBehavior : BaseWeaponBehavior
{
    public bool IsRecordUpdatedThisTurn { get; private set; }
    public override void ResetWeapon() => IsRecordUpdatedThisTurn = false;
}

public sealed class DamageSelfCooldownReductionEffect : BaseDeckEffect;
public sealed class SplitProjectileEffect : BaseDeckEffect;
