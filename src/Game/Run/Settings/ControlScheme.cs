namespace Game;

/// <summary>How the player controls the game: the chosen scheme, and the device in hand.</summary>
public sealed class ControlScheme
{
    private const string WasChosenKey = "InputDeviceHasBeenSet";

    private eSelectInputType chosen = eSelectInputType.Auto;

    /// <summary>The scheme or the device is another one.</summary>
    public event Action? Changed;

    /// <summary>The chosen scheme. While its controller is missing, keyboard and mouse work.</summary>
    public eSelectInputType InForce => chosen == eSelectInputType.Controller && Input.Pad == PadKind.None ? eSelectInputType.Auto : chosen;

    public eInputDevice Device { get; private set; }

    /// <summary>The pointer leads, not the focus.</summary>
    public bool IsPointerLeading { get; set; } = true;

    private static eInputDevice ConnectedPad => Input.Pad switch
    {
        PadKind.None => eInputDevice.Null,
        PadKind.PlayStation => eInputDevice.PlayStationController,
        PadKind.Xbox => eInputDevice.XboxController,
        _ => eInputDevice.OtherController,
    };

    private static eInputDevice LastTouched => Input.LastDevice switch
    {
        InputDevice.Mouse => eInputDevice.Mouse,
        InputDevice.Keyboard => eInputDevice.Keyboard,
        InputDevice.Pad => ConnectedPad,
        _ => eInputDevice.Null,
    };

    private eInputDevice DeviceInForce => InForce switch
    {
        eSelectInputType.Mouse => eInputDevice.Mouse,
        eSelectInputType.Keyboard => eInputDevice.Keyboard,
        eSelectInputType.Controller => ConnectedPad,
        _ => LastTouched,
    };

    /// <summary>Takes over the player's choice and keeps it in the settings. Without a controller nobody can choose it.</summary>
    public void Choose(eSelectInputType type)
    {
        chosen = type;
        chosen = InForce;
        Store.Set(WasChosenKey, 1);
        GameSettingManager.instance.SettingData.selectedInputDevice = (int)chosen;
        GameSettingManager.instance.SaveSetting();
        Use(DeviceInForce);
    }

    /// <summary>At the start: the scheme of last time.</summary>
    public void Restore()
    {
        var stored = (eSelectInputType)GameSettingManager.instance.SettingData.selectedInputDevice;
        if (!Store.Has(WasChosenKey) || !Enum.IsDefined(stored)) return;
        chosen = stored;
        Use(DeviceInForce);
    }

    /// <summary>Changes over when a controller comes or goes and, without a chosen scheme, when the player takes up another device.</summary>
    public void Follow()
    {
        if (DeviceInForce != Device) Use(DeviceInForce);
    }

    private void Use(eInputDevice device)
    {
        Device = device;
        IsPointerLeading |= device == eInputDevice.Mouse;
        // Without a chosen scheme the mouse must be able to come back.
        var withoutPointer = InForce == eSelectInputType.Auto ? CursorMode.Hidden : CursorMode.Locked;
        Input.Cursor = device is eInputDevice.Mouse or eInputDevice.Null ? CursorMode.Visible : withoutPointer;
        Changed.TellAll();
    }
}

/// <summary>The control schemes to choose from.</summary>
public enum eSelectInputType { Mouse, Keyboard, Controller, Auto }

public enum eInputDevice { Null, Mouse, Keyboard, PlayStationController, XboxController, OtherController }
