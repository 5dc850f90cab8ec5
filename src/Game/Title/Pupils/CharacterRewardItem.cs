/*
 * Builds and fills one level marker for the bar of experience. Make creates the scene object with
 * both looks, the picture of the gifts and their count, then returns the component, whose Object
 * the sheet places. Setup runs after that for each pupil shown and switches looks, picture and
 * tooltip. The pointer handlers only fade the count.
 */
namespace Game;

/// <summary>What a pupil's next level adds to the runs, on the way there. Reached, it tells what it gave.</summary>
public sealed class CharacterRewardItem : Component
{
    /// <summary>
    /// Tint of the gift's picture and sign while the level is not reached; Setup puts white in its
    /// place afterwards.
    /// </summary>
    private static readonly Color locked = Color.Hex("#7b6f92");

    /// <summary>The two looks of the place on the bar.</summary>
    public required SceneObject _LockObj { get; init; }
    public required SceneObject _UnlockObj { get; init; }

    /// <summary>What waits there: wards, or relics in a chest.</summary>
    public required Image _infoIconImg { get; init; }
    public required Image _infoSignImg { get; init; }

    /// <summary>How many there are. It shows up under the pointer.</summary>
    public required Label _infoValTxt { get; init; }
    public required DescriptionHandler descHandler { get; init; }

    /// <param name="level">1 to 5.</param>
    public static CharacterRewardItem Make(int level)
    {
        // These parts are made first because each is needed twice: as a property of the reward and
        // as a component in the tree below.
        var (picture, sign, count, handler) = (new Image { KeepsShape = true }, new Image { KeepsShape = true }, new Label { Style = TextStyles.Figure, Wraps = false }, new DescriptionHandler());
        var reward = new CharacterRewardItem
        {
            _LockObj = new("Locked")
            {
                Rect = UIRect.At(0, 53, 58, 58),
                Components = [new Image("hud-orb-basic") { Color = Color.Hex("#4b3d66") }],
                Children = [new("Lock") { Rect = UIRect.At(0, 1, 32, 32), Components = [new Image("hud-lock")] }],
            },
            _UnlockObj = new("Reached")
            {
                Rect = UIRect.At(0, 53, 78, 78),
                Components = [new Image("hud-orb-rare")],
                Children = [new("Tick") { Rect = UIRect.At(0, 0, 36, 36), Components = [new Image("hud-check")] }],
            },
            _infoIconImg = picture, _infoSignImg = sign, _infoValTxt = count, descHandler = handler,
        };
        _ = new SceneObject("Level " + level)
        {
            Rect = new() { SizeBeyondAnchors = new(130, 180) },
            Components = [reward, handler, new FocusableDescription(), new UIButtonAnimation { focusScale = 1.08f }],
            Children =
            [
                reward._LockObj, reward._UnlockObj,
                new("Number") { Rect = UIRect.At(30, 32, 30, 26), Components = [new Label(level.ToString()) { Style = TextStyles.Badge }] },
                new("What") { Rect = UIRect.At(0, -42, 92, 100), Components = [picture], Children = [new("Sign") { Rect = UIRect.Fill(), Components = [sign] }] },
                new("How many") { Rect = UIRect.At(36, -62, 50, 36), Components = [count] },
            ],
        };
        return reward;
    }

    /// <param name="gifts">Wards or relics.</param>
    public void Setup(IReadOnlyList<IdentifiedObject> gifts, bool isReached)
    {
        (_LockObj.Active, _UnlockObj.Active) = (!isReached, isReached);
        // Only the first gift decides the look, so a level should hold either wards or relics.
        // Relics, and an empty list too, leave ward null and show the chest; the empty list then
        // reads "×0".
        var ward = gifts.FirstOrDefault() as ScrollSO;
        _infoSignImg.Enabled = ward is not null;
        if (ward is null) _infoIconImg.Picture = Assets.Picture("map-treasure");
        else ward.VisualSO?.Show(ward, isUpgraded: false, _infoIconImg, _infoSignImg);
        _infoIconImg.Color = _infoSignImg.Color = isReached ? Color.White : locked;
        _infoValTxt.Text = "×" + gifts.Count;
        // A reached level passes a function that describes each gift; one not yet reached shows
        // the same general text whatever waits there.
        if (isReached) descHandler.Explain(() => [.. gifts.Select(Describe)]);
        else descHandler.Explain("InfoDesc/Unlock_Reward_Title", "InfoDesc/Unlock_Reward_Desc");
    }

    /// <summary>
    /// The count starts transparent each time the marker is enabled, so it shows only once the
    /// pointer enters.
    /// </summary>
    protected override void OnEnable() => _infoValTxt.Color = TextStyles.BrightPaper.WithAlpha(0);
    protected override void OnPointerEnter(PointerEvent e) => _infoValTxt.FadeTo(1, 0.2f);
    protected override void OnPointerExit(PointerEvent e) => _infoValTxt.FadeTo(0, 0.2f);

    /// <summary>
    /// Anything that is not a relic is cast to a ward, so a third kind of gift would throw here.
    /// </summary>
    private static Description Describe(IdentifiedObject gift) => gift is RelicSO relic ? relic.Explanation : new(((ScrollSO)gift).NameAt(0), gift.Description);
}
