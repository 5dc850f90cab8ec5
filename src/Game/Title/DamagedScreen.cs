namespace Game;

/// <summary>
/// Stands in place of the whole game when its own files cannot be read. Nothing that reads or writes records exists then: a game that
/// knows no wards would strike them all from the player's run.
/// </summary>
public static class DamagedScreen
{
    /// <summary>For players whose texts are among the damaged files.</summary>
    private const string WithoutTexts = "Paper Ward cannot read some of its own files, so it stops here. Your saves are safe. Please install the game again.";

    private const string Term = "Title/Damaged_Files";
    private const int ShownFaults = 4;

    public static IEnumerable<SceneObject> Build(ContentFaults faults)
    {
        Log.Error(faults.Message);
        Texts.FollowMachine();
        var words = Texts.Has(Term) ? Texts[Term] : WithoutTexts;
        var places = faults.All.Take(ShownFaults).Select(fault => $"{Path.GetRelativePath(Assets.ContentFolder, fault.File)}, {fault.Line}: {fault.Text}");
        return
        [
            new("Camera") { Components = [new Camera { Background = Color.Hex("#10183a") }] },
            new("Damaged")
            {
                Rect = UIRect.Fill(),
                Components = [new Canvas(CanvasKind.Overlay)],
                Children =
                [
                    new("Words")
                    {
                        Rect = UIRect.At(0, 150, 1200, 240),
                        Components = [new Label(words) { Style = TextStyles.OnLacquer with { Size = 40 }, Stand = TextStand.Bottom }],
                    },
                    new("Places")
                    {
                        Rect = UIRect.At(0, -130, 1400, 240),
                        Components =
                        [
                            new Label(string.Join('\n', places)) { Style = TextStyles.OnLacquer with { Color = TextStyles.Paper.WithAlpha(0.6f) }, Stand = TextStand.Top },
                        ],
                    },
                ],
            },
        ];
    }
}
