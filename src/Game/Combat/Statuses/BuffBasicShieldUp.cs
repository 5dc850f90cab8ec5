namespace Game;

/// <summary>Adds to the shield of basic wards.</summary>
public sealed class BuffBasicShieldUp : SizedStatus
{
    public int BonusShield { get => Size; set => Size = value; }
}
