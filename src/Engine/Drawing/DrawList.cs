namespace Engine;

/// <summary>Everything to be drawn in a frame, as batches that a window can hand to the graphics card without looking inside.</summary>
public sealed class DrawList;
