namespace Game;

/// <summary>Something with a tooltip, for keys and pad.</summary>
public sealed class FocusableDescription : FocusableBase
{
    public required DescriptionHandler descHandler { get; init; }
    public IPointerHandler? buttonPointerHandler { get; init; }

    public override void OnClick() => throw new NotImplementedException();
}
