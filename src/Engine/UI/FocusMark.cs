namespace Engine;

/// <summary>The mark around the selected object. Put it with an image on an overlay canvas of its own; it flies from one object to the next.</summary>
public sealed class FocusMark : Component
{
    /// <summary>How far the mark reaches beyond what it marks, in canvas units.</summary>
    public float Margin { get; set; } = 14;

    /// <summary>False hides the mark, whatever is selected.</summary>
    public bool IsWanted { get; set; } = true;
}
