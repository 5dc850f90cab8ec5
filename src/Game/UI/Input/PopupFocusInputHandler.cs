namespace Game;

/// <summary>Reads keys and pad for the open popup.</summary>
public sealed class PopupFocusInputHandler : Component;
