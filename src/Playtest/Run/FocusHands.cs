namespace Playtest;

/// <summary>
/// Keys alone, or a pad alone. They know what everybody knows: the arrows lead the mark, one button confirms and one goes back. All else they
/// learn from the signs on the screen.
/// </summary>
internal sealed class FocusHands : Hands
{
    /// <summary>Who has not arrived after so many presses goes back, and wants something else.</summary>
    private const int MostPresses = 24;

    /// <summary>So many frames after a press something has changed.</summary>
    private const int Answer = 20;

    private readonly bool hasPad;
    private readonly MarkWatch watch = new();

    public FocusHands(PlayedGame game, Random chance, bool hasPad) : base(game, chance)
    {
        this.hasPad = hasPad;
        game.Onlooker = watch.Look;
    }

    public override IReadOnlyList<string> Faults => watch.Faults;

    private static List<ShortcutIcon> Signs => Scenes.FindAll<ShortcutIcon>().FindAll(static sign => sign.iconImage.Object.ActiveInTree && !MarkWatch.CoverOf(sign.Object).Exists);

    public override void Shoot(Player shooter)
    {
        if (hasPad)
        {
            if (MarkWatch.Marked.Exists) GoBack(); // or the stick would lead the mark
            var angle = Chance.Next(195, 345) * MathF.PI / 180;
            Game.Input.Lean((0.6f + 0.4f * Chance.NextSingle()) * new Vector2(MathF.Cos(angle), MathF.Sin(angle)));
            Game.RunFrames(Chance.Next(20, 60));
            Tap(default, PadButton.South);
            Game.Input.Lean(Vector2.Zero);
        }
        else
        {
            Game.Input.Press(Key.Up);
            Game.RunFrames(Chance.Next(10, 110));
            Game.Input.Release(Key.Up);
            if (Chance.Next(3) == 0) Tap(Key.D, default);
            Tap(Key.Space, default);
        }
        Game.RunFrames(2);
    }

    public override bool Press(Component target)
    {
        for (var presses = 0; presses < MostPresses; presses++)
        {
            if (target is not { Exists: true, Object.ActiveInTree: true }) return true; // something on the way has led on
            var (marked, signs) = (MarkWatch.Marked, Signs);
            if (marked.Exists && (marked.IsWithin(target.Object) || target.Object.GetInParents<FocusableBase>()?.Object == marked))
            {
                Tap(Key.Return, PadButton.South);
                return true;
            }
            if (Chance.Next(2) == 0 && signs.Find(sign => sign.Object.GetInParents<Selectable>() == target) is { } own)
            {
                Tap(own);
                return true;
            }
            if (marked.Exists && Chance.Next(6) > 0) Move(target.Object.Rect!.PixelBounds.Center - marked.Rect!.PixelBounds.Center);
            else if (signs.Count > 0 && Chance.Next(3) == 0) Tap(signs[Chance.Next(signs.Count)]);
            else if (!marked.Exists && Chance.Next(3) == 0) Tap(Key.Return, PadButton.South);
            else Move(new(Chance.Next(-1, 2), Chance.Next(-1, 2)));
        }
        GoBack();
        return false;
    }

    public override void TurnBack()
    {
        if (Chance.Next(2) == 0) Tap(Key.Escape, PadButton.Start);
        else GoBack();
    }

    public override void Meddle()
    {
        var signs = Signs;
        switch (Chance.Next(6))
        {
            case 0: TurnBack(); break;
            case 1: Tap(Key.Return, PadButton.South); break;
            case 2: Move(new(Chance.Next(-1, 2), Chance.Next(-1, 2))); break;
            case 3:
                Tap(Key.E, PadButton.RightShoulder);
                for (var steps = Chance.Next(4); steps > 0; steps--) Tap(Key.Right, PadButton.Right);
                Tap(Key.Return, PadButton.South);
                break;
            default:
                if (signs.Count > 0) Tap(signs[Chance.Next(signs.Count)]);
                break;
        }
    }

    private void GoBack() => Tap(Key.Backspace, PadButton.East);

    /// <summary>Leads the mark one step up or down, or to a side, whichever is more of the way.</summary>
    private void Move(Vector2 way)
    {
        var isSideways = Chance.NextSingle() * (MathF.Abs(way.X) + MathF.Abs(way.Y)) < MathF.Abs(way.X);
        if (isSideways && way.X < 0) Tap(Key.Left, PadButton.Left);
        else if (isSideways) Tap(Key.Right, PadButton.Right);
        else if (way.Y < 0) Tap(Key.Down, PadButton.Down);
        else Tap(Key.Up, PadButton.Up);
    }

    /// <summary>Believes the sign: its key has to do something, at once or while it is held. Only after the game has quit nothing answers any more.</summary>
    private void Tap(ShortcutIcon sign)
    {
        var (before, isHeard) = (MarkWatch.Everything(), Game.Session.HasQuit);
        Look();
        Tap(KeyOn(sign.keyboardKey), ButtonOn(sign.controllerKey), Look, Answer);
        for (var frames = 0; frames < Answer && !isHeard; frames++)
        {
            Game.RunFrames(1);
            Look();
        }
        if (!isHeard && sign is { Exists: true, keyboardKey: not eKeyboardKey.Arrow }) watch.Tell($"The key beside {sign.Object.Parent?.Path} does nothing");

        void Look() => isHeard |= FadeSceneManager.Instance.IsShut || MarkWatch.Everything() != before;
    }

    /// <summary>As long as a finger does. Whoever chose another control scheme could press nothing any more, so that is never confirmed.</summary>
    private void Tap(Key key, PadButton button, Action? whilePressed = null, int frames = 0)
    {
        var confirms = hasPad ? button == PadButton.South : key is Key.Return or Key.Space;
        if (confirms && MarkWatch.Marked?.Get<SettingControlListItem>().Exists == true) return;
        if (frames == 0) frames = Chance.Next(1, 8);
        if (hasPad) Game.Input.Press(button);
        else Game.Input.Press(key);
        Game.RunFrames(frames);
        whilePressed?.Invoke();
        if (hasPad) Game.Input.Release(button);
        else Game.Input.Release(key);
        Game.RunFrames(Chance.Next(1, 20));
    }

    private static Key KeyOn(eKeyboardKey sign) => sign switch
    {
        eKeyboardKey.Arrow => Key.Right,
        eKeyboardKey.Enter => Key.Return,
        eKeyboardKey.Ctrl => Key.LeftControl,
        eKeyboardKey.Del => Key.Delete,
        eKeyboardKey.Esc => Key.Escape,
        _ => Enum.Parse<Key>(sign.ToString()),
    };

    private static PadButton ButtonOn(eControllerKey sign) => sign switch
    {
        eControllerKey.SouthButton => PadButton.South,
        eControllerKey.EastButton => PadButton.East,
        eControllerKey.WestButton => PadButton.West,
        eControllerKey.NorthButton => PadButton.North,
        eControllerKey.LeftSoulder => PadButton.LeftShoulder,
        eControllerKey.RightSoulder => PadButton.RightShoulder,
        eControllerKey.LeftTrigger => PadButton.LeftTrigger,
        eControllerKey.RightTrigger => PadButton.RightTrigger,
        eControllerKey.LeftStickButton => PadButton.LeftStick,
        eControllerKey.RightStickButton => PadButton.RightStick,
        eControllerKey.OptionsButton => PadButton.Start,
        _ => PadButton.Select,
    };
}
