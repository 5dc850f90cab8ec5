namespace Game;

/// <summary>Runs a rest site: whatever the shot hits heals. Who is whole again goes on, and so does who would rather not stay.</summary>
public sealed class RestSiteSystem : ShotRoom
{
    private const int LongSleep = 70;

    private int preHp, sips;
    private bool isSkip;

    /// <summary>Leaves without a shot. It is there as long as the player may aim.</summary>
    public required Button skipButton { get; init; }

    /// <summary>Rises from whoever is healed.</summary>
    public Particles? healFX { get; init; }

    protected override float BannerTime => 0.8f;
    protected override eMusicType Music => eMusicType.MedicalCenter;

    public void Skip()
    {
        isSkip = true;
        Start(EndSceneFlow());
    }

    protected override void OnCreate() => skipButton.Clicked += Skip;
    protected override void OnUpdate() => skipButton.Object.Active = Player.CanAim;

    protected override void SetupEntities()
    {
        base.SetupEntities();
        preHp = Player.CurrentHp;
        OnStageOverHandler += Player.Stop;
        Player.OnHeal += _ => PlayHealFX();
        Player.OnEffectExecutedHandler += () => Start(Cor_CheckFullHp());
    }

    protected override Steps EndSceneFlow()
    {
        if (!TryLeave()) yield break;
        if (!isSkip) Note(GameDataManager.instance.Saves.Run, healed: Player.CurrentHp - preHp);
        GameDataManager.instance.Run.ClearNode(Player.CurrentHp);
        UIFocusManager.Instance?.ClearFocus();
        FadeSceneManager.Instance.LoadSceneWithFade(GameDataManager.MapScene);
    }

    /// <summary>Each gift sounds a step higher than the last one.</summary>
    private void PlayHealFX()
    {
        healFX?.Play();
        var notes = AudioController.Sounds.getScroll;
        AudioController.PlaySound(notes.ElementAtOrDefault(Math.Min(sips++, notes.Count - 1)), 0.5f);
    }

    private void Note(StageProgressData run, int healed)
    {
        run.expQuestData.restSiteHeal = Math.Max(run.expQuestData.restSiteHeal, healed);
        if (healed >= LongSleep) AchievementManager.Unlock(eAchievement.Stage_Resurrection_6);
        XeltAnalyticsManager.instance.RecordLog_HitDeckCount(NodeType.RestSite, Player.ScrollCollector!.TotalCollectCount, run.selectCharacter);
    }

    /// <summary>More than everything cannot heal: what is left in the tray stays there.</summary>
    private Steps Cor_CheckFullHp()
    {
        if (!Player.IsFullHealth) yield break;
        NotifyStageOver(true);
        Player.SuccessAnim();
        yield return Wait.Seconds(1.5f);
        Start(EndSceneFlow());
    }
}
