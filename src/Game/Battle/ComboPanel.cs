namespace Game;

/// <summary>Counts the wards of a combo on the screen.</summary>
public sealed class ComboPanel : Component
{
    public Label? comboVyn { get; init; }

    public void SetComboText(int combo, Color color) => throw new NotImplementedException();
    public void Hide() => throw new NotImplementedException();
}
