namespace Game;

/// <summary>A room where one shot decides: what it collects is used, and the road goes on.</summary>
public abstract class ShotRoom : BaseStageManager
{
    private bool isLeaving;

    public required Dictionary<SpawnableSO, int> spawnableSOs { get; init; }

    /// <summary>Seconds for which the banner is alone before the player may aim.</summary>
    protected abstract float BannerTime { get; }
    protected abstract eMusicType Music { get; }

    protected override void OnStart()
    {
        base.OnStart();
        NotifyNewTurn(isFirstTurn);
        playerRoutine = Start(PlayerTurn());
    }

    protected override void PlayBgm() => AudioController.ChangeMusic(Music);

    protected override void SetupSpawnerPayload() => ScrollSpawner.Setup(spawnableSOs);

    /// <summary>Ends what goes on in the room. True for the first caller alone: a room is left once.</summary>
    protected bool TryLeave()
    {
        if (isLeaving) return false;
        isLeaving = true;
        playerRoutine?.StopWithAwaited();
        Player.EndOfShoot();
        return true;
    }

    private Steps PlayerTurn()
    {
        yield return Wait.Seconds(0.5f);
        uiTurnPanel!.OpenTurnPanel(triggerGlobalEvent: true, onComplete: null);
        yield return Wait.Seconds(BannerTime);
        yield return Start(PlayShot());
        yield return Wait.Seconds(1);
        Start(EndSceneFlow());
    }
}
