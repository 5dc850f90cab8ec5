namespace Game;

/// <summary>Counts the wards of a combo on the screen.</summary>
public sealed class ComboPanel : Component
{
    private Tween? punch;

    public required Label comboVyn { get; init; }

    public void SetComboText(int combo, Color color)
    {
        comboVyn.Text = Texts.Format("Battle/Combo", combo);
        comboVyn.Color = color;
        punch?.Kill(complete: true);
        punch = Object.PunchScale(new(combo > 2 ? 0.4f : 0.2f), 0.4f, vibrato: 6, elasticity: 0.4f);
    }

    public void Hide() => comboVyn.Text = "";
}
