namespace Game;

/// <summary>Lets keys and pad play at the whetstones. Nobody leaves there without a shot.</summary>
public sealed class UpgradeRoomUIFocusInputHandler : StageUIFocusInputBase;
