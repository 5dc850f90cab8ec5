namespace Game;

// Bare names of subjects that are on their way. Whoever brings one deletes it here.

public enum eReticlePointType { Point0, Head, Point1, Point2 }
public enum eEffectPhase { Cast, Launch, Projectile, Hit, Excute }
public sealed class EffectSet
{
    public bool TryPlaySound(eEffectPhase phase) => false;
    public bool TrySpawnEffect(eEffectPhase phase, Vector2 spawnPoint, ref float waitTime) => false;
}
public abstract class BaseWeaponBehavior : Component;
public abstract class BaseWeaponData;

public class RelicSO : IdentifiedObject, IItemData
{
    public eObjectRarity Rarity { get; init; }
    int IItemData.Id => ID;
    string IItemData.Name => DisplayName;
}
public sealed class TemporaryRelicSO : RelicSO;
public sealed class RelicManager : Component { public float GetGoldBonusRate() => 0; }

public sealed class MysteryEventSO : Definition
{
    public int uiID { get; init; }
    public string eventTitle { get; init; } = "";
}

public sealed class DescriptionManager : Component { public void ClosePopup() { } }
public sealed class KeyManager : Component;
public sealed class KeyboardManager : Component;
public sealed class PopupFocusManager : Component;
public sealed class PublicMapView : Component;
public static class Tremk_HapticFeedback { public static bool HapticsEnabled { get; set; } }
public static class InfoUIEventDispatcher { public static void NotifyGoldChanged() { } }
public sealed class FadeSceneManager
{
    public static FadeSceneManager Instance => Session.Current.State<FadeSceneManager>();
    public void FadeOut(float duration = -1, Action? onComplete = null) => onComplete?.Invoke();
    public void LoadSceneWithFade(string sceneName, float fadeOut = -1, float fadeIn = -1, Action? beforeActivate = null) => Scenes.Load(sceneName);
}
public sealed class SettingManager : Component
{
    public bool startMenu;
    public void OpenMenu() { }
    public void OpenSettingPanel() { }
}
