namespace Playtest;

/// <summary>A bare stage, without turns and foes. One shot plays itself, what it collects is used, and the game ends.</summary>
internal static class StageScene
{
    public static IEnumerable<SceneObject> Build()
    {
        var stage = MakeStage();
        return [.. stage.Objects, new("One shot") { Components = [new OneShot { Stage = stage }] }];
    }

    /// <summary>Begins a run, and makes the stage of its first battle, with nobody on it but the pupil.</summary>
    public static Stage MakeStage()
    {
        var game = FirstRun.Begin();
        var stage = Stage.Make(eSceneType.RestSite);
        stage.Field.Background.SetSprite(game.Run.ChooseBackground());
        return stage;
    }

    private sealed class OneShot : BaseStageManager
    {
        protected override void SetupSpawnerPayload() => ScrollSpawner.Setup(GameDataManager.instance.Satchel.Wards.DeckList);

        protected override void OnStart()
        {
            base.OnStart();
            NotifyNewTurn(isFirstTurn);
            Start(Play());
        }

        protected override Steps EndSceneFlow()
        {
            yield return Wait.Seconds(1);
            Session.Current.Quit();
        }

        private Steps Play()
        {
            yield return Wait.Seconds(1);
            var shot = Start(PlayShot());
            var aim = Player.GlobalClickHandler!;
            aim.StartAiming();
            for (var angle = 180f; angle < 240; angle++)
            {
                aim.AimingKeyBoard(angle, power: 1);
                yield return Wait.Frame;
            }
            aim.ReleaseAiming();
            yield return shot;
            Start(EndSceneFlow());
        }
    }
}
