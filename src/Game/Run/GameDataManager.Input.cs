namespace Game;

/// <summary>How the player controls the game.</summary>
public sealed partial class GameDataManager
{
    private const string SchemeWasChosenKey = "InputDeviceHasBeenSet";

    public eSelectInputType SelectInputType { get; private set; } = eSelectInputType.Auto;
    public eInputDevice LastUsedDevice { get; private set; }

    /// <summary>The pointer leads, not the focus.</summary>
    public bool isMouseMode { get; set; } = true;

    private static eInputDevice ConnectedPad => Input.Pad switch
    {
        PadKind.None => eInputDevice.Null,
        PadKind.PlayStation => eInputDevice.PlayStationController,
        PadKind.Xbox => eInputDevice.XboxController,
        _ => eInputDevice.OtherController,
    };

    /// <summary>Takes over the player's choice of a control scheme and keeps it in the settings. Without a controller nobody can choose it.</summary>
    public void InputDeviceSelect(eSelectInputType type)
    {
        if (type == eSelectInputType.Controller && Input.Pad == PadKind.None) type = eSelectInputType.Auto;
        Store.Set(SchemeWasChosenKey, 1);
        GameSettingManager.instance.SettingData.selectedInputDevice = (int)type;
        GameSettingManager.instance.SaveSetting();
        UseScheme(type);
    }

    protected override void OnUpdate()
    {
        if (SelectInputType != eSelectInputType.Auto) return;
        var device = Input.LastDevice switch
        {
            InputDevice.Mouse => eInputDevice.Mouse,
            InputDevice.Keyboard => eInputDevice.Keyboard,
            InputDevice.Pad => ConnectedPad,
            _ => eInputDevice.Null,
        };
        if (device != LastUsedDevice) UseDevice(device);
    }

    /// <summary>At the start: the scheme of last time, as far as its device is there.</summary>
    private void RestoreScheme()
    {
        if (!Store.Has(SchemeWasChosenKey)) return;
        var stored = (eSelectInputType)GameSettingManager.instance.SettingData.selectedInputDevice;
        if (Enum.IsDefined(stored) && (stored != eSelectInputType.Controller || Input.Pad != PadKind.None)) UseScheme(stored);
    }

    private void UseScheme(eSelectInputType type)
    {
        SelectInputType = type;
        UseDevice(type switch
        {
            eSelectInputType.Mouse => eInputDevice.Mouse,
            eSelectInputType.Keyboard => eInputDevice.Keyboard,
            eSelectInputType.Controller => ConnectedPad,
            _ => LastUsedDevice,
        });
    }

    private void UseDevice(eInputDevice device)
    {
        LastUsedDevice = device;
        isMouseMode |= device == eInputDevice.Mouse;
        // Without a chosen scheme the mouse must be able to come back.
        var withoutPointer = SelectInputType == eSelectInputType.Auto ? CursorMode.Hidden : CursorMode.Locked;
        Input.Cursor = device is eInputDevice.Mouse or eInputDevice.Null ? CursorMode.Visible : withoutPointer;
        Tell(Session.Current.State<Listeners>().ChangedInputDevice);
    }
}

/// <summary>The control schemes to choose from.</summary>
public enum eSelectInputType { Mouse, Keyboard, Controller, Auto }

public enum eInputDevice { Null, Mouse, Keyboard, PlayStationController, XboxController, OtherController }
