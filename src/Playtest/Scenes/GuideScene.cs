using Engine;
using Game;

namespace Playtest;

/// <summary>All guides, one after the other: those of the first lesson, then one for each pupil.</summary>
internal static class GuideScene
{
    public static IEnumerable<SceneObject> Build()
    {
        var game = GameDataManager.instance;
        game.SelectGameSlot(0);
        game.CreateStageProgressData(game.CharacterSOs[0]);
        var guide = TutorialGuidePanel.Make();
        var stage = Stage.Make(eSceneType.RestSite, guide: guide);
        stage.Field.Background.SetSprite(game.GetStageBackground());
        return [.. stage.Objects, new("Guides") { Components = [new Teacher { Stage = stage, Guide = guide }] }];
    }

    private sealed class Teacher : BaseStageManager
    {
        public required TutorialGuidePanel Guide { get; init; }

        protected override void SetupSpawnerPayload() { }

        protected override void OnStart()
        {
            base.OnStart();
            Start(Teach());
        }

        private IEnumerator<Wait> Teach()
        {
            yield return Start(Guide.StartGuide([], "Tutorial/Phase_2_Guide", applyInput: true));
            yield return Start(Guide.StartGuide([], "Tutorial/Phase_3_Guide", applyInput: false));
            foreach (var pupil in GameDataManager.instance.CharacterSOs)
            {
                yield return Start(pupil.LoadTutorialClips());
                yield return Start(Guide.StartGuide(pupil.LoadedTutorialClips, "Tutorial/Character_" + pupil.CodeName, applyInput: false));
                pupil.ReleaseTutorialClips();
            }
            Start(EndSceneFlow());
        }

        protected override IEnumerator<Wait> EndSceneFlow()
        {
            Guide.ShowTutorialClear();
            yield break;
        }
    }
}
