/*
 * Holds one claim on the game's time while bullet time lasts, and the presence of that claim is
 * the active state. Start and stop both pass through Change, which shifts pitch and zoom and then
 * tells the session's listeners. A repeated start or stop does nothing.
 */
namespace Game;

/// <summary>Slows the game down, its sounds too, and comes a little closer.</summary>
public sealed class BulletTimeHandler : Component
{
    private const float bulletTimeScale = 0.15f, bulletTimeAudioPitch = 0.8f, audioTransitionDuration = 0.5f, cameraZoomScale = 1.05f;
    private const float zoomDuration = 0.2f;

    private TimeClaim? slowness;

    /// <summary>Bullet time has begun, or ended, in whatever battle.</summary>
    public static event Action<bool>? OnBulletTimeChanged
    {
        add => Session.Current.State<Listeners>().Changed += value;
        remove => Session.Current.State<Listeners>().Changed -= value;
    }

    public bool isBulletTimeActive => slowness is not null;

    public void StartBulletTime()
    {
        if (isBulletTimeActive) return;
        // The physics step shrinks by the same 0.15 as time, so steps come about as often per real
        // second.
        slowness = Time.Claim(TimeRank.BulletTime, bulletTimeScale, this, GameTime.UsualPhysicsStep * bulletTimeScale);
        Change(bulletTimeAudioPitch, cameraZoomScale);
    }

    public void StopBulletTime()
    {
        if (!isBulletTimeActive) return;
        slowness!.Dispose();
        // Cleared before Change, which reads isBulletTimeActive to tell listeners the new state.
        slowness = null;
        Change(1, 1);
    }

    protected override void OnDisable() => StopBulletTime();

    private void Change(float pitch, float zoom)
    {
        AudioController.DOGlobalPitch(pitch, audioTransitionDuration);
        CameraMoxa.DOOrthoSize(zoom, zoomDuration);
        Session.Current.State<Listeners>().Changed?.Invoke(isBulletTimeActive);
    }

    private sealed class Listeners
    {
        public Action<bool>? Changed;
    }
}
