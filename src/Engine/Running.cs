/*
 * Forwards each name to the session that is current on the calling thread, looked up anew at every
 * read, so the same game code serves whichever session is running there.
 */
namespace Engine;

/// <summary>The services of the running game by their names: <c>Time.Delta</c>, <c>Rng.Range(0, 3)</c>. For <c>using static</c>.</summary>
public static class Running
{
    /// <summary>
    /// Like the others, throws InvalidOperationException on a thread without a current session, for
    /// instance after Dispose.
    /// </summary>
    public static GameTime Time => Session.Current.Time;
    public static RandomStreams Rng => Session.Current.Rng;
    public static LogBook Log => Session.Current.Log;
    public static SceneLoader Scenes => Session.Current.Scenes;
    public static PhysicsWorld Physics => Session.Current.Physics;
    public static ObjectPools Pools => Session.Current.Pools;
    public static InputState Input => Session.Current.Input;
    public static PointerDispatch Pointer => Session.Current.Pointer;
    public static View Screen => Session.Current.Screen;
    public static Mixer Audio => Session.Current.Audio;
    public static KeyValueStore Store => Session.Current.Store;
    public static AssetLibrary Assets => Session.Current.Assets;
    public static Localisation Texts => Session.Current.Texts;
}
