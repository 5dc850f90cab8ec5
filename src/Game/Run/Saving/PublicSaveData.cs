/*
 * Keeps slot-independent state under one saved key.
 */
namespace Game;

/// <summary>What all slots share.</summary>
public sealed class PublicSaveData
{
    public string gameVersion = "0.0.0";
    public bool isViewIntro;

    /// <summary>
    /// Saves calls this when loading fails, before writing.
    /// </summary>
    public void InitData() => (gameVersion, isViewIntro) = (GameVersion.Text, false);
}
