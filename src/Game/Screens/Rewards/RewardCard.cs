namespace Game;

/// <summary>A card that is offered: it rises into sight, comes nearer when it is chosen, and flies to where it will live when it is taken.</summary>
public sealed class RewardCard : Component
{
    private const float RiseWay = 150, RiseTime = 0.5f, ChosenTime = 0.3f, ChosenScale = 1.11f;

    private float scale;

    public required UIBaseItemSlot Slot { get; init; }

    /// <summary>The card with all that lies on it.</summary>
    public required CanvasGroup Box { get; init; }

    /// <summary>Covers the paper when it comes.</summary>
    public required Image Flash { get; init; }

    public static RewardCard Make(SceneObject card)
    {
        var (box, flash) = (new CanvasGroup { Alpha = 0 }, new Image("hud-card") { Look = new() { Flash = TextStyles.BrightPaper } });
        var item = new RewardCard { Slot = card.Get<UIBaseItemSlot>()!, Box = box, Flash = flash };
        item.Slot.HoverScale = 1.04f;
        card.Add(new FocusableToggle());
        card.Add(new SceneObject("Flash") { Rect = UIRect.Fill(), Components = [flash] });
        _ = new SceneObject("Offer") { Rect = new() { SizeBeyondAnchors = CardSheet.Page }, Components = [box, item], Children = [card] };
        return item;
    }

    /// <param name="place">From the middle of the row.</param>
    /// <param name="step">How many have come before it.</param>
    public void Rise(float place, float scale, int step)
    {
        const float Delay = 0.15f;
        float[] ladder = [1, 1.189f, 1.335f, 1.498f]; // d f g a
        this.scale = scale;
        Object.LocalScale = new(scale);
        Object.Rect!.AnchoredPosition = new(place, -RiseWay);
        Box.IsInteractable = false;
        Box.Entrance = new Sequence(this)
            .AppendPause(Delay * step)
            .AppendCall(() => Announce(ladder[step % ladder.Length]))
            .Append(Object.Rect.MoveYTo(0, RiseTime).Ease(Ease.OutBack)).Join(Box.FadeTo(1, 0.3f)).Join(Flash.FadeTo(0, RiseTime).Delay(0.1f))
            .OnComplete(() => Box.IsInteractable = true);
    }

    /// <summary>Flies away, and grows small on the way.</summary>
    public Steps FlyTo(Vector2 home)
    {
        Object.SiblingIndex = int.MaxValue;
        CardSheet.Fly(Object, home);
        yield return Wait.Seconds(CardSheet.FlightTime);
        Object.Active = false;
    }

    public void Fall()
    {
        const float FallTime = 0.25f;
        Object.Rect!.MoveYTo(-400, FallTime).Ease(Ease.InQuad);
        Box.FadeTo(0, FallTime);
    }

    protected override void OnEnable() => Slot.Toggle.Changed += SetSelected;
    protected override void OnDisable() => Slot.Toggle.Changed -= SetSelected;

    /// <summary>A ward comes as a card of the interface, a relic as a thing: each has the volume of its kind.</summary>
    private void Announce(float pitch)
    {
        var sound = AudioController.Sounds.rewardItemOpen;
        if (Slot is UIRelicItemSlot) AudioController.PlaySound(sound, pitch: pitch);
        else AudioController.PlayUISound(sound, pitch: pitch);
    }

    private void SetSelected(bool isSelected)
    {
        if (isSelected) AudioController.PlaySound(AudioController.Sounds.rewardSelect);
        Object.ScaleTo(isSelected ? ChosenScale * scale : scale, ChosenTime).Ease(Ease.OutBack);
    }
}
