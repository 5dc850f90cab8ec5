namespace Playtest;

/// <summary>A stage to shoot on. The portraits in the corner change the pupil and the weapon, also in the midst of a shot.</summary>
internal static class WeaponScene
{
    public static IEnumerable<SceneObject> Build()
    {
        var (stage, group) = (StageScene.MakeStage(), new ToggleGroup());
        var toggles = GameDataManager.instance.Catalogue.Characters.ToDictionary(static pupil => pupil, pupil => Portrait(pupil, group));
        // The portraits have their places on the page of the title; here it is smaller, and further to the left.
        stage.Hud.Add(new SceneObject("Pupils")
        {
            Rect = new() { Anchor = Anchors.BottomLeft, Pivot = Anchors.BottomLeft, AnchoredPosition = new(-160, 8), SizeBeyondAnchors = new(1920, 1080) },
            LocalScale = new(0.7f),
            Components = [group],
            Children = [.. toggles.Values.Select(static toggle => toggle.Object)],
        });
        return [.. stage.Objects, new("Practice") { Components = [new PracticeStage { Stage = stage }, new WeaponChangeTest { characterDictionary = toggles }] }];
    }

    private static Toggle Portrait(PlayerCharacterSO pupil, ToggleGroup group)
    {
        var portrait = CharacterSelectBtn.Make(pupil, place: pupil.ID);
        portrait.SetLocked(false);
        return portrait.Object.Add(new Toggle { Group = group, Changed = portrait.SetSelected });
    }
}
