/*
 * Plays the guides in a row on a rest site stage. The Teacher takes the place of the usual stage
 * manager and runs Teach, which waits for each Show before it starts the next. Show loads a film,
 * hands it to the guide panel and lets it go afterwards.
 */
namespace Playtest;

/// <summary>All guides, one after the other: those of the first lesson, then one for each pupil.</summary>
internal static class GuideScene
{
    public static IEnumerable<SceneObject> Build()
    {
        var game = FirstRun.Begin();
        var guide = TutorialGuidePanel.Make();
        var stage = Stage.Make(eSceneType.RestSite, guide: guide);
        stage.Field.Background.SetSprite(game.Run.ChooseBackground());
        return [.. stage.Objects, new("Guides") { Components = [new Teacher { Stage = stage, Guide = guide }] }];
    }

    private sealed class Teacher : BaseStageManager
    {
        public required TutorialGuidePanel Guide { get; init; }

        /// <summary>
        /// Left empty, so this stage sets up no payload for the spawner.
        /// </summary>
        protected override void SetupSpawnerPayload() { }

        protected override void OnStart()
        {
            base.OnStart();
            Start(Teach());
        }

        private Steps Teach()
        {
            yield return Start(Show("guide-shot", "Tutorial/Phase_2_Guide", isDrag: true));
            yield return Start(Show("guide-fog", "Tutorial/Phase_3_Guide"));
            // Pages count from 0 and become the end of the text's term, so the order of a pupil's
            // clips must match the numbering of the texts.
            foreach (var pupil in GameDataManager.instance.Catalogue.Characters)
                foreach (var (page, film) in pupil.TutorialClipReferences.Index()) yield return Start(Show(film, $"Tutorial/Character_{pupil.CodeName}_{page}"));
            Start(EndSceneFlow());
        }

        private Steps Show(string name, string term, bool isDrag = false)
        {
            var film = Assets.Load<Atlas>(name);
            // The result is read only after the load has been waited for, and the film is released
            // only once the guide has finished with it.
            yield return film.Task;
            yield return Start(Guide.StartGuide([film.Result], term, isDrag));
            film.Release();
        }

        protected override Steps EndSceneFlow()
        {
            Guide.ShowTutorialClear();
            yield break;
        }
    }
}
