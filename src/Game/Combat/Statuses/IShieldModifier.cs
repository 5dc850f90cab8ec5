namespace Game;

/// <summary>A status that changes what basic shield wards give.</summary>
public interface IShieldModifier
{
    int ModifyShield(int currentShield, ScrollSO? scrollSO);
}
