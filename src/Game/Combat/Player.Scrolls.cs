namespace Game;

// The use of the collected wards, one after another.
public sealed partial class Player
{
    /// <summary>Uses what lies in the tray. Over when nothing usable is left there and no action is in flight.</summary>
    public void UseDeck(bool isBattle) => throw new NotImplementedException();
}
