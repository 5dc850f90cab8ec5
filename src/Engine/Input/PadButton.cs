namespace Engine;

/// <summary>The buttons of a game controller. A stick that leans far enough, and a trigger drawn far enough, count as buttons too.</summary>
public enum PadButton
{
    Up, Down, Left, Right,
    South, East, West, North,
    LeftShoulder, RightShoulder, LeftTrigger, RightTrigger,
    LeftStick, RightStick,
    Start, Select,
    LeftStickUp, LeftStickDown, LeftStickLeft, LeftStickRight,
    RightStickUp, RightStickDown, RightStickLeft, RightStickRight,
}

/// <summary>Whose signs a controller wears on its buttons.</summary>
public enum PadKind { None, PlayStation, Xbox, Other }
