namespace Game;

/// <summary>A cup with a die under it, which goes wherever the cup goes. It sleeps until somebody wants to lift it.</summary>
public sealed class Cup : IPointerHandler
{
    /// <summary>How high its middle is above the ground: upon it, lifted, and out of sight.</summary>
    private const float Down = 104, Up = 530, Away = 1100;

    /// <summary>How long it takes to lift it or to put it down.</summary>
    public const float LiftTime = 0.3f;

    private float ground;

    public required RelicSO Relic { get; init; }

    /// <summary>The place on the ground where cup and die are.</summary>
    public SceneObject Place => Object.Parent!;
    public required SceneObject Die { get; init; }
    public required FigureSprite Figure { get; init; }
    public required Button Button { get; init; }
    public required Image Light { get; init; }
    public required Particles Dust { get; init; }
    public required Particles Stars { get; init; }

    /// <param name="die">With the relic on it.</param>
    public static Cup Make(RelicSO relic, SceneObject die, Vector2 place)
    {
        var (figure, button) = (new FigureSprite("game-cup") { Clip = "asleep" }, new Button { IsInteractable = false });
        var (light, stars) = (TreasureGame.MakeGlow(), TreasureGame.MakeStars(16));
        var dust = new Particles
        {
            Pictures = [Assets.Picture("fx-dust")], PlaysAtOnce = false, Duration = 0.1f, Burst = 10, Area = new(200, 10), FliesOutwards = true,
            Speed = (60, 220), Drag = 4, Life = (0.3f, 0.6f), Size = (30, 70), Growth = 1.6f, StaysBehind = true, Color = Color.Hex("#fff4d8").WithAlpha(0.7f),
        };
        die.Rect!.AnchoredPosition = new(0, 72);
        var cup = new Cup { Relic = relic, Die = die, Figure = figure, Button = button, Light = light, Dust = dust, Stars = stars };
        _ = new SceneObject("Place")
        {
            Rect = UIRect.At(place.X, place.Y, 0, 0),
            Children =
            [
                new("Light") { Rect = UIRect.At(0, 80, 520, 520), Components = [light] },
                new("Stars") { Rect = UIRect.At(0, 80, 0, 0), Components = [stars] },
                die,
                new("Cup") { Rect = UIRect.At(0, Away, 220, 236), Components = [figure, new Animator(), button, new FocusableButton(), cup] },
                new("Dust") { Rect = UIRect.At(0, 10, 0, 0), Components = [dust] },
            ],
        };
        return cup;
    }

    /// <summary>Comes from above with a turn, and waits over its die.</summary>
    public void Appear()
    {
        AudioController.PlaySound(AudioController.Sounds.uiSwish);
        Object.RotateTo(360, LiftTime, wholeAngle: true).Ease(Ease.OutBack);
        var rect = Object.Rect!;
        rect.MoveYTo(Up, LiftTime).Ease(Ease.OutBack).OnComplete(() => rect.MoveYTo(Up + 10, 1).Ease(Ease.InOutSine).Loop(backAndForth: true));
    }

    /// <param name="pitch">Of the knock on the ground.</param>
    public Steps Cover(float pitch)
    {
        Session.Current.Tweens.KillAllOf(Object);
        Object.Rect!.MoveYTo(Down, LiftTime).Ease(Ease.InQuad);
        yield return Wait.Seconds(LiftTime);
        Die.Get<DescriptionHandler>()!.Retire();
        Knock(pitch);
        Object.PunchScale(new(0.08f, -0.1f), 0.25f, vibrato: 4);
    }

    public void Knock(float pitch)
    {
        AudioController.PlaySound(new("cup"), 0.9f, pitch: pitch);
        GameDataManager.instance.KeyManager.VibrationController(0.1f, 0.1f, 0.1f);
        Dust.Play();
    }

    /// <summary>Slides around the others in half an ellipse, never through them: a good eye can tell them apart all the time.</summary>
    /// <param name="isNear">Passes in front of the others.</param>
    public void Slide(float x, bool isNear, float time)
    {
        const float Depth = 60, Growth = 0.1f;
        var (from, side) = (Place.Rect!.AnchoredPosition, isNear ? 1 : -1);
        Place.SiblingIndex = isNear ? Place.Parent!.Children.Length : 0;
        TweenKinds.Number(Place, time, static () => 0, share =>
        {
            var (aside, along) = MathF.SinCos(MathF.PI * share);
            Place.Rect.AnchoredPosition = new(float.Lerp(x, from.X, (1 + along) / 2), ground - side * Depth * aside);
            Place.LocalScale = new(1 + side * Growth * aside);
        }, 1);
    }

    /// <summary>Lets the player lift it.</summary>
    public void Offer(Action lift)
    {
        var focus = Object.Get<FocusableButton>()!;
        focus.SetDefaultFocus(Place.Rect!.AnchoredPosition.X == 0);
        UIFocusManager.Instance!.Register(focus);
        Button.Clicked = lift;
        Button.IsInteractable = true;
        Wake(false);
    }

    public void Lift()
    {
        AudioController.PlaySound(AudioController.Sounds.uiSwish);
        Figure.Clip = "awake";
        Die.Active = true;
        Object.Rect!.MoveYTo(Up, LiftTime).Ease(Ease.OutBack);
    }

    protected override void OnCreate() => ground = Place.Rect!.AnchoredPosition.Y;

    protected override void OnPointerClick(PointerEvent e) { }

    protected override void OnPointerEnter(PointerEvent e)
    {
        if (!Button.CanInteract) return;
        AudioController.PlayUISound(new("cup"), 0.4f, pitch: 1.5f);
        Wake(true);
    }

    protected override void OnPointerExit(PointerEvent e)
    {
        if (Button.CanInteract) Wake(false);
    }

    private void Wake(bool isAwake)
    {
        Figure.Clip = isAwake ? "awake" : "asleep";
        Object.ScaleTo(isAwake ? 1.1f : 1, LiftTime).Ease(Ease.OutBack);
        Light.FadeTo(isAwake ? 0.7f : 0.3f, LiftTime);
    }
}
