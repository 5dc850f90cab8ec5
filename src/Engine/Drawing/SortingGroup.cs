namespace Engine;

/// <summary>Draws a tree as one thing: nothing else comes between its parts. Can be added at any time.</summary>
public sealed class SortingGroup : DrawScope
{
    public int SortingLayer { get; set; }
    public int Order { get; set; }

    internal override void Enter(ref DrawState state) => state.DrawAsOne(SortingLayer, Order);
}
