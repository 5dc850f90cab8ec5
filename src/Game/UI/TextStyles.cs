namespace Game;

/// <summary>The game's lettering. Headings, buttons and figures are carved; whatever has to be read is in the text font.</summary>
public static class TextStyles
{
    public static readonly Color Paper = Color.Hex("#f5e9cd"), BrightPaper = Color.Hex("#fff4d8"), PaleGold = Color.Hex("#ffe29a");
    public static readonly Color Ink = Color.Hex("#1c1a2b"), Red = Color.Hex("#b5332a"), Jade = Color.Hex("#2c7a50");

    /// <summary>Of numbers that have changed for the player's good, or not.</summary>
    public static readonly Color Better = Color.Hex("#a9e08a"), Worse = Color.Hex("#ff8a6a");

    /// <summary>What a panel darkens the scene behind it with.</summary>
    public static readonly Color Night = Color.Hex("#141030");

    /// <summary>The name of a screen.</summary>
    public static readonly TextStyle Heading = new() { IsCarved = true, Size = 62, Color = PaleGold, Edge = Color.Hex("#93262e") };

    /// <summary>The name of a panel.</summary>
    public static readonly TextStyle PanelHeading = Heading with { Size = 36 };

    /// <summary>On a red button.</summary>
    public static readonly TextStyle Button = new() { IsCarved = true, Size = 30, Color = Paper, Edge = Color.Hex("#6d1a28") };

    /// <summary>On a blue button.</summary>
    public static readonly TextStyle QuietButton = Button with { Edge = Color.Hex("#1b2950") };

    /// <summary>Numbers of the interface.</summary>
    public static readonly TextStyle Figure = new() { IsCarved = true, Size = 25, Color = BrightPaper, Edge = Ink };

    /// <summary>Numbers on icons.</summary>
    public static readonly TextStyle Badge = Figure with { Size = 22 };

    /// <summary>Metres, whose sign is a small letter.</summary>
    public static readonly TextStyle Distance = new() { Size = 30, IsBold = true, Color = BrightPaper, Edge = Ink };

    /// <summary>The name on a card.</summary>
    public static readonly TextStyle CardName = new() { IsCarved = true, Size = 25, Color = Red };

    /// <summary>Running text on lacquer.</summary>
    public static readonly TextStyle OnLacquer = new() { Size = 22, Color = Paper, Link = Color.Hex("#ffae00") };

    /// <summary>What names a control or a row on lacquer.</summary>
    public static readonly TextStyle Caption = OnLacquer with { Size = 26, IsBold = true };

    /// <summary>Running text on paper.</summary>
    public static readonly TextStyle OnPaper = new() { Size = 25, Color = Ink, Link = Red };

    /// <summary>Tales and questions.</summary>
    public static readonly TextStyle Tale = OnPaper with { Size = 34 };
}
