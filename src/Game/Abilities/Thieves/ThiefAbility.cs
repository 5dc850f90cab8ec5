namespace Game;

/// <summary>Takes the player's coins, and drops them all when it is beaten.</summary>
public abstract class ThiefAbility : EnemyAbilityBase
{
    protected const float SpeechTime = 2;

    private const int Lines = 3;

    private int loot;
    private UIEntityBuffItem purse = null!;

    public AudioClip GrabSound { get; init; } = new("drain");
    public IReadOnlyList<AudioClip> Voices { get; init; } = [];

    protected static Purse Coins => GameDataManager.instance.Purse;

    protected override void SetAbility()
    {
        purse = _selfEnemy.ShowAbility(0, () => new(Texts["InfoDesc/Title_Gold"], Texts.Format("PatternInfoDesc/Keyword_Gold", loot), eAbilityType.Purse), showZero: true);
        _selfEnemy.OnDeadHandler += GiveBack;
    }

    /// <summary>Takes up to so many coins, for everyone to see.</summary>
    protected void Steal(int most)
    {
        var taken = Coins.BeRobbed(most);
        if (taken == 0) return;
        loot += taken;
        purse.SetBuffValueText(loot);
        AudioController.PlaySound(GrabSound);
        LeapingCoins.Toss(taken, Player, _selfEnemy);
    }

    /// <summary>Says one of the things that this thief has to say. The turn waits until one has read it.</summary>
    protected void Speak()
    {
        _selfEnemy.SetMassageActive($"EntityDialogue/{_selfEnemy.EnemySO.Id}_Msg_{Rng.Looks.Range(0, Lines)}", isAuto: true);
        AudioController.PlayUISound(AudioController.GetRandomClip(Voices));
        _selfEnemy.ActionTimeerAdd(SpeechTime);
    }

    private void GiveBack()
    {
        if (loot == 0) return;
        Coins.TakeBack(loot);
        AudioController.PlaySound(AudioController.Sounds.getGold);
        LeapingCoins.Toss(loot, _selfEnemy, Player);
        loot = 0;
    }
}
