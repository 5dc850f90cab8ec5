namespace Game;

/// <summary>How the player controls the game.</summary>
public sealed partial class GameDataManager
{
    public eSelectInputType SelectInputType { get; private set; } = eSelectInputType.Auto;
    public eInputDevice LastUsedDevice { get; private set; }

    /// <summary>The pointer leads, not the focus.</summary>
    public bool isMouseMode { get; set; } = true;

    /// <summary>Takes over the player's choice of a control scheme and keeps it in the settings.</summary>
    public void InputDeviceSelect(eSelectInputType type) => throw new NotImplementedException();
}

/// <summary>The control schemes to choose from.</summary>
public enum eSelectInputType { Mouse, Keyboard, Controller, Auto }

public enum eInputDevice { Null, Mouse, Keyboard, PlayStationController, XboxController, OtherController }
