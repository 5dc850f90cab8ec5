/*
 * Lays the Question curse on up to QuestionCount random wards that carry no curse yet; the pose is
 * shown even when none is free.
 */
namespace Game;

/// <summary>Gives its own face to wards: none.</summary>
public sealed class FacelessGhostAbility : CursingAbility
{
    public int QuestionCount { get; init; } = 5;

    public override DescInfo GetDescInfo(int step) => Describe(eAbilityType.Question, "Question", QuestionCount);

    protected override void Curse()
    {
        ShowSkill(1, WorkTime);
        var wards = PickFreeWards(QuestionCount);
        if (wards.Length == 0) return;
        AudioController.PlaySound(new("change"));
        Lay(ScrollDebuff.Question, 0, LightStroke.Ink, wards);
    }
}
