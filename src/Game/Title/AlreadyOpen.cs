/*
 * Builds a small scene of a camera and a notice, and closes the game again by itself. The
 * AlreadyOpen component sits on the notice that Build makes; once started, it sets the language
 * and then begins the countdown to quitting.
 */
namespace Game;

/// <summary>All that a second copy of the game shows: the first one has the saves.</summary>
public sealed class AlreadyOpen : Component
{
    public const string Scene = "AlreadyOpen";

    private const float Seconds = 4;

    public static IEnumerable<SceneObject> Build()
    {
        yield return new("Camera") { Components = [new Camera { Background = Color.Hex("#10183a") }] };
        yield return new("Notice")
        {
            Rect = UIRect.Fill(),
            Components = [new Canvas(CanvasKind.Camera), new AlreadyOpen()],
            Children =
            [
                new("Brush")
                {
                    Rect = UIRect.At(0, 0, 1120, 248),
                    Components = [new Image("hud-brush")],
                    Children = [new("Words") { Rect = UIRect.Fill(), Components = [new Label { Term = "Title/Already_Open", Style = TextStyles.Caption with { Size = 44 } }] }],
                },
            ],
        };
    }

    protected override void OnStart()
    {
        InitialLanguageSetter.SetInitialLanguage();
        // Session.Current is read now and its Quit is kept for later, so the session that is
        // current at the start is the one that ends.
        After(Seconds, Session.Current.Quit);
    }
}
