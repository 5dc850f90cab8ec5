/*
 * Runs the stick game as one sequence of steps in Play. The sticks are laid in a fan, wait for the
 * next button, and drop into the cylinder, whose own button then becomes the one to press. When
 * the cylinder has been worked and shaken, a roll picks the winner, Decided reports it and JumpOut
 * shows it. An index means the same relic in relics and in sticks, so neither list may be
 * reordered on the way.
 */
namespace Game;

/// <summary>Fortune sticks: the player looks at them, drops them into a cylinder and shakes it until one of them jumps out.</summary>
public sealed class FortuneSticks : TreasureGame
{
    private const float StickHeight = 400, StepTime = 0.1f;

    public override string Title => "CommonUI/TurnPanel_Title_Treasure_Draw";
    public override int Places => 6;

    public required FortuneCylinder Cylinder { get; init; }
    public required Image Light { get; init; }
    public required Particles Stars { get; init; }

    public static TreasureGame Make()
    {
        var (next, cylinder, light, stars) = (NextButton(), FortuneCylinder.Make(new(0, -360)), MakeGlow(), MakeStars(24));
        var game = new FortuneSticks { StartButton = next, Cylinder = cylinder, Light = light, Stars = stars };
        _ = new SceneObject("Fortune sticks")
        {
            Rect = UIRect.Fill(),
            Components = [game],
            Children =
            [
                new("Light") { Rect = UIRect.At(0, -60, 1000, 1000), Components = [light] },
                cylinder.Object,
                new("Stars") { Rect = UIRect.At(0, 230, 0, 0), Components = [stars] },
                next.Object,
            ],
        };
        return game;
    }

    public override Steps Play(List<RelicSO> relics)
    {
        var sticks = relics.ConvertAll(static relic => Show(relic, "game-stick", StickHeight));
        for (var i = 0; i < sticks.Count; i++)
        {
            Lay(sticks[i], FromMiddle(i));
            AudioController.PlaySound(AudioController.Sounds.uiTap, pitch: 0.7f + 0.08f * i);
            yield return Wait.Seconds(StepTime);
        }
        yield return Wait.Seconds(0.3f);
        UIFocusManager.Instance!.OfferMainFocus();
        yield return Start(WaitForNext());

        for (var i = 0; i < sticks.Count; i++)
        {
            Cylinder.Take(sticks[i], FromMiddle(i));
            AudioController.PlaySound(new("cup"), pitch: 0.8f + 0.08f * i);
            yield return Wait.Seconds(StepTime);
        }
        // Take gives a stick its RattlingStick only when its drop of 0.12 seconds ends, and
        // Release needs that component, so the last stick must have landed first.
        yield return Wait.Seconds(0.3f);
        Log.Info("InitFortuneTelling 완료: 점괘 준비 완료!");
        // WaitForNext has switched the next button off, so whatever presses StartButton must now
        // reach the cylinder.
        StartButton = Cylinder.Button;
        var pulse = Light.FadeTo(0.6f, 1).Ease(Ease.InOutSine).Loop(backAndForth: true);
        yield return Start(Cylinder.WaitForHand());

        // JumpOut fades the same light, and a pulse still looping would work against it.
        pulse.Kill();
        yield return Start(Cylinder.Shake());
        var won = Rng.Range(0, relics.Count);
        Decided!(relics[won]);
        Log.Info($"선택된 막대: {sticks[won].Name}");
        yield return Start(JumpOut(sticks[won]));

        // Centres the row on 0: six sticks get -2.5 to 2.5, a single one gets 0.
        float FromMiddle(int place) => place - (sticks.Count - 1) / 2f;
    }

    /// <summary>Lets it fall into a fan around the cylinder.</summary>
    private void Lay(SceneObject stick, float place)
    {
        const float FallTime = 0.25f, Spread = 24.8f;
        // At place 2.5 the turn is -62, so the stick points along 28 degrees, to the right; at
        // -2.5 it points along 152, to the left.
        var turn = -Spread * place;
        stick.Rect!.AnchoredPosition = new(0, 1080);
        stick.Children[0].Rect!.Pivot = new(0.5f, 0.79f); // the middle of the stick's head
        stick.Add(new StandsUpright());
        Object.Add(stick);
        stick.Rect.MoveTo(new Vector2(0, -320) + Angle.Direction(90 + turn) * 396, FallTime).Ease(Ease.OutSine);
        stick.RotateTo(turn, FallTime).Ease(Ease.OutBack);
    }

    private Steps JumpOut(SceneObject stick)
    {
        const float FlyTime = 0.5f;
        // Comes before the flight: a stick that still rattles can overwrite the position that the
        // tween sets, and the target would be measured inside the cylinder.
        Cylinder.Release(stick);
        stick.Add(new CanvasGroup { CatchesPointer = false });
        AudioController.PlaySound(AudioController.Sounds.uiSwish);
        stick.Rect!.MoveTo(new(0, 110), FlyTime).Ease(Ease.OutBack);
        stick.ScaleTo(1.5f, FlyTime).Ease(Ease.OutBack);
        stick.RotateTo(720, FlyTime, wholeAngle: true).Ease(Ease.OutBack);
        yield return Wait.Seconds(FlyTime);
        AudioController.PlaySound(new("good"));
        Stars.Play();
        Light.FadeTo(1, 0.5f);
        yield return Wait.Seconds(1);
    }
}
