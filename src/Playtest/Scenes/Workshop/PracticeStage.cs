namespace Playtest;

/// <summary>Runs a stage without foes, where one shot follows another for as long as somebody likes.</summary>
internal class PracticeStage : BaseStageManager
{
    protected override void SetupSpawnerPayload() => ScrollSpawner.Setup(GameDataManager.instance.Satchel.Wards.DeckList);

    protected override void OnStart()
    {
        base.OnStart();
        playerRoutine = Start(Practise());
    }

    protected override Steps EndSceneFlow()
    {
        yield break; // nobody wins or loses here
    }

    private Steps Practise()
    {
        for (; ; isFirstTurn = false)
        {
            NotifyNewTurn(isFirstTurn);
            yield return Start(PlayShot());
        }
    }
}
