using System.Numerics;
using Engine;

namespace Playtest;

/// <summary>Fits view, landscape and walls of its stage to the window, again whenever that has got another size.</summary>
internal sealed class ResolutionTest : PracticeStage
{
    private Vector2 fittedTo;

    /// <summary>Says how large the window is.</summary>
    public required Label Measure { get; init; }

    protected override void OnUpdate()
    {
        if (Running.Screen.Size == fittedTo) return;
        fittedTo = Running.Screen.Size;
        FitToWindow();
        Measure.Text = $"{fittedTo.X} x {fittedTo.Y}";
    }
}
