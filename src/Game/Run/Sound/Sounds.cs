/*
 * Holds audio clips in init-only properties, so a set is filled once, when it is made, and only
 * read afterwards. A single clip that is left out is null, and a list that is left out is empty,
 * so whoever plays one has to allow for both. The book of cards, for example, takes its clips from
 * AudioController.Sounds and hands them to PlayUISound.
 */
namespace Game;

/// <summary>The game's sounds by name. Of a list, one is played at random.</summary>
/// <remarks>Nine are kept, but played by nothing: characterHit, enemyAttack, enemyScreems, battleWin, battleLose, gameOver, uiMetalEquip, uiNotifyHit, uiSwitchBtn.</remarks>
public sealed class Sounds
{
    public AudioClip? nodeSelect { get; init; }
    public AudioClip? reflection { get; init; }

    /// <summary>A ladder of notes: each ward of a shot plays the next.</summary>
    public IReadOnlyList<AudioClip> getScroll { get; init; } = [];
    public AudioClip? deckSpawn { get; init; }
    public AudioClip? useDeckItem { get; init; }
    public AudioClip? deckUpgrade { get; init; }
    public AudioClip? deckBag { get; init; }

    public IReadOnlyList<AudioClip> buff { get; init; } = [];
    public AudioClip? showPower { get; init; }
    public AudioClip? hidePower { get; init; }
    public AudioClip? showShield { get; init; }
    public AudioClip? hideShield { get; init; }

    public AudioClip? criticalHit { get; init; }
    public IReadOnlyList<AudioClip> characterHit { get; init; } = [];
    public AudioClip? playerDeath { get; init; }
    public IReadOnlyList<AudioClip> enemyAttack { get; init; } = [];
    public IReadOnlyList<AudioClip> enemyScreems { get; init; } = [];
    public IReadOnlyList<AudioClip> enemyDeath { get; init; } = [];
    public IReadOnlyList<AudioClip> turnChange { get; init; } = [];
    public AudioClip? battleWin { get; init; }
    public AudioClip? battleLose { get; init; }
    public AudioClip? gameOver { get; init; }

    public AudioClip? rewardOpen { get; init; }
    public AudioClip? rewardItemOpen { get; init; }
    public AudioClip? rewardSelect { get; init; }
    public AudioClip? rewardGet { get; init; }
    public AudioClip? itemBuy { get; init; }
    public AudioClip? getGold { get; init; }

    public AudioClip? uiTap { get; init; }
    /// <summary>
    /// UICodexPanel plays this when a category is chosen, whether by its button or by a step up or
    /// down, since a step clicks the button too.
    /// </summary>
    public AudioClip? uiDoubleTap { get; init; }
    public AudioClip? uiMetalTap { get; init; }
    public AudioClip? uiMetalEquip { get; init; }
    public AudioClip? uiNotifyHit { get; init; }
    public AudioClip? uiSwitchBtn { get; init; }
    public AudioClip? uiPencilTap { get; init; }
    /// <summary>
    /// Comes last when the book opens. TurnTo has played messageOpen in the same call, so the two
    /// belong together there.
    /// </summary>
    public AudioClip? uiSwish { get; init; }
    public AudioClip? uiLever { get; init; }
    /// <summary>
    /// Played at each turn to a tab of the book, and so at its opening too, which turns to the
    /// wards.
    /// </summary>
    public AudioClip? messageOpen { get; init; }
    public AudioClip? ghostIn { get; init; }
}
