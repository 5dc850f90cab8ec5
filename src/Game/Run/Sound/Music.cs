namespace Game;

/// <summary>The game's music: for each kind the usual track, and one that may be streamed.</summary>
public sealed class Music
{
    public Dictionary<eMusicType, List<AudioClip>> musicDict { get; init; } = [];

    public AudioClip? GetMusic(eMusicType type, bool isStreamingMode) => musicDict.GetValueOrDefault(type)?.ElementAtOrDefault(isStreamingMode ? 1 : 0);
}

/// <summary>Where music is played.</summary>
public enum eMusicType : byte
{
    None, Title, Intro, Map, Battle, Boss, MedicalCenter, TreasureRoom, SchoolShop, UpgradeRoom, MysteryEvent, Tutorial, ActCutscene,
}
