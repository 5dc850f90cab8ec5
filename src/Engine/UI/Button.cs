namespace Engine;

/// <summary>
/// Can be clicked. Shows its state on the image of the same object: the pictures are named after <paramref name="skin"/>,
/// with <c>-normal</c>, <c>-hover</c>, <c>-pressed</c> and <c>-disabled</c>; a state without a picture looks normal.
/// </summary>
public sealed class Button(string? skin = null) : Selectable
{
    public string? Skin { get; set; } = skin;

    /// <summary>What the button always does. Set by the template, and not touched by those who add or replace listeners.</summary>
    public Action? OnClick { get; init; }

    /// <summary>The listeners of the moment: add with <c>+=</c>, remove with <c>-=</c>, replace with <c>=</c>.</summary>
    public Action? Clicked { get; set; }

    /// <summary>Calls all listeners, whatever state the button is in.</summary>
    public void Click() => throw new NotImplementedException();
}
