/*
 * Builds the sheet about a pupil and refills it whenever another one is shown. Make creates the
 * labels, pictures and markers once and groups them in four blocks. Show writes the pupil's values
 * into them, lets ShowExperience set the reward markers and the bar, and then plays the blocks'
 * entrances. Make must come first, and the same sheet serves one pupil after another, so Show has
 * to overwrite what the last one left. All positions are given in the screen's measures and turned
 * into the sheet's own by Box.
 */
namespace Game;

/// <summary>All that one wants to know about a pupil before setting out: strength, weapon, wards, relic, and what experience has opened.</summary>
public sealed class PupilSheet : Component
{
    /// <summary>Where the first level lies on the bar of experience, and how far it is from one to the next.</summary>
    private const float FirstLevel = 120f / 770, NextLevel = 156f / 770;

    /// <summary>
    /// Space between the end of the name and the line with class and weapon, which share one box.
    /// </summary>
    private const float NameGap = 44;

    /// <summary>
    /// Size of the sheet. Its top left corner lies at 860, 70 on the screen, and Box takes that
    /// off: the name at 920, 100 lands at 60, 30. Moving the sheet means changing the corner in
    /// Make and in Box together.
    /// </summary>
    private static readonly Vector2 page = new(990, 730);

    public required Label characterInfoNameTxt { get; init; }
    public required Label characterInfoClassTxt { get; init; }
    public required Image characterInfoClassIconImg { get; init; }
    /// <summary>
    /// Handed in by the caller of Make, which keeps the say over what a click does; the sheet only
    /// gives it a place.
    /// </summary>
    public required Button characterInfoBtn { get; init; }
    public required Label characterHPTxt { get; init; }
    public required Label characterCCTxt { get; init; }
    public required CharacterDeckItem[] characterDeckItems { get; init; }
    public required Image characterRelicIconImg { get; init; }
    public required DescriptionHandler characterRelicDesc { get; init; }
    public required Label characterRewardProgressTxt { get; init; }
    public required Image characterRewardProgressImg { get; init; }
    public required CharacterRewardItem[] characterRewardItems { get; init; }

    /// <summary>What comes in anew for every pupil, one after another.</summary>
    public required SlideInUI[] Blocks { get; init; }

    private static GameDataManager Game => GameDataManager.instance;

    public static PupilSheet Make(Button story)
    {
        var name = new Label { Style = TextStyles.Heading with { Size = 66 }, Align = TextAlign.Left };
        var line = new Label { Style = TextStyles.Caption with { Size = 28 }, Align = TextAlign.Left, Wraps = false };
        var weapon = new Image { KeepsShape = true };
        var (hp, bounces) = (Figure(38, TextAlign.Left), Figure(38, TextAlign.Left));
        var (relic, relicTooltip) = (new Image { KeepsShape = true }, new DescriptionHandler());
        var (share, bar) = (Figure(28, TextAlign.Left), new Image("hud-slider-fill"));
        CharacterRewardItem[] rewards = [.. Enumerable.Range(1, 5).Select(CharacterRewardItem.Make)];
        // Size 0 makes At give just the centre, and the marker keeps its own size. The centres run
        // from 1130 to 1754 in steps of 156. The groove begins at 1010, so the first lies 120
        // along it, as FirstLevel and NextLevel say; these numbers must change together.
        for (var i = 0; i < rewards.Length; i++) rewards[i].Object.Rect!.AnchoredPosition = At(1130 + 156 * i, 637, 0).AnchoredPosition;

        // Four places are made whatever the pupil brings; Show fills them in the order of
        // StartDecks.
        CharacterDeckItem[] wards = [.. Enumerable.Range(0, 4).Select(static i => CharacterDeckItem.Make(Box(918 + 150 * i, 328, 124, 161)))];
        // The number of a block sets its delay: 0, 0.06, 0.12 and 0.18 seconds, so the sheet fills
        // from top to bottom.
        var names = Block(0,
            new("Name") { Rect = Box(920, 100, 670, 86), Components = [name], Children = [new("Class") { Rect = UIRect.Fill(), Components = [line] }] },
            new("Weapon") { Rect = Box(1580, 100, 120, 80), Components = [weapon] },
            new("Story")
            {
                Rect = At(1770, 140, 62),
                Components = [new Image("hud-intro"), story, new UIButtonAnimation()],
                Children = [ShortcutIcon.Make(eControllerKey.RightSoulder, eKeyboardKey.I, new(0, -52))],
            });
        var numbers = Block(1,
            Number("hud-heart", 945, hp, "InfoDesc/Title_Health", "InfoDesc/Desc_Health"),
            Number("status-reflect", 1129, bounces, "CharacterSO/PlayerCharacter_Title_CollisionCount", "CharacterSO/PlayerCharacter_Desc_CollisionCount"));
        var belongings = Block(2,
            Line(306), wards[0].Object, wards[1].Object, wards[2].Object, wards[3].Object,
            new("Relic") { Rect = At(1560, 400, 130), Components = [relic, relicTooltip, new FocusableDescription(), new UIButtonAnimation()] });
        var experience = Block(3,
            Line(506),
            new("Share") { Rect = Box(916, 562, 90, 40), Components = [share] },
            new("Groove") { Rect = Box(1010, 556, 770, 56), Components = [new Image("hud-slider")] },
            new("Bar") { Rect = Box(1010, 556, 770, 56), Components = [bar] });
        // The markers join the block after groove and bar, and so slide in together with them.
        foreach (var reward in rewards) experience.Object.Add(reward.Object);

        var sheet = new PupilSheet
        {
            characterInfoNameTxt = name, characterInfoClassTxt = line, characterInfoClassIconImg = weapon, characterInfoBtn = story, characterHPTxt = hp, characterCCTxt = bounces,
            characterDeckItems = wards, characterRelicIconImg = relic, characterRelicDesc = relicTooltip, characterRewardProgressTxt = share, characterRewardProgressImg = bar,
            characterRewardItems = rewards, Blocks = [names, numbers, belongings, experience],
        };
        _ = new SceneObject("Sheet")
        {
            Rect = UIRect.Box(860, 70, page.X, page.Y, Anchors.TopRight),
            Components = [new Image("hud-panel-lacquer"), sheet, new SlideInUI { direction = SlideDirection.BottomToTop, slideDistance = 40, duration = 0.3f }],
            Children = [.. sheet.Blocks.Select(static block => block.Object)],
        };
        return sheet;
    }

    public void Show(PlayerCharacterSO pupil)
    {
        // A pupil shown here must have a weapon with its data and a starting relic; none of them
        // is checked for null.
        var weapon = pupil.WeaponSO!;
        characterInfoNameTxt.Text = Texts["CharacterSO/PlayerCharacter_Name_" + pupil.CodeName];
        characterInfoClassTxt.Text = $"{Texts["CharacterSO/PlayerCharacter_MyClass_" + pupil.CodeName]} / {Texts["WeaponSO/Weapon_DisplayName_" + weapon.CodeName]}";
        // The width of the name is read after its text is set, since the class line begins where
        // the name ends. A name 300 wide gives start 344: the line's box shrinks from 670 to 326
        // and its centre moves 172 to the right, so it spans 344 to 670 and keeps its right edge.
        var (start, room) = (characterInfoNameTxt.TextSize.X + NameGap, characterInfoClassTxt.Object.Rect!);
        (room.AnchoredPosition, room.SizeBeyondAnchors) = (new(start / 2, -11), new(-start, 0));
        characterInfoClassIconImg.Picture = weapon.Icon;
        characterHPTxt.Text = pupil.DefaultStats.MaxHp.ToString();
        // The sheet shows one less than the weapon's limit of collisions: a limit of 4 reads "3".
        characterCCTxt.Text = (weapon.WeaponData!.MaxCollisions - 1).ToString();

        for (var i = 0; i < characterDeckItems.Length; i++)
        {
            // Past the end of StartDecks this gives default values, and Setup is still called, so
            // no place is passed over when the next pupil has fewer wards.
            var (ward, count) = pupil.StartDecks.ElementAtOrDefault(i);
            characterDeckItems[i].Setup(ward, count);
        }
        var relic = pupil.StartRelicSO!;
        characterRelicIconImg.Picture = relic.SpawnSprite;
        characterRelicDesc.Explain(() => [relic.Explanation]);

        ShowExperience(pupil);
        // The blocks do not play by themselves when enabled, so each call of Show starts them,
        // after their contents are set.
        foreach (var block in Blocks) block.PlayAnimation();
    }

    private void ShowExperience(PlayerCharacterSO pupil)
    {
        var experience = Game.Catalogue.Experience;
        // At splits the saved experience into the levels reached and what is left over towards the
        // next one.
        var (reached, rest) = experience.At(Game.Saves.Slot.Experience(pupil.ID));
        var last = characterRewardItems.Length;
        // Levels count from 1 and the markers from 0: with 2 levels reached, markers 0 and 1 are
        // lit and show the gifts of levels 1 and 2.
        for (var i = 0; i < last; i++) characterRewardItems[i].Setup(pupil.RewardOf(i + 1), isReached: i < reached);

        // Levels with a fraction: 2 reached and 30 of 120 towards the third give 2.25. The cast
        // keeps the fraction from being lost in whole division, and the test keeps the index
        // inside the table once the last level is reached.
        var levels = reached < last ? reached + rest / (float)experience.LevelNeedExp[reached] : last;
        characterRewardProgressTxt.Text = Rounding.RoundEven(levels * 100 / last) + "%";
        // The markers are not evenly spread, so the bar cannot use the percentage. Below level 1
        // it covers part of the first 120; after that each level adds 156. For 2.25 that is (120 +
        // 1.25 × 156) / 770, about 0.41, while the text says 45%. With all levels reached the bar
        // fills to its end, beyond the last marker.
        var share = levels < 1 ? levels * FirstLevel : reached < last ? FirstLevel + (levels - 1) * NextLevel : 1;
        // Ends a filling still under way for the pupil shown before; otherwise two tweens would
        // pull at the same bar.
        Session.Current.Tweens.KillAllOf(characterRewardProgressImg);
        characterRewardProgressImg.Fill = 0;
        characterRewardProgressImg.FillTo(share, 0.8f).Delay(0.3f).Ease(Ease.OutCubic);
    }

    /// <summary>A part of the sheet that comes in by itself.</summary>
    private static SlideInUI Block(int place, params ReadOnlySpan<SceneObject> parts)
    {
        // Show plays the blocks for each pupil, so they must not also start when enabled.
        var rise = new SlideInUI { direction = SlideDirection.BottomToTop, slideDistance = 30, duration = 0.3f, delay = 0.06f * place, playOnEnable = false };
        _ = new SceneObject("Block") { Rect = UIRect.Fill(), Components = [rise], Children = parts };
        return rise;
    }

    private static SceneObject Number(string icon, float x, Label figure, string title, string text)
    {
        var handler = new DescriptionHandler();
        handler.Explain(title, text);
        // The given x is the middle of the icon. The box begins 34 to its left, the icon is 60
        // wide, and the figure starts at 77, clear of it.
        return new(icon)
        {
            Rect = Box(x - 34, 215, 160, 68),
            Components = [handler, new FocusableDescription(), new UIButtonAnimation()],
            Children =
            [
                new("Icon")
                {
                    Rect = new() { Anchor = Anchors.Left, AnchoredPosition = new(34, 0), SizeBeyondAnchors = new(60) },
                    Components = [new Image(icon) { KeepsShape = true }],
                },
                new("Figure") { Rect = UIRect.Fill(77, 0, 0, 0), Components = [figure] },
            ],
        };
    }

    private static Label Figure(float size, TextAlign align) => new() { Style = TextStyles.Figure with { Size = size }, Align = align, Wraps = false };

    private static SceneObject Line(float y) => new("Line") { Rect = Box(914, y, 880, 2), Components = [new Image { Color = Color.Hex("#b9803a") }] };

    // Measures are those of the screen's page.
    private static UIRect Box(float left, float top, float width, float height) => UIRect.Box(page, left - 860, top - 70, width, height);
    /// <summary>
    /// Takes the centre of a square where Box takes its corner.
    /// </summary>
    private static UIRect At(float x, float y, float size) => Box(x - size / 2, y - size / 2, size, size);
}
