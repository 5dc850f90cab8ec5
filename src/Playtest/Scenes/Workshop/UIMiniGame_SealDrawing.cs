/*
 * Runs a timed tracing game on a sheet with numbered points. Make builds the sheet inactive; Init
 * resets the state and shows it, and from then on OnUpdate counts the time down and passes the
 * pointer to HandleInput. A press near the first point begins the stroke, holding extends it, and
 * currentTargetIndex names the next point to reach. The last point, a lifted hand or spent time
 * lead to EndGame, which hides the sheet and reports the result.
 */
namespace Playtest;

/// <summary>Tracing a seal: one stroke through all its points, in their order, before the time is over.</summary>
internal sealed class UIMiniGame_SealDrawing : Component
{
    private const float TimeLimit = 15;

    /// <summary>In the world: how near the stroke has to come to a point, and how far the hand moves before the stroke grows.</summary>
    private const float Near = 0.5f, Step = 0.1f;

    /// <summary>Where the points lie on the drawing of the seal, from its upper left corner.</summary>
    private static readonly Vector2[] places = [new(132, 128), new(130, 150), new(162, 120), new(120, 90), new(78, 130), new(110, 180), new(168, 178)];

    private float currentTime;
    private bool isGameRunning, isDrawing;
    private int currentTargetIndex;
    private Action<bool>? onGameEnd;

    public required Line lineRenderer { get; init; }
    public required SceneObject[] checkpoints { get; init; }

    public static UIMiniGame_SealDrawing Make()
    {
        var seal = Assets.Picture("hud-sign-seal");
        const float Size = 736;
        // Places count from the upper left with y downwards, so half the picture is taken off, y
        // is flipped, and the rest is scaled to the 736 units of the shown sign. Were the picture
        // 256 square, the place (132, 128) would become (4, 0) and then, times 2.875, (11.5, 0).
        SceneObject[] points = [.. places.Select((place, i) => Point(i + 1, (place - seal.Size / 2) * new Vector2(1, -1) * Size / seal.Size.X))];
        var game = new UIMiniGame_SealDrawing { lineRenderer = new Line { IsInWorld = true, Width = 0.2f, Color = TextStyles.Red }, checkpoints = points };
        _ = new SceneObject("Seal")
        {
            Active = false,
            Rect = UIRect.At(0, 0, Size + 44, Size + 44),
            Components = [new Image("hud-panel-paper"), game],
            Children =
            [
                new("Sign") { Rect = UIRect.Fill(22), Components = [new Image(seal)] },
                new("Stroke") { Rect = new(), Components = [game.lineRenderer] },
                .. points,
            ],
        };
        return game;

        static SceneObject Point(int number, Vector2 place) => new($"{number}")
        {
            Rect = UIRect.At(place.X, place.Y, 92, 92),
            Components = [new Image("hud-orb-empty")],
            Children = [new("Number") { Rect = UIRect.Fill(), Components = [new Label($"{number}") { Style = TextStyles.Figure }] }],
        };
    }

    /// <param name="onGameEnd">Hears whether the seal is whole.</param>
    public void Init(Action<bool> onGameEnd)
    {
        this.onGameEnd = onGameEnd;
        (isGameRunning, isDrawing, currentTime, currentTargetIndex) = (true, false, TimeLimit, 0);
        lineRenderer.Points.Clear();
        Object.Active = true;
    }

    protected override void OnUpdate()
    {
        if (!isGameRunning) return;
        currentTime -= Time.Delta;
        // Time is checked before input, so a stroke that would reach the last point in the update
        // when the time runs out is lost.
        if (currentTime <= 0) EndGame(false);
        else HandleInput(Screen.ToWorld(Input.Pointer));
    }

    private void HandleInput(Vector2 pointer)
    {
        if (Input.PointerDown)
        {
            if (IsNear(checkpoints[0], pointer)) StartDrawing(pointer);
        }
        else if (Input.PointerHeld && isDrawing) UpdateDrawing(pointer);
        else if (Input.PointerUp && isDrawing)
        {
            Log.Info("실패: 도중에 손을 뗌");
            EndGame(false);
        }
    }

    private static bool IsNear(SceneObject checkpoint, Vector2 pointer) => Vector2.Distance(checkpoint.Position, pointer) <= Near;

    /// <summary>
    /// The press itself counts as passing the first point, so the next target is 1. The pointer is
    /// added at once because UpdateDrawing reads the last point of the line.
    /// </summary>
    private void StartDrawing(Vector2 pointer)
    {
        (isDrawing, currentTargetIndex) = (true, 1);
        lineRenderer.Points.Clear();
        lineRenderer.Points.Add(pointer);
        Log.Info("그리기 시작!");
    }

    private void UpdateDrawing(Vector2 pointer)
    {
        if (Vector2.Distance(lineRenderer.Points[^1], pointer) > Step) lineRenderer.Points.Add(pointer);
        // Only the next point in order is tested, so crossing a later one early does nothing.
        if (currentTargetIndex == checkpoints.Length || !IsNear(checkpoints[currentTargetIndex], pointer)) return;
        Log.Info($"체크포인트 {currentTargetIndex} 통과!");
        currentTargetIndex++;
        if (currentTargetIndex == checkpoints.Length) EndGame(true);
    }

    private void EndGame(bool isWhole)
    {
        // The flags are cleared and the sheet hidden before the listener is called, so a listener
        // that calls Init again keeps its fresh game.
        isGameRunning = isDrawing = false;
        Object.Active = false;
        onGameEnd?.Invoke(isWhole);
    }
}
