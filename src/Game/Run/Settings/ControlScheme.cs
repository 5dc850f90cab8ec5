namespace Game;

/// <summary>How the player controls the game: the chosen scheme, and the device in hand.</summary>
public sealed class ControlScheme
{
    private const string WasChosenKey = "InputDeviceHasBeenSet";

    /// <summary>The scheme or the device is another one.</summary>
    public event Action? Changed;

    public eSelectInputType Chosen { get; private set; } = eSelectInputType.Auto;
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

    /// <summary>Takes over the player's choice and keeps it in the settings. Without a controller nobody can choose it.</summary>
    public void Choose(eSelectInputType type)
    {
        if (type == eSelectInputType.Controller && Input.Pad == PadKind.None) type = eSelectInputType.Auto;
        Store.Set(WasChosenKey, 1);
        GameSettingManager.instance.SettingData.selectedInputDevice = (int)type;
        GameSettingManager.instance.SaveSetting();
        Use(type);
    }

    /// <summary>At the start: the scheme of last time, as far as its device is there.</summary>
    public void Restore()
    {
        if (!Store.Has(WasChosenKey)) return;
        var stored = (eSelectInputType)GameSettingManager.instance.SettingData.selectedInputDevice;
        if (Enum.IsDefined(stored) && (stored != eSelectInputType.Controller || Input.Pad != PadKind.None)) Use(stored);
    }

    /// <summary>Without a chosen scheme the device that was touched last counts.</summary>
    public void Follow()
    {
        if (Chosen != eSelectInputType.Auto) return;
        var device = Input.LastDevice switch
        {
            InputDevice.Mouse => eInputDevice.Mouse,
            InputDevice.Keyboard => eInputDevice.Keyboard,
            InputDevice.Pad => ConnectedPad,
            _ => eInputDevice.Null,
        };
        if (device != Device) Use(device);
    }

    private void Use(eSelectInputType type)
    {
        Chosen = type;
        Use(type switch
        {
            eSelectInputType.Mouse => eInputDevice.Mouse,
            eSelectInputType.Keyboard => eInputDevice.Keyboard,
            eSelectInputType.Controller => ConnectedPad,
            _ => Device,
        });
    }

    private void Use(eInputDevice device)
    {
        Device = device;
        IsPointerLeading |= device == eInputDevice.Mouse;
        // Without a chosen scheme the mouse must be able to come back.
        var withoutPointer = Chosen == eSelectInputType.Auto ? CursorMode.Hidden : CursorMode.Locked;
        Input.Cursor = device is eInputDevice.Mouse or eInputDevice.Null ? CursorMode.Visible : withoutPointer;
        Changed.TellAll();
    }
}

/// <summary>The control schemes to choose from.</summary>
public enum eSelectInputType { Mouse, Keyboard, Controller, Auto }

public enum eInputDevice { Null, Mouse, Keyboard, PlayStationController, XboxController, OtherController }
