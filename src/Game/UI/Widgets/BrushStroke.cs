namespace Game;

/// <summary>Paints the picture beside it from left to right whenever it appears.</summary>
public sealed class BrushStroke : Component
{
    protected override void OnEnable()
    {
        var stroke = Object.Get<Image>()!;
        stroke.Fill = 0;
        stroke.FillTo(1, 0.4f).OnRealTime();
    }
}
