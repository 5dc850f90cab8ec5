/*
 * Reveals a card after delayTime: it is hidden through its group at first, then shrinks into place
 * while a bright copy of the card's shape fades off it. UnlockPage adds one to each card, with
 * growing delays.
 */
namespace Game;

/// <summary>Lets a card flash up that nobody has seen before.</summary>
public sealed class UnlockedCard : Component
{
    private const float LandTime = 0.5f;

    private readonly Image flash = new("hud-card") { Look = new() { Flash = TextStyles.BrightPaper } };
    private readonly CanvasGroup group = new() { Alpha = 0 };

    public float delayTime { get; init; }

    protected override void OnCreate()
    {
        Object.Add(group);
        Object.Add(new SceneObject("Flash") { Rect = UIRect.Fill(), Components = [flash] });
    }

    protected override void OnEnable()
    {
        Object.LocalScale = new(1.2f);
        new Sequence(this).AppendPause(delayTime)
            .AppendCall(() =>
            {
                group.Alpha = 1;
                // Later cards sound higher: delays of 0, 0.15 and 0.3 give pitches of 1, 1.15 and
                // 1.3.
                AudioController.PlayUISound(AudioController.Sounds.rewardItemOpen, pitch: 1 + delayTime);
            })
            .Append(Object.ScaleTo(1, LandTime).Ease(Ease.OutBack)).Join(flash.FadeTo(0, LandTime).Delay(0.1f));
    }
}
